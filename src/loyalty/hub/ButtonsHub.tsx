/*
 * Draws one button for each section and reports the index of the pressed one; the choice itself
 * lives in the parent and comes back as activeIndex. While the digital card is loading, several
 * buttons give way to skeletons of their height. The row moves up by OVERLAP, and the header adds
 * the same amount to its bottom padding, so both depend on that one constant.
 */
import styled from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import type { HubSection } from './sections';

const HEIGHT = 80;

/** How far the buttons reach into the header. */
export const OVERLAP = 36;

interface ButtonsHubProps {
  /**
   * Compared with a section's own index, not with its place in the list, so a section can be left
   * out without shifting the others.
   */
  activeIndex: number;
  buttons: readonly HubSection[];
  onIndexChange: (index: number) => void;
}

/** Chooses the section of the hub. */
export function ButtonsHub({ activeIndex, buttons, onIndexChange }: ButtonsHubProps) {
  const { Background, Elements, Text } = useTheme().theme.colors;
  const { failureCount, isFetching, isRequesting } = useDigitalCardViewModel();
  const translateNow = useTranslate();
  // One failed try still counts as loading. From the second on the buttons show, so a card that
  // does not arrive cannot keep the member from the sections while it is being retried.
  const isLoading = isFetching && isRequesting && failureCount <= 1;
  const active = { fill: Text.TextPrimary, line: Text.TextPrimary, ink: Background.Background0 };
  const quiet = { fill: Background.Background1, line: Elements.DividerNavBar, ink: Text.TextPrimary };

  // A section that is alone leaves nothing to choose or to wait for: its button lies across the row.
  const isAlone = buttons.length === 1;
  const Button = isAlone ? Bar : Tile;

  if (isLoading && !isAlone)
    return (
      <Row aria-busy>
        {buttons.map(({ index }) => (
          <Place key={index}>
            <Skeleton width="100%" height={HEIGHT} />
          </Place>
        ))}
      </Row>
    );
  return (
    <Row role="tablist">
      {buttons.map(({ Icon, index, label, lines }) => {
        const isActive = index === activeIndex;
        // A lone section is active too, but keeps the quiet colours, as there is no choice to
        // mark.
        const { fill, ink, line } = isActive && !isAlone ? active : quiet;
        const caption = isActive ? 'caption2' : 'caption1';
        // The lines are translated one by one and joined by a line break; the finished text then
        // takes the place of the label. A lone button has room for the label in one piece.
        const name = isAlone || !lines ? undefined : lines.map((line) => translateNow(line)).join('\n');
        return (
          <Button
            key={index}
            role="tab"
            aria-selected={isActive}
            style={{ backgroundColor: fill, borderColor: line }}
            onPress={() => onIndexChange(index)}
          >
            <IconBox>
              <Icon color={ink} />
            </IconBox>
            <TextBase
              copyID={name ? asIs(name) : label}
              textType={isAlone ? 'body2' : caption}
              align="center"
              maxFontScaling={1}
              numberOfLines={name ? undefined : 2}
              style={[{ color: ink }, name !== undefined && CLOSE]}
            />
          </Button>
        );
      })}
    </Row>
  );
}

/** Two short lines that are one name: a little nearer than others, without touching. */
const CLOSE = { lineHeight: 15 };

const Row = styled.View`
  flex-direction: row;
  gap: 8px;
  margin-top: -${OVERLAP}px;
`;

const Place = styled.View`
  flex: 1;
`;

/**
 * With two sections each tile stops at a quarter of the row and the rest stays empty; with four,
 * the gaps make them a little narrower than that.
 */
const Tile = styled(Touchable)`
  flex: 1;
  align-items: center;
  gap: 4px;
  max-width: 25%;
  padding-top: 13px;
  height: ${HEIGHT}px;
  border-width: 1px;
  border-radius: ${CORNER_RADIUS}px;
`;

/** The drawings differ in height; they and the captions stand in line, also beside a name of two lines. */
const IconBox = styled.View`
  justify-content: center;
  height: 24px;
`;

/**
 * Builds on the tile and so has to undo its width limit and top padding. In a row, the inherited
 * align-items centres icon and text vertically.
 */
const Bar = styled(Tile)`
  flex-direction: row;
  justify-content: center;
  gap: 8px;
  max-width: 100%;
  height: 56px;
  padding-top: 0;
`;
