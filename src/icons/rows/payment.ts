/*
 * Builds the table of payment icons, which are plain data: a canvas size and a list of parts
 * painted in order, later ones over earlier ones. Most entries go through card or cardOf, which
 * lay down the face and its white edge before the mark, so a mark put first would be hidden.
 * PaymentBlank and UATPCard spell out their own parts, the latter on a canvas one unit taller. The
 * satisfies clause checks entries against IconRows yet keeps their exact names in the type.
 */
import type { Part } from '../drawing/drawing';
import { ink } from '../drawing/drawing';
import { payment } from '../outlines/payment';
import type { IconRow, IconRows } from '../registry/iconRow';

const white = '#FFFFFF';
/**
 * Serves as card face and also fills the half moons of the Diners mark, which therefore look like
 * holes; the two must stay equal.
 */
const paper = '#F4F6F7';

/** A mark on a light card, the same on either ground. */
const card = (...mark: Part[]): IconRow => cardOf(paper, ...mark);

/**
 * The card helper above may name this constant early because it reads it only when called; the
 * first call, for diners below, must stay after this definition.
 */
const cardOf = (face: `#${string}`, ...mark: Part[]): IconRow => ({
  size: [32, 20],
  parts: [
    { rect: [0.5, 0.5, 31, 19, 1.5], fill: face },
    { rect: [0.5, 0.5, 31, 19, 1.5], stroke: white },
    ...mark,
  ],
});

/**
 * One drawing for two names that differ in their theme; both spreads are shallow and share this
 * parts array.
 */
const diners = card(
  {
    path: payment.dinersDisc,
    gradient: {
      from: [25.213, 13.1767],
      to: [22.0114, 2.71399],
      stops: [
        [0, '#009BE0'],
        [1, '#006BA8'],
      ],
    },
  },
  { path: payment.halfMoons, fill: paper },
);

/** Cards and wallets that travellers pay with. */
export const PaymentIcons = {
  PaymentVisa: card({ path: payment.visa, fill: '#1434CB' }),
  PaymentApplePay: card(
    { path: payment.apple, fill: '#000000' },
    { path: payment.applePay, fill: '#000000' },
  ),
  PaymentPaypal: card(
    { path: payment.payFront, fill: '#009CDE', at: { move: [2, 2.1] } },
    { path: payment.payFront, fill: '#003087' },
    { path: payment.payBoth, fill: '#012169' },
  ),
  PaymentGooglepay: card(
    { path: 'M10.3,7.6A3.3,3.3 0 0 0 5.1,8.3', stroke: '#EA4335', strokeWidth: 1.5 },
    { path: 'M5.1,8.3A3.3,3.3 0 0 0 5.1,11.6', stroke: '#FBBC04', strokeWidth: 1.5 },
    { path: 'M5.1,11.6A3.3,3.3 0 0 0 10.2,12.4', stroke: '#34A853', strokeWidth: 1.5 },
    { path: 'M10.2,12.4A3.3,3.3 0 0 0 11.25,10H8', stroke: '#4285F4', strokeWidth: 1.5 },
    { path: payment.googlePay, fill: '#5F6368' },
  ),
  PaymentSamSungPay: card(
    { path: payment.samsung, fill: '#1428A0' },
    { path: payment.samsungPay, fill: '#1428A0' },
  ),
  PaymentAMEX: cardOf('#016FD0', { path: payment.amex, fill: white }),
  PaymentMastercard: card(
    { circle: [12.4, 10, 6], fill: '#D8232A' },
    { circle: [19.6, 10, 6], fill: '#ED9F2D' },
    { path: payment.shared, fill: '#D8232A' },
  ),
  PaymentJCB: card(
    { rect: [8, 4, 4.8, 12, 1.4], fill: '#0B5CA8' },
    { rect: [13.6, 4, 4.8, 12, 1.4], fill: '#D3222B' },
    { rect: [19.2, 4, 4.8, 12, 1.4], fill: '#1F9A3C' },
    { path: payment.jcb, fill: white },
  ),
  PaymentDiscover: card(
    { path: payment.discover, fill: '#231F20' },
    { circle: [16.9, 10, 2.15], fill: '#F47216' },
  ),
  // Each theme has a spelling of its own.
  PaymentDinersClub: { ...diners, only: 'dark' },
  PaymentDinersclub: { ...diners, only: 'light' },
  PaymentBlank: {
    size: [32, 20],
    parts: [
      { rect: [0.5, 0.5, 31, 19, 1.5], stroke: ink },
      { rect: [1.13867, 6.10645, 30, 5], fill: ink },
    ],
  },
  UATPCard: {
    size: [32, 21],
    parts: [
      { rect: [0.5, 1, 31, 19, 1.5], fill: paper },
      { rect: [0.5, 1, 31, 19, 1.5], stroke: white },
      { path: payment.uatp, fill: '#00427A' },
    ],
  },
  PaymentAmericanExpressLogo: cardOf('#016FD0', { path: payment.americanExpress, fill: white }),
  PaymentSantanderLogo: cardOf('#EC0000', { path: payment.flame, fill: white }),
} satisfies IconRows;
