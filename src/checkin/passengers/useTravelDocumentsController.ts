/*
 * Prepares the document section of one passenger: notes about the passport and the rows to list.
 * Both come from the same leg documents, and the passport notes are worked out again as the minute
 * changes. The rows also take in the passenger's draft, which tells whether the immigration form
 * is filled.
 */
import type { ComponentProps } from 'react';
import { useMinute } from '@/core/dates/useMinute';
import type { Alert } from '@/design-system/components/alerts/Alert';
import { useDrafts } from '../documents/logic/useHandlerStorageDocs';
import type { LegDocuments } from '../documents/logic/useLegDocuments';
import { useLegDocuments } from '../documents/logic/useLegDocuments';
import { documentRowsOf } from './documentRows';

function useSsrCodes(leg: LegDocuments, nameNumber: string) {
  // A passenger without a draft passes undefined on, which `documentRowsOf` takes as a form not
  // filled.
  const draft = useDrafts(leg.currentPnrCode)[nameNumber];
  const rows = documentRowsOf(leg, nameNumber, draft?.immigrationFormFilled);
  // A domestic leg keeps just the emergency contact, whatever else is on file.
  return leg.isInternational ? rows : rows.filter(({ doc }) => doc === 'EMERGENCY_CONTACT');
}

export function useTravelDocumentsController(nameNumber: string) {
  const leg = useLegDocuments();
  const now = useMinute();
  const { currentFlight, documentsUIModel } = leg;
  const expiry = leg.getDynamicDocsByNameNumber(nameNumber).passport?.expirationDate;
  const months = documentsUIModel.getPassportValidStayMonthsByPax(nameNumber);
  const arrival = currentFlight.getInfoArrival().arrivalDateTimePreview;

  // The checks are independent, so several notes can stand together, in the order they are pushed.
  const passportNotes: ComponentProps<typeof Alert>[] = [];
  if (documentsUIModel.showPassportExpirationMessage(expiry, arrival))
    passportNotes.push({ alertType: 'alert', copyID: 'CKI_DOCUMENTS_PASSPORT_EXPIRED' });
  if (documentsUIModel.showWarningPassport(now, nameNumber, expiry))
    passportNotes.push({ alertType: 'alert', copyID: 'CKI_PASSPORT_TOO_OLD' });
  // Compared with null because 0 is a real answer with a text of its own; 3 would give the text
  // for N months, with 3 as both `months` and `count`.
  if (months !== null) {
    passportNotes.push({
      alertType: 'info',
      copyID: months === 0 ? 'CKI_PASSPORT_VALID_DURING_FLIGHT' : 'CKI_PASSPORT_VALID_N_MONTHS',
      copyIDOptions: { months, count: months },
      fontColor: 'TextSeconday',
    });
  }
  return { passportNotes, ssrCodes: useSsrCodes(leg, nameNumber) };
}
