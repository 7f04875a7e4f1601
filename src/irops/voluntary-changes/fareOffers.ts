import type { CopyId } from '@/core/copy/dictionary';
import { recordsOf } from '@/core/validation/recordModel';
import type { FareBenefits } from '@/reservation/fares/fareFamilyBenefits';
import { getCopyIdFareOptios } from './getCopyIdFareOptios';

/**
 * One fare of a flight that a traveller may change to. Whoever opens the modal puts the flight's fares into
 * `fareOptions` of the exchange in progress, as `{ family: FareOffer[] }`.
 */
export interface FareOffer {
  /** Two letters, such as "AF". */
  brandId: string;
  fareFamily: string;
  /** Names the fare to the service that puts it into the exchange. */
  fareId: string;
  currencyCode: string;
  /** What the change costs, where the search has priced it. */
  charges?: FareCharges;
}

interface FareCharges {
  changeFee: number;
  /** Difference between the fares. */
  newFlightTotal: number;
  /** The fee and the difference together: what the traveller pays. */
  flightChangesTotal: number;
}

export interface Charge {
  copyID: CopyId;
  amount: number;
}

/** A fare as its card shows it. */
interface FareOption {
  fareFamily: string;
  fareId: string;
  title: CopyId;
  subtitle: CopyId | '';
  buttonTitle: CopyId | '';
  currency: string;
  /** What the traveller pays; nothing while nobody has priced it. */
  total?: number;
  detail: { brandedFaresBenefits?: FareBenefits; breakdownOfCharges: Charge[] };
}

const chargesOf = (charges?: FareCharges): Charge[] =>
  charges
    ? [
        { copyID: 'IROPS_FARE_OPTIONS_CHANGE', amount: charges.changeFee },
        { copyID: 'IROPS_CONFIRMATION_NEW_FLIGHT', amount: charges.newFlightTotal },
      ]
    : [];

/** The fares of an exchange as cards; one without a name or without its id can't be chosen, so it has none. */
export function fareOptionsOf(
  fareOptions: unknown,
  isNewBF: boolean,
  benefits: Readonly<Record<string, FareBenefits>>,
): FareOption[] {
  const offers = recordsOf<Partial<FareOffer>>((fareOptions as { family?: unknown } | undefined)?.family);
  return offers.flatMap(({ brandId = '', charges, currencyCode = '', fareFamily = '', fareId }) => {
    const { buttonTitle, subtitle, title } = getCopyIdFareOptios(brandId, isNewBF);
    if (!title || !fareId) return [];
    return {
      fareFamily,
      fareId,
      title,
      subtitle,
      buttonTitle,
      currency: currencyCode,
      total: charges?.flightChangesTotal,
      detail: { brandedFaresBenefits: benefits[fareFamily], breakdownOfCharges: chargesOf(charges) },
    };
  });
}
