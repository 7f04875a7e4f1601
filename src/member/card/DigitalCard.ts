import { fill } from '@/core/validation/recordModel';
import { HasTier, tierFacts } from '../tiers/tiers';
import type { CobrandCardId } from './cobrands';

const BLANK_CARD = { name: '', memberSince: '', validThrough: '', tier: '', qrCodeData: '', cobrands: '' };

/** `validThrough` is like "Thu Dec 31 00:00:00 CST 2026"; `cobrands` are codes joined by commas. */
export type DigitalCardAnswer = Partial<typeof BLANK_CARD>;

const LEVELS: Record<CobrandCardId, string> = {
  ZQXGLD: 'GOLD',
  ZQXGRN: 'GREEN',
  ZQXPLT: 'PLATINO',
  SECLAS: 'CLASICA',
  SEIFNT: 'INFINITE',
  SEPLAT: 'PLATINO',
};

const isKnown = (code: string): code is CobrandCardId => Object.hasOwn(LEVELS, code);

export const issuerOf = (code: CobrandCardId) => (code.startsWith('ZQX') ? 'Amex' : 'Santander');

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The text is English in every language. Its day counts, whatever its zone: this is that day on the phone. */
function dayOf(text: string): Date | undefined {
  const [, month = '', day, year] = /^\w+ (\w{3}) +(\d{1,2}) .*(\d{4})$/.exec(text.trim()) ?? [];
  const date = new Date(Number(year), MONTHS.indexOf(month), Number(day));
  return date.getMonth() === MONTHS.indexOf(month) ? date : undefined;
}

/** The member's loyalty card. */
export class DigitalCard extends HasTier {
  readonly name: string;
  readonly memberSince: string;
  readonly validThrough: Date | undefined;
  readonly tier: string;
  readonly englishTier: string | undefined;
  readonly qrCodeData: string;
  readonly cobrands: string;

  constructor(answer?: DigitalCardAnswer) {
    super();
    const card = fill({}, BLANK_CARD, answer);
    this.name = card.name;
    this.memberSince = card.memberSince;
    this.validThrough = dayOf(card.validThrough);
    this.tier = card.tier;
    this.englishTier = tierFacts(card.tier)?.english;
    this.qrCodeData = card.qrCodeData;
    this.cobrands = typeof answer?.cobrands === 'string' ? answer.cobrands : '';
  }

  getAllCobrands(): string[] {
    return this.cobrands ? this.cobrands.split(',') : [];
  }

  getFirstCobrand(): string {
    return this.getAllCobrands()[0] ?? '';
  }

  /** Who issued the first co-branded card; empty without one that the app knows. */
  // Kept, though nothing uses it yet.
  getTypeToCobrand(): 'Amex' | 'Santander' | '' {
    const code = this.getFirstCobrand();
    return isKnown(code) ? issuerOf(code) : '';
  }

  /** The cards' levels, numbered by issuer: `{ Amex1: 'GOLD', Santander1: 'INFINITE' }`. */
  // Kept, though nothing uses it yet.
  processCobrands(): Record<string, string> {
    const counts = { Amex: 0, Santander: 0 };
    return Object.fromEntries(
      this.getAllCobrands()
        .filter(isKnown)
        .map((code) => [`${issuerOf(code)}${++counts[issuerOf(code)]}`, LEVELS[code]]),
    );
  }

  /** The tier's background, with the ink that can be read on it. Without a tier the screen keeps its own colours. */
  getColorsToDigitalCardView(isDarkTheme: boolean) {
    const backgroundColor = this.getBackgroundColorTier();
    if (!backgroundColor) return {};
    // Only these two have a deep background, and only in the light theme.
    const isPale = isDarkTheme || !['GOLD', 'PLATINUM'].includes(this.englishTier ?? '');
    return isPale
      ? ({ backgroundColor, textColor: 'TextReversed', iconColor: 'IconReversed' } as const)
      : ({ backgroundColor, textColor: 'TextInverse', iconColor: 'IconVisaVerse' } as const);
  }
}
