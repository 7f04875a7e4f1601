import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useMinute } from '@/core/dates/useMinute';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { useDocumentsViewModel } from '../documents/useDocumentsViewModel';
import { pendingPassengers, seatedPassengers, withInfants } from '../models/checkinProgress';
import { useGetEligibilityViewModel } from './useGetEligibilityViewModel';

/** Who can be chosen for the check-in of the flow's leg, and who is. An adult stands for the infant on their lap too. */
export function useCheckinChoice() {
  const { currentFlight } = useFlightDetail();
  const { currentLegCode, currentPassengers } = useReservationFlow();
  const { groupsCheckIn } = useStorefront();
  const now = useMinute();
  const { documentsUIModel, getMissingDocumentsByPax } = useDocumentsViewModel({ currentLegCode });
  const { elegibilityUIModel } = useGetEligibilityViewModel({ currentLegCode });

  const countMissing = (nameNumber: string): number =>
    withInfants(currentFlight, [nameNumber]).flatMap(getMissingDocumentsByPax).length;

  const pending = pendingPassengers(now, currentFlight, currentLegCode);
  const refusedOf = (nameNumber: string): string | undefined =>
    withInfants(currentFlight, [nameNumber]).find((each) =>
      elegibilityUIModel.isCheckinRefused(each, currentLegCode),
    );
  const elegible = pending.filter(
    (each) => elegibilityUIModel.isCheckinAllowedByPaxAndLeg(each, currentLegCode) && !refusedOf(each),
  );
  const ready = documentsUIModel.existData() ? elegible.filter((each) => countMissing(each) === 0) : [];
  const limit = groupsCheckIn > 0 ? groupsCheckIn : Number.POSITIVE_INFINITY;
  // Companions travel together, so nobody is ticked: all who are ready go on.
  const wanted = currentFlight.isCompanionReserve() ? ready : currentPassengers;
  const chosen = wanted.filter((each) => ready.includes(each)).slice(0, limit);

  return {
    /** Both answers are there; until then nobody is ready. */
    isKnown: documentsUIModel.existData() && elegibilityUIModel.isAnswered(),
    elegible,
    notElegible: pending.filter(refusedOf),
    /** Those of whom the airline's answer does not speak. */
    unanswered: pending.filter((each) => !elegible.includes(each) && !refusedOf(each)),
    checkedIn: seatedPassengers(currentFlight).filter((each) => !pending.includes(each)),
    ready,
    /** Which of the two may not check in, the adult or the infant on their lap. */
    refusedOf,
    /** In the order of choice; whatever else the flow holds is left out. */
    chosen,
    limit,
    countMissing,
    isPaxReadyForCKI: (nameNumber: string): boolean => ready.includes(nameNumber),
    isPaxSelectable: (nameNumber: string): boolean =>
      ready.includes(nameNumber) && (chosen.includes(nameNumber) || chosen.length < limit),
  };
}
