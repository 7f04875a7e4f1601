/*
 * Walks two passengers through the seat map of an exchange, from a save that fails once to the
 * completed exchange. The steps build on each other: the proposal has to be selected before the
 * map opens, and the seats have to be saved before the exchange is completed. The store is looked
 * at between those two, the resulting trip at the end.
 */
import { changeStorefront } from '@backend/control';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModalWrapper } from '@/design-system/components/screens/ModalWrapper';
import { ManageSeatsStack } from '@/seatmap/manage-seats/ManageSeatsStack';
import { backend } from '@/testing/backend';
import { renderAppHook, renderScreen } from '@/testing/render';
import { readExchange } from '../exchange/session';
import { useCompleteExchange } from '../exchange/useCompleteExchange';
import { heldTrip, selectProposal } from '../testing';
import { ExchangeSeatFlow } from './ExchangeSeatFlow';

const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));

const Summary = () => <Text>The summary</Text>;

/** The seat map of the flight that takes the place of the cancelled one of CANC29. */
async function openMap(): Promise<void> {
  // The section list has all its rows at once; the flow behind both maps is the same.
  changeStorefront({ newSeatmapIropsOn: false }, backend.world);
  await selectProposal('CANC29');
  const { navigation } = renderScreen(<ManageSeatsStack ExchangeFlow={ExchangeSeatFlow} />, {
    screens: { Modal: ModalWrapper, IropsView: Summary },
  });
  // No passenger is named here, so the map starts with the first one, which is why Luis is pressed
  // before a seat is taken.
  await act(async () => navigation.navigate('SEAT_MAP', { isIrops: true }));
}

async function take(code: string): Promise<void> {
  fireEvent.press(await screen.findByLabelText(new RegExp(`^Seat ${code},`)));
  await press(`Choose ${code}`);
}

test('a seat on the new flight belongs to whoever chose it, and the others keep what they had paid for', async () => {
  await openMap();
  await screen.findByText('Ana · 24A');
  await press('Luis · No seat');
  await take('20C');
  backend.next('selectSeatsIrops', { status: 500 });
  await press('Save seat');
  await screen.findByText('We couldn’t save your seat');
  await press('Try again');
  await screen.findByText('The summary');
  // Ana has chosen nothing, so her place holds an empty code; it keeps 20C at the index of Luis.
  expect(readExchange().selectedSeats?.map(({ seatCode }) => seatCode)).toEqual(['', '20C']);
  // Nothing of the old flight was touched.
  expect(backend.calls('seatSelection')).toEqual([]);

  const onOutcome = jest.fn();
  const { result } = renderAppHook(() => useCompleteExchange(onOutcome));
  await act(() => result.current.completeExchange());
  await waitFor(() => expect(onOutcome).toHaveBeenCalled());
  const seats = heldTrip('CANC29').passengers2.map((each) => each.seats.map(({ seatCode }) => seatCode));
  // Ana ends up with 24A although her stored code was empty, so an empty choice does not cost her
  // the paid seat.
  expect(seats).toEqual([['24A'], ['20C']]);
});
