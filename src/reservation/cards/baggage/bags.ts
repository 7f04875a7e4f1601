import type { CopyId } from '@/core/copy/dictionary';
import { bagsCodeOrder, CarryOnCode } from '@/core/reservation/bagCodes';
import type { IconName } from '@/icons/iconNames';
import type { FareBenefits } from '../../fares/fareFamilyBenefits';
import type { Passenger } from '../../model/reservationPassenger';

/** Kinds of baggage in the order in which a card lists them. */
export const BAG_TYPES = [
  'PersonalItem',
  'CarryOn',
  'ExtraBag',
  'CheckedBag',
  'CheckedBag20kg',
  'CheckedBag25kg',
  'SpecialBaggage',
] as const;

export type BagType = (typeof BAG_TYPES)[number];

/** The bags of one kind. */
interface BagGroup {
  copyId: CopyId;
  params?: { weightKg: number };
  /** How many there are. */
  length: number;
}

export type Bags = Partial<Record<BagType, BagGroup>>;

export const BAG_ICONS: Record<BagType, IconName> = {
  PersonalItem: 'SystemBookedPersonalItem24',
  CarryOn: 'SystemBookedCarryOn24',
  ExtraBag: 'SystemBookedCarryOn24',
  CheckedBag: 'SystemBookedCheckedBag24',
  CheckedBag20kg: 'SystemBookedCheckedBag24',
  CheckedBag25kg: 'SystemBookedCheckedBag24',
  SpecialBaggage: 'SystemBookedSports24',
};

/** A fare that counts a carry-on without weighing it allows this much. */
const CARRY_ON_KG = 10;

const HEAVY_BAG_CODES: readonly string[] = bagsCodeOrder.extraBags;
const LIGHT_BAG_CODES: readonly string[] = bagsCodeOrder.extraBagsLight;

function typeOf(code: string): BagType {
  if (code === CarryOnCode.CARRY_ON) return 'CarryOn';
  // More weight for the same bag: nobody may take a second one aboard for it.
  if (code === CarryOnCode.ADD_ON_CARRY_ON) return 'ExtraBag';
  if (HEAVY_BAG_CODES.includes(code)) return 'CheckedBag25kg';
  return LIGHT_BAG_CODES.includes(code) ? 'CheckedBag20kg' : 'SpecialBaggage';
}

/** What the passengers may take along on the segments of a leg: what their fare includes, and what they have bought. */
export function bagsOf(
  passengers: readonly Passenger[],
  segmentCodes: readonly string[],
  { carryOn, checkedBags, personalItem }: FareBenefits,
): Bags {
  const infants = passengers.filter((passenger) => passenger.isInfant()).length;
  const travellers = passengers.length - infants;
  const bought = passengers.flatMap((passenger) =>
    passenger.getAllPaidBaggageByLegCode(segmentCodes).map(({ code }) => typeOf(code)),
  );
  const countBought = (type: BagType): number => bought.filter((each) => each === type).length;
  const { ADT = checkedBags.quantity, INF = 0 } = checkedBags.quantities ?? {};
  const included = { carryOn: travellers * carryOn.quantity, checked: travellers * ADT + infants * INF };
  // Whoever has none of their fare has bought their first, not an extra one.
  const checkedCopy = included.checked > 0 ? 'TH_BAGGAGE_EXTRA_CHECKED' : 'TH_BAGGAGE_CHECKED';
  return {
    PersonalItem: { copyId: 'TH_BAGGAGE_PERSONAL_ITEM', length: travellers * (personalItem || 0) },
    CarryOn: {
      copyId: 'TH_BAGGAGE_CARRY_ON',
      params: { weightKg: carryOn.weightKg || CARRY_ON_KG },
      length: included.carryOn + countBought('CarryOn'),
    },
    ExtraBag: { copyId: 'TH_BAGGAGE_EXTRA_CARRY_ON', length: countBought('ExtraBag') },
    CheckedBag: {
      copyId: 'TH_BAGGAGE_CHECKED',
      params: { weightKg: checkedBags.weightKg },
      length: included.checked,
    },
    CheckedBag20kg: {
      copyId: checkedCopy,
      params: { weightKg: 20 },
      length: countBought('CheckedBag20kg'),
    },
    CheckedBag25kg: {
      copyId: checkedCopy,
      params: { weightKg: 25 },
      length: countBought('CheckedBag25kg'),
    },
    SpecialBaggage: { copyId: 'TH_BAGGAGE_SPECIAL', length: countBought('SpecialBaggage') },
  };
}
