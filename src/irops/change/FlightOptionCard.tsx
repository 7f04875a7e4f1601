import { Fragment } from 'react';
import styled from 'styled-components/native';
import type { translate } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Column, Divider } from '@/design-system/components/flow/cards';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { ReravoZozIropsContainer } from '@/reservation/leg-card/badges/IropsStrip';
import {
  MemoizedReravoZozInfoLeg,
  MemoizedReravoZozInfoLegBigScreen,
} from '@/reservation/leg-card/flight/ReravoZozInfoLegComponent';
import { flightNumbersOf } from '@/reservation/model/legFacts';
import type { TripOption } from '../exchange/searchFlightTransform';
import { useChooseOption } from './useChooseOption';
import { useLegDetails } from './useLegDetails';

/** The least that the change costs with this option, where its fares are priced. */
function priceWords({ fares }: TripOption, translateNow: typeof translate): string[] {
  const [lowest] = fares.family
    .flatMap(({ charges, currencyCode = '' }) =>
      charges ? { amount: charges.flightChangesTotal, currencyCode } : [],
    )
    .sort((a, b) => a.amount - b.amount);
  if (!lowest) return [translateNow('IROPS_MODIFY_TRIP_OPTION_CHOOSE')];
  return lowest.amount > 0
    ? [translateNow('IROPS_MODIFY_TRIP_OPTION_FROM'), formatPriceCurrency(lowest.amount, lowest.currencyCode)]
    : [translateNow('IROPS_MODIFY_TRIP_OPTION_FREE')];
}

interface FlightOptionCardProps {
  option: TripOption;
  isRecommended: boolean;
}

/** A new trip that the traveller may take; a press anywhere on it leads to its fares. */
export function FlightOptionCard({ isRecommended, option }: FlightOptionCardProps) {
  const chooseOption = useChooseOption();
  const translateNow = useTranslate();
  const { legs } = option;
  const [what = '', amount] = priceWords(option, translateNow);
  const choose = () => chooseOption(option);
  return (
    // Screen readers and keyboards use the button at the card's foot instead.
    <Frame accessible={false} tabIndex={-1} role="none" onPress={choose} $isRecommended={isRecommended}>
      {isRecommended && <ReravoZozIropsContainer title="IROPS_MODIFY_TRIP_RECOMMENDED" />}
      <Body>
        {legs.map((entry, index) => (
          <Fragment key={entry.legCode}>
            {index > 0 && <Divider />}
            <RecommendedLegInfoBasic legInfo={entry} legNumber={legs.length > 1 ? index + 1 : undefined} />
          </Fragment>
        ))}
      </Body>
      <Foot onPress={choose}>
        <TextBase copyID={asIs(what)} fontColor="TextSeconday" />
        <Amount>
          {amount && <TextBase copyID={asIs(amount)} textType="title4" hasEqualFigures />}
          <CustomIcon name="SystemControlsChevronright24" />
        </Amount>
      </Foot>
    </Frame>
  );
}

function RecommendedLegInfoBasic({ legInfo, legNumber }: { legInfo: LegEntry; legNumber?: number }) {
  const openDetails = useLegDetails();
  const InfoLeg = useIsStacked() ? MemoizedReravoZozInfoLegBigScreen : MemoizedReravoZozInfoLeg;
  return (
    <Column $gap={4}>
      <InfoLeg legInfo={legInfo} indexOfLeg={0} disableIropsCurrenFlight />
      <Details role="link" onPress={() => openDetails(legInfo, { legNumber })}>
        <TextBase copyID={asIs(flightNumbersOf(legInfo.leg.segments))} fontColor="TextSeconday" />
        <TextBase copyID="TH_TRAVEL_HUB_DETAILS" textType="footnote" fontColor="CTATextLinks" />
      </Details>
    </Column>
  );
}

const Frame = styled.Pressable<{ $isRecommended: boolean }>`
  overflow: hidden;
  border: 1px solid ${({ theme: { colors }, $isRecommended }) =>
    $isRecommended ? colors.Lines.LineRose : colors.Background.Background1};
  ${cardGround}
`;

const Body = styled.View`
  gap: 12px;
  padding: 16px 16px 0;
`;

// Reaches into the space around it, so that a thumb finds it and the line stays low.
const Details = styled(Touchable)`
  flex-flow: row wrap;
  align-content: center;
  align-items: center;
  align-self: flex-start;
  column-gap: 8px;
  margin: -8px 0;
`;

const Foot = styled(Touchable)`
  flex-flow: row wrap;
  align-content: center;
  align-items: center;
  justify-content: flex-end;
  gap: 4px;
  margin: 12px 16px 0;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Amount = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
