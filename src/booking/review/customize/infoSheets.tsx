/*
 * Draws the two bottom sheets that explain baggage flight by flight, one for checked bags and one
 * for the cabin. Both take the same props, so either can serve as an allowance's Sheet, and both
 * pass their legs to a shared list that differs only in which kind of bag it reads. Each row joins
 * the leg's baggage data with the fare name and icon from the flight info.
 */
import { asIs } from '@/core/copy/translate';
import { routeLabel } from '@/core/text/signs';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import type { BaggageLeg } from '../../extras/bags/baggageLeg';
import { useFligthInfo } from '../FlightInfo';
import { getCheckBagsOperatedFaresDesc, getCheckBagsOperatedFaresTitle } from './messages';

/**
 * The contract between a sheet and the screen that hosts it: the sheet never closes itself but
 * calls onClose, and the host dismisses it.
 */
export interface AllowanceSheetProps {
  legs: BaggageLeg[];
  onClose: () => void;
}

function BagInfoLegComponent({ leg, kind }: { leg: BaggageLeg; kind: 'carryOn' | 'extraBags' }) {
  // The leg's index serves as the position in flightInfoArray, so both lists must count the legs
  // in the same order. Without an entry there, the fare and icon are undefined and the row uses
  // its fallbacks.
  const { fare, fareIcon, fareIconColor } = useFligthInfo().flightInfoArray[leg.legIndex] ?? {};
  // Reads the first passenger's entry alone and shows it as the allowance per passenger. With no
  // entry, or none for this kind of bag, the quantity is 0 and the row says that nothing is
  // included.
  const { included: quantity = 0, includedWeightKg: weight } = leg.data[0]?.bags[kind] ?? {};
  // The fare's name and icon appear only on a leg operated by ZQ; other legs get the info icon and
  // a general text. A quantity of 1 picks the SING copy and 2 the PLUR copy.
  return (
    <FlowRow
      icon={
        leg.isLegOperatedByZQ && fareIcon ? (
          <SvgIconCached image={fareIcon} color={fareIconColor} width={24} height={24} />
        ) : (
          <CustomIcon name="SystemControlsInfo24" />
        )
      }
      title={asIs(routeLabel(leg.departureIATA, leg.arrivalIATA))}
      detail={leg.isLegOperatedByZQ ? asIs(fare ?? '') : 'BKN_CUSTOMIZE_YOUR_TRIP_OPERATED_MULTIPLE_AIRLINES'}
    >
      {quantity > 0 ? (
        <Column>
          <TextBase
            copyID={`BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_BAGS_INCLUDED_${quantity > 1 ? 'PLUR' : 'SING'}`}
            copyIDOptions={{ quantity, weight }}
            align="right"
          />
          <TextBase
            copyID="BKN_SELECT_FARE_FARESELECTION_PER_PASSENGER"
            fontColor="TextSeconday"
            align="right"
          />
        </Column>
      ) : (
        <TextBase copyID="BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_BAGS_NOT_INCLUDED" />
      )}
    </FlowRow>
  );
}

/**
 * Keyed by leg code, so each leg in the list needs a code of its own.
 */
const Legs = ({ legs, kind }: { legs: BaggageLeg[]; kind: 'carryOn' | 'extraBags' }) => (
  <CardList>
    {legs.map((leg) => (
      <BagInfoLegComponent key={leg.legCode} leg={leg} kind={kind} />
    ))}
  </CardList>
);

/** The checked bags of a trip on which they differ from flight to flight. */
export function CheckBagsInfoComponent({ legs, onClose }: AllowanceSheetProps) {
  // A single leg flown by another airline is enough to switch the title and description for the
  // whole sheet.
  const isByOthers = legs.some(({ isLegOperatedByZQ }) => !isLegOperatedByZQ);
  return (
    <SheetBody>
      <TextBase copyID="BKN_CUSTOMIZE_YOUR_TRIP_BOTTOM_SHEET_TITLE" textType="title3" role="heading" />
      <Column $gap={4}>
        <TextBase copyID={getCheckBagsOperatedFaresTitle(isByOthers)} textType="body2" />
        <TextBase copyID={getCheckBagsOperatedFaresDesc(isByOthers)} fontColor="TextSeconday" />
      </Column>
      <Legs legs={legs} kind="extraBags" />
      <AppButton appearance="outline" copyID="TH_BAGS_MAX_BAGS_CLOSE" onPress={onClose} />
    </SheetBody>
  );
}

/** What may go into the cabin, for a trip on which nothing can be added to it. */
export function CarryOnBagsInfo({ legs, onClose }: AllowanceSheetProps) {
  // Judged by the first leg only, which works as long as the same passengers travel on each leg.
  // With no legs it is undefined and the note on infants is left out.
  const showInfants = legs[0]?.data.some(({ passengerType }) => passengerType === 'INF');
  return (
    <SheetBody>
      <TextBase copyID="BKN_MANAGE_BAGGAGE_CON_TOOLTIP_TITLE" textType="title3" role="heading" />
      <TextBase copyID="BKN_MANAGE_BAGGAGE_CON_TOOLTIP_DESC" fontColor="TextSeconday" />
      <Legs legs={legs} kind="carryOn" />
      {showInfants && <TextBase copyID="BKN_CUSTOMIZE_YOUR_TRIP_CARRY_ON_INFANTS" fontColor="TextSeconday" />}
      <AppButton appearance="outline" copyID="TH_BAGS_MAX_BAGS_CLOSE" onPress={onClose} />
    </SheetBody>
  );
}
