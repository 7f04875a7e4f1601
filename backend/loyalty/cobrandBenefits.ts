/*
 * Holds what each cobrand card gives, in both languages, as constants for fixed benefits and as
 * small functions for those whose amounts differ by card. BENEFITS puts them together per card.
 * The card endpoints read each entry twice: once as catalogue text and once as a tracker row,
 * where goal, used and granted turn into status, percentage and vouchers left. Constants such as
 * BOARDING are shared between cards, so changing one changes it on each card that lists it.
 */
import type { BenefitType } from '@/loyalty/cobrand/data/vocabulary';
import type { CobrandCardId } from '@/member/card/cobrands';
import type { Language } from '../service';

type Text = Record<Language, string>;

export interface Benefit {
  /** As the editors write it; the tracker writes it in capitals, without accents. */
  name: string;
  /**
   * A key that the catalogue passes on as benefitIconKey, not the path of a picture.
   */
  icon: string;
  title: Text;
  description: Text;
  /**
   * Passed on by the tracker as it is; the status there follows from `goal`, not from this.
   */
  type: BenefitType;
  /** What it consists of; `granted` counts vouchers. */
  parts: { text: Text; granted?: number }[];
  /** Pesos to be spent with the card in a year. */
  goal?: number;
  /** Vouchers that the member has used already. */
  used?: number;
  /**
   * Counts as false in the catalogue when left out.
   */
  noRenewal?: boolean;
  /** It can be used at the next booking. */
  isForBooking?: boolean;
  /** The tracker does not know it. */
  isUntracked?: boolean;
}

/**
 * Without a goal or vouchers, the tracker reports it as UNLIMITED, with a null count.
 */
const BAG: Benefit = {
  name: 'Maleta documentada',
  icon: 'COBRAND_BAGGAGE',
  title: { en: 'Free checked bag', es: 'Maleta documentada gratis' },
  description: { en: 'On every Zenqora flight', es: 'En cada vuelo de Zenqora' },
  type: 'LIFETIME',
  parts: [
    { text: { en: 'One bag of up to 25 kg', es: 'Una maleta de hasta 25 kg' } },
    {
      text: {
        en: 'Your reservation has to carry your member number',
        es: 'Tu reserva debe llevar tu número de socio',
      },
    },
  ],
};

/**
 * Being untracked, it is filtered out of benefitsList but still appears in the catalogue.
 */
const BOARDING: Benefit = {
  name: 'Abordaje prioritario',
  icon: 'COBRAND_EXCLUDEARROW',
  title: { en: 'Priority boarding', es: 'Abordaje prioritario' },
  description: { en: 'Board with group 2', es: 'Aborda con el grupo 2' },
  type: 'LIFETIME',
  parts: [
    { text: { en: 'Show your boarding pass at the gate', es: 'Muestra tu pase de abordar en la puerta' } },
  ],
  isUntracked: true,
};

/**
 * The visits granted sit on the part and those used on the benefit; the tracker subtracts them, so
 * lounge(10, 3) leaves 7.
 */
const lounge = (granted: number, used: number): Benefit => ({
  name: 'Acceso al salón',
  icon: 'COBRAND_WEEKEND',
  title: { en: 'Lounge visits', es: 'Visitas al salón' },
  description: { en: 'Before flights from Mexico City', es: 'Antes de volar desde Ciudad de México' },
  type: 'LIFETIME',
  parts: [{ text: { en: 'Visits each year', es: 'Visitas al año' }, granted }],
  used,
});

/**
 * One voucher is granted, so `used` is 0 or 1. The percentage goes into the name too, which keeps
 * the benefit codes of different vouchers apart: discount(60_000, 15, 1) becomes "CUPON 15%".
 */
const discount = (goal: number, percent: number, used: number): Benefit => ({
  name: `Cupón ${percent}%`,
  icon: 'COBRAND_DISCOUNT',
  title: { en: `${percent}% off a flight`, es: `${percent}% de descuento en un vuelo` },
  description: { en: 'Once a year', es: 'Una vez al año' },
  type: 'SPEND',
  parts: [
    { text: { en: 'Voucher for one reservation', es: 'Cupón para una reserva' }, granted: 1 },
    { text: { en: 'Taxes are not discounted', es: 'No aplica en impuestos' } },
  ],
  goal,
  used,
  isForBooking: true,
});

/**
 * Neither card that lists it has spent enough: 210,000 of 250,000 pesos on ZQXPLT make 84%, and
 * 148,300 on SEIFNT make 59%, so both show it as BLOCKED.
 */
const COMPANION: Benefit = {
  name: 'Boleto de acompañante',
  icon: 'COBRAND_STARS',
  title: { en: 'Companion ticket', es: 'Boleto para tu acompañante' },
  description: { en: 'Two fly, one pays the fare', es: 'Viajan dos y pagas una tarifa' },
  type: 'SPEND',
  parts: [
    { text: { en: 'Ticket within Mexico', es: 'Boleto dentro de México' }, granted: 1 },
    { text: { en: 'Your companion pays the taxes', es: 'Tu acompañante paga los impuestos' } },
  ],
  goal: 250_000,
  isForBooking: true,
};

/**
 * The name comes in whole because the tracker looks for "06 meses" in it; `months` is only the
 * text shown, and the two have to agree. No part grants vouchers, so the count stays null even
 * when the level is reached.
 */
const level = (name: string, months: Text, en: string, es: string, goal: number): Benefit => ({
  name,
  icon: 'COBRAND_STARS',
  title: { en: `${en} level`, es: `Nivel ${es}` },
  description: months,
  type: 'SPEND',
  parts: [{ text: { en: `All benefits of the ${en} level`, es: `Todos los beneficios del nivel ${es}` } }],
  goal,
  noRenewal: true,
});

/**
 * Shown to the member only; it does not set the period over which spending is counted.
 */
const SIX_MONTHS = { en: 'For six months', es: 'Durante seis meses' };
const A_YEAR = { en: 'For a year', es: 'Durante un año' };

/** Those with a bag are the cards for which the extras of a trip have one. */
export const BENEFITS: Record<CobrandCardId, Benefit[]> = {
  ZQXGRN: [BOARDING, discount(40_000, 10, 0)],
  ZQXGLD: [
    BOARDING,
    lounge(2, 1),
    discount(60_000, 15, 1),
    level('Nivel ZQR GOLD 06 meses', SIX_MONTHS, 'Gold', 'Oro', 150_000),
  ],
  ZQXPLT: [
    BAG,
    BOARDING,
    lounge(6, 0),
    discount(60_000, 25, 0),
    level('Nivel ZQR PLATINUM 12 meses', A_YEAR, 'Platinum', 'Platino', 300_000),
    COMPANION,
  ],
  SECLAS: [BOARDING, discount(30_000, 10, 0)],
  SEPLAT: [BOARDING, discount(50_000, 15, 0)],
  SEIFNT: [BAG, BOARDING, lounge(10, 3), discount(80_000, 25, 0), COMPANION],
};
