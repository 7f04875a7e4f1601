/*
 * Draws a row of tiles for what a companion gets: a bag, a seat and boarding, without the seat
 * where the fare already includes the choice. The titles are translated first, so that one width
 * can be worked out from the most demanding of them and given to all the tiles.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { fareFamilyFacts } from '@/core/reservation/fareFamilies';
import { asWideAs, useLetterSize } from '@/design-system/components/layout/beside';
import { leastWidthOf } from '@/design-system/components/text/leastWidth';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

interface Tile {
  icon: IconName;
  title: CopyId;
}

const BAG: Tile = { icon: 'SystemManageBaggage24', title: 'TH_F&F_COMPONENTE_BENEFITS_BAGS_TEXT' };
const SEAT: Tile = { icon: 'SystemManageSeat24', title: 'TH_F&F_COMPONENTE_BENEFITS_SEATS_TEXT' };
const BOARDING: Tile = { icon: 'SystemPlane24', title: 'TH_F&F_COMPONENTE_BENEFITS_BOARDING_TEXT' };

/** Whether the fare has a free choice of seats, so that there is none to be shared. */
function includesSeat(fareFamily?: string): boolean {
  const { isSummit, stem } = fareFamilyFacts(fareFamily);
  // Either fact is enough to drop the seat tile.
  return isSummit || stem === 'ZQPLUS';
}

/**
 * An empty list would give minus infinity; the bag and boarding tiles are always there to prevent
 * that.
 */
const widestOf = (texts: string[]): number => Math.max(...texts.map(leastWidthOf));

interface BenefitTilesProps {
  fareFamily?: string;
  /** The benefits have been shared: each has a check. */
  isShared?: boolean;
}

/** What a companion gets. */
export function BenefitTiles({ fareFamily, isShared = false }: BenefitTilesProps) {
  const translate = useTranslate();
  const size = useLetterSize()('caption1');
  const tiles = [BAG, ...(includesSeat(fareFamily) ? [] : [SEAT]), BOARDING];
  // The width follows the language and the letter size. With a least width of 5 and letters of 12
  // it is 60, and asWideAs gets 68 with both sides added.
  const least = widestOf(tiles.map(({ title }) => translate(title))) * size;
  return (
    <Tiles>
      {tiles.map(({ icon, title }) => (
        <TileView key={title} style={asWideAs(least + 2 * SIDE)}>
          <View>
            <CustomIcon name={icon} />
            {isShared && (
              <Check>
                <CustomIcon name="SystemControlCheckWhiteCircleGreen12" />
              </Check>
            )}
          </View>
          <TextBase copyID={title} textType="caption1" align="center" />
        </TileView>
      ))}
    </Tiles>
  );
}

/**
 * Used for the padding and for the width above, which must agree or the title loses room. It has
 * to stand before TileView, which reads it while the module loads; BenefitTiles reads it only when
 * it renders.
 */
const SIDE = 4;

const Tiles = styled.View`
  flex-flow: row wrap;
  gap: 8px;
`;

const TileView = styled.View`
  align-items: center;
  gap: 8px;
  padding: 12px ${SIDE}px;
  border-radius: 4px;
  background-color: ${({ theme }) => theme.colors.Background.Background5};
`;

/** Over the lower right corner of the icon. */
const Check = styled.View`
  position: absolute;
  right: -5px;
  bottom: -3px;
`;
