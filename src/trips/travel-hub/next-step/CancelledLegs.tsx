import styled, { useTheme } from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { getTextColor } from '@/design-system/components/text/textColor';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useTripState } from '@/reservation/data/useTripState';
import { URGENT } from '@/reservation/leg-card/badges/statusLooks';
import { cancelledElsewhereWords } from '@/reservation/leg-card/stepWords';
import { useReravoZozRenderTabsController } from '../legs/useReravoZozRenderTabsController';

/** Tells of cancelled flights in the legs that are not on show, and leads to them. */
export function CancelledLegs() {
  const translateNow = useTranslate();
  const { city } = useAirports();
  const { legs } = useTripState();
  const { setTapIdx, tapIdx } = useReravoZozRenderTabsController();
  const urgent = getTextColor(useTheme(), URGENT);
  return legs.map(({ leg, step }, index) => {
    const words = cancelledElsewhereWords(step, (airport) => city(airport) || airport, translateNow);
    if (index === tapIdx || words === '') return null;
    return (
      <Notice key={leg.legCode} role="button" onPress={() => setTapIdx(index)} $tint={urgent}>
        <CustomIcon name="SystemControlsWarningfilled16" color={urgent} />
        <Words copyID={asIs(words)} textType="headline" />
        <CustomIcon name="SystemControlsChevronright16" />
      </Notice>
    );
  });
}

const Notice = styled(Touchable)<{ $tint?: string }>`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ $tint }) => `${$tint}26`};
`;

const Words = styled(TextBase)`
  flex: 1;
`;
