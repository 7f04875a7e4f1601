/*
 * Shows a passenger's bought extras as one card that leads to managing them. The hook supplies the
 * list, the route texts and the way there; infoOf picks the text beside each extra, and lookOf its
 * icon and label.
 */
import { ExtrasCodes } from '@/core/reservation/extrasNames';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CardIcon } from '@/reservation/cards/CardIcon';
import { ChevronRightCard } from '@/reservation/cards/ChevronRightCard';
import { lookOf } from '@/reservation/cards/extras/extrasCodes';
import type { BoughtExtra } from '@/reservation/cards/extras/ManageExtras';
import { IconLabelWithExtraInfo } from '@/reservation/cards/IconLabelWithExtraInfo';
import { PassengerSection } from '../screen/PassengerSection';
import { usePassengerDetailExtras } from './usePassengerDetailExtras';

/** What the passenger has bought beyond seats and baggage. */
export function PassengerDetailExtras({ nameNumber }: { nameNumber: string }) {
  const {
    extrasByPassenger,
    getDepartureAndDestionation,
    getDepartureAndDestionationLeg,
    redirectManageExtras,
  } = usePassengerDetailExtras(nameNumber);

  // Two codes show where the extra applies, and the others show how many were bought: a total of 2
  // gives "x2". The route helpers take lists, hence the array of one; an extra for two segments
  // gives "MEX-CUN, CUN-MEX".
  const infoOf = (extra: BoughtExtra): string => {
    if (extra.code === ExtrasCodes._09T) return getDepartureAndDestionation([extra]).join(', ');
    // Goes by legs instead of segments, and writes TIJ as TJX: a leg starting "TIJ_MEX" gives
    // "TJX-MEX".
    if (extra.code === ExtrasCodes._029) return getDepartureAndDestionationLeg([extra]).join(', ');
    return `x${extra.total}`;
  };

  // With no extras the card stays and can still be pressed; only its content changes to a line of
  // text.
  return (
    <PassengerSection title="TH_FLIGHTDETAILS_EXTRAS_TITLE">
      <ChevronRightCard onPress={redirectManageExtras} testID="extras">
        {extrasByPassenger.map((extra) => {
          // The code serves as the React key below, so the list must not have two entries with the
          // same code.
          const { iconName, labelCopyID } = lookOf(extra);
          return (
            <IconLabelWithExtraInfo
              key={extra.code}
              icon={<CardIcon name={iconName} />}
              labelCopyID={labelCopyID}
              extraInfoText={infoOf(extra)}
            />
          );
        })}
        {extrasByPassenger.length === 0 && (
          <TextBase copyID="TH_MANAGE_EXTRAS_NO_EXTRAS_ADDED" textType="callout1" />
        )}
      </ChevronRightCard>
    </PassengerSection>
  );
}
