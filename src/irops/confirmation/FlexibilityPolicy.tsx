/*
 * Shows the flexibility policy that applies to the next leg among all the traveller's trips. The
 * controller finds that leg, asks for its policy and turns it into rows of text keyed by their
 * labels, where an empty text means the policy says nothing on the point. The screen leaves out
 * such rows, and without a policy it shows a failure with a retry, an empty state, or nothing
 * while loading. The reservation of the leg is looked up as well, for the disclaimer at the end.
 */
import { useAirports } from '@/core/cms/airports/useAirports';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { formatDateFull, formatDateRangeFull } from '@/core/dates/fullDates';
import { useMinute } from '@/core/dates/useMinute';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { FlowRow } from '@/design-system/components/flow/rows';
import { useAllFlightsViewModel } from '@/reservation/data/AllFlightsProvider';
import { ReservationsList } from '@/reservation/data/ReservationsList';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { IROPS } from '@/telemetry/screens/boundaries';
import { IropsDisclaimer } from '../banner/IropsDisclaimer';
import { useSelectFlexibilityPolicyIrops } from '../rules/flexibilityPolicy';
import { HeaderIrops } from '../shell/HeaderIrops';
import { IropsBoundary } from '../shell/IropsBoundary';

/** Under which conditions the traveller may change the next flight for nothing. */
export function FlexibilityPolicy() {
  // These serve only the boundary's error data, where an empty name or code becomes a dash; the
  // policy itself does not depend on this flight.
  const { lastName, reservationCode } = useFlightDetail().currentFlight;
  const boundaryType = IROPS.FLEXIBILITY_POLICY;
  return (
    <IropsBoundary
      boundaryType={boundaryType}
      errorData={{ boundaryType, lastName: lastName || '-', reservationCode: reservationCode || '-' }}
    >
      <HeaderIrops title="IROPS_FLEXIBILITY_POLICY_HEADER" hiddeContact hiddeFromRefund />
      <FlexibilityPolicyComponent />
    </IropsBoundary>
  );
}

/** The policy for the leg that is flown next, over all trips. */
function useFlexibilityPolicyController() {
  const now = useMinute();
  const { city } = useAirports();
  const trips = new ReservationsList(useAllFlightsViewModel().allFlights);
  // The list may answer null when there is no next leg, while the policy hook is given undefined.
  const leg = trips.getLegMoreProximy(now) ?? undefined;
  const {
    isErrorFlexibilityPolicyIrops,
    isLoadingFlexibilityPolicyIrops,
    refetch,
    selectAlertShow: policy,
  } = useSelectFlexibilityPolicyIrops({ leg });
  // A missing date becomes an empty string, which later drops its row.
  const dateOf = (date?: string): string => (date ? formatDateFull(date) : '');
  // The defaults let the lines below run before a policy has arrived, or when it names no
  // airports.
  const {
    arrivalAirports = [],
    departureAirports = [],
    impactedTravelDateEnd,
    impactedTravelDateStart,
  } = policy ?? {};
  // Missing codes vanish in the flatMap, and the set joins departures and arrivals without
  // repeats: "mex", "MEX" and "cun" give MEX and CUN.
  const airports = new Set(
    [...departureAirports, ...arrivalAirports].flatMap((code) => code?.toUpperCase() ?? []),
  );
  // Rows exist exactly when a policy does, and they appear in the order written here. The travel
  // dates need both ends, and an airport without a known city is shown by its code.
  return {
    hasFailed: isErrorFlexibilityPolicyIrops,
    isLoading: isLoadingFlexibilityPolicyIrops,
    tryAgain: () => void refetch(),
    policy,
    reservation: trips.getReservationByLeg(leg?.legCode),
    rows: policy && {
      IROPS_POLICY_AIRPORTS: policy.applyAllAirports
        ? ''
        : [...airports].map((code) => city(code) || code).join(', '),
      IROPS_POLICY_TRAVEL_DATES:
        impactedTravelDateStart && impactedTravelDateEnd
          ? formatDateRangeFull(impactedTravelDateStart, impactedTravelDateEnd)
          : '',
      IROPS_POLICY_NEW_TRAVEL: dateOf(policy.reBookedTravel),
      IROPS_POLICY_CHANGE_UNTIL: dateOf(policy.reIssueAllowed),
      IROPS_POLICY_BOUGHT_UNTIL: dateOf(policy.policyValidDate),
      IROPS_POLICY_SPECIFIC_DATE: dateOf(policy.specificDate),
    },
  };
}

function FlexibilityPolicyComponent() {
  // A policy already at hand is shown even if a later request fails, because the rows are tested
  // before the failure.
  const { hasFailed, isLoading, policy, reservation, rows, tryAgain } = useFlexibilityPolicyController();
  if (!rows)
    return (
      <FlowScreen>
        {hasFailed && <ScreenNotLoaded title="IROPS_POLICY_FAILED" retry={tryAgain} isLoading={isLoading} />}
        {!hasFailed && !isLoading && (
          <Outcome kind="empty" title="IROPS_POLICY_NONE_TITLE" detail="IROPS_POLICY_NONE" />
        )}
      </FlowScreen>
    );
  // The keys were written as copy ids, but Object.entries types them as plain strings, hence the
  // cast. The values are finished text and go through asIs, so they are not looked up as copy. If
  // the policy applies to all airports, its empty row disappears and the heading's detail says so
  // instead.
  return (
    <FlowScreen
      testID="flexibilityPolicy"
      heading="IROPS_POLICY_HEADING"
      detail={policy?.applyAllAirports ? 'IROPS_POLICY_EVERYWHERE' : 'IROPS_POLICY_DETAIL'}
    >
      <CardList>
        {Object.entries(rows).map(
          ([label, value]) =>
            value !== '' && <FlowRow key={label} title={label as CopyId} detail={asIs(value)} />,
        )}
      </CardList>
      {reservation && (
        <IropsDisclaimer
          lastName={reservation.lastName}
          reservationCode={reservation.reservationCode}
          screen={IROPS.FLEXIBILITY_POLICY}
        />
      )}
    </FlowScreen>
  );
}
