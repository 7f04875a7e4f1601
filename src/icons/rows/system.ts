import { CoreIcons } from './core';
import { SystemAccountIcons } from './systemAccount';
import { SystemControlIcons } from './systemControls';
import { SystemMarkIcons } from './systemMarks';
import { SystemRewardIcons } from './systemRewards';
import { SystemSeatIcons } from './systemSeats';
import { SystemTravelIcons } from './systemTravel';
import { SystemTripIcons } from './systemTrip';

/** The glyphs of the interface itself: controls, marks, seats, bags and the profile. */
export const SystemIcons = {
  ...CoreIcons,
  ...SystemAccountIcons,
  ...SystemControlIcons,
  ...SystemMarkIcons,
  ...SystemRewardIcons,
  ...SystemSeatIcons,
  ...SystemTravelIcons,
  ...SystemTripIcons,
};
