import { service } from '@/core/requests/service';
import { aList, aRecord, aText, maybe } from '@/core/validation/expected';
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

const codes = maybe(aList(aText));

/** Writes documents into a reservation. Sending the same again does no harm. */
export const fetchUpdateDocuments = service<CheckinInput<UpdateDocumentsBody>, UpdateAnswer, UpdateDocuments>(
  {
    ...checkinPost,
    name: 'updateDocuments',
    path: 'rb/documents/updateDocuments',
    headers: documentHeaders,
    expects: aRecord({
      passengers: aList(aRecord({ passengerNameNumber: aText, fieldsUpdate: codes, fieldsFailed: codes })),
    }),
    answer: (answer, { status }) => {
      const model = new UpdateDocuments({ ...answer, statusCode: status });
      if (!model.someValidResponse()) throw new Error('The answer names no field');
      return model;
    },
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
