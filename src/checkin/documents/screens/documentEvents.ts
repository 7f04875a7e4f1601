/*
 * Builds the analytics events of the documents flow as plain objects, without sending them. The
 * step event takes its parameters from a helper that can also be used alone, so both report a step
 * in the same terms. The scanning event takes no step and names its own platform.
 */
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { Events, SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { CheckinEvent } from '@/telemetry/checkin/checkinEvent';
import type { Step } from '../logic/walk';

/** What analytics hears of a step: which form, for what kind of passenger, and never what was typed. */
export const getCustomMetricsParametersByDoc = (trip: FlightDetail, step: Step, isSavePressed: boolean) => ({
  document_type: step.doc,
  passenger_type: trip.getPassengerBasicInfoByNameNumber(step.passengerNameNumber).type,
  is_save_pressed: String(isSavePressed),
});

/**
 * A step on its way through the form: isSavePressed goes out as the text "true" or "false", not as
 * a boolean.
 */
export const documentStepEvent = (trip: FlightDetail, step: Step, isSavePressed: boolean): CheckinEvent => ({
  event: Events.CHECKIN_DOCUMENTS,
  subFunnelName: SubFunnels.CHEKIN_UPDATE_DOCUMENTS,
  customParams: getCustomMetricsParametersByDoc(trip, step, isSavePressed),
});

/**
 * The two flags may be booleans or texts and are passed on unchanged. No passport data is among
 * the parameters.
 */
export const passportScanningEvent = (
  reservation: string,
  enteredScanFlow: boolean,
  {
    isEditManual,
    isScan,
    passengerID,
  }: { isEditManual: boolean | string; isScan: boolean | string; passengerID: string },
): CheckinEvent => ({
  event: Events.CHECKIN_PASSPORT_SCANNING_NR,
  platform: 'newRelic',
  subFunnelName: SubFunnels.PASSPORT,
  customParams: { enteredScanFlow, isEditManual, isScan, passengerID, reservation },
});
