import type { ReactNode } from 'react';
import { Image } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { useScrollEnd } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { FareFamilyIconText } from '../../leg-card/fare-family/FareFamilyIconText';
import type { SeatMapInfoParams } from './useSeatMapInfoController';
import { useSeatMapInfoController } from './useSeatMapInfoController';

/** Explains the seat map of a flight: the aircraft, the fare, and what each colour means. */
export function SeatMapInfoModal(flight: SeatMapInfoParams) {
  const { colors } = useTheme();
  const { aircraftName, isNewBF, legend, otherCarrier, picture } = useSeatMapInfoController(flight);
  const white = colors.System.SystemWhite;
  const title = <HeaderTitle title="TH_SEATMAP_INFO_TITLE" />;
  return (
    <Screen>
      <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
      <Body tabIndex={0} contentContainerStyle={[BODY, useScrollEnd(HORIZONTAL_PADDING)]}>
        {picture && <Aircraft source={picture} resizeMode="contain" aria-hidden />}
        <Names>
          <TextBase copyID={asIs(aircraftName)} textType="title3" align="center" />
          {otherCarrier !== '' && (
            <TextBase
              copyID="TH_SEATMAP_INFO_OPERATED_BY"
              copyIDOptions={{ operatingCarrier: otherCarrier }}
              fontColor="TextSeconday"
            />
          )}
          <FareFamilyIconText fareFamily={flight.fareFamily} isNewBF={isNewBF} />
        </Names>
        <DividerGeneral />
        <TextBase copyID="TH_SEATMAP_INFO_SEATS" textType="title4" role="heading" />
        {legend.map(({ color, isOwnCabin, name }) => (
          <LegendRow key={name} name={name} color={color} note={isOwnCabin && 'TH_SEATMAP_INFO_YOUR_CABIN'}>
            <CustomIcon name="SystemSeatsPlain24" color={white} />
          </LegendRow>
        ))}
        <LegendRow name="TH_SEATMAP_INFO_CHOSEN" color={colors.ACCENT_TINTS.ROSA_MEXICANO}>
          <CustomIcon name="SystemControlsCheck24" color={white} />
        </LegendRow>
        <LegendRow name="TH_SEATMAP_INFO_TAKEN" color={colors.Background.Background1}>
          <CustomIcon name="SystemControlsClose24" color={colors.Text.TextSeconday} />
        </LegendRow>
        <LegendRow name="TH_SEATMAP_STATE_BARRED" color={colors.Background.Background1}>
          <CustomIcon name="SystemControlsLock24" color={colors.Text.TextSeconday} />
        </LegendRow>
        <TextBase copyID="TH_SEATMAP_INFO_EXIT_RULE" fontColor="TextSeconday" />
      </Body>
    </Screen>
  );
}

interface LegendRowProps {
  name: Copy;
  color: string;
  note?: Copy | false;
  children: ReactNode;
}

const LegendRow = ({ children, color, name, note }: LegendRowProps) => (
  <Row>
    <Square $color={color}>{children}</Square>
    <Name copyID={name} textType="body1" />
    {note && <TextBase copyID={note} textType="footnote" />}
  </Row>
);

const BODY = { gap: 2 * GAP_SIZE, padding: HORIZONTAL_PADDING };

const Body = styled.ScrollView`
  flex: 1;
`;

const Aircraft = styled(Image)`
  align-self: center;
  width: 100%;
  max-width: 327px;
  height: 96px;
`;

const Names = styled.View`
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
  padding-bottom: ${GAP_SIZE}px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${2 * GAP_SIZE}px;
`;

const Square = styled.View<{ $color: string }>`
  align-items: center;
  justify-content: center;
  width: 34px;
  height: 34px;
  border-radius: 4px;
  background-color: ${({ $color }) => $color};
`;

const Name = styled(TextBase)`
  flex: 1;
`;
