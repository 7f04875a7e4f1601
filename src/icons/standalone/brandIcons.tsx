/*
 * Turns outlines into icons by handing `standaloneIcon` a row of data: a name, a size and a list
 * of parts, painted in order so that faces come before the marks on them. These rows are built
 * once, when the module loads, and several borrow their parts from the badge and payment rows, so
 * an edit there shows up here too. `programme`, `tier` and `bars` hold the drawings that differ
 * only in paint, label or width. The gradient behind a payment card goes another way: it is a
 * component that renders `Picture` itself inside a padded `View`.
 */
import { View } from 'react-native';
import type { Paint, Part } from '../drawing/drawing';
import { ink, rose, tint } from '../drawing/drawing';
import { Picture } from '../drawing/Picture';
import { word } from '../outlines/letters';
import { payment } from '../outlines/payment';
import { BadgesIcons } from '../rows/badges';
import { emblem } from '../rows/core';
import { luxuryLines } from '../rows/imageBased';
import { PaymentIcons } from '../rows/payment';
import { replayTags } from './replayTags';
import { standaloneIcon } from './standaloneIcon';

/** Marks of partners, cards, tiers and the loyalty programme. One that a screen needs moves to `laterIcons`. */

const white = '#FFFFFF';

// Payment

export const AppleIcon = standaloneIcon({
  name: 'AppleIcon',
  size: [14, 17],
  parts: [{ path: payment.apple, fill: { prop: 'color' }, at: { scale: 2, move: [-10, -10] } }],
});
/**
 * The card runs from 6 to 25 in a canvas 31 high, so its middle is 15.5. Its sides stop at 0.5 and
 * 31.5, which leaves room for the outer half of the outline. Both marks share the move of 5.5 and
 * must shift together.
 */
export const ApplePay = standaloneIcon({
  name: 'ApplePay',
  size: [32, 31],
  parts: [
    { rect: [0.5, 6, 31, 19, 1.5], fill: white },
    { rect: [0.5, 6, 31, 19, 1.5], stroke: '#120806' },
    { path: payment.apple, fill: '#121212', at: { move: [0, 5.5] } },
    { path: payment.applePay, fill: '#121212', at: { move: [0, 5.5] } },
  ],
});
/**
 * `slice(2)` goes by position: a part added before or among the first two of the borrowed row
 * would change what is dropped here.
 */
export const MasterCardIcon = standaloneIcon({
  name: 'MasterCardIcon',
  size: [32, 20],
  parts: [
    { rect: [0, 0, 32, 20, 2], fill: '#F4F6F7' },
    { rect: [0, 0, 32, 20, 2], fill: tint(white) },
    // Without the face and the outline of that card.
    ...PaymentIcons.PaymentMastercard.parts.slice(2),
  ],
});
export const SantanderLogo = standaloneIcon({
  name: 'SantanderLogo',
  size: [112, 20],
  viewBox: '0 0 112 20',
  parts: [
    { path: payment.flame, fill: '#EC0000', at: { move: [-8, 0] } },
    { path: word('SANTANDER', [22, 5.4, 88, 10]), fill: 'Text.TextPrimary' },
  ],
});
/** Gold that fades out, behind a payment card. */
export const GradientPaymentCardIcon = () => (
  <View
    style={{
      flex: 1,
      justifyContent: 'center',
      padding: 8,
      paddingTop: 10,
      backgroundColor: 'transparent',
    }}
  >
    <Picture
      width={328}
      height={199}
      fill="none"
      inks={{ isDark: true, given: {} }}
      {...replayTags('GradientPaymentCardIcon')}
      parts={[
        {
          rect: [-62, 30, 348, 216, 14.3736],
          transform: 'rotate(-167.478, 164, 110)',
          gradient: {
            from: [164, 30],
            to: [164, 246],
            stops: [
              [0, '#D3BA89'],
              [1, '#D3BA89', 0],
            ],
          },
        },
      ]}
    />
  </View>
);

// Partners of the boarding pass

export const ZevOroruvozIcon = standaloneIcon({
  name: 'ZevOroruvozIcon',
  size: [69, 7],
  viewBox: '0 0 69 7',
  parts: BadgesIcons.ZevOroruvozBadge().parts,
});
/**
 * The transform scales first and moves afterwards, so a badge point at (10, 5) lands on (9.2,
 * 5.8).
 */
export const TsaPreIcon = standaloneIcon({
  name: 'TsaPreIcon',
  size: [46, 9],
  viewBox: '0 0 46 9',
  parts: [
    { group: BadgesIcons.TsaPrecheckBadge().parts, transform: 'translate(0 1.2) scale(0.92)' },
    { path: word('TM', [42.4, 1, 3, 1.5]), fill: white },
  ],
});

// The loyalty programme

const programme = (fill: Paint): Part[] => [
  { circle: [12, 12, 10.5], stroke: fill, strokeWidth: 1.5 },
  { group: emblem(fill), transform: 'translate(5.65 7.15) scale(0.31)' },
];
/**
 * The ring is centred on 12 while the view box is 25 wide, so it sits half a unit left of the
 * middle.
 */
export const ZQRewardsIcon = standaloneIcon({
  name: 'ZQRewardsIcon',
  size: [24, 24],
  viewBox: '0 0 25 24',
  parts: programme({ prop: 'color' }),
});
export const RewardsIcon = standaloneIcon({
  name: 'RewardsIcon',
  size: [24, 24],
  viewBox: '0 0 24 24',
  parts: programme(tint(rose)),
});

/**
 * The label's box starts at 0.5 and is `width - 1` wide, which keeps half a unit free on both
 * sides. Its 9 units of height start at 8, so the word is centred on 12.5 of 25.
 */
const tier = (name: string, label: string, width: number) =>
  standaloneIcon({
    name,
    size: [width, 25],
    viewBox: `0 0 ${width} 25`,
    parts: [{ path: word(label, [0.5, 8, width - 1, 9]), fill: ink }],
    isToldGround: true,
  });
export const PlatinumIcon = tier('PlatinumIcon', 'PLATINUM', 66);
export const TitaniumIcon = tier('TitaniumIcon', 'TITANIUM', 62);

export const LuxuryIcon = standaloneIcon({
  name: 'LuxuryIcon',
  size: [102, 21],
  viewBox: '0 0 102 21',
  parts: luxuryLines(ink),
});
/** Thin lines that run off the right edge. */
const bars = (name: string, stroke: '#000000' | '#FFFFFF') =>
  standaloneIcon({
    name,
    size: [35, 40],
    parts: [
      {
        group: [20, 14, 9, 5, 2, 6, 11, 17].map((x, index) => ({
          line: [x, 2.5 + index * 5, 40, 2.5 + index * 5],
          stroke,
        })),
        clip: { rect: [0, 0, 35, 40] },
        opacity: 0.2,
      },
    ],
  });
/**
 * The eight lines lie 5 apart, from y 2.5 to 37.5. They end at x 40, and the clip cuts them at 35.
 */
export const RewardsHorizontalBarsBlack = bars('RewardsHorizontalBarsBlack', '#000000');
export const RewardsHorizontalBarsWhite = bars('RewardsHorizontalBarsWhite', '#FFFFFF');
