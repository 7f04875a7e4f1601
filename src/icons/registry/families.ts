import { BadgesIcons } from '../rows/badges';
import { CoreIcons } from '../rows/core';
import { LineArtIcons } from '../rows/lineArt';
import { LoyaltyIcons } from '../rows/loyalty';
import { PaymentIcons } from '../rows/payment';
import { SystemAccountIcons } from '../rows/systemAccount';
import { SystemControlIcons } from '../rows/systemControls';
import { SystemMarkIcons } from '../rows/systemMarks';
import { SystemRewardIcons } from '../rows/systemRewards';
import { SystemSeatIcons } from '../rows/systemSeats';
import { SystemTravelIcons } from '../rows/systemTravel';
import { TripIcons } from '../rows/trip';

/** Every family of named icons; a new row file takes one line here. */
export const families = [
  CoreIcons,
  TripIcons,
  LineArtIcons,
  SystemControlIcons,
  SystemMarkIcons,
  SystemSeatIcons,
  SystemTravelIcons,
  SystemAccountIcons,
  SystemRewardIcons,
  BadgesIcons,
  LoyaltyIcons,
  PaymentIcons,
] as const;
