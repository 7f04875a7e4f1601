import styled from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import type { HubSection } from './sections';

const HEIGHT = 80;

/** So far the buttons reach into the header. */
export const OVERLAP = 36;

interface ButtonsHubProps {
  activeIndex: number;
  buttons: readonly HubSection[];
  onIndexChange: (index: number) => void;
}

/** Chooses the section of the hub. */
export function ButtonsHub({ activeIndex, buttons, onIndexChange }: ButtonsHubProps) {
  const { Background, Elements, Text } = useTheme().theme.colors;
  const { failureCount, isFetching, isRequesting } = useDigitalCardViewModel();
  const isLoading = isFetching && isRequesting && failureCount <= 1;
  const active = { fill: Text.TextPrimary, line: Text.TextPrimary, ink: Background.Background0 };
  const quiet = { fill: Background.Background1, line: Elements.DividerNavBar, ink: Text.TextPrimary };

  if (isLoading)
    return (
      <Row aria-busy>
        {buttons.map(({ index }) => (
          <Skeleton key={index} width={70} height={HEIGHT} />
        ))}
      </Row>
    );
  return (
    <Row role="tablist">
      {buttons.map(({ Icon, index, label }) => {
        const isActive = index === activeIndex;
        const { fill, ink, line } = isActive ? active : quiet;
        return (
          <Tile
            key={index}
            role="tab"
            aria-selected={isActive}
            style={{ backgroundColor: fill, borderColor: line }}
            onPress={() => onIndexChange(index)}
          >
            <Icon color={ink} />
            <TextBase
              copyID={label}
              textType={isActive ? 'caption2' : 'caption1'}
              align="center"
              maxFontScaling={1}
              numberOfLines={2}
              style={{ color: ink }}
            />
          </Tile>
        );
      })}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  gap: 8px;
  margin-top: -${OVERLAP}px;
`;

const Tile = styled(Touchable)`
  flex: 1;
  align-items: center;
  justify-content: center;
  gap: 4px;
  max-width: 25%;
  height: ${HEIGHT}px;
  border-width: 1px;
  border-radius: ${CORNER_RADIUS}px;
`;
