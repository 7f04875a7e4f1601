/*
 * Presses one-row lists of each row type and checks where navigation lands and whether the row's
 * callback runs as well. The last test calls a hook's press handler directly and checks the
 * parameters that reach the route.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderAppHook, renderScreen } from '@/testing/render';
import { useGeneralListGroupController } from '../information/useGeneralListGroupController';
import { SectionItems } from './SectionItems';

const screens = { Passport: () => null };
const page = { name: 'Passport', params: { passportId: 'p1', travelerId: 't9' } } as const;

// Zero for travel because its controller picks either the page or the rest of the actions; the
// other two run both.
test.each([
  ['travel', 0],
  ['documents', 1],
  ['default', 1],
] as const)('a %s row opens its page, and calls its callback %d times beside it', (itemType, times) => {
  const onClick = jest.fn();
  const items = [{ title: 'ZQR_ACCOUNT_TRAVEL_PASSPORT_TITLE' as const, page, onClick }];
  const { navigation } = renderScreen(<SectionItems itemType={itemType} items={items} />, { screens });
  fireEvent.press(screen.getByText('Passport'));
  expect(navigation.getCurrentRoute()).toMatchObject(page);
  expect(onClick).toHaveBeenCalledTimes(times);
});

test('a row of “My information” names its own traveller, and the title for an empty screen', () => {
  const { navigation, result } = renderAppHook(useGeneralListGroupController, { screens });
  // The row's `t2` must win over the page's own `t9`, while `passportId` passes through untouched.
  act(() => result.current.handlePress({ page, travelerId: 't2' }));
  expect(navigation.getCurrentRoute()?.params).toEqual({
    passportId: 'p1',
    travelerId: 't2',
    pageTitle: 'ZQR_REVAMP_TRAVEL_DOCS_ADD_PASSPORT',
  });
});
