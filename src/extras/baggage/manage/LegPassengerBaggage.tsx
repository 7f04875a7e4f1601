/*
 * Draws a card for one traveller on one leg: the route and date with a bag count, a row per bag,
 * and a notice if the leg is closed for sale. The bags come from `TripBaggage`, and
 * `getBaggageItemData` turns each into its texts, its icon and whether it can be opened. A press
 * leads to the redeem screen or the edit screen, depending on the status of the bag.
 */
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { dateWithin } from '@/core/dates/tripLabels';
import { useNavigation } from '@/core/navigation/navigation';
import { ManageBaggageScreens } from '@/core/navigation/routes';
import { CarryOnCode, CodeBags, Status, TypeBaggage } from '@/core/reservation/bagCodes';
import { CardList, Row } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { CLOSED_WORDS } from '@/reservation/cards/closedWords';
import { UnavailableContent } from '@/reservation/flight-details/UnavailableContent';
import type { LegUIModel } from '@/reservation/model/LegUIModel';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { PassengerHeaderTitle } from '@/reservation/passenger-header/typesDocuments';
import { isCarryOn } from '../../cart/cartBags';
import { priceLabel, routeLabelOf } from '../../cart/cartLabels';
import type { ManageBaggageParams } from '../../routes';
import type { BagEntry, TripBaggage } from '../TripBaggage';
import { getBaggageItemData } from './baggageItem';

/**
 * Stands in for the price of a bag that can be redeemed, so that its row shows a zero amount
 * instead of leaving the price out.
 */
const NO_COST = { total: 0, totalCPPoints: 0 };

interface LegPassengerBaggageProps {
  baggage: TripBaggage;
  isLoading: boolean;
  leg: LegUIModel;
  passenger: Passenger;
}

/** The bags of one traveller on one leg. */
export function LegPassengerBaggage({ baggage, isLoading, leg, passenger }: LegPassengerBaggageProps) {
  const navigation = useNavigation<ManageBaggageParams>();
  const translate = useTranslate();
  const { legCode } = leg;
  const { passengerNameNumber } = passenger;
  const { cart, fares } = baggage.sources;
  const bags = baggage.listOf(passengerNameNumber, legCode);
  // The infant's bag takes none of the passenger's places, but it is checked with theirs.
  const count =
    baggage.count(passengerNameNumber, legCode) + bags.filter(({ code }) => code === CodeBags.INF).length;
  const noSale = baggage.whyNoSale(legCode);

  // Redeeming is done per passenger, so that screen gets no leg. The edit screen needs both the
  // bag code and the leg in `editMode` to find the entry.
  const open = (bag: BagEntry): void => {
    if (bag.status === Status.BENEFITSCORE) {
      navigation.navigate(ManageBaggageScreens.REDEEM_BAGGAGE, { passengerNameNumber });
      return;
    }
    navigation.navigate(ManageBaggageScreens.ADD_EDIT_BAGGAGE, {
      baggageType: bag.code === CarryOnCode.CARRY_ON ? TypeBaggage.CARRY_ON : TypeBaggage.ADD_ON_CARRY_ON,
      doc: isCarryOn(bag) ? PassengerHeaderTitle.CARRY_ON : PassengerHeaderTitle.EDIT_BAG,
      editMode: { code: bag.code, legCode },
      passengerNameNumber,
    });
  };

  // The count appears only when the fare of the leg is known, so missing data is not presented as
  // no bags. The closing notice is skipped when its reason equals `baggage.closed`, which the
  // header of the screen already tells.
  return (
    <CardList>
      <Head>
        <Route textType="footnote">
          {[routeLabelOf(leg), dateWithin(leg.getFirstSegment()?.getFlightToday().departureDateTime)].join(
            ' · ',
          )}
        </Route>
        {fares[legCode] && (
          <TextBase fontColor="TextSeconday" align="right">
            {translate(count > 0 ? 'TH_BAGS_COUNT' : 'TH_BAGS_COUNT_NONE', { count })}
          </TextBase>
        )}
      </Head>
      {bags.map((bag, index) => {
        const { description, icon, isOpenable, statusCopy, titleItem } = getBaggageItemData(bag, passenger);
        // An added bag can still be opened, but its row is no longer an offer: the status turns
        // from link colour to secondary, and the price takes the primary colour.
        const isAction = isOpenable && bag.status !== Status.ADDED;
        // Without a cart item there is no price and the text is left out. A redeemable bag without
        // an item is labelled as a cash amount, through the default further down.
        const price = bag.status === Status.BENEFITSCORE ? NO_COST : bag.item?.currency;
        // The index in the key keeps two bags of the same status and code apart.
        return (
          <FlowRow
            key={`${bag.status}${bag.code}${index}`}
            icon={<CustomIcon name={icon} />}
            title={titleItem}
            detail={description}
            detailOptions={{ weightKg: bag.weightKg }}
            onPress={isOpenable ? () => open(bag) : undefined}
          >
            <State>
              <TextBase
                copyID={statusCopy}
                textType={isAction ? 'footnote' : 'body3'}
                fontColor={isAction ? 'TextLinks' : 'TextSeconday'}
                align="right"
              />
              {price && (
                <TextBase
                  textType={isAction ? 'body3' : 'footnote'}
                  fontColor={isAction ? 'TextSeconday' : 'TextPrimary'}
                  align="right"
                  hasEqualFigures
                >
                  {priceLabel(price, bag.item?.isCashPayment ?? true, cart?.currencyCode ?? '')}
                </TextBase>
              )}
            </State>
          </FlowRow>
        );
      })}
      {isLoading && (
        <Row>
          <Skeleton height={44} width="100%" />
        </Row>
      )}
      {noSale && noSale !== baggage.closed && (
        <UnavailableContent text={CLOSED_WORDS[noSale]} paddingVertical="16px" />
      )}
    </CardList>
  );
}

/**
 * Wrapping lets the bag count drop to a second line beside a long route, and `flex-end` keeps it
 * at the right edge there.
 */
const Head = styled(Row)`
  flex-wrap: wrap;
  justify-content: flex-end;
  row-gap: 0;
  padding: 12px 0;
`;

/**
 * Growing without shrinking keeps the route whole and pushes the count away; the maximum width
 * stops a very long route from running out of the card.
 */
const Route = styled(TextBase)`
  flex: 1 0 auto;
  max-width: 100%;
`;

/**
 * React Native views do not shrink by default, so without this a long status text could push past
 * the row.
 */
const State = styled.View`
  flex-shrink: 1;
  gap: 2px;
`;
