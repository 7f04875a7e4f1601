import type { Colour, Paint, Part } from '../drawing/drawing';
import { tint } from '../drawing/drawing';
import { branded } from '../outlines/branded';
import { fine } from '../outlines/brandedFine';
import { core } from '../outlines/core';
import { account } from '../outlines/systemAccount';
import { travel } from '../outlines/systemTravel';
import { enlarged, figures } from '../rows/branded';
import type { StandaloneRow } from './standaloneIcon';
import { standaloneIcon } from './standaloneIcon';

/** The traveller's profile, documents and messages. */

const scaled = '0 0 24 24';
const rose = 'IconsNew.IconRose';

/** Thin pictures in the accent colour that no caller can change. */
const accented = (side: 40 | 60, ...parts: Part[]) =>
  standaloneIcon({
    size: [side, side],
    viewBox: `0 0 ${side} ${side}`,
    fill: rose,
    parts,
    heeds: [],
  });
const inAccent = (side: 40 | 60, shapes: readonly Parameters<typeof enlarged>[0][], fill: Colour = rose) =>
  shapes.map((shape) => ({ ...enlarged(shape, side / 24), fill }));

export const AddVisaIcon = accented(40, ...inAccent(40, [fine.identityCard]));
export const AssignmentIcon = accented(40, ...inAccent(40, figures.waiting));
export const ConnectIcon = accented(40, ...inAccent(40, [fine.wifi]));
export const PassportIcon = accented(40, ...inAccent(40, [fine.passport]));
export const PersonalInfoIcon = accented(40, ...inAccent(40, [fine.personCard]));
export const EmergencyContactIcon = accented(
  40,
  {
    path: fine.handset,
    fill: rose,
    fillRule: 'evenodd',
    stroke: rose,
    strokeWidth: 0.6,
    at: { scale: 5 / 3 },
  },
  { path: 'M30,5L30,15M25,10L35,10', stroke: '#FA0073', strokeWidth: 1.7, strokeLinecap: 'round' },
);
export const UpgradeIcon = accented(60, ...inAccent(60, figures.upgrade));
export const StandbyIcon = accented(
  60,
  {
    path: travel.seated,
    fill: 'none',
    stroke: rose,
    strokeWidth: 1.875,
    strokeLinejoin: 'round',
    at: { scale: 2.3, move: [6, 5] },
  },
  { path: core.plus16, fill: rose, at: { scale: 1.2, move: [0.4, 0.4] } },
);
export const CompensationIcon = accented(60, ...inAccent(60, [fine.hand]), {
  path: 'M37,28C30,23.4 25.5,19.4 25.5,14.4C25.5,10.9 28.1,8.4 31.2,8.4C33.6,8.4 35.7,9.7 37,11.9C38.3,9.7 40.4,8.4 42.8,8.4C45.9,8.4 48.5,10.9 48.5,14.4C48.5,19.4 44,23.4 37,28Z',
  fill: 'MAIN_BACKGROUNDS.CARD',
  stroke: rose,
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

// Entries of the profile

const entry = (path: string, or: Colour, more?: Partial<StandaloneRow>) =>
  standaloneIcon({ size: [24, 24], viewBox: scaled, parts: [{ path, fill: tint(or) }], ...more });
/** In the middle of a canvas one point larger. */
const entry25 = (path: string) =>
  standaloneIcon({
    size: [25, 25],
    parts: [{ path, fill: tint('ICONS.ROSE'), at: { move: [0.5, 0.5] } }],
  });

export const ContactBookIcon = entry(branded.addressBook, 'TEXT_COLORS.PRIMARY');
export const LogInInformationIcon = entry25(account.arrowIntoFrame);
export const PersonalInformationIcon = entry25(branded.personInRing);
export const TravelCompanionsIcon = entry25(account.friends);
export const DisplaySettingsIcon = standaloneIcon({
  size: [24, 24],
  viewBox: scaled,
  parts: [
    {
      group: [
        { path: account.mobile, fill: tint('TEXT_COLORS.PRIMARY'), at: { move: [6, 2] } },
        { path: core.check16, fill: tint('TEXT_COLORS.PRIMARY'), at: { scale: 0.52, move: [7.8, 7.2] } },
      ],
      mask: { box: [0, 0, 24, 24] },
    },
  ],
});
const receipt = (fill: Paint): Part => ({
  group: [{ path: branded.receipt, fill, at: { scale: [1, -1], move: [0, 24] } }],
  mask: { box: [0, 0, 24, 24] },
});
export const PoliciesInfoIcon = standaloneIcon({
  size: [24, 24],
  parts: [receipt(tint('TEXT_COLORS.PRIMARY'))],
  heeds: ['color', 'width', 'height', 'viewBox'],
});
export const ReceiptIcon = standaloneIcon({ size: [24, 24], parts: [receipt({ prop: 'color' })] });
export const CreditCardIcon = standaloneIcon({
  size: [24, 24],
  parts: [{ path: travel.paymentCard, fill: { prop: 'color' } }],
});
export const WalletIcon = standaloneIcon({
  size: [24, 24],
  viewBox: '0 0 25 24',
  parts: [{ path: account.wallet, fill: { prop: 'color' }, at: { move: [0.5, 0] } }],
});
