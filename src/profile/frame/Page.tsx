/*
 * Supplies the layout of a profile screen: a heading with an optional intro, scrolling content and
 * an optional footer button, plus the styled boxes that content is built from. Spacing grows in
 * steps of `GAP_SIZE`: one within a stack, two between fields, three between the blocks of a page.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

interface PageProps extends PropsWithChildren {
  heading: Copy;
  /** The heading is somebody's name. */
  isHeadingMasked?: boolean;
  intro?: Copy;
  /** The one button, in a footer that stays. */
  action?: AppButtonProps;
}

/** The body of a screen of the profile: its question, what scrolls under it, and its button. */
export function Page({ action, children, heading, intro, isHeadingMasked }: PageProps) {
  // The footer is a sibling of the scrolling part, not a child, which keeps the button in place
  // while the content moves. `flexGrow: 1` lets short content still fill the height.
  return (
    <Body>
      <AvoidKeyboard contentContainerStyle={{ flexGrow: 1, gap: 3 * GAP_SIZE, padding: HORIZONTAL_PADDING }}>
        <Stack>
          <TextBase copyID={heading} textType="largeTitle3" role="heading" isMasked={isHeadingMasked} />
          {intro && <TextBase copyID={intro} textType="body1" fontColor="TextSeconday" />}
        </Stack>
        {children}
      </AvoidKeyboard>
      {action && (
        <FlowFooter>
          <AppButton {...action} />
        </FlowFooter>
      )}
    </Body>
  );
}

/** What belongs together under a heading. */
export function Group({ children, testID, title }: PropsWithChildren<{ title: Copy; testID?: string }>) {
  return (
    <Stack testID={testID}>
      <TextBase copyID={title} textType="title4" role="heading" />
      {children}
    </Stack>
  );
}

/**
 * Takes the full height; without it the footer would follow the content instead of resting at the
 * bottom.
 */
const Body = styled.View`
  flex: 1;
`;

export const Stack = styled.View`
  gap: ${GAP_SIZE}px;
`;

export const Fields = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

/**
 * The background is read from the theme, so a card has to be rendered under a theme provider.
 */
export const Card = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
