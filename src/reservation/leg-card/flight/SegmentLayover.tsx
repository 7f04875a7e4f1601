import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { URGENT } from '../badges/statusLooks';
import { useSegmentLayoverController } from './useSegmentLayoverController';

interface SegmentLayoverProps {
  /** Where the first flight lands. */
  arrivalAirport: string;
  /** Where the next one leaves. */
  departureAirport?: string;
  /** Ready to be shown; empty for a connection that can't be made. */
  layoverDuration: string;
  /** The traveller changes to another plane. */
  isSwitchPlane?: boolean;
  /** The traveller changes to another airport. */
  isTransferLeg?: boolean;
  /** One of the flights has moved. Only the list of a flight's details says so. */
  hasAffectation?: boolean;
  /** Said instead where it has moved so far that the traveller may miss the next one. */
  warning?: CopyId;
  isFromDetailsView?: boolean;
  testID?: string;
}

/** The line between two flights: what to do there, and how long there is. */
export function SegmentLayover({
  arrivalAirport,
  departureAirport = '',
  hasAffectation = false,
  isFromDetailsView = false,
  isSwitchPlane = false,
  isTransferLeg = false,
  layoverDuration,
  testID,
  warning,
}: SegmentLayoverProps) {
  const { copyDescription, layoverCopy, textColor } = useSegmentLayoverController({
    arrivalAirport,
    departureAirport,
    isSwitchPlane,
    isTransferLeg,
    layoverDuration,
  });
  const isMarked = isFromDetailsView && hasAffectation;
  return (
    <LayoutRowContainer alignItems="center" gap={2} testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <SegmentLayoverType>
        <TextBase
          copyID={copyDescription}
          textType="callout1"
          // Who overlooks the other airport misses the flight.
          fontColor={isTransferLeg ? URGENT : 'TextPrimary'}
          tagColor={textColor}
        />
      </SegmentLayoverType>
      <SegmentLayoverTitle $share={isTransferLeg ? 1 : 1.25}>
        {isMarked && (
          <TextBase
            copyID={warning ?? 'IROPS_CONNECTION_AFFECTED'}
            textType="footnote"
            align="right"
            fontColor={warning ? URGENT : 'TextPrimary'}
          />
        )}
        <Wrapper>
          {isMarked && (
            <IconHolder>
              <CustomIcon name="SystemControlsWarningfilled16" />
            </IconHolder>
          )}
          <TextBase fontColor="TextSeconday" textType="callout1" align="right">
            {layoverCopy}
          </TextBase>
        </Wrapper>
      </SegmentLayoverTitle>
    </LayoutRowContainer>
  );
}

const SegmentLayoverType = styled.View`
  flex: 1;
`;

const SegmentLayoverTitle = styled.View<{ $share: number }>`
  flex: ${({ $share }) => $share};
  align-items: flex-end;
`;

const Wrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

const IconHolder = styled.View`
  padding: 0 2.5px;
`;
