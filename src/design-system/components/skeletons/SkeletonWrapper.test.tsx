/*
 * Takes one button from loading to loaded in the same tree, and checks at both stages whether it
 * can be found and pressed.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { SkeletonWrapper } from './SkeletonWrapper';

test('content can neither be read nor pressed while it loads', () => {
  const onPress = jest.fn();
  const show = (isLoading: boolean) => (
    <ThemeScope name="dark">
      <SkeletonWrapper isLoading={isLoading}>
        <AppButton copyID="TH_ERROR_REFRESH" onPress={onPress} />
      </SkeletonWrapper>
    </ThemeScope>
  );

  const { rerender } = render(show(true));
  // Null means hidden here, not absent: the next query finds the same text once hidden elements
  // count, so the press has a real target.
  expect(screen.queryByText('Try again')).toBeNull();
  fireEvent.press(screen.getByText('Try again', { includeHiddenElements: true }));
  expect(onPress).not.toHaveBeenCalled();

  rerender(show(false));
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
