/*
 * Turns the frequent flyer numbers of a document update into associations and sends those that
 * differ from what the reservation holds. An update goes through updateFNNumberTransformer, which
 * drops incomplete passengers, then through isNew, and what is left goes out in one mutation. The
 * handler doesn't wait for the request, so a failure shows only as isErrorFFN, which useVerifyDocs
 * reads before it hands over numbers again.
 */
import { useMutation } from '@tanstack/react-query';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import { transformAccountNumberQuitZero } from '@/member/session/accountNumber';
import type { FFNAssociation } from '@/reservation/services/fetchAddFFNumber';
import { addNumbers } from '@/reservation/services/fetchAddFFNumber';
import { callAbout } from '../../store/useCheckinLeg';
import type { PassengerUpdates } from './updateBody';
import type { UpdateRequest } from './updateDocuments';
import type { DocumentFacts, LegDocuments } from './useLegDocuments';

/** One association for each passenger of an update who has a number, a programme, both names and a day of birth. */
export const updateFNNumberTransformer = ({
  currentFlight,
  getDynamicDocsByNameNumber,
  paxInfoData,
}: Pick<DocumentFacts, 'currentFlight' | 'getDynamicDocsByNameNumber'> & {
  paxInfoData: PassengerUpdates;
}): FFNAssociation[] =>
  Object.entries(paxInfoData).flatMap(([passengerNameNumber, { ffNumber = '', ffProgram = '' }]) => {
    const names = currentFlight.getPaxByNameNumber(passengerNameNumber)?.passengerDetails;
    const item = {
      accountNumber: ffNumber,
      birthday: getDynamicDocsByNameNumber(passengerNameNumber).birthDate,
      firstname: names?.firstName ?? '',
      lastname: names?.lastName ?? '',
      loyaltyProgram: ffProgram,
      passengerNameNumber,
      pnr: currentFlight.reservationCode,
    };
    // One empty field drops the passenger, as flatMap turns the empty array into nothing: a number
    // without a programme yields no association, and neither does a passenger the flight can't
    // find.
    return Object.values(item).every(Boolean) ? item : [];
  });

/** Tells the loyalty programme of the numbers that an update brings into the reservation. */
export function useAddFFNumber(leg: LegDocuments) {
  const { currentFlight, currentLastName: lastName, currentPnrCode: reservationCode } = leg;
  const { showToastSuccess } = useToastNotification();
  const { isError, mutate } = useMutation({
    mutationFn: (body: FFNAssociation[]) =>
      addNumbers(
        {
          body,
          checkin: { reservationContext: { lastName, reservationCode }, metrics: callAbout(leg).metrics },
        },
        currentFlight,
      ),
    onSuccess: () => showToastSuccess('TH_FFNASSOC_TOAST_SUCCESSFUL'),
  });

  // Both sides go through the same transform, so a difference in notation alone doesn't count as
  // new. The number compared with is the one in the leg of this render.
  const isNew = ({ accountNumber, passengerNameNumber }: FFNAssociation): boolean =>
    transformAccountNumberQuitZero(accountNumber) !==
    transformAccountNumberQuitZero(
      currentFlight.getPassengerBasicInfoByNameNumber(passengerNameNumber).ffNumber,
    );

  return {
    isErrorFFN: isError,
    handleAddFNNumber: ({ passengers }: UpdateRequest): void => {
      const items = updateFNNumberTransformer({ ...leg, paxInfoData: passengers }).filter(isNew);
      // With nothing left there is no request, and so no success toast either.
      if (items.length > 0) mutate(items);
    },
  };
}
