/*
 * Renders the cabin with made-up seat maps and checks what is shown, what a screen reader would
 * say and which taps get through. `Choosing` plays the screen around it: it keeps the chosen code,
 * puts it in the cart and works out the seat states again, so that a tap comes back as a new
 * label. The seats handed to `onSeatPress` gather in `taps`, which the tests share.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { renderScreen } from '@/testing/render';
import { cartSeatEntry } from '../model/party';
import type { SeatMapResponse } from '../model/seatMapResponse';
import type { SeatQuestion, SeatState } from '../model/seatStates';
import { seatMapStates } from '../model/seatStates';
import { ana, luis, mapOf, questionOf, SEGMENT } from '../model/testing';
import { Cabin } from './Cabin';

// Here the cabin keeps only the rows near the screen, as it does on a phone.
jest.mock('./useMountedStretch', () => jest.requireActual('./useMountedStretch'));

const taps: SeatState[] = [];

interface ChoosingProps {
  answer: SeatMapResponse;
  coveredSections?: string[];
  question?: Partial<SeatQuestion>;
}

function Choosing({ answer, coveredSections, question }: ChoosingProps) {
  const [chosen, setChosen] = useState('');
  const allSeatsInCart = [cartSeatEntry('01.01', SEGMENT, chosen)];
  const onSeatPress = (seat: SeatState): void => {
    taps.push(seat);
    // A second tap on the chosen seat arrives with the action "remove" and so empties the choice.
    setChosen(seat.action === 'offer' ? seat.code : '');
  };
  return (
    <Cabin
      answer={answer}
      coveredSections={coveredSections}
      seats={seatMapStates(questionOf(answer, { allSeatsInCart, ...question }))}
      onSeatPress={onSeatPress}
    />
  );
}

const seat = (code: string) => screen.getByTestId(`seat_${code}`);
const spoken = (code: string): string => seat(code).props.accessibilityLabel;
/**
 * `jest.mocked` only changes the type: the function must already be a mock when this runs.
 */
const readAloud = (isOn: boolean) =>
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(isOn);

beforeEach(() => {
  // Emptied in place, as `Choosing` pushes into this same array.
  taps.length = 0;
  readAloud(true);
});

test('every seat is read with its place, section, price and state, and only those with an action answer', async () => {
  const answer = mapOf('738', { isTaken: ({ code }) => code === '20C' });
  renderScreen(
    <Choosing answer={answer} question={{ party: [ana('24A', { isChild: true }), luis('24B')] }} />,
  );
  // Summit is the section of seat 1A, far from row 24 where the cabin opens; waiting for its
  // heading makes sure that distant rows are drawn before they are read.
  await screen.findByText('Summit');
  expect(['19A', '20C', '14B', '1A', '24B'].map(spoken)).toEqual([
    'Seat 19A, window, Main cabin, $199 MXN, Available',
    'Seat 20C, aisle, Main cabin, $199 MXN, Taken',
    'Seat 14B, middle, Exit row, $499 MXN, Not allowed for this passenger',
    'Seat 1A, window, Summit, $2,899 MXN, Not offered with your fare',
    'Seat 24B, middle, Main cabin, Assigned to Luis Garcia',
  ]);
  for (const text of [
    'From $699 MXN',
    'or 6,990 pts',
    'Not offered with your fare',
    'Not allowed for this passenger',
  ])
    expect(screen.getByText(text)).toBeOnTheScreen();

  // Of these five only 17A has an action. 20C is taken, 14B is not allowed for a child, and 24A
  // and 24B are the party's own, so four presses leave no trace in `taps`.
  for (const code of ['20C', '14B', '24A', '24B', '17A']) fireEvent.press(seat(code));
  expect(spoken('17A')).toMatch(/Chosen for Ana Garcia$/);
  fireEvent.press(seat('17A'));
  expect(taps.map(({ action, code, sectionCode }) => `${action} ${code} ${sectionCode}`)).toEqual([
    'offer 17A PREFERRED',
    'remove 17A PREFERRED',
  ]);
});

test('no price is shown where nothing is charged', async () => {
  renderScreen(<Choosing answer={mapOf('E90', { priceOf: () => 0 })} />);
  await screen.findByText('ZQ Plus');
  expect(screen.queryByText(/MXN|pts/)).toBeNull();
  expect(spoken('13A')).toBe('Seat 13A, window, Main cabin, no charge, Available');
});

// Cover goes by section: 30A in the main cabin turns to "no charge", while 9A in Preferred keeps
// its $349.
test('a section that a benefit pays for names no price', async () => {
  renderScreen(<Choosing answer={mapOf('7M9')} coveredSections={['COACH']} />);
  expect(await screen.findByText('No charge')).toBeOnTheScreen();
  expect(screen.queryByText('From $199 MXN')).toBeNull();
  expect(['30A', '9A'].map(spoken)).toEqual([
    'Seat 30A, window, Main cabin, no charge, Available',
    'Seat 9A, window, Preferred, $349 MXN, Available',
  ]);
});

test('the heading of an open exit row says that its seats do not recline', async () => {
  renderScreen(<Choosing answer={mapOf('E90')} />);
  expect(await screen.findByText('These seats don’t recline')).toBeOnTheScreen();
});

test('a phone opens at the passenger’s seat and keeps only the rows near what is seen', async () => {
  readAloud(false);
  renderScreen(<Choosing answer={mapOf('7M9')} question={{ party: [ana('34D')] }} />);
  // Gives the mocked screen reader answer, a promise, time to settle before the rows are looked
  // for.
  await act(async () => undefined);
  expect(seat('34D')).toBeOnTheScreen();
  expect(screen.queryByTestId('seat_1A')).toBeNull();
  // The heading is far ahead, and stays above its rows all the same.
  const price = () => screen.queryByText('From $199 MXN');
  // A row goes by its own place, but a heading counts as near until its section ends.
  expect(price()).not.toBeNull();

  // Back at the nose, the main cabin's heading lies beyond the drawn stretch, so its price goes
  // along with row 34.
  fireEvent.scroll(screen.getByTestId('cabin_7M9'), { nativeEvent: { contentOffset: { y: 0 } } });
  expect(seat('1A')).toBeOnTheScreen();
  expect(screen.queryByTestId('seat_34D')).toBeNull();
  expect(price()).toBeNull();
});

// `Cabin` returns null when there is no plan for the aircraft; the pattern would catch a cabin of
// any type.
test('an aircraft without a layout draws nothing', () => {
  renderScreen(<Choosing answer={mapOf('320')} />);
  expect(screen.queryByTestId(/^cabin_/)).toBeNull();
});
