import { asIs } from '@/core/copy/translate';
import { addAmounts } from '@/core/money/addAmounts';
import { formatPriceCurrency } from '@/core/money/money';
import { Column } from '@/design-system/components/flow/cards';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import type { Products } from '../../cart/Products';
import { useProducts } from '../../cart/useProducts';
import { extraSpecialBagsCodes } from '../bags/baggageList';
import { AncillaryBaggageOffersUIModel } from '../offers/baggageOffers';
import { CollapsibleComponent } from './CollapsibleComponent';

export const Section = { BAGGAGES: 'BAGGAGES', CARRY_ON: 'CARRY_ON', SEATS: 'SEATS' } as const;
export type Section = keyof typeof Section;

interface TaxesAndFeesProps {
  collapsibleInitialValue?: boolean;
  /** Only the taxes of these extras; without it those of the whole booking. */
  section?: Section;
  /** Shown in place of the cart's amount, for a choice that is not saved yet. */
  taxesInfo?: string;
}

export function TaxesAndFeesComponent({ collapsibleInitialValue, section, taxesInfo }: TaxesAndFeesProps) {
  const { taxesOrTaxDetails, taxesOrTotal, tua, tuaDetail } = useTaxesAndFeesController(section, taxesInfo);
  return (
    <CollapsibleComponent
      // A step's subtotal is the prices and the taxes; the prices of a whole booking hold them already.
      title={section ? 'BKN_REVIEW_AND_PAY_PRICE_DETAIL_TAXES' : 'BKN_REVIEW_AND_PAY_TAXES_INCLUDED'}
      description={asIs(taxesOrTotal)}
      collapsibleInitialValue={collapsibleInitialValue}
    >
      <Column $gap={8}>
        {tua > 0 && <DetailLine label="BKN_REVIEW_AND_PAY_TUA" amount={asIs(tuaDetail)} isQuiet />}
        <DetailLine label="BKN_REVIEW_AND_PAY_OTHER_TAXES" amount={asIs(taxesOrTaxDetails)} isQuiet />
      </Column>
    </CollapsibleComponent>
  );
}

const TUA_CODES = ['X2', 'XV', 'XD', 'X1'];

/** The fee for the use of the airport, which has another code from country to country. */
export const getTua = ({ currencyAirFlight }: Products): number =>
  TUA_CODES.map((code) => currencyAirFlight.taxes?.[code]).find(Boolean) ?? 0;

function taxesOf({ passengers }: Products, section: Section): number {
  if (section === Section.SEATS)
    return addAmounts(
      passengers.flatMap(({ seat }) => seat.map((each) => Number(each.currency.totalTaxes) || 0)),
    );
  const codes =
    section === Section.BAGGAGES ? extraSpecialBagsCodes : AncillaryBaggageOffersUIModel.carryOnCodes;
  return addAmounts(
    passengers
      .flatMap(({ ancillaries }) => ancillaries.filter(({ ancillaryCode }) => codes.includes(ancillaryCode)))
      .flatMap(({ currencyPerLeg }) => currencyPerLeg.map(({ totalTaxes }) => totalTaxes)),
  );
}

export function useTaxesAndFeesController(section?: Section, taxesInfo?: string) {
  const { products } = useProducts();
  const tua = section ? 0 : getTua(products);
  const taxes = section ? taxesOf(products, section) : addAmounts([products.currencyTotal.totalTaxes, -tua]);
  const total = formatPriceCurrency(addAmounts([taxes, tua]), 'MXN');
  const taxesDetail = formatPriceCurrency(taxes, 'MXN');
  return {
    taxesDetail,
    taxesOrTaxDetails: taxesInfo || taxesDetail,
    taxesOrTotal: taxesInfo || total,
    total,
    tua,
    tuaDetail: formatPriceCurrency(tua, 'MXN'),
  };
}
