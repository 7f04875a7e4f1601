import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { asWideAs, useLeastWidth } from '@/design-system/components/layout/beside';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getTextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import type { UnpaidProps } from './useUnpaidInfoController';
import { PAY_NOW, useFakeOnHold, useUnpaidInfoController } from './useUnpaidInfoController';

const TIME_LEFT = 'TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_INLINE';

/** The warning's sign, and the gap behind it. */
const ICON_ROOM = 16 + GAP_SIZE;

interface BannerProps {
  isInDoubt?: boolean;
  /** Not all of it goes any more, so there is nothing to pay and no time runs. */
  isUnsold?: boolean;
  payLabel?: CopyId;
  /** Missing where nobody knows of a time limit, empty once it is over. */
  remainingTime?: string;
  onPay?: () => void;
  isExternal?: boolean;
}

/** A held reservation: how long it can still be paid, and the way to do it. */
export function UnpaidInfo(unpaid: UnpaidProps) {
  const { displayRemainingTime, showExternalIcon, showPaidButton, ...offer } =
    useUnpaidInfoController(unpaid);
  return (
    <Banner
      {...offer}
      remainingTime={offer.isInDoubt || offer.isUnsold ? undefined : displayRemainingTime}
      onPay={showPaidButton ? offer.onPressPay : undefined}
      isExternal={showExternalIcon}
    />
  );
}

/** A held reservation without a time limit. */
export function FakeOnHold(unpaid: UnpaidProps) {
  const { onPressPayNow } = useFakeOnHold(unpaid);
  const isUnsold = !unpaid.reservation.goesWhole(useMinute());
  return <Banner isUnsold={isUnsold} onPay={isUnsold ? undefined : onPressPayNow} isExternal />;
}

function Banner({
  isExternal = false,
  isInDoubt = false,
  isUnsold = false,
  onPay,
  payLabel = PAY_NOW,
  remainingTime,
}: BannerProps) {
  const titles: [CopyId, boolean][] = [
    ['TH_NEXT_PAID', isInDoubt],
    ['TH_NEXT_UNSOLD', isUnsold],
    ['TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_EXPIRED', remainingTime === ''],
  ];
  const title = titles.find(([, holds]) => holds)?.[0] ?? 'TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_TITLE';
  const urgent = getTextColor(useTheme(), URGENT);
  const timeLeft = { DDdHHhMMm: remainingTime };
  const least = Math.max(
    useLeastWidth('footnote', title),
    useLeastWidth('body3', remainingTime ? TIME_LEFT : undefined, timeLeft),
  );
  return (
    <Frame $tint={urgent}>
      <Ends>
        <Left style={asWideAs(ICON_ROOM + least)}>
          <CustomIcon name="SystemControlsWarningfilled16" color={urgent} />
          <Words>
            <TextBase copyID={title} textType="footnote" />
            {remainingTime && <TextBase copyID={TIME_LEFT} copyIDOptions={timeLeft} hasEqualFigures />}
          </Words>
        </Left>
        {onPay && (
          <Pay role={isExternal ? 'link' : 'button'} onPress={onPay}>
            <TextBase copyID={payLabel} textType="footnote" textDecorationLine="underline" />
            {isExternal && <CustomIcon name="SystemInverse16" />}
          </Pay>
        )}
      </Ends>
    </Frame>
  );
}

/** In the colour of a warning, thinned to 15 percent: who does not pay loses the trip. */
const Frame = styled.View<{ $tint?: string }>`
  padding: ${1.5 * GAP_SIZE}px ${2 * GAP_SIZE}px;
  background-color: ${({ $tint }) => $tint}26;
`;

const Ends = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  column-gap: 20px;
  row-gap: ${GAP_SIZE}px;
`;

const Left = styled.View`
  flex-direction: row;
  gap: ${GAP_SIZE}px;
`;

const Words = styled.View`
  flex: 1;
  margin-top: -2px;
`;

const Pay = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
