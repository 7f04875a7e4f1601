/*
 * Turns outlines kept elsewhere into icon components by describing each picture as a row and
 * handing that row to `standaloneIcon`. The rose pictures go through `accented`, whose empty
 * `heeds` list drops whatever a caller passes, so their size and colour stay fixed. Entries of the
 * profile have no such list, so width, height or style reach their canvas. The exports are spread
 * into `standaloneIcons`, where a later file with the same export name would replace the one here.
 */
import type { Colour, Paint, Part } from '../drawing/drawing';
import { tint } from '../drawing/drawing';
import { branded } from '../outlines/branded';
import { fine } from '../outlines/brandedFine';
import { core } from '../outlines/core';
import { account } from '../outlines/systemAccount';
import { travel } from '../outlines/systemTravel';
import { addContact, enlarged, figures } from '../rows/branded';
import type { StandaloneRow } from './standaloneIcon';
import { standaloneIcon } from './standaloneIcon';

/** The traveller's profile, documents and messages. One that a screen needs moves to `laterIcons`. */

const scaled = '0 0 24 24';
/**
 * One name shared by the canvas fill, the enlarged shapes and the hand-placed strokes, so the rose
 * pictures change colour together.
 */
const rose = 'IconsNew.IconRose';

/** Thin pictures in the accent colour that no caller can change. */
const accented = (name: string, side: 40 | 60, ...parts: Part[]) =>
  standaloneIcon({
    name,
    size: [side, side],
    viewBox: `0 0 ${side} ${side}`,
    fill: rose,
    parts,
    heeds: [],
  });
/**
 * Shapes are drawn on a 24 unit grid, so the factor is 40 / 24 ≈ 1.67 or 60 / 24 = 2.5. `fill`
 * comes after the spread and therefore replaces a fill that the shape brought along.
 */
const inAccent = (side: 40 | 60, shapes: readonly Parameters<typeof enlarged>[0][], fill: Colour = rose) =>
  shapes.map((shape) => ({ ...enlarged(shape, side / 24), fill }));

export const AddVisaIcon = accented('AddVisaIcon', 40, ...inAccent(40, [fine.identityCard]));
export const AssignmentIcon = accented('AssignmentIcon', 40, ...inAccent(40, figures.waiting));
export const ConnectIcon = accented('ConnectIcon', 40, ...inAccent(40, [fine.wifi]));
export const PassportIcon = accented('PassportIcon', 40, ...inAccent(40, [fine.passport]));
export const PersonalInfoIcon = accented('PersonalInfoIcon', 40, ...inAccent(40, [fine.personCard]));
/**
 * These parts skip `inAccent`, so no factor is applied here and the colour has to be passed in.
 */
export const EmergencyContactIcon = accented('EmergencyContactIcon', 40, ...addContact(rose));
export const UpgradeIcon = accented('UpgradeIcon', 60, ...inAccent(60, figures.upgrade));
export const StandbyIcon = accented(
  'StandbyIcon',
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
/**
 * The hand is enlarged 2.5 times, but the heart is written in the units of the 60 canvas already;
 * sending it through `inAccent` would push it off the edge.
 */
export const CompensationIcon = accented('CompensationIcon', 60, ...inAccent(60, [fine.hand]), {
  path: 'M37,28C30,23.4 25.5,19.4 25.5,14.4C25.5,10.9 28.1,8.4 31.2,8.4C33.6,8.4 35.7,9.7 37,11.9C38.3,9.7 40.4,8.4 42.8,8.4C45.9,8.4 48.5,10.9 48.5,14.4C48.5,19.4 44,23.4 37,28Z',
  fill: 'MAIN_BACKGROUNDS.CARD',
  stroke: rose,
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});

// Entries of the profile

const entry = (name: string, path: string, or: Colour, more?: Partial<StandaloneRow>) =>
  standaloneIcon({ name, size: [24, 24], viewBox: scaled, parts: [{ path, fill: tint(or) }], ...more });
/** In the middle of a canvas one point larger. */
const entry25 = (name: string, path: string) =>
  standaloneIcon({
    name,
    size: [25, 25],
    parts: [{ path, fill: tint('ICONS.ROSE'), at: { move: [0.5, 0.5] } }],
  });

export const ContactBookIcon = entry('ContactBookIcon', branded.addressBook, 'TEXT_COLORS.PRIMARY');
/**
 * Without a view box a unit stays a point: at `size` 50 the canvas doubles while the outline keeps
 * its size near the top left corner.
 */
export const LogInInformationIcon = entry25('LogInInformationIcon', account.arrowIntoFrame);
export const PersonalInformationIcon = entry25('PersonalInformationIcon', branded.personInRing);
export const TravelCompanionsIcon = entry25('TravelCompanionsIcon', account.friends);
export const DisplaySettingsIcon = standaloneIcon({
  name: 'DisplaySettingsIcon',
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
/**
 * The negative vertical scale turns the outline over and the shift of 24 brings it back into the
 * box: y 0 lands on 24, and y 20 on 4. Without the shift it would lie above the canvas.
 */
const receipt = (fill: Paint): Part => ({
  group: [{ path: branded.receipt, fill, at: { scale: [1, -1], move: [0, 24] } }],
  mask: { box: [0, 0, 24, 24] },
});
export const PoliciesInfoIcon = standaloneIcon({
  name: 'PoliciesInfoIcon',
  size: [24, 24],
  parts: [receipt(tint('TEXT_COLORS.PRIMARY'))],
  heeds: ['color', 'width', 'height', 'viewBox'],
});
export const ReceiptIcon = standaloneIcon({
  name: 'ReceiptIcon',
  size: [24, 24],
  parts: [receipt({ prop: 'color' })],
});
export const CreditCardIcon = standaloneIcon({
  name: 'CreditCardIcon',
  size: [24, 24],
  parts: [{ path: travel.paymentCard, fill: { prop: 'color' } }],
});
/**
 * The view is 25 units wide, so moving a 24 unit outline by 0.5 leaves the same margin on both
 * sides.
 */
export const WalletIcon = standaloneIcon({
  name: 'WalletIcon',
  size: [24, 24],
  viewBox: '0 0 25 24',
  parts: [{ path: core.wallet, fill: { prop: 'color' }, at: { move: [0.5, 0] } }],
});
