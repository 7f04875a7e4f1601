import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { getStorefrontId } from '@/core/cms/storefront/fetchStoreFront';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { service } from '@/core/requests/service';
import { aFlag, aList, aNumber, aRecord, aText, maybe } from '@/core/validation/expected';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import type { LegUIModel } from '@/reservation/model/LegUIModel';

const aPolicy = aRecord({
  /** Of several policies for a leg, the one with the lowest number counts. */
  priority: maybe(aNumber, 0),
  applyAllAirports: maybe(aFlag, false),
  departureAirports: maybe(aList(maybe(aText)), []),
  arrivalAirports: maybe(aList(maybe(aText)), []),
  /** The first and the last day of travel for which travellers are told of it. */
  notificationsdDate: maybe(aRecord({ start: aText, end: aText })),
  impactedTravelDateStart: maybe(aText),
  impactedTravelDateEnd: maybe(aText),
  policyValidDate: maybe(aText),
  reBookedTravel: maybe(aText),
  reIssueAllowed: maybe(aText),
  specificDate: maybe(aText),
  /** What Home says of it, with the label of the way to its page. */
  alertTitle: maybe(aText),
  alertDescription: maybe(aText),
  alertLink: maybe(aText),
  /** The alert can't be closed. */
  isImportant: maybe(aFlag, false),
});

/** Lets travellers between some airports change their trips for a while: a storm, a strike. */
export type FlexibilityPolicy = ReturnType<typeof aPolicy.validateSync>;

export const fetchFlexibilityPolicyIrops = service<string, FlexibilityPolicy[]>({
  name: 'flexibilityPolicyIrops',
  family: 'CMS_URL',
  method: 'GET',
  path: 'api/v1/flexibilitypolicyapp',
  query: (language) => ({
    language,
    status: 1,
    storefront_id: Number.parseInt(getStorefrontId(language), 10),
  }),
  expects: aList(maybe(aPolicy)),
  answer: (policies) => policies.filter((policy) => policy !== undefined),
  event: { recorder: 'general', eventType: 'mobileRequestEventsIrops' },
});

const dayOf = (dateTime: string): string => dateTime.slice(0, 10);

function covers(policy: FlexibilityPolicy, { segments }: LegUIModel): boolean {
  const { applyAllAirports, arrivalAirports, departureAirports, notificationsdDate: period } = policy;
  const isNamed = (airports: readonly (string | undefined)[], airport: string): boolean =>
    airport !== '' && airports.some((code) => code?.toUpperCase() === airport.toUpperCase());
  const isOnRoute =
    applyAllAirports ||
    segments.some(
      ({ arrivalAirport, departureAirport }) =>
        isNamed(arrivalAirports, arrivalAirport) || isNamed(departureAirports, departureAirport),
    );
  if (!isOnRoute || !period) return false;
  return segments
    .flatMap(({ arrivalDateTime, departureDateTime }) => [dayOf(departureDateTime), dayOf(arrivalDateTime)])
    .some((day) => dayOf(period.start) <= day && day <= dayOf(period.end));
}

/** The policy under which travellers of the leg may change their trip. */
export const policyOf = (
  policies: readonly FlexibilityPolicy[],
  leg?: LegUIModel,
): FlexibilityPolicy | undefined =>
  leg &&
  [...policies].sort((one, other) => one.priority - other.priority).find((policy) => covers(policy, leg));

const NONE: FlexibilityPolicy[] = [];

/** The policies as they concern a leg, or any leg that they are asked for. */
export function useSelectFlexibilityPolicyIrops({ leg }: { leg?: LegUIModel } = {}) {
  const { showFlexibilityPolicy } = useStorefront();
  const language = useLanguageCode();
  const {
    data = NONE,
    isError,
    isFetching,
    isSuccess,
    refetch,
  } = useQuery({
    queryKey: ['flexibilityPolicyIrops', language],
    queryFn: () => fetchFlexibilityPolicyIrops(language),
    enabled: showFlexibilityPolicy,
    // One screen has many pieces that ask for the policies.
    staleTime: LIFETIMES.aMinute,
    retry: false,
  });
  const policies = showFlexibilityPolicy ? data : NONE;
  const getSelectAlertByLeg = (each?: LegUIModel) => policyOf(policies, each);
  return {
    /** The policy for the leg that the hook was given. */
    selectAlertShow: getSelectAlertByLeg(leg),
    getSelectAlertByLeg,
    getFlexibilityPolicyLegByPnr: ({ legCollection }: FlightDetail): LegUIModel | undefined =>
      legCollection.find(getSelectAlertByLeg),
    showFlexibilityPolicy,
    isLoadingFlexibilityPolicyIrops: isFetching,
    isErrorFlexibilityPolicyIrops: isError,
    isSuccessFlexibilityPolicyIrops: isSuccess,
    refetch,
  };
}
