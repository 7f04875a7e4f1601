import styled from 'styled-components/native';
import type { AvoidKeyboardProps } from './avoidKeyboardProps';

/** The scroll view of a form. Browsers bring the focused field into view by themselves; they only need the distance. */
export function AvoidKeyboard({
  children,
  contentContainerStyle,
  extraScrollHeight = 30,
  onScroll,
}: AvoidKeyboardProps) {
  return (
    <Page
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      onScroll={onScroll}
      $distance={extraScrollHeight}
    >
      {children}
    </Page>
  );
}

const Page = styled.ScrollView<{ $distance: number }>`
  scroll-padding-bottom: ${({ $distance }) => $distance}px;
`;
