/*
 * Lists what is booked on each of the given legs, one block per leg with its seats first and its
 * bags and extras below. Only the leg codes are passed down; each part fetches its own data by
 * code, so a leg's code must be unique here, being the key as well.
 */
import { asIs } from '@/core/copy/translate';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightBaggageController } from '@/reservation/cards/baggage/useFlightBaggageController';
import { CardIcon } from '@/reservation/cards/CardIcon';
import { useFlightDetailExtrasController } from '@/reservation/cards/extras/useFlightDetailExtrasController';
import { extrasDataTransformer } from './extras';
import { SeatsDetailPassenger } from './SeatsDetailPassenger';

/** What the party has on the new flights: seats, bags and extras. */
export const FlightDetailsConfirmation = ({ legCodes }: { legCodes: readonly string[] }) => (
  <Column $gap={12} testID="extrasUpdated">
    <TextBase copyID="IROPS_EXTRAS_UPDATED" textType="title4" role="heading" />
    {legCodes.map((legCode) => (
      <Column key={legCode} $gap={8}>
        <SeatsDetailPassenger legCode={legCode} />
        <ExtrasConfirmation legCode={legCode} />
      </Column>
    ))}
  </Column>
);

/**
 * A component per leg, because its hooks take one leg code and could not be called in a loop.
 */
function ExtrasConfirmation({ legCode }: { legCode: string }) {
  const { allBaggages } = useFlightBaggageController({ legCode });
  const { extrasData } = useFlightDetailExtrasController({ legCode });
  // Bags and extras are merged into one list of rows. A total of 3 reads "x3"; a missing total or
  // 0 reads "x1".
  return (
    <CardList>
      {extrasDataTransformer(allBaggages, extrasData).map((item, index) => (
        <FlowRow
          key={index}
          icon={<CardIcon name={item.iconName} />}
          title={item.labelCopyID}
          titleOptions={item.labelCopyIDOptions}
        >
          <TextBase copyID={asIs(`x${item.total || 1}`)} fontColor="TextSeconday" hasEqualFigures />
        </FlowRow>
      ))}
    </CardList>
  );
}
