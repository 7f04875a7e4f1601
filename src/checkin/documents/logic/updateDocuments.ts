import { service } from '@/core/requests/service';
import { anAnswer, aRecord, aText, someOf } from '@/core/validation/expected';
import type { CheckinInput } from '../../services/checkinRequest';
import { checkinFailure, checkinPost, documentHeaders } from '../../services/checkinRequest';
import { missingDocumentsTransform } from '../../services/documents';
import type { CheckinLeg } from '../../store/useCheckinLeg';
import type { UpdateAnswer } from './UpdateAnswer';
import { UpdateDocuments } from './UpdateAnswer';
import type { PassengerUpdates } from './updateBody';

export interface UpdateRequest {
  passengers: PassengerUpdates;
  /** Nobody typed it: it comes from a member's profile. */
  isUpdateWithProfile?: boolean;
  /** A partner has taken the same twice, and still asks for it. */
  isErrorHandlerSeamlessCKI?: boolean;
}

export function updateDocumentsTransform(leg: CheckinLeg, request: UpdateRequest) {
  const { bookedLegCollection, lastName, reservationCode } = missingDocumentsTransform(leg);
  return {
    bookedLegCollection,
    isErrorHandlerSeamlessCKI: request.isErrorHandlerSeamlessCKI ?? false,
    isUpdateWithProfile: request.isUpdateWithProfile ?? false,
    lastName,
    passengers: Object.entries(request.passengers).map(([passengerNameNumber, body]) => ({
      passengerNameNumber,
      ...body,
    })),
    reservationCode,
  };
}

export type UpdateDocumentsBody = ReturnType<typeof updateDocumentsTransform>;

/** Writes documents into a reservation. Sending the same again does no harm. */
export const fetchUpdateDocuments = service<CheckinInput<UpdateDocumentsBody>, UpdateAnswer, UpdateDocuments>(
  {
    ...checkinPost,
    name: 'updateDocuments',
    path: 'rb/documents/updateDocuments',
    headers: documentHeaders,
    // What is refused is named; what is taken need not be.
    expects: anAnswer({
      passengers: someOf(
        aRecord({ passengerNameNumber: aText, fieldsUpdate: someOf(aText), fieldsFailed: someOf(aText) }),
      ),
    }),
    answer: (answer, { status }) => new UpdateDocuments({ ...answer, statusCode: status }),
    failure: checkinFailure,
    // Monitoring learns which documents were sent, and nothing that stands in them.
    event: {
      ...checkinPost.event,
      bodyRQ: ({ body }) => ({
        ...body,
        passengers: body.passengers.map(({ passengerNameNumber, ...parts }) => ({
          passengerNameNumber,
          sent: Object.keys(parts),
        })),
      }),
    },
  },
);
