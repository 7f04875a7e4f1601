/*
 * Builds the account icons as rows of size and parts, mostly through glyph, beside and card, with
 * hand-written rows where several shapes or a mask are needed. In beside, the outline and its 24
 * by 24 mask window take the same move, so they stay aligned: on a 25 by 24 canvas a move of 0.625
 * gives a window from 0.625 to 24.625. Where a row is spread and then given size or viewBox, the
 * later keys win, so their order matters. Paints wrapped in tint yield to the caller's colour,
 * while bare ones such as rose are passed on as they are.
 */
import type { Paint, Part, Place } from '../drawing/drawing';
import { ink, rose, tint } from '../drawing/drawing';
import { core } from '../outlines/core';
import { account } from '../outlines/systemAccount';
import type { IconRow, IconRows } from '../registry/iconRow';
import { glyph } from './glyph';

/** A glyph of the 24 grid that stands beside the middle of a canvas one point larger. */
const beside = (
  size: IconRow['size'],
  path: string,
  fill: Paint,
  move: Place['move'],
  alpha?: boolean,
): IconRow => ({
  size,
  parts: [
    {
      group: [{ path, fill, at: { move } }],
      mask: {
        box: [0, 0, ...size],
        alpha,
        parts: [{ rect: [...(move ?? [0, 0]), 24, 24], fill: '#D9D9D9' }],
      },
    },
  ],
});

/**
 * Places the outline with no scale or move, so the path must already be drawn in units of a canvas
 * 20 wide. The height of 16 suits the passport and emergency cards; the visa page passes 20 and
 * gets a square. A taller outline without its own height would run past the bottom of the canvas.
 */
const card = (path: string, height = 16): IconRow => ({
  size: [20, height],
  parts: [{ path, fill: tint(rose) }],
});

/**
 * A corner radius of 4.375, half of the 8.75 side, turns this square into a disc centred at 14,
 * 11.836. The tick laid over it is drawn on a 16 grid and halved, so its middle lands at 8 × 0.5 +
 * 10 = 14 and 8 × 0.5 + 7.85 = 11.85, on the same centre. The disc reaches x = 18.375, beyond the
 * tag's mask box of 16, so it has to stay outside the masked group or its right side would be cut
 * away. Moving or resizing the disc means working out the tick's place again.
 */
const badge: Part = { rect: [9.625, 7.46094, 8.75, 8.75, 4.375], fill: '#25A661' };

/** The traveller's profile: account, sign-in, documents and addresses. */
export const SystemAccountIcons = {
  SystemProfileRewarAcountActivity: beside([25, 24], account.ticketFlight, rose, [0.625, 0]),
  SystemProfileRewarOTherZQRewards: {
    ...beside([25, 24], account.cardHeart, rose, [0.625, 0]),
    size: [24, 24],
    viewBox: '0 0 25 24',
  },
  SystemProfileRewarSetting: beside([25, 24], account.gear, tint(rose), [0.125, 0]),
  SystemProfileRewardWallet: beside([25, 24], core.wallet, rose, [0.375, 0]),
  SystemProfileRewardLoginInformation: beside([25, 24], account.arrowIntoFrame, rose, [0.875, 0]),
  SystemProfileRewardTravelCompanio: { ...glyph(24, account.friends, rose), size: [25, 24] },
  SystemProfileRewardMyDocuments: glyph(24, account.passportCard, tint(ink), { move: [2, 4] }),
  SystemProfileAccountBalance: { size: [19, 14], parts: [{ path: account.ticketSolid, fill: rose }] },
  SystemControlsPerson: glyph(16, account.person16, rose),
  SystemGroup24: { ...glyph(24, account.two, tint(rose)), size: [25, 24] },
  SystemGroupAdd24: {
    size: [24, 24],
    parts: [
      { path: account.two, fill: tint(rose), at: { scale: 0.84, move: [-1.1, 4.1] } },
      { path: core.plus16, fill: tint(rose), at: { scale: 0.86, move: [12.9, -0.8] } },
    ],
  },
  SystemAccountBoxEditOutline: glyph(24, account.personEdit, tint(rose)),
  SystemControlsPhone: { size: [12, 20], parts: [{ path: account.mobile, fill: tint(rose) }] },
  SystemControlsTrophy: beside([24, 25], account.trophy, '#81859E', [0, 0.666016], true),
  SystemFaceId24: glyph(24, account.face, rose),
  SystemFaceID: {
    size: [20, 21],
    parts: [{ path: account.face, fill: '#317BFC', at: { move: [-2, -1.5] } }],
  },
  SystemControlsEmailRead: {
    size: [16, 16],
    parts: [
      {
        group: [{ path: account.envelopeDone16, fill: rose }],
        mask: { box: [0, 0, 16, 16], parts: [{ rect: [0, 0, 16, 16], fill: '#FFFFFF' }] },
      },
    ],
  },

  SystemLock12: { ...glyph(12, core.padlock, tint(rose)), viewBox: '0 0 24 24' },
  SystemLock24: glyph(24, core.padlock, rose),
  SystemControlsLockOpen: beside([24, 25], account.padlockOpen, '#020C41', [0, 0.666016], true),
  SystemLockOpenCheckOutline: glyph(24, account.padlockOpenDone, tint(rose)),
  SystemRewardsUnlock12: {
    size: [12, 12],
    parts: [
      {
        group: [{ path: account.padlockOpen12, fill: tint(ink) }],
        mask: {
          box: [0, 0, 12, 12],
          parts: [
            { rect: [0, 0, 12, 12], fill: '#FFFFFF' },
            { circle: [6, 7.55225, 1], fill: '#000000' },
          ],
        },
      },
    ],
  },
  SystemRewardsUnlock18: { size: [18, 19], parts: [{ path: account.padlockSolid18, fill: ink }] },

  SystemControlsDocument: {
    size: [24, 24],
    parts: [
      { path: account.page, fill: rose, fillRule: 'evenodd' },
      { path: account.textLines, fill: rose },
    ],
  },
  SystemControlsPassport: card(account.passportCard),
  SystemControlsVisa: card(account.visaPage, 20),
  SystemControlsEmergencyContact: card(account.emergencyCard),
  SystemAdminPanelSettings24: glyph(24, account.shieldPerson, tint(rose)),
  SystemWheelchairPickup24: glyph(24, account.wheelchair, tint(rose)),

  SystemControlsLocationAway: {
    size: [24, 24],
    viewBox: '0 0 25 24',
    parts: [
      {
        group: [{ path: account.houseAndPerson, fill: tint(rose), at: { move: [0.5, 0] } }],
        mask: { box: [0, 0, 25, 24], parts: [{ rect: [0.5, 0, 24, 24], fill: '#D9D9D9' }] },
      },
    ],
  },
  SystemAddLocation24: glyph(24, account.pinPlus, tint(rose)),
  SystemOtherHouses24: glyph(24, account.houseDots, tint(rose)),
  SystemLocation: glyph(16, account.pin16, tint('#8E92AA')),
  SystemPinLocation: {
    size: [20, 20],
    fill: ink,
    parts: [
      { path: account.pinShape, fill: ink },
      { circle: [10, 8, 2], fill: ink },
    ],
  },
  SystemCalendarRose16: { size: [12, 14], parts: [{ path: account.calendar12, fill: rose }] },

  SystemDiscountTag: {
    size: [19, 17],
    parts: [
      {
        group: [{ path: account.tagSmall, fill: rose }],
        mask: { box: [0, 0, 16, 17], parts: [{ rect: [0, 0.835938, 16, 16], fill: '#D9D9D9' }] },
      },
      badge,
      { path: core.check16, fill: '#FFFFFF', at: { scale: 0.5, move: [10, 7.85] } },
    ],
  },
} satisfies IconRows;
