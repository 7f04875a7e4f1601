import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useMinute } from '@/core/dates/useMinute';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getTextColor } from '@/design-system/components/text/textColor';
import CustomIcon from '@/icons/CustomIcon';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import type { UnpaidProps } from './useUnpaidInfoController';
import { PAY_NOW, useFakeOnHold, useUnpaidInfoController } from './useUnpaidInfoController';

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
  return (
    <Frame $tint={urgent}>
      <Ends>
        <Left>
          <CustomIcon name="SystemControlsWarningfilled16" color={urgent} />
          <Words>
            <TextBase copyID={title} textType="footnote" />
            {remainingTime && (
              <TextBase
                copyID="TH_MY_TRIPS_TRIP_CARD_UNPAID_PNR_ALERT_INLINE"
                copyIDOptions={{ DDdHHhMMm: remainingTime }}
                hasEqualFigures
              />
            )}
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
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 20px;
`;

const Left = styled.View`
  flex-shrink: 1;
  flex-direction: row;
  gap: ${GAP_SIZE}px;
`;

const Words = styled.View`
  flex-shrink: 1;
  margin-top: -2px;
`;

const Pay = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
