/*
 * Shows one loyalty movement in a bottom sheet: its points, date, flights earned and tickets, with
 * buttons that lead on from it. The movement arrives when the sheet is presented; a small
 * controller turns it into display rows, and the view leaves out what the movement does not have.
 * Text for a gift comes from the CMS and joins the movement only at render time. Both buttons
 * close the sheet before they run their action.
 */
import type { RefObject } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { dateLabel } from '@/core/dates/wallClock';
import { formatNumberWithComma } from '@/core/money/money';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { DetailLine } from '@/design-system/components/flow/DetailLine';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { ActionTypeEnum } from '../common/callToAction';
import { useCallToAction } from '../common/useCallToAction';
import type { InformationPoints } from './GeneralListPointsTracker';
import { GeneralListPointsTracker } from './GeneralListPointsTracker';
import type { ActivityTransaction } from './movements';
import { useActivityTranslationsViewModel } from './useRewardsActivityViewModel';

/**
 * Maps the icon of a movement to the larger one for the heading. An icon without an entry here is
 * replaced by the info icon, so a new kind of movement needs its own line to keep its picture.
 */
const LARGE: Partial<Record<IconName, IconName>> = {
  SystemQualifyingPoints24: 'SystemQualifyingPoints32',
  LoyaltyGift24: 'LoyaltyGift34',
  SystemCicledGreenArrowUp24: 'SystemCicledGreenArrowUp34',
  SystemCicledRedArrowDown24: 'SystemCicledRedArrowDown34',
};

/** All about one movement; present it with `{ movement }`. */
export const ActivityDetail = ({ ref }: { ref: RefObject<SheetModalControls | null> }) => (
  <CustomBottomSheetModal
    ref={ref}
    enableDynamicSizing
    renderChildren={<ActivityContent close={() => ref.current?.dismiss()} />}
  />
);

function useActivityContentController({
  icon,
  qualificablePoints,
  ticketNumberTrans,
  zqPoints,
}: ActivityTransaction) {
  // The order of the rows is their order on screen: redeemable points before qualifying ones.
  const rows: [number | undefined, IconName, CopyId][] = [
    [zqPoints, 'SystemRedeemPoints24', 'ZQR_MY_ACTIVITY_REDEEMABLE_INFO'],
    [qualificablePoints, 'SystemQualifyingPoints24', 'ZQR_MY_ACTIVITY_QUALIFYING_INFO'],
  ];
  // Points that are undefined or 0 give no entry, while negative ones do: zqPoints of -500 with
  // qualificablePoints of 0 leave a single row. Tickets come as one string, so '111,222' becomes
  // two, and a movement without that string has none.
  return {
    icon: LARGE[icon] ?? 'SystemControlsInfo24',
    informationPoints: rows.flatMap(([points, name, title]): InformationPoints[] =>
      points ? [{ icon: name, points: formatNumberWithComma(points), title }] : [],
    ),
    ticketsNumber: ticketNumberTrans?.split(',') ?? [],
  };
}

/**
 * The sheet's content can exist before a movement is presented. The check stands apart from
 * Movement so that the hooks there run only with a movement, and never after a conditional return.
 */
function ActivityContent({ close, movement }: { close: () => void; movement?: ActivityTransaction }) {
  if (!movement) return null;
  return <Movement close={close} movement={movement} />;
}

function Movement({ close, movement }: { close: () => void; movement: ActivityTransaction }) {
  const { execute } = useCallToAction();
  const { icon, informationPoints, ticketsNumber } = useActivityContentController(movement);
  // Undefined as long as the CMS texts are not there; the gift section then stays out, even for a
  // movement that is a gift.
  const gift = useActivityTranslationsViewModel().dataActivityTranslationsCMS?.giftAction;
  // Both buttons go through here, so neither can run its action and leave the sheet open.
  const follow = (type: string, value: string): void => {
    close();
    execute(type, value);
  };
  // The double negation before segmentsEarned matters: a bare 0 would be rendered as text outside
  // a text component, which React Native does not allow. The gift button and the trips button
  // depend on separate conditions, so a gift with tickets shows both.
  return (
    <SheetBody>
      <Heading>
        <CustomIcon name={icon} />
        <TextBase textType="title4" align="center" role="heading">
          {movement.description}
        </TextBase>
      </Heading>
      <GeneralListPointsTracker information={informationPoints} />
      <Column $gap={8}>
        <ActivityDateBottomSheet copyID="ZQR_MY_ACTIVITY_DATE" date={movement.date} />
        {!!movement.segmentsEarned && (
          <Fact copyID="ZQR_MY_ACTIVITY_QUALIFYING_FLIGHT" value={String(movement.segmentsEarned)} />
        )}
        {ticketsNumber.map((ticket) => (
          <Fact key={ticket} copyID="ZQR_MY_ACTIVITY_TICKET" value={ticket} />
        ))}
      </Column>
      {movement.isGift && gift && (
        <>
          <TextBase copyID={asIs(gift.title)} fontColor="TextSeconday" />
          <AppButton copyID={asIs(gift.textButton)} onPress={() => follow(gift.actionType, gift.ctaButton)} />
        </>
      )}
      {ticketsNumber.length > 0 && (
        <AppButton
          appearance="outline"
          copyID="ZQR_MY_ACTIVITY_MY_TRIPS"
          onPress={() => follow(ActionTypeEnum.inapp, 'OPEN_MY_TRIPS')}
        />
      )}
    </SheetBody>
  );
}

const ActivityDateBottomSheet = ({ copyID, date }: { copyID: CopyId; date: string }) => (
  <Fact copyID={copyID} value={dateLabel(date, 'DD MMM. YYYY')} />
);

/**
 * The value is data and no copy id, hence asIs. Dates, flight counts and ticket numbers alike are
 * passed on with isMasked.
 */
const Fact = ({ copyID, value }: { copyID: CopyId; value: string }) => (
  <DetailLine label={copyID} amount={asIs(value)} isMasked />
);

const Heading = styled.View`
  align-items: center;
  gap: 8px;
`;
