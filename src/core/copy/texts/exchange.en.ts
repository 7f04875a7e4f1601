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
} as const;
