import styled from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { ReravoZozIropsContainer, ReravoZozIropsNewFlightAssigned } from './badges/IropsStrip';
import { LegStatusBadge } from './badges/LegStatusBadge';
import {
  MemoizedReravoZozInfoLeg,
  MemoizedReravoZozInfoLegBigScreen,
} from './flight/ReravoZozInfoLegComponent';
import { LegFooter } from './LegFooter';
import { LegNotes } from './LegNotes';
import type { LegCardProps } from './useReravoZozContainerController';
import { useReravoZozContainerController } from './useReravoZozContainerController';

/** About as high as a card without notices. */
const HEIGHT = 190;

/** One leg of a trip: its times, where to board, and whatever is not as it was booked. */
export function ReravoZozComponent(props: LegCardProps) {
  const { horizontalSpacing = 2, isLoading = false, testID } = props;
  const { boarding, facts, isBig, leg, notices, openDetails, status } =
    useReravoZozContainerController(props);

  if (isLoading) return <Skeleton width="100%" height={HEIGHT} borderRadius={CORNER_RADIUS} />;
  if (!leg) return null;

  const InfoLeg = isBig ? MemoizedReravoZozInfoLegBigScreen : MemoizedReravoZozInfoLeg;
  const { children, disableIropsCurrenFlight, indexOfLeg, legInfo, showBasicInfo = false } = props;

  return (
    <Card testID={testID} accessibilityLabel={getTextLabel(testID)}>
      {props.isBestMatch && <ReravoZozIropsContainer />}
      {props.isAssigned && <ReravoZozIropsNewFlightAssigned />}
      <Body $spacing={horizontalSpacing}>
        {(status !== '' || children) && (
          <Status>
            {status !== '' && <LegStatusBadge status={status} movedBy={facts?.movedBy} />}
            {children}
          </Status>
        )}
        {facts ? (
          <InfoLeg {...{ disableIropsCurrenFlight, indexOfLeg, legInfo }} />
        ) : (
          <TextBase copyID="TH_ERROR_UNABLE_TO_LOAD_INFO" fontColor="TextSeconday" />
        )}
        {facts && <LegNotes stops={facts.stops} notices={notices} />}
        {facts && (
          <>
            <DividerGeneral />
            <LegFooter
              flightNumbers={facts.flightNumbers}
              boarding={showBasicInfo ? null : boarding}
              openDetails={openDetails}
              isUnderlined={props.underlineDetails}
            />
          </>
        )}
      </Body>
    </Card>
  );
}

const Card = styled.View`
  overflow: hidden;
  ${cardGround}
`;

const Body = styled.View<{ $spacing: number }>`
  gap: 14px;
  padding: ${2 * GAP_SIZE}px ${({ $spacing }) => $spacing * GAP_SIZE}px;
`;

const Status = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: ${GAP_SIZE}px;
`;
