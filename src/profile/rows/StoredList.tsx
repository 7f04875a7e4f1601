import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import type { IconName } from '@/icons/iconNames';
import type { SwipeCopies } from './confirm';
import { RowIcon, SectionItem } from './SectionItem';
import { SwipeToDelete } from './SwipeToDelete';
import type { SectionItemData } from './sectionItemData';

export interface StoredRow extends SectionItemData {
  /** What a screen reader says after "Delete". */
  name: string;
}

interface StoredListProps {
  rows: StoredRow[];
  copies: SwipeCopies;
  onDelete: (id: string) => Promise<unknown>;
  isDeleting: boolean;
  empty: { icon: IconName; text: Copy };
  /** Both name the list in test ids. */
  screen: string;
  component?: string;
}

/** Documents, addresses or companions: each row opens its own, and can be deleted. */
export function StoredList({ copies, empty, isDeleting, onDelete, rows, screen, ...props }: StoredListProps) {
  const component = (props.component ?? `${screen}Component`).toLowerCase();
  if (rows.length === 0)
    return <Outcome kind="empty" icon={<RowIcon name={empty.icon} />} title={empty.text} />;
  return (
    <List testID={`pro_elm_${component}_${screen.toLowerCase()}view_testid`}>
      {rows.map(({ id, ...row }) =>
        id ? (
          <SwipeToDelete
            key={id}
            copies={copies}
            deleteCard={() => onDelete(id)}
            isLoading={isDeleting}
            name={row.name}
            testID={`pro_elm_swipetodelete_${component}_testid`}
          >
            <SectionItem data={row} testID={`pro_elm_sectionitem_${component}_testid`} />
          </SwipeToDelete>
        ) : null,
      )}
    </List>
  );
}

/** Each row brings half a gap above and below, which goes with it when it collapses. */
const List = styled.View`
  margin: -${GAP_SIZE / 2}px 0;
`;
