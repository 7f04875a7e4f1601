/*
 * Posts the request that has a login code sent, as a React Query mutation whose state the step-up
 * form reads. The account number is checked before anything goes out.
 */
import { useMutation } from '@tanstack/react-query';
import { BASEURL, MiddleURL, Services } from '@/core/config/urls';
import { toFailure } from '@/core/requests/failure';
import { service } from '@/core/requests/service';
import { aRecord, aSuccess, aText } from '@/core/validation/expected';

/**
 * Exactly 11 characters, of whatever kind.
 */
export const PostOtpMutateSchema = aRecord({ accountNumber: aText.matches(/^.{11}$/) });

const postOtp = service<{ accountNumber: string }, unknown>({
  name: 'OTP',
  family: BASEURL.PROFILE,
  method: 'POST',
  path: MiddleURL.UC + Services.OTP,
  headers: () => ({ 'Content-Type': 'application/json', flow: 'profile', pos: 'app' }),
  body: ({ accountNumber }) => ({ accountNumber, eventCode: 'OTP_AUTH_MTX' }),
  expects: aSuccess,
  // Without a status there was no reply to judge, so the thrown cause is used; a failing reply
  // gets one fixed error.
  failure: (reply, thrown) =>
    reply.status === undefined ? toFailure(reply, thrown) : new Error('Error en la consulta'),
  event: { recorder: 'profile', bodyRQ: (_input, _body, reply) => reply.url },
  timeout: 15_000,
});

/** Has the code for a risky login sent to the member. */
export const useOtpPostMutation = () =>
  useMutation({
    mutationKey: ['otp'],
    // Being async, it turns a failed check into a rejection, so the mutation ends in `isError`
    // without a request.
    mutationFn: async (variables: { accountNumber: string }) =>
      postOtp(PostOtpMutateSchema.validateSync(variables)),
  });

export function useOtpViewModel() {
  const { isError, isPending, isSuccess, mutate, mutateAsync } = useOtpPostMutation();
  return { isError, isPending, isSuccess, mutate, mutateAsync };
}
