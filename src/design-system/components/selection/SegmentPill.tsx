import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextType } from '@/design-system/theme/typography';
import { toggleState } from './toggleState';

interface SegmentPillProps {
  /** A copy id, or words that are already translated. */
  pillText?: string;
  isActive?: boolean;
  outline?: boolean;
  isModal?: boolean;
  /** Only of a pill that stands on a screen. */
  textType?: TextType;
  handlePress?: (pillText: string) => void;
  numberOfLines?: number;
  testID?: string;
}

/** One of several choices in a row. */
export function SegmentPill({
  pillText = '',
  isActive = false,
  outline = false,
  isModal = false,
  textType = 'body2',
  handlePress,
  numberOfLines,
  testID,
}: SegmentPillProps) {
  return (
    <Container
      {...toggleState(isActive)}
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      onPress={() => handlePress?.(pillText)}
      $isActive={isActive}
      $isOutlined={outline}
      $isModal={isModal}
    >
      <PillText
        copyID={asIs(pillText)}
        textType={isModal ? 'body2' : textType}
        fontColor={isActive ? 'TextInverse' : 'TextPrimary'}
        maxFontScaling={isModal ? undefined : 1.1}
        numberOfLines={numberOfLines}
        align="center"
      />
    </Container>
  );
}

const PillText = styled(TextBase)`
  min-width: 70px;
`;

const Container = styled(Touchable)<{ $isActive: boolean; $isOutlined: boolean; $isModal: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 8px 6px;
  border-radius: ${({ $isModal }) => ($isModal ? 5 : 2)}px;
  background-color: ${({ theme, $isActive, $isOutlined }) => {
    if ($isActive) return theme.colors.CTAs.CTAFilled;
    return $isOutlined ? 'transparent' : theme.colors.Background.Background0;
  }};
`;
