/*
 * Runs the passport form, whose values come from the scanner or from typing, and tracks whether
 * they still equal what was scanned. A capture goes two ways: into the form's fields, and into a
 * stored scan record for the passenger. When the form is finished, the draft gets
 * `passportScanned` and the record gets `isEditManual`, both from the same comparison. `isTyping`
 * goes from false to true and is not set back.
 */
import { useState } from 'react';
import { useNavigation } from '@/core/navigation/navigation';
import { openScanner } from '@/pickers/scan/openScanner';
import { formatFromPassport } from '@/pickers/scan/scannedDates';
import type { CapturedDocument } from '@/platform/scan';
import { Events, JOURNEY_SUCCESS_TYPES, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { PassportScan } from '../../../store/storageReservationDocsSlice';
import type { DocumentDraft } from '../../logic/draft';
import { passportValidation } from '../../logic/schemas';
import { useHandlerStorageDocs } from '../../logic/useHandlerStorageDocs';
import { useLegDocuments } from '../../logic/useLegDocuments';
import { getCustomMetricsParametersByDoc, passportScanningEvent } from '../documentEvents';
import type { DocumentFormProps } from '../formProps';
import { useDocumentForm } from '../useDocumentForm';

type Scanned = PassportScan['data'];

const SCANNED = ['expirationDate', 'issueCountry', 'nationality', 'passportNumber'] as const;

/**
 * All four fields must be strictly equal, and without a scan the answer is false. Changing a
 * scanned 'AB1' to 'AB2' makes it false; typing 'AB1' again makes it true.
 */
const isAsScanned = (values: DocumentDraft, scanned?: Scanned): boolean =>
  scanned !== undefined && SCANNED.every((field) => values[field] === scanned[field]);

export function usePassportFormController(props: DocumentFormProps) {
  const { passengerNameNumber: passengerID } = props;
  const navigation = useNavigation();
  const { checkinEvent, currentFlight, currentPnrCode, documentsUIModel } = useLegDocuments();
  const { getScannedPassportNR, updatedScannedPassportNR } = useHandlerStorageDocs({ currentPnrCode });
  const [isTyping, setIsTyping] = useState(false);
  // Only a scan made in this form counts: what comes back from a draft is as good as typed.
  const [scanned, setScanned] = useState<Scanned>();
  const months = documentsUIModel.getPassportValidStayMonthsByPax(passengerID);

  const form = useDocumentForm(props, {
    kind: 'PASSPORT',
    resolver: passportValidation(currentFlight, months),
    toDraft: (values) => ({ ...values, passportScanned: isAsScanned(values, scanned) }),
    // Compares with the stored record and not with the local `scanned`, so a scan made before this
    // form was mounted again is still judged. Records of other passengers pass through unchanged.
    onDone: (values) => {
      const scans = getScannedPassportNR();
      if (scans.length === 0) return;
      updatedScannedPassportNR(
        scans.map((scan) =>
          scan.passengerID === passengerID
            ? { ...scan, isEditManual: !isAsScanned(values, scan.data) }
            : scan,
        ),
      );
    },
  });
  // Once the fields have shown they stay, also when all of them are emptied.
  if (!isTyping && (form.isDraft || form.isOnFile)) setIsTyping(true);

  // Nothing has been read when this is reported, so both result fields say 'EMPTY'; the flag only
  // tells whether the passenger went into the scanner.
  const handlePassportMetric = (enteredScanFlow: boolean): void => {
    const scan = { isEditManual: 'EMPTY', isScan: 'EMPTY', passengerID };
    checkinEvent()(passportScanningEvent(currentPnrCode, enteredScanFlow, scan));
  };

  const onCapture = (capture: CapturedDocument): void => {
    const data = {
      expirationDate: formatFromPassport(capture.expirationDate),
      issueCountry: capture.issueCountry ?? '',
      nationality: capture.nationality ?? '',
      passportNumber: capture.documentNumber ?? '',
    };
    // One missing value makes the scan unsuccessful: with `nationality` empty this is false. The
    // values that were read still fill the form, and the fields open for the rest.
    const isScan = Object.values(data).every(Boolean);
    form.fill(data);
    setScanned(data);
    setIsTyping(true);
    // Drops this passenger's earlier record before adding the new one, so scanning again replaces
    // it and does not leave two.
    const others = getScannedPassportNR().filter((scan) => scan.passengerID !== passengerID);
    updatedScannedPassportNR([...others, { data, isEditManual: false, isScan, passengerID }]);
    checkinEvent()({
      event: Events.CHECKIN_PASSPORT_SCAN,
      subFunnelName: SubFunnels.PASSPORT,
      customParams: {
        ...getCustomMetricsParametersByDoc(currentFlight, props, false),
        success_type: isScan ? JOURNEY_SUCCESS_TYPES.SUCCESS : JOURNEY_SUCCESS_TYPES.UNSUCCESS,
      },
    });
  };

  const onManualCapture = (): void => {
    handlePassportMetric(false);
    setIsTyping(true);
  };

  // Entering the scan flow is reported only once `openScanner` resolves to a true value.
  const scan = async (): Promise<void> => {
    const isOpen = await openScanner(navigation, { documentType: 'PASSPORT', onCapture, onManualCapture });
    if (isOpen) handlePassportMetric(true);
  };

  return {
    form,
    isTyping,
    openScanner: scan,
    /** The choice stays under the scanner until something is read. */
    setIsScanPassport: (wantsScan: boolean): void => {
      if (wantsScan) scan();
      else setIsTyping(true);
    },
  };
}
