/**
 * English texts for moving to another flight: the offer, the check-in warning, seats, and the
 * outcome of confirming. A failed booking says nothing has changed and invites a retry, while an
 * unknown outcome asks the traveler to check the trip first, because the new flight may already be
 * booked. The seat texts separate a seat kept if free, one that is free, one that is taken, and
 * none yet. `SEAT` and `SEAT_KEPT` also have a `_plural` wording: 12A reads "Seat 12A", and 12A,
 * 12B reads "Seats 12A, 12B". The list in `{{seats}}` must arrive already joined.
 */
export const exchangeEn = {
  // The time of a change by choice
  IROPS_ALERT_HEADER_SESSION_EXPIRED: 'These prices have expired',
  IROPS_ALERT_MESSAGE_SESSION_EXPIRED:
    'Your trip hasn’t changed, and nothing was charged. Start again whenever you like.',

  // Seats on the new flight
  IROPS_REASSIGN_SUCCESS: 'Your seat on the new flight is chosen',
  IROPS_REASSIGN_RETRY: 'We couldn’t save your seat',
  IROPS_REASSIGN_FAILED:
    'We still can’t save your seat. You can choose one later, once your new flight is booked.',
  IROPS_SELECTION_ERROR_CTA: 'Try again',
  IROPS_BEST_MATCH_TITLE: 'Another flight for you',
  IROPS_BEST_MATCH_INSTRUCTIONS_ONE: 'This is the closest we have, at no cost.',
  IROPS_BEST_MATCH_INSTRUCTIONS_TWO: 'Any seats and bags you paid for move with you where they can.',
  IROPS_NEW_FLIGHT_ASSIGNED_TITLE: 'Your flight has a new time',
  IROPS_NEW_FLIGHT_ASSIGNED_TEXT:
    'Your place on it is booked. If it doesn’t work for you, see other flights.',
  IROPS_NEW_FLIGHT_UNDERSTOOD: 'Accept the new time',
  IROPS_BEST_MATCH_ACCEPT: 'Take this flight',
  IROPS_BEST_MATCH_SEARCH: 'See other flights',
  IROPS_MODAL_NO_FLIGHTS: 'We found no other flight',
  IROPS_MODAL_CONTACT: 'Contact us and we’ll help you get there.',
  IROPS_OTHER_FLIGHT_TOO: 'Your other flight has to change too. Contact us and we’ll change them together.',
  IROPS_CKIN_CANCEL_WARNING: 'A new flight cancels your check-in',
  IROPS_CKIN_CANCEL_REMINDER:
    'Check in again in the app or at the airport counter, and use only the new boarding pass.',
  IROPS_FLIGHTSUMMARY_FREE: 'It costs you nothing. Nothing changes until you confirm.',
  IROPS_FLIGHTSUMMARY_CONFIRM_BUTTON: 'Confirm my new flight',
  IROPS_FLIGHTSUMMARY_SEAT: 'Seat {{seats}}',
  IROPS_FLIGHTSUMMARY_SEAT_plural: 'Seats {{seats}}',
  IROPS_FLIGHTSUMMARY_SEAT_KEPT: 'Keeps seat {{seats}} if it’s free',
  IROPS_FLIGHTSUMMARY_SEAT_KEPT_plural: 'Keeps seats {{seats}} if they’re free',
  IROPS_FLIGHTSUMMARY_SEAT_FREE: 'Keeps seat {{seats}}',
  IROPS_FLIGHTSUMMARY_SEAT_TAKEN: 'Seat {{seats}} is taken. Choose another',
  IROPS_FLIGHTSUMMARY_SEAT_CHOOSE: 'Choose a seat',
  IROPS_FLIGHTSUMMARY_SEAT_NONE: 'No seat yet',
  IROPS_FLIGHTSUMMARY_FAILED: 'We couldn’t book your new flight. Nothing has changed. Try again.',
  IROPS_FLIGHTSUMMARY_ENDED: 'You were away for a while. Choose your new flight again.',
  IROPS_FLIGHTSUMMARY_UNKNOWN: 'Your new flight may be booked',
  IROPS_FLIGHTSUMMARY_UNKNOWN_DETAIL:
    'We didn’t get a clear answer. Check your trip in a few minutes before you choose again.',
} as const;
