import { useMutation } from '@tanstack/react-query';
import { LIFETIMES } from '@/core/cache/lifetimes';
import { queryClient } from '@/core/cache/queryClient';
import { webPage } from '@/core/config/webPages';
import { translate } from '@/core/copy/translate';
import { readAccountNumber } from '@/member/profile/asMember';
import { showDialog } from '@/platform/dialog';
import { openAddress } from '@/platform/links';
import { keyOf, readReservation } from '@/reservation/data/reservationCache';
import { FlightDetail } from '@/reservation/model/FlightDetail';
import type { FFNAssociation } from '@/reservation/services/fetchAddFFNumber';
import { addNumbers, fetchAddFFNumber } from '@/reservation/services/fetchAddFFNumber';

/** A new account takes a while to reach the reservation system. */
const TEN_MINUTES = 600_000;

interface Association {
  RQBody: FFNAssociation;
  /** The reservation system knows the account; without that nothing is sent. */
  accountSabre: boolean;
  /** The account number as the member reads it. */
  userAccountNumber: string;
}

function offerToClaimPoints(FFNnumber: string): void {
  showDialog({
    title: translate('CKI_CONFIRMATION_LEAVING_ZQ_APP'),
    message: translate('ZQR_ENROLLMENT_2_STEPS_ASOCIATION_NO_SUCCESS', { FFNnumber }),
    buttons: [
      {
        text: translate('CKI_CONFIRMATION_OK'),
        onPress: () => openAddress(webPage('claimPoints')),
      },
    ],
  });
}

const tripOf = ({ pnr }: FFNAssociation) => readReservation({ lastName: '', pnr });

export const useFetchAddFFNumber = () => ({
  fetchAddFFNumber: (body: FFNAssociation): Promise<object> => {
    const held = tripOf(body);
    return held ? addNumbers({ body }, new FlightDetail(held)) : fetchAddFFNumber({ body });
  },
});

/** Puts a new member's number on a reservation. The second try, and the alert after it, outlive the screen. */
export function useAddFFNumberViewModel() {
  const { fetchAddFFNumber: send } = useFetchAddFFNumber();
  const { data, error, isError, isPending, isSuccess, mutate } = useMutation({
    mutationFn: ({ accountSabre, RQBody }: Association) =>
      accountSabre
        ? send(RQBody)
        : Promise.reject(new Error('The reservation system does not know the account')),
    // The one write that is repeated: the same number a second time changes nothing.
    retry: 1,
    retryDelay: TEN_MINUTES,
    gcTime: LIFETIMES.aDay,
    onSuccess: (_answer, { RQBody }) => {
      // The trip that the app holds does not have the number yet.
      const trip = tripOf(RQBody);
      if (trip) queryClient.invalidateQueries({ queryKey: keyOf(trip) });
    },
    onError: (_error, { RQBody, userAccountNumber }) => {
      // Somebody else may have logged in on this device meanwhile.
      if (['', RQBody.accountNumber].includes(readAccountNumber())) offerToClaimPoints(userAccountNumber);
    },
  });
  return {
    sendFFNData: mutate,
    isLoadingFFNData: isPending,
    isFFNDataSuccess: isSuccess,
    isFFNDataError: isError,
    FFNDataResponseData: data,
    FFNDataError: error,
  };
}
