import type { Ref } from 'react';
import { Fragment } from 'react';
import type { View } from 'react-native';
import styled, { css } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { SheetScrollView } from '@/design-system/components/sheets/SheetScrollView';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CONTROL_HEIGHT } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import type { FSClass } from '../testing/sessionReplay';
import { replayProps } from '../testing/sessionReplay';
import { DropdownLine } from './Dropdown.styles';
import { listAccess, optionAccess } from './listAccess';
import type { DropdownItem } from './useDropdownController';

interface DropdownListProps {
  ref: Ref<View>;
  title: string;
  items: readonly DropdownItem[];
  chosen?: DropdownItem;
  pick: (value: string) => void;
  /** Scrolls within its sheet, below the title. */
  isLong: boolean;
  /** The check beside an item tells the choice as plainly as the field does. */
  fsClass: FSClass;
}

/** The items of a pick list, drawn in its sheet. */
export function DropdownList({ ref, title, items, chosen, pick, isLong, fsClass }: DropdownListProps) {
  const options = (
    <Options ref={ref} aria-label={title} {...listAccess} {...replayProps({ fsClass })}>
      {items.map((item, index) => {
        const isChosen = item.value === chosen?.value;
        return (
          <Fragment key={item.value}>
            {index > 0 && <DropdownLine />}
            <Option
              {...optionAccess({ isChosen, isStop: item === (chosen ?? items[0]) })}
              onPress={() => pick(item.value)}
            >
              <OptionText
                textType={isChosen ? 'body2' : 'body1'}
                copyID={asIs(item.label)}
                fsClass={fsClass}
              />
              {isChosen && <CustomIcon name="SystemControlsCheck24" />}
            </Option>
          </Fragment>
        );
      })}
    </Options>
  );
  return (
    <Content $isLong={isLong}>
      <Title copyID={asIs(title)} textType="title4" role="heading" />
      {isLong ? <SheetScrollView>{options}</SheetScrollView> : options}
    </Content>
  );
}

const Content = styled.View<{ $isLong: boolean }>`
  ${({ $isLong }) => $isLong && css`flex: 1;`}
`;

const Title = styled(TextBase)`
  padding: 8px ${HORIZONTAL_PADDING}px;
`;

const Options = styled.View`
  padding: 0px ${HORIZONTAL_PADDING}px ${VERTICAL_PADDING}px;
`;

// Wider than its line, so that the focus frame does not touch the words.
const Option = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 16px;
  min-height: ${CONTROL_HEIGHT}px;
  margin: 0px -8px;
  padding: 8px;
`;

const OptionText = styled(TextBase)`
  flex-shrink: 1;
`;
