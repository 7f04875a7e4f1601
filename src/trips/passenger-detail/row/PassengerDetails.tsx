import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Badge } from '@/design-system/components/badges/Badge';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { fsClassValues, replayProps } from '@/design-system/components/testing/sessionReplay';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { Passenger } from '@/reservation/model/reservationPassenger';
import { Status } from './Status';
import { usePassengerDetails } from './usePassengerDetails';

interface PassengerDetailsProps {
  passenger: Passenger;
  /** The leg on show: the traveller checks in for it and provides what it asks for. */
  legCode: string;
  onPress: () => void;
  isTheLast?: boolean;
  testID?: string;
}

/** One traveller in the list of a trip; it brings its own padding, so it stands in a bare card. */
export function PassengerDetails({
  isTheLast = false,
  legCode,
  onPress,
  passenger,
  testID,
}: PassengerDetailsProps) {
  const details = usePassengerDetails(passenger, legCode);
  return (
    <Row onPress={onPress} pressedStyle={PRESSED} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Content $hasLine={!isTheLast}>
        <Words>
          <Names {...replayProps({ fsClass: fsClassValues.fsUnmask })}>
            <TextBase copyID={asIs(details.passengerName)} textType="body2" />
            {details.showStatus && <Status missingInfoCounter={details.missingInfoCounter} />}
          </Names>
          {details.badgeCopy && (
            <Mark>
              <Badge
                copyID={details.badgeCopy}
                copyIDOptions={details.badgeCopyOptions}
                backgroundColor={details.badgeColor}
                fontColor={details.badgeFontColor}
                iconName={details.badgeIcon}
              />
            </Mark>
          )}
        </Words>
        <CustomIcon name="SystemControlsChevronright24" />
      </Content>
    </Row>
  );
}

const PRESSED = { opacity: 0.8 };

const Row = styled(Touchable)`
  padding: 0 ${2 * GAP_SIZE}px;
`;

const Content = styled.View<{ $hasLine: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px 0;
  border-bottom-width: ${({ $hasLine }) => ($hasLine ? 1 : 0)}px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

/** No wider than its words. */
const Mark = styled.View`
  flex-direction: row;
`;

/** A badge without room beside the name stands below it. */
const Words = styled.View`
  flex: 1;
  flex-flow: row wrap;
  align-items: center;
  column-gap: ${GAP_SIZE}px;
  row-gap: 2px;
`;

const Names = styled.View`
  flex: 1 0 auto;
  max-width: 100%;
  gap: 2px;
`;
