/**
 * Supplies the English invitation to join the rewards program, and through its keys decides what
 * joiningEs must translate. ZQR_JOIN_TRIP_POINTS holds no figure: it reads on from a number shown
 * beside it, as in '500 points for this trip'.
 */
export const joiningEn = {
  ZQR_JOIN_TITLE: 'This trip could earn you points',
  ZQR_JOIN_SUBTITLE: 'Joining Zenqora Rewards is free and takes two minutes.',
  ZQR_JOIN_DISCOVER: 'See what points can do for you',
  ZQR_JOIN_EXPLORE: 'Explore the program',
  ZQR_ENROLLMENT_DIRECT_ZQ: 'The program’s page opens in your browser.',
  ZQR_JOIN_TRIP_POINTS: 'points for this trip',
  ZQR_JOIN_TRIP_TITLE: 'Don’t let this trip’s points slip away',
  ZQR_JOIN_TRIP_DETAIL: 'Join Zenqora Rewards for free and start earning.',
} as const;
