/*
 * Draws the baggage card of a leg: a heading, then a line with icon, name and count for each kind
 * of bag that is there. The order of the lines comes from `typeOfBaggages` and the counts from
 * `allBaggages`, so neither is worked out here.
 */
import { asIs } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CardIcon } from '../CardIcon';
import { ChevronRightCard } from '../ChevronRightCard';
import { IconLabelWithExtraInfo } from '../IconLabelWithExtraInfo';
import type { Bags, BagType } from './bags';
import { BAG_ICONS } from './bags';

interface FlightBaggageProps {
  /** Heading of the card. */
  airportData: string;
  allBaggages: Bags;
  typeOfBaggages: readonly BagType[];
  /** There is still time to buy baggage. */
  hasSegmentAvailableForBagagge: boolean;
  /** A disruption has to be settled first. */
  isAffected?: boolean;
  redirectManageBaggage?: () => void;
  testID?: string;
}

/** The baggage that is booked on a leg. */
export function FlightBaggage({
  airportData,
  allBaggages,
  hasSegmentAvailableForBagagge,
  isAffected = false,
  redirectManageBaggage,
  testID,
  typeOfBaggages,
}: FlightBaggageProps) {
  // Unless this holds, the card gets no `onPress`, and `ChevronRightCard` then draws it plain and
  // without a chevron.
  const isOpen = hasSegmentAvailableForBagagge && !isAffected;
  return (
    <ChevronRightCard onPress={isOpen ? redirectManageBaggage : undefined} testID={testID}>
      <TextBase copyID={asIs(airportData)} textType="body2" />
      {typeOfBaggages.map((type) => {
        const bags = allBaggages[type];
        // `length` is a plain count; a kind that is missing and one that counts 0 are both left
        // out.
        if (!bags?.length) return null;
        return (
          <IconLabelWithExtraInfo
            key={type}
            icon={<FlightBaggageIcon typeIcon={type} />}
            labelCopyID={bags.copyId}
            labelCopyIDOptions={bags.params}
            extraInfoText={`x${bags.length}`}
          />
        );
      })}
    </ChevronRightCard>
  );
}

export const FlightBaggageIcon = ({ typeIcon }: { typeIcon: BagType }) => (
  <CardIcon name={BAG_ICONS[typeIcon]} />
);
