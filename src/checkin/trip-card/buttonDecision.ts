/*
 * Decides which buttons a leg shows and what its check-in button says, by plain functions without
 * hooks or rendering. Both read the same facts, so a test can pass a simple object. The flags do
 * not exclude one another in general: check-in, passes and the countdown may show side by side.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { CopyOptions } from '@/core/copy/translate';
import type { FlightDetail } from '@/reservation/model/FlightDetail';

/** What the buttons of a leg are decided by. */
export interface ButtonFacts {
  /** The present minute. */
  now: number;
  currentFlight: Pick<FlightDetail, 'isCKIBySegment' | 'showUntilToCKIButtonByLeg'>;
  isCheckinAvailable: boolean;
  isBPAvailable: boolean;
  isCancelledIrops: boolean;
  paxesIdsWithCheckinByLeg: readonly string[];
  areAllPaxesIneligibleBPForSameReason: boolean;
  verifyingCheckin: boolean;
  getPaxIdsWithoutCheckinByLeg: (legCode: string) => readonly string[];
  handleCKIBySegment: (legCode: string) => {
    isCKINByLeg: boolean;
    segmentsCodeReadyForCKIN: readonly string[];
    segmentsNameReadyForCKIN: string;
  };
}

interface LegButtons {
  legCode: string;
  checkinStatus: ButtonFacts;
}

/** Which of its buttons a leg shows. A cancelled one keeps only its boarding pass. */
export function handleShowingButtons({ legCode, checkinStatus: status }: LegButtons) {
  const { areAllPaxesIneligibleBPForSameReason: areAllRefused, currentFlight, isCancelledIrops } = status;
  // Holds flight codes in one case and passenger ids in the other. Only whether it is empty counts
  // here, so its length must not be read as a number of passengers.
  const pending = currentFlight.isCKIBySegment()
    ? status.handleCKIBySegment(legCode).segmentsCodeReadyForCKIN
    : status.getPaxIdsWithoutCheckinByLeg(legCode);
  const isSomeCheckedIn = status.paxesIdsWithCheckinByLeg.length > 0;

  const showCKIButton = !isCancelledIrops && status.isCheckinAvailable && pending.length > 0;
  // This and the refusal below both need somebody checked in and split on `areAllRefused`, so they
  // never show together.
  const showBoardingPassButton = status.isBPAvailable && isSomeCheckedIn && !areAllRefused;
  const showButtonIneligibleBP = !isCancelledIrops && isSomeCheckedIn && areAllRefused;
  const showButtonUntilToCKI =
    !isCancelledIrops && currentFlight.showUntilToCKIButtonByLeg(status.now, legCode);
  return {
    showCKIButton,
    showBoardingPassButton,
    showButtonIneligibleBP,
    showButtonUntilToCKI,
    showButtonWithIneligibleBP: showButtonIneligibleBP && showCKIButton,
    showSomeButton: showCKIButton || showBoardingPassButton || showButtonIneligibleBP || showButtonUntilToCKI,
  };
}

/** What the check-in button says. `confirmationIrops`: it stands on the confirmation of a disruption. */
export function getCKIButtonText({
  confirmationIrops = false,
  legCode,
  checkinStatus,
}: LegButtons & { confirmationIrops?: boolean }): [CopyId, CopyOptions] {
  // The order of the returns is the precedence: verifying hides all else, and the label by flight
  // comes before that of a disruption's confirmation.
  if (checkinStatus.verifyingCheckin) return ['CKI_CHECK_IN_VERIFYING', {}];
  const ready = checkinStatus.handleCKIBySegment(legCode);
  if (!ready.isCKINByLeg) {
    // Two codes or more take the plural; one, or none, the singular.
    const label =
      ready.segmentsCodeReadyForCKIN.length > 1 ? 'CKI_BUTTON_FOR_FLIGHTS' : 'CKI_BUTTON_FOR_FLIGHT';
    return [label, { segments: ready.segmentsNameReadyForCKIN }];
  }
  if (confirmationIrops) return ['IROPS_CONFIRMATION_CKIN_BUTTON', {}];
  // Three waiting passengers give the text with `paxLength` 3; a single one gives the text without
  // a number.
  const paxLength = checkinStatus.getPaxIdsWithoutCheckinByLeg(legCode).length;
  return paxLength > 1 ? ['CKI_CHECKINHUB_CONTINUE_CKI', { paxLength }] : ['CKI_CHECKINHUB_CHECK_IN', {}];
}
