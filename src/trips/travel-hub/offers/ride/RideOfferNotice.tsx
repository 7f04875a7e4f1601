/*
 * Shows two things about rides to the airport: a row in the trip that can be pressed, and a bottom
 * sheet with the offer itself. The row comes and goes with showNotice, while the sheet stays
 * mounted, so that the controller can present it through its ref even when the row is hidden. What
 * is due and what is remembered is decided in the controller; the buttons here only pass presses
 * on.
 */
import styled from 'styled-components/native';
import { Badge } from '@/design-system/components/badges/Badge';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { GAP_SIZE, HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { PressedCard } from '@/design-system/components/sections/RowCard';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { LegEntry } from '@/reservation/data/flightDetailLegsSelector';
import { useRideOfferController } from './useRideOfferController';

/** Tells of rides to the airport when the day of the trip's first flight comes near, and opens the offer. */
export function RideOfferNotice({ firstLeg }: { firstLeg: LegEntry }) {
  // seenFirstTime governs the last button of the sheet: only those who have pressed the early
  // notice are given the choice to silence the offer for this leg.
  const { close, onPressNotice, reserve, seenFirstTime, sheet, showNotice, silence } =
    useRideOfferController(firstLeg);
  // At the breakpoint "high" each button must be as wide as the whole row, which makes the
  // wrapping row put them one below the other.
  const half = useBreakpoint() === 'high' ? { minWidth: '100%' as const } : undefined;
  return (
    <>
      {showNotice && (
        <PressedCard onPress={onPressNotice}>
          <CustomIcon name="SystemRide24" />
          <Notice copyID="TH_RIDE_NOTICE" textType="body2" />
          <CustomIcon name="SystemControlsChevronright16" />
        </PressedCard>
      )}
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <Content>
          <CustomIcon name="SystemRide60" />
          <Centre>
            <Badge copyID="TH_RIDE_BADGE" backgroundColor="BackgroundToast" fontColor="TextPrimary" />
          </Centre>
          <TextBase copyID="TH_RIDE_TITLE" textType="title3" align="center" role="heading" />
          <TextBase copyID="TH_RIDE_DESC" textType="body1" fontColor="TextSeconday" align="center" />
          <Buttons>
            <Half style={half}>
              <AppButton appearance="outline" copyID="TH_RIDE_LATER" onPress={close} />
            </Half>
            <Half style={half}>
              <AppButton copyID="TH_RIDE_RESERVE" onPress={reserve} />
            </Half>
          </Buttons>
          {seenFirstTime && <AppButton appearance="text" copyID="TH_RIDE_NEVER" onPress={silence} />}
        </Content>
      </CustomBottomSheetModal>
    </>
  );
}

/**
 * Takes the room between the two icons, so that the chevron stays at the far edge of the card.
 */
const Notice = styled(TextBase)`
  flex: 1;
`;

const Content = styled.View`
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;

const Centre = styled.View`
  flex-direction: row;
`;

/** In large letters one below the other. */
const Buttons = styled.View`
  flex-flow: row wrap;
  align-self: stretch;
  gap: ${2 * GAP_SIZE}px;
  margin-top: ${2 * GAP_SIZE}px;
`;

/**
 * Grows from the width of its own content: two buttons share a line while both fit, and wrap when
 * they do not.
 */
const Half = styled.View`
  flex: 1 1 auto;
`;
