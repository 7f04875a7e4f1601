import { useTranslate } from '@/core/copy/translate';
import type { TextColor } from '@/design-system/components/text/textColor';
import { URGENT } from '../badges/statusLooks';
import { legWordsOf } from '../legWords';
import type { CardLeg } from '../useFlightOfCard';
import { useSimpleReravoZozController } from '../useSimpleReravoZozController';

export interface InfoLegProps extends CardLeg {
  /** The leg is the original one of a disruption. */
  isIropsFlow?: boolean;
  isRecommendedFlightView?: boolean;
  /** Units of 8. */
  horizontalSpacing?: number;
  /** Numbers of the leg's flights, where nothing else around the block shows them. */
  flightNumbersText?: string;
  /** Leaves the day of the week out of the dates. */
  hideDayStringInDate?: boolean;
  testID?: string;
}

/** What the information block says; null for a leg without flights. */
export function useReravoZozController(props: InfoLegProps) {
  const { flightNumbersText = '', hideDayStringInDate = false } = props;
  const translateNow = useTranslate();
  const { facts } = useSimpleReravoZozController(props);
  if (!facts) return null;
  // Both are of one clock.
  const leavesEarlier = facts.departure.dateTime < facts.departure.formerDateTime;
  const timeColor: TextColor = leavesEarlier ? URGENT : 'TextPrimary';
  return {
    flightNumbers: flightNumbersText,
    timeColor,
    words: legWordsOf(facts, translateNow, hideDayStringInDate),
  };
}
