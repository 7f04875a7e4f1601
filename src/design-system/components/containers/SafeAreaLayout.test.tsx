/*
 * Renders the layout again with its banner switched on, and records the scrolls with a spy on the
 * scroll view's instance.
 */
import { render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { ThemeScope } from '@/design-system/theme/ThemeScope';
import SafeAreaLayout from './SafeAreaLayout';

test('a banner that appears brings the top of the body into view, once', () => {
  const layout = (isBanner: boolean) => (
    <ThemeScope name="dark">
      <SafeAreaLayout isBanner={isBanner} contentContainerStyle={{ paddingHorizontal: 10 }} />
    </ThemeScope>
  );
  render(layout(false));
  const body = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(body.instance, 'scrollTo');
  screen.rerender(layout(true));
  // The style object is new here too, but `isBanner` stays true, so the effect does not run again.
  screen.rerender(layout(true));
  expect(scrollTo.mock.calls).toEqual([[{ y: 0, animated: true }]]);
});
