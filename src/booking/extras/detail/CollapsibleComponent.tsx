/*
 * Draws a section with a title, a sum and a chevron that opens and closes its content. The open
 * state lives in `useCollapsibleController`, which also picks the icon and the text size of the
 * sum. Pressing the sum or the chevron toggles it, while the title does not react.
 */
import type { PropsWithChildren } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Divider } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface CollapsibleProps {
  title: Copy;
  /** The sum of the section, at the right end. */
  description: Copy;
  /** True: it starts closed. */
  collapsibleInitialValue?: boolean;
  showDivider?: boolean;
}

/** A section of a price detail. */
export function CollapsibleComponent({
  children,
  collapsibleInitialValue,
  description,
  showDivider = false,
  title,
}: PropsWithChildren<CollapsibleProps>) {
  // Needed for the spoken label alone; the visible texts get their copy through `copyID`.
  const translate = useTranslate();
  const { iconButton, isCollapsed, textType, toggleCollapse } =
    useCollapsibleController(collapsibleInitialValue);
  // Closed content is not rendered at all, so any state inside the children is lost on closing and
  // starts afresh on opening.
  return (
    <View>
      <Header testID="bknManageBaggage_pnl_collapsibleHeader">
        <Title copyID={title} textType="headline" idTest="bknManageBaggage_lbl_collapsibleTitleLabel" />
        <Opener
          testID="bknManageBaggage_btn_collapsibleRightContent"
          aria-expanded={!isCollapsed}
          aria-label={`${translate(title)}, ${translate(description)}`}
          onPress={toggleCollapse}
        >
          <Sum
            copyID={description}
            textType={textType}
            align="right"
            hasEqualFigures
            idTest="bknManageBaggage_lbl_collapsibleDescription"
          />
          <CustomIcon name={iconButton} testID="bknManageBaggage_icn_collapsibleButtonIcon" />
        </Opener>
      </Header>
      {!isCollapsed && <Body testID="bknManageBaggage_pnl_collapsibleBody">{children}</Body>}
      {showDivider && <Divider />}
    </View>
  );
}

/**
 * The default also applies when the caller passes undefined, so a section without
 * `collapsibleInitialValue` starts closed.
 */
export function useCollapsibleController(startsCollapsed = true) {
  // Read once, on mounting; a later change of the prop neither opens nor closes the section.
  const [isCollapsed, setIsCollapsed] = useState(startsCollapsed);
  // The icon follows the current state, but the text size follows the starting one, so the sum
  // does not change size when toggled.
  return {
    iconButton: isCollapsed ? 'SystemControlsChevrondown24' : 'SystemControlsChevronup24',
    isCollapsed,
    textType: startsCollapsed ? 'callout1' : 'footnote',
    toggleCollapse: (): void => setIsCollapsed(!isCollapsed),
  } as const;
}

/* A large sum goes below its title. */
const Header = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  gap: 8px;
  padding: 6px 0;
`;

const Title = styled(TextBase)`
  flex-shrink: 1;
`;

/**
 * Growing fills the rest of the row, which keeps the sum at the right end, also when it has
 * wrapped below the title.
 */
const Opener = styled(Touchable)`
  flex-grow: 1;
  flex-shrink: 1;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  gap: 4px;
`;

/**
 * Lets a long sum give way, so the chevron keeps its place beside it.
 */
const Sum = styled(TextBase)`
  flex-shrink: 1;
`;

const Body = styled.View`
  gap: 16px;
  padding-bottom: 16px;
`;
