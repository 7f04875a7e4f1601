import styled from 'styled-components/native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs, useTranslate } from '@/core/copy/translate';
import type { ModalProps } from '@/core/navigation/registry';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, CardList, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { FlowRow, PassengerRow } from '@/design-system/components/flow/rows';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { useIsStacked } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import { PaymentTypeChoice } from '@/extras/cart/PaymentTypeChoice';
import CustomIcon from '@/icons/CustomIcon';
import { CMSPicture } from '@/reservation/flight-details/CMSPicture';
import { Problem } from '../screen/SeatMapFrame';
import type { SeatMapValue } from '../screen/SeatMapProvider';
import { useOpenSeatMap } from '../screen/SeatMapProvider';
import { UNAVAILABLE } from '../screen/seatFlow';
import { useSelectSeatModalController } from './useSelectSeatModalController';

type Props = ModalProps<'SELECT_SEAT_MODAL'>;

/** The seat that was tapped, what it costs, and the button that takes it. */
export function SelectSeatModal(props: Props) {
  const seatMap = useOpenSeatMap(props.flowId);
  // Every kind of segment code begins with its two airports.
  const route = seatMap?.segment?.segmentCode.split('_', 2).join(' – ');
  const title = <HeaderTitle title={route ? asIs(route) : 'TH_SELECT_SEAT_TITLE'} />;
  return (
    <Screen>
      <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
      {seatMap && !seatMap.problem ? (
        <Offer {...props} seatMap={seatMap} />
      ) : (
        <Problem {...(seatMap?.problem ?? UNAVAILABLE)} />
      )}
    </Screen>
  );
}

function Offer({ navigation, seat, seatMap, sectionCode }: Props & { seatMap: SeatMapValue }) {
  const translateNow = useTranslate();
  const isStacked = useIsStacked();
  const offer = useSelectSeatModalController(seatMap, { seat, sectionCode }, navigation);
  const { benefit, inPoints, isCashPayment, money, place, points, seatPhoto, section, traveller } = offer;
  const price = seat.choice?.currency;
  const amount = isCashPayment ? money : inPoints;

  const button = (
    <AppButton
      copyID={benefit && money ? 'TH_SELECT_SEAT_REDEEM' : 'TH_SELECT_SEAT_CONFIRM'}
      copyIDOptions={{ seat: seat.code }}
      isLoading={offer.isSaving || offer.isLoading}
      isDisabled={!offer.isFree}
      onPress={offer.confirm}
    />
  );
  const footer = offer.hidesPrices ? (
    button
  ) : (
    <TotalFooter
      label="TH_SELECT_SEAT_PRICE"
      amount={offer.isLoading ? undefined : (!benefit && amount) || translateNow('TH_SEATMAP_FREE')}
    >
      {button}
    </TotalFooter>
  );

  return (
    <FlowScreen footer={footer}>
      <Summary style={isStacked && BELOW}>
        <Texts style={isStacked && AS_HIGH}>
          <TextBase copyID={asIs(seat.code)} textType="largeTitle2" role="heading" hasEqualFigures />
          <Section>
            <Swatch $color={section.color} />
            <TextBase copyID={asIs(section.title)} textType="body2" />
          </Section>
          {place && <TextBase copyID={place} fontColor="TextSeconday" />}
        </Texts>
        {!!seatPhoto && <CMSPicture uri={getLinkToCMSImage(seatPhoto)} width={132} height={104} />}
      </Summary>
      <CardList>
        {traveller && (
          <PassengerRow
            name={traveller.name}
            // An infant's stand on a second line.
            initials={traveller.initials.split('\n')[0]}
            detail={traveller.seatCode ? 'TH_SELECT_SEAT_MOVES_FROM' : 'TH_SEAT_NONE'}
            detailOptions={{ seat: traveller.seatCode }}
          />
        )}
        {traveller?.boughtSeat && !offer.hidesPrices && (
          <FlowRow
            icon={<CustomIcon name="SystemControlsAlert24" />}
            title="TH_SELECT_SEAT_GIVES_UP"
            titleOptions={{ seat: traveller.boughtSeat }}
            detail="TH_SELECT_SEAT_GIVES_UP_DESC"
          />
        )}
        {offer.isTaken && (
          <FlowRow
            icon={<CustomIcon name="SystemControlsAlert24" />}
            title="TH_SEATMAP_SEAT_LOST"
            titleOptions={{ seats: seat.code }}
          />
        )}
        {benefit && !offer.isTaken && (
          <FlowRow
            icon={<CustomIcon name="SystemControlsCheckcircleGreen24" />}
            title={benefit}
            detail="TH_SELECT_SEAT_BENEFIT"
          />
        )}
        {offer.retryBenefits && money && (
          <FlowRow
            icon={<CustomIcon name="SystemControlsAlert24" />}
            title="TH_SELECT_SEAT_BENEFITS_UNKNOWN"
            detail="GENERAL_ERROR_BUTTON_TRY"
            onPress={offer.retryBenefits}
          />
        )}
        {offer.isExitRow && (
          <FlowRow
            icon={<CustomIcon name="SystemControlsInfo24" />}
            title="TH_SEATMAP_INFO_EXIT_ROW"
            detail="TH_SELECT_SEAT_EXIT_DUTY"
          />
        )}
      </CardList>
      {points && money && price && (
        <PaymentTypeChoice
          heading="TH_BAGS_HOW_TO_PAY"
          price={price}
          currencyCode={price.currencyCode}
          isCash={isCashPayment}
          onChange={(isCash) => offer.setPaysWithPoints(!isCash)}
          pointsLeft={points.remaining}
        />
      )}
    </FlowScreen>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/** The picture goes below a code in large letters, which it would cut in two. */
const BELOW = { flexDirection: 'column', alignItems: 'flex-start' } as const;
const AS_HIGH = { flexGrow: 0, flexBasis: 'auto' } as const;

const Summary = styled(Card)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const Section = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Swatch = styled.View<{ $color: string }>`
  width: 12px;
  height: 12px;
  border-radius: 3px;
  background-color: ${({ $color }) => $color || 'transparent'};
`;
