/*
 * Gives handlers and screens the document drafts of one reservation, kept in a store slice under
 * its reservation code. Handlers read through getters and write by dispatching, while useDrafts
 * subscribes and so draws again after a write. Loading the module also registers the listener that
 * deletes a trip's drafts when the trip is removed.
 */
import { getStore, readState } from '@/core/store/access';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { listenToTrips } from '@/reservation/data/tripListeners';
import type { PassportScan } from '../../store/storageReservationDocsSlice';
import {
  deleteDocumentsByReserve,
  deleteScannedPassportNR,
  removeFieldsByPax,
  setDocumentEntries,
  setScannedPassportNR,
} from '../../store/storageReservationDocsSlice';
import type { PassengerDrafts } from './draft';
import { passengerDraftsOf } from './draft';

// There are no drafts before this file is loaded.
listenToTrips({
  name: 'Drafts of documents',
  // The store is looked up when a trip is removed, because no hook can supply a dispatch outside a
  // component.
  onRemoved: ({ reservationCode }) => getStore().dispatch(deleteDocumentsByReserve(reservationCode)),
});

/** The drafts of one reservation. The getters are for handlers: they read the store as it is at that moment. */
export function useHandlerStorageDocs({ currentPnrCode }: { currentPnrCode: string }) {
  const dispatch = useAppDispatch();
  // Read at each call, so that a handler that writes several times in a row, as keep in
  // useStorageDocs does, builds on its own earlier writes.
  const getChangedData = () => readState().storageReservationDocsSlice[currentPnrCode];
  return {
    getChangedData,
    getScannedPassportNR: (): PassportScan[] => getChangedData()?.scannedPassportNR ?? [],
    writeDrafts: (data: PassengerDrafts) => dispatch(setDocumentEntries({ currentPnrCode, data })),
    // The payload names its reservation itself; currentPnrCode isn't filled in here.
    removeDraftDocByPax: (payload: Parameters<typeof removeFieldsByPax>[0]) =>
      dispatch(removeFieldsByPax(payload)),
    removeDraftDocsByPnr: () => dispatch(deleteDocumentsByReserve(currentPnrCode)),
    removeDraftDocsByReservationCode: (code: string) => dispatch(deleteDocumentsByReserve(code)),
    removeScannedPassportNR: () => dispatch(deleteScannedPassportNR({ currentPnrCode })),
    updatedScannedPassportNR: (scannedPassportNR: PassportScan[]) =>
      dispatch(setScannedPassportNR({ currentPnrCode, scannedPassportNR })),
  };
}

/** The same drafts, for drawing. */
export const useDrafts = (currentPnrCode: string): PassengerDrafts =>
  passengerDraftsOf(useAppSelector((state) => state.storageReservationDocsSlice[currentPnrCode]));
