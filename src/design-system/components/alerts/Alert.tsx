import styled, { css } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { Spinning } from '@/design-system/components/loaders/Spinning';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { TextType } from '@/design-system/theme/typography';
import { textStyles } from '@/design-system/theme/typography';
import CustomIcon from '@/icons/CustomIcon';
import { useFrame } from '@/platform/frame';

const icons = {
  alert: 'SystemControlsAlert16',
  completed: 'SystemControlsCheckcircleGreen16',
  warning: 'SystemControlsWarningfilled16',
  info: 'SystemControlsInfo16',
  isLoading: 'SystemControlsPreloader16',
} as const;

export type AlertType = keyof typeof icons;

interface AlertProps {
  alertType?: AlertType;
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  /** Also sets the gap between icon and text. */
  textType?: TextType;
  fontColor?: TextColor;
  hasOpacity?: boolean;
  flex?: number;
  testID?: string;
  iconTestID?: string;
  textTestID?: string;
}

/** A status within a page: its icon and a line of text. */
export function Alert({
  alertType,
  copyID,
  copyIDOptions,
  textType = 'caption1',
  fontColor,
  hasOpacity = false,
  flex,
  testID,
  iconTestID,
  textTestID,
}: AlertProps) {
  return (
    <AlertContainer
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $gap={textType === 'body2' ? 7 : 4}
      $flex={flex}
    >
      <FirstLine style={{ height: (textStyles.medium[textType]?.lineHeight ?? 0) * useFrame().fontScale }}>
        <AlertIconComponent alertType={alertType} iconTestID={iconTestID} />
      </FirstLine>
      {copyID && (
        <TextContainer>
          <TextBase
            copyID={copyID}
            copyIDOptions={copyIDOptions}
            testID={textTestID}
            textType={textType}
            fontColor={fontColor}
            hasOpacity={hasOpacity}
          />
        </TextContainer>
      )}
    </AlertContainer>
  );
}

/** The icon of a status, in a box that stays when it has none. */
export function AlertIconComponent({ alertType, iconTestID }: Pick<AlertProps, 'alertType' | 'iconTestID'>) {
  const icon = alertType && <CustomIcon name={icons[alertType]} testID={iconTestID} />;
  return <IconContainer>{alertType === 'isLoading' ? <Spinning>{icon}</Spinning> : icon}</IconContainer>;
}

const AlertContainer = styled.View<{ $gap: number; $flex?: number }>`
  flex-direction: row;
  gap: ${({ $gap }) => $gap}px;
  min-height: 16px;
  ${({ $flex }) => $flex !== undefined && css`flex: ${$flex};`}
`;

/** The icon stands beside the first line, however many there are. */
const FirstLine = styled.View`
  justify-content: center;
  min-height: 16px;
`;

const IconContainer = styled.View`
  align-items: center;
  justify-content: center;
`;

const TextContainer = styled.View`
  flex-shrink: 1;
`;
