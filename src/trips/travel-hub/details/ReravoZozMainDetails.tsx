import { View } from 'react-native';
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { CorporateBadge } from '../../list/card/CorporateBadge';
import { useReravoZozMainDetailsController } from './useReravoZozMainDetailsController';

interface MainDetailsProps {
  /** Tells the traveller that the code was copied. */
  showToastClipboard: () => void;
}

/** Where the trip goes, and the code that opens every door at the airport. */
export function ReravoZozMainDetails({ showToastClipboard }: MainDetailsProps) {
  const { reservationCode } = useFlightDetail().currentFlight;
  const translateNow = useTranslate();
  const { confirmationCode, copyToClipboard, corporateType, tripMessage } =
    useReravoZozMainDetailsController(showToastClipboard);
  return (
    <Details>
      <TextBase copyID={asIs(tripMessage)} textType="largeTitle3" role="heading" maxFontScaling={1.5} />
      <Row>
        {/* The name holds the words on show: voice control goes by them. */}
        <Code
          accessibilityLabel={translateNow('TH_RERAVOZOZ_COPY_PNR', { pnr: reservationCode })}
          onPress={copyToClipboard}
          testID="tripDetail_btn_copyCode"
        >
          <Name copyID="TH_RERAVOZOZ_PNR" fontColor="TextSeconday" textType="body1" numberOfLines={2}>
            <Letters copyID={asIs(confirmationCode)} textType="body2" />
          </Name>
          <CustomIcon name="SystemControlsCopy24" />
        </Code>
        {/* A badge keeps to the top of what holds it. */}
        <View>
          <CorporateBadge corporateType={corporateType} />
        </View>
      </Row>
    </Details>
  );
}

const Details = styled.View`
  gap: 2px;
`;

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  column-gap: ${2 * GAP_SIZE}px;
`;

const Code = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  gap: ${GAP_SIZE}px;
`;

const Name = styled(TextBase)`
  flex-shrink: 1;
`;

// Read out letter by letter at a counter, so they stand apart.
const Letters = styled(TextBase)`
  letter-spacing: 0.6px;
`;
