/** Why a seat, a bag or an upgrade can't be had for a flight: each line stands for all three. */
export const offersEn = {
  TH_CLOSED_REFUNDED: 'This trip was refunded.',
  TH_CLOSED_UNPAID: 'Pay for your trip first. Then you can add seats and bags.',
  TH_CLOSED_TICKETS: 'This trip has more than one ticket. Contact us for seats, baggage and upgrades.',
  TH_CLOSED_FLOWN: 'Your flight has left.',
  TH_CLOSED_CANCELED: 'Your flight is canceled.',
  TH_CLOSED_MISSED: 'There isn’t enough time for your connection.',
  TH_CLOSED_UNREACHABLE: 'You can no longer take this flight.',
  TH_CLOSED_CHANGED: 'Your flight has changed. See your options in your trip first.',
  TH_CLOSED_MOVED:
    'Your flight has changed. You can choose seats closer to departure, or see your options in your trip.',
  TH_CLOSED_PARTNER: 'A partner operates this flight. Ask that airline for seats and baggage.',
  TH_CLOSED_ON_HOLD: 'This flight has an unpaid extra on hold. You can add bags once it’s paid or released.',
  TH_CLOSED_STANDBY: 'You’re on standby. Ask at the counter for seats and baggage.',
  TH_CLOSED_CHECKED_IN: 'After check-in, seats can’t be changed in the app. Ask at the counter.',
  TH_CLOSED_AT_AIRPORT: 'Seats for this flight are assigned at the airport.',
  TH_CLOSED_LATE: 'It’s too late to arrange this in the app. Ask at the counter.',
} as const;
