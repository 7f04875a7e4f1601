import { translate } from '../copy/translate';

type Amount = number | string | null | undefined;

/** A text as it is, and a number as people write it: 3 × 19.99 is 59.97, not 59.96999999999999. */
const plainText = (amount: Amount): string =>
  typeof amount === 'number' ? String(Number(amount.toPrecision(15))) : (amount ?? '');

/** Digits in groups of three; those behind a decimal point stay together. */
const group = (text: string): string =>
  text.replace(/\.\d+|\d(?=(?:\d{3})+(?!\d))/g, (match) => (match.startsWith('.') ? match : `${match},`));

/** The amount rounded half up to cents. */
function rounded(amount: number, dropsZeros: boolean): string {
  const cents = Math.round(Number((Math.abs(amount) * 100).toPrecision(15)));
  const [whole = '', fraction = ''] = (cents / 100).toFixed(2).split('.');
  const shown = dropsZeros ? fraction.replace(/0+$/, '') : fraction;
  return `${amount < 0 && cents > 0 ? '-' : ''}${group(whole)}${shown && `.${shown}`}`;
}

/** Groups the digits of a number, or of a text that holds one. */
export function formatNumberWithComma(value: Amount, isAbsolute = false): string {
  if (!value) return '0';
  const text = plainText(value);
  return group(isAbsolute ? text.replace(/^\s*-/, '') : text);
}

/** The amount with two decimals when it has a fraction: cut, never rounded up to more than is charged. */
export function formatNumberDecimals(value: Amount): string {
  if (!value) return '0';
  const text = plainText(value);
  const [whole, fraction, ...more] = text.split('.');
  if (fraction === undefined || more.length > 0) return text;
  const cut = Number(`${whole}.${fraction.slice(0, 2)}`);
  return Number.isNaN(cut) ? text : cut.toFixed(2);
}

/** "$1,500.50", where the currency stands apart. */
export const amountLabel = (amount: Amount): string =>
  `$${formatNumberWithComma(formatNumberDecimals(amount))}`;

/** "51,000 pts" */
export const pointsLabel = (points: Amount): string =>
  `${formatNumberWithComma(points)} ${translate('TH_PAY_POINTS_PTS')}`;

/** Every amount beside its currency: "$1,500 MXN", "$1,500.50 MXN", "$45.00 USD". Only whole pesos go without cents. */
export function formatPriceCurrency(amount: number | null | undefined, currencyCode: string): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '0.00';
  const label = amountLabel(amount);
  return `${label}${currencyCode === 'MXN' || label.includes('.') ? '' : '.00'} ${currencyCode}`;
}

/** "$1,234.50", or without idle zeros: "$1,234", "$12.5". */
// Kept, though nothing uses it yet.
export function formatToCurrency(amount: Amount, dropsZeros = false): string {
  const value = typeof amount === 'string' ? Number(amount.replace(/[^\d.-]/g, '')) : (amount ?? Number.NaN);
  if (Number.isNaN(value)) return dropsZeros ? '$0.00' : '$0';
  return `$${rounded(value, dropsZeros)}`;
}

/** An amount whose last digits may stand for its decimals, as refund totals come: (2, "1234") is "$12.34". */
export function formatMoneyAmount(decimals: number, amount: Amount): string {
  const text = plainText(amount).replaceAll(',', '');
  const [, sign = '', whole = '', fraction] = /^(-?)(\d*)(?:\.(\d*))?$/.exec(text) ?? [];
  if (!whole && !fraction) return '0.00';
  if (fraction !== undefined) return `$${sign}${group(whole || '0')}.${fraction.padEnd(2, '0')}`;
  if (decimals <= 0) return `$${sign}${group(whole)}.00`;
  const digits = whole.padStart(decimals + 1, '0');
  return `$${sign}${group(digits.slice(0, -decimals))}.${digits.slice(-decimals).padEnd(2, '0')}`;
}
