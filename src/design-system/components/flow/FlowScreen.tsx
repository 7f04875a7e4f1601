import type { PropsWithChildren, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useBarHeight, useFootRoom } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { useStandingFooter } from '@/design-system/components/footer/standingFooters';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useIsCramped } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';

interface FlowScreenProps {
  /** The question of the step. */
  heading?: Copy;
  headingOptions?: CopyOptions;
  /** A quiet line under the heading. */
  detail?: Copy;
  detailOptions?: CopyOptions;
  /** Heading and detail hold somebody's name or address: the session replay must not show them. */
  isMasked?: boolean;
  /** The step's buttons, which stay at the bottom; where that would leave no room, they follow what is read. */
  footer?: ReactNode;
  /** For a form: the focused field stays above the keyboard. */
  avoidsKeyboard?: boolean;
  /** For long content with nothing to press in it: Tab stops there, and the arrow keys scroll. */
  isOnlyRead?: boolean;
  testID?: string;
  headingTestID?: string;
  detailTestID?: string;
}

/** The body of a step, below the header that the stack draws. Its children stand 24 apart. */
export function FlowScreen({
  children,
  heading,
  headingOptions,
  detail,
  detailOptions,
  isMasked = false,
  footer,
  avoidsKeyboard = false,
  isOnlyRead = false,
  testID,
  headingTestID,
  detailTestID,
}: PropsWithChildren<FlowScreenProps>) {
  const bottom = useBarHeight();
  const footRoom = useFootRoom();
  const isCramped = useIsCramped();
  const Scroll = avoidsKeyboard ? AvoidKeyboard : ScrollView;
  return (
    <Screen testID={testID}>
      <Scroll
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1 }}
        tabIndex={isOnlyRead ? 0 : undefined}
      >
        <Body $bottom={footer ? 0 : bottom}>
          {heading && (
            <Headings>
              <TextBase
                copyID={heading}
                copyIDOptions={headingOptions}
                testID={headingTestID}
                textType="largeTitle3"
                role="heading"
                isMasked={isMasked}
              />
              {!!detail && (
                <TextBase
                  copyID={detail}
                  copyIDOptions={detailOptions}
                  testID={detailTestID}
                  fontColor="TextSeconday"
                  isMasked={isMasked}
                />
              )}
            </Headings>
          )}
          {children}
        </Body>
        {!!footer && isCramped && <Footer $bottom={footRoom}>{footer}</Footer>}
      </Scroll>
      {!!footer && !isCramped && <FlowFooter>{footer}</FlowFooter>}
    </Screen>
  );
}

/** The footer alone, for a step whose body scrolls by itself. */
export function FlowFooter({ children }: PropsWithChildren) {
  return (
    <Footer $bottom={useFootRoom()} onLayout={useStandingFooter()}>
      {children}
    </Footer>
  );
}

const Body = styled.View<{ $bottom: number }>`
  flex-grow: 1;
  gap: 24px;
  padding: 24px ${HORIZONTAL_PADDING}px ${({ $bottom }) => 24 + $bottom}px;
`;

const Headings = styled.View`
  gap: 4px;
`;

const Footer = styled.View<{ $bottom: number }>`
  gap: 8px;
  padding: 16px ${HORIZONTAL_PADDING}px ${({ $bottom }) => $bottom}px;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
