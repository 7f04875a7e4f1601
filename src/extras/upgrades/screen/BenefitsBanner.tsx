/*
 * Draws the banner that presents the front cabin for one flight: title, picture, benefits and
 * price per passenger. A controller hook collects these from the trip, the aircraft data and the
 * offer, and puts the bag lines ahead of the cabin's own benefits. The bag hook works out the
 * fares after a move, fetches their benefits and words them. That hook and the line with the tick
 * also serve the sheet that offers the remaining flights.
 */
import styled, { useTheme } from 'styled-components/native';
import { useAircraftTypes } from '@/core/cms/aircraft/useAircraftTypes';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column, Texts } from '@/design-system/components/flow/cards';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useBenefits } from '@/reservation/benefits/useBenefits';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { getAircraftInfo } from '../data/aircraftInfo';
import type { UpgradeOffer } from '../data/upgradeOffer';
import { pricesOf } from '../data/upgradeOffer';
import type { CabinBenefit } from '../flights';
import { cabinOf, faresAfter, includedBags } from '../flights';

interface BannerProps {
  currentFlight: FlightDetail;
  /** The flight that the offer was opened from. */
  segmentCode: string;
  /** The flights that are ticked; missing until something is on offer. */
  chosen?: readonly string[];
  upgradeOfferData?: UpgradeOffer;
}

/** What the front cabin of one flight brings, and what it costs each passenger. */
export function BenefitsBannerComponent({
  openZevOroruvozModal,
  ...offer
}: BannerProps & { openZevOroruvozModal: () => void }) {
  // Each part of the banner stands alone: an empty image address, an empty benefit list or a
  // missing price leaves out just its own block.
  const { benefits, price, title, urlImage } = useBenefitsBannerController(offer);
  const translate = useTranslate();
  return (
    <Banner testID="upgradeBenefits">
      <Heading>
        <Texts>
          <TextBase copyID={title} textType="title3" role="heading" />
          <TextBase copyID="TH_UPGRADE_BENEFITS_BOX_MESSAGE" fontColor="TextSeconday" />
        </Texts>
        {urlImage !== '' && <Seat source={{ uri: urlImage }} resizeMode="contain" />}
      </Heading>
      {benefits.length > 0 && (
        <Column $gap={8}>
          <Included>
            <TextBase copyID="TH_UPGRADE_BENEFITS_BOX_WHAT_INCLUDE" textType="body2" />
            <Help accessibilityLabel={translate('TH_UPGRADE_PRIORITY_TITLE')} onPress={openZevOroruvozModal}>
              <CustomIcon name="SystemControlsInfo24" />
            </Help>
          </Included>
          {benefits.map((benefit) => (
            <BenefitLine key={benefit.text} {...benefit} />
          ))}
        </Column>
      )}
      {price && (
        <Price>
          <TextBase copyID="TH_MANAGE_SEATS_UPGRADE_OFFER_BANNER_DEEPLINK_FROM" fontColor="TextSeconday" />
          <TextBase textType="title4" hasEqualFigures>
            {price}
          </TextBase>
          <TextBase copyID="TH_UPGRADE_BENEFITS_BOX_PER_PASSENGER" fontColor="TextSeconday" />
        </Price>
      )}
    </Banner>
  );
}

/**
 * Both callers use the text as the React key, so the lines of one list need different texts.
 */
export function BenefitLine({ options, text }: CabinBenefit) {
  const { colors } = useTheme();
  return (
    <Line>
      <CustomIcon name="SystemControlsCheck24" color={colors.Text.TextSuccess} />
      <Texts>
        <TextBase copyID={text} copyIDOptions={options} />
      </Texts>
    </Line>
  );
}

function useBenefitsBannerController(props: BannerProps) {
  const { chosen, currentFlight, segmentCode, upgradeOfferData } = props;
  const { aircraftTypes } = useAircraftTypes();
  const segment = currentFlight.getSegmentBySegmentCode(segmentCode);
  const { benefits: cabin, urlImage } = getAircraftInfo(aircraftTypes, segment);
  // True for an empty list only. A missing list means that nothing is on offer yet, and must not
  // count as nothing ticked.
  const isNothingChosen = chosen?.length === 0;
  // An empty choice shows the bags for the flight the offer was opened from, as a preview. With A
  // and B ticked it shows theirs, and with no list at all it passes no flights.
  const bags = useIncludedBags(currentFlight, isNothingChosen ? [segmentCode] : (chosen ?? []));
  // The price of this one flight, however many are ticked. It is undefined when the offer has no
  // entry for the flight.
  const price = pricesOf(upgradeOfferData).find((each) => each.segmentCode === segmentCode)?.currency;
  // These texts come ready-worded from the aircraft data, so asIs lets them pass where a copy id
  // is expected.
  const benefits: CabinBenefit[] = cabin.map(({ options, text }) => ({
    text: asIs(text),
    options,
  }));
  return {
    title: cabinOf(segment),
    benefits: [...bags, ...benefits],
    urlImage,
    /** Missing while it is not known: a price of nothing would read as a gift. */
    price: price && formatPriceCurrency(price.total, price.currencyCode),
  };
}

/** The free bags of the journeys once these flights move up, in words; nothing while they are not known. */
export function useIncludedBags(trip: FlightDetail, flights: readonly string[]): CabinBenefit[] {
  const translate = useTranslate();
  const faresByLegCode = faresAfter(trip, flights);
  // The fares by leg are the input of the request, so other ticked flights ask for other benefits.
  const { benefitsData, isSuccess } = useBenefits({ isBenefitsUpgrade: true, faresByLegCode });
  // A failed request gives an empty list just as a running one does, so callers show no bag lines
  // and need no error case.
  return isSuccess ? includedBags(trip, faresByLegCode, benefitsData, translate) : [];
}

const Banner = styled(Card)`
  gap: 16px;
`;

const Heading = styled.View`
  flex-direction: row;
  gap: 16px;
`;

/**
 * A fixed square; with resizeMode contain the whole picture fits inside and keeps its proportions.
 */
const Seat = styled(CachedImage)`
  width: 72px;
  height: 72px;
`;

const Included = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

/** Large enough for a thumb in a line of text. */
const Help = styled(Touchable)`
  margin: -12px;
  padding: 12px;
`;

const Line = styled.View`
  flex-direction: row;
  gap: 8px;
`;

/**
 * Wraps, so that a long price or translation moves to the next line, and aligns by baseline
 * because the amount is set in a different text type from the words around it.
 */
const Price = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  gap: 4px;
`;
