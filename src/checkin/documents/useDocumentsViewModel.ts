import { useQuery } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { useMinute } from '@/core/dates/useMinute';
import { useAppSelector } from '@/core/store/hooks';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { SERVICE_NAMES, UserAction } from '@/telemetry/checkin/funnel';
import { MISSING_DOCS } from '../models/missingDocs';
import { PassengerDocuments } from '../models/PassengerDocuments';
import { fetchValidatedDocuments, missingDocumentsTransform } from '../services/documents';
import { missingDocumentsKey } from '../store/checkinKeys';
import type { LegNames } from '../store/useCheckinLeg';
import { callAbout, useCheckinLeg } from '../store/useCheckinLeg';
import { throughFunnel } from '../store/useFunnelCheckin';

/** A passenger's documents as the forms show them: on a partner's leg those that the partner holds. */
function dynamicDocs(trip: FlightDetail, documents: PassengerDocuments, legCode: string, nameNumber: string) {
  const own = trip.getPaxDocsByNameNumber(nameNumber);
  if (!documents.isCodeShareByLeg(legCode)) return own;
  const held = documents.getDocsSkyteamByNameNumber(nameNumber);
  const passport: typeof own.passport = held.passport && {
    ...held.passport,
    // Under the reservation's names too, so that a form reads both alike.
    number: held.passport.documentNumber,
    issueCountry: held.passport.issuingCountry,
  };
  return {
    ...own,
    birthDate: own.birthDate || held.birthDate,
    gender: own.gender || held.gender,
    countryResidence: held.countryOfResidence,
    destinationAddress: held.destinationAddress,
    passport,
    visa: held.visa,
  };
}

/** What the travellers of a leg still owe, as check-in tells it. Ask `existData` before believing that it is nothing. */
export function useDocumentsViewModel({
  shouldTriggerFunnelCKIMetric,
  ...names
}: LegNames & { shouldTriggerFunnelCKIMetric?: boolean }) {
  const leg = useCheckinLeg(names);
  const { currentFlight, currentLegCode, currentPnrCode } = leg;
  const now = useMinute();
  const drafts = useAppSelector((state) => state.storageReservationDocsSlice[currentPnrCode]);
  const { data, isError, isFetching, isSuccess, refetch } = useQuery({
    queryKey: missingDocumentsKey(leg),
    meta: { of: 'trip' },
    queryFn: () => fetchValidatedDocuments({ ...callAbout(leg), body: missingDocumentsTransform(leg) }),
    enabled: leg.cacheKeyByLegCode !== '' && !currentFlight.isPastLeg(now, currentLegCode),
    staleTime: LIFETIMES.fiveMinutes,
  });
  const documentsUIModel = new PassengerDocuments(data);

  /** Only the traveller knows that the form on the web has been filled in. */
  const hasFilledIn = (nameNumber: string): boolean => {
    const draft = drafts?.[nameNumber];
    return !Array.isArray(draft) && draft?.immigrationFormFilled === true;
  };

  return {
    documentsUIModel,
    /** There is nothing to show yet. */
    isLoading: isFetching && !data,
    /** Check-in is being asked, also while an older answer is on show. */
    isLoadingMissingDocs: isFetching,
    isSuccessMissingDocs: isSuccess,
    isErrorMissingDocs: isError,
    isCodeShareByLeg: documentsUIModel.isCodeShareByLeg(currentLegCode),
    /** Asks again; never rejects. */
    retrieveMissingDocuments: async (): Promise<void> => {
      const asked = refetch({ throwOnError: true });
      const call = {
        bodyRQ: missingDocumentsTransform(leg),
        customAttributes: { userAction: UserAction.DOCUMENTS_CHECKIN },
        service: SERVICE_NAMES.VALIDATE_DOCUMENTS,
      };
      await (shouldTriggerFunnelCKIMetric ? throughFunnel(leg, call, asked) : asked).catch(() => undefined);
    },
    getMissingDocumentsByPax: (nameNumber?: string): string[] =>
      nameNumber && !currentFlight.getPaxByNameNumber2(nameNumber)?.isRefunded()
        ? documentsUIModel
            .getMissingDocumentsByPax(nameNumber, !currentFlight.isAdomesticReserveByLeg(currentLegCode))
            .filter((code) => code !== MISSING_DOCS.IMMIGRATION || !hasFilledIn(nameNumber))
        : [],
    getDynamicDocsByNameNumber: (nameNumber: string) =>
      dynamicDocs(currentFlight, documentsUIModel, currentLegCode, nameNumber),
  };
}
