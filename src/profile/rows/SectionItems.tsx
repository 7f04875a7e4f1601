import { Fragment } from 'react';
import styled, { css } from 'styled-components/native';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { Divider } from '@/design-system/components/sections/Divider';
import PlainSectionItem from '@/design-system/components/sections/SectionItem';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { SectionItem, SectionItemTravel } from './SectionItem';
import type { SectionItemData, SectionItemProps } from './sectionItemData';
import { useSectioItemCotroller } from './useRowPress';

export const SectionItemType = { DEFAULT: 'default', TRAVEL: 'travel', DOCUMENTS: 'documents' } as const;

/** The design system's row knows no screens of the profile. */
function DefaultItem(props: SectionItemProps) {
  const { handlePress } = useSectioItemCotroller(props);
  const looks = { ...props.data, page: undefined, webViewLink: undefined, onOpenModal: false };
  return <PlainSectionItem data={{ ...looks, onClick: handlePress }} />;
}

const ROWS = { default: DefaultItem, travel: SectionItemTravel, documents: SectionItem };

interface SectionItemsProps {
  items?: SectionItemData[];
  itemType?: keyof typeof ROWS;
  /** The whole list is one card; otherwise each row says whether it is one. */
  customCard?: boolean;
  borderRadius?: number;
  /** The gap between rows that share no card, in units of 8. */
  gapSpacing?: number;
  testID?: string;
}

/** Rows one under the other; the page around them scrolls. */
export function SectionItems({
  items = [],
  itemType = 'default',
  customCard = false,
  borderRadius = 0,
  gapSpacing,
  testID,
}: SectionItemsProps) {
  const Item = ROWS[itemType];
  return (
    <Surface
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $isCard={customCard}
      $radius={borderRadius}
      $gap={customCard ? 0 : (gapSpacing || 1) * GAP_SIZE}
    >
      {items.map((data, position) => (
        <Fragment key={position}>
          {customCard && position > 0 && <Divider horizontalSpacing={1} />}
          <Surface $isCard={!customCard && Boolean(data.customCard)} $radius={borderRadius} $gap={0}>
            <Item data={data} />
          </Surface>
        </Fragment>
      ))}
    </Surface>
  );
}

const Surface = styled.View<{ $isCard: boolean; $radius: number; $gap: number }>`
  gap: ${({ $gap }) => $gap}px;
  ${({ theme, $isCard, $radius }) =>
    $isCard &&
    css`
      padding: 0 ${GAP_SIZE}px;
      border-radius: ${$radius}px;
      background-color: ${theme.colors.Background.Background1};
    `}
`;
