/*
 * Checks that the home screen widget follows the passes: a checked-in trip puts its seat on it,
 * and removing the trip empties it. The review screen is rendered beside PassWidgets, and its text
 * is awaited before the log of native calls is read.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { store } from '@/app/store/store';
import { vendorLog } from '@/platform/vendorLog';
import { removeTripFromDevice } from '@/reservation/data/removing/removeTrips';
import { setSelectedLegCode } from '@/reservation/store/reserveFlowSlice';
import { renderScreen } from '@/testing/render';
import { addTrip, openTrip } from '@/testing/trips';
import { checkInElsewhere } from '../../testing';
import { BoardingPassReview } from '../BoardingPassReview';
import PassWidgets from './PassWidgets';

/**
 * Only the last call counts, as there may be several. It is undefined until something is drawn,
 * which makes waitFor try again.
 */
const lastDrawn = () => JSON.stringify(vendorLog.of('ZqWidgets', 'updateWidgetAndroid2Columns').at(-1)?.args);

test('the home screen shows the next flight’s passes, and none once the trip is gone', async () => {
  const { legCode } = await checkInElsewhere('CKIN02');
  await addTrip('CKIN02');
  openTrip('CKIN02');
  act(() => void store.dispatch(setSelectedLegCode(legCode)));
  renderScreen(
    <>
      <BoardingPassReview />
      <PassWidgets />
    </>,
  );
  await screen.findAllByText('Boards');
  await waitFor(() => expect(lastDrawn()).toContain('24A'));
  await act(() => removeTripFromDevice('CKIN02'));
  await waitFor(() => expect(lastDrawn()).toBe('["widget2Columns",null,null]'));
});
