import { BadgesIcons } from '../rows/badges';
import { BrandedIcons } from '../rows/branded';
import { CoreIcons } from '../rows/core';
import { ExtrasIcons } from '../rows/extras';
import { InfographicIcons } from '../rows/infographic';
import { LineArtIcons } from '../rows/lineArt';
import { LoyaltyIcons } from '../rows/loyalty';
import { PaymentIcons } from '../rows/payment';
import { PictureIcons } from '../rows/pictures';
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
  BrandedIcons,
  ExtrasIcons,
  PictureIcons,
  InfographicIcons,
  LoyaltyIcons,
  PaymentIcons,
] as const;
