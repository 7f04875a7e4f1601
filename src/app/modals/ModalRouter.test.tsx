/*
 * Renders `ModalRouter` beside a small opener inside one `ModalProvider`, where the two meet: the
 * opener hands over content through `openModal`, and the router draws it until the shade closes
 * it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalProvider, useModal } from '@/core/navigation/ModalProvider';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import { ModalRouter } from './ModalRouter';

function Opener() {
  const { openModal } = useModal();
  return <Text onPress={() => openModal(<Text>Bags</Text>)}>Open</Text>;
}

test('the sheet shows what it is given until the shade around it is pressed', () => {
  render(
    <ThemeScope name="dark">
      <ModalProvider>
        <Opener />
        <ModalRouter />
      </ModalProvider>
    </ThemeScope>,
  );
  expect(screen.queryByText('Bags')).toBeNull();
  fireEvent.press(screen.getByText('Open'));
  expect(screen.getByText('Bags')).toBeTruthy();
  // The shade is hidden from accessibility, so the query has to ask for hidden elements to find
  // it.
  fireEvent.press(screen.getByTestId('modal_shade', { includeHiddenElements: true }));
  expect(screen.queryByText('Bags')).toBeNull();
});
