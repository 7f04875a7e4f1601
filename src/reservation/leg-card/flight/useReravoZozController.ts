import { useTranslate } from '@/core/copy/translate';
import { legWordsOf } from '../legWords';
import { useSimpleReravoZozController } from '../useSimpleReravoZozController';
import type { CardLeg } from '../useTripOfCard';

export interface InfoLegProps extends CardLeg {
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
  return {
    flightNumbers: flightNumbersText,
    words: legWordsOf(facts, translateNow, hideDayStringInDate),
  };
}
