import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowFooter } from '@/design-system/components/flow/FlowScreen';
import { AvoidKeyboard } from '@/design-system/components/keyboard/AvoidKeyboard';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { AlertRedIcon } from '@/icons/standalone/IconComponents';

export interface StepWords {
  heading: Copy;
  intro?: Copy;
  /** What the traveller typed, for the placeholders of both; a text that repeats it is masked in the replay. */
  typed?: CopyOptions;
}

interface StepProps extends StepWords {
  /** Above the heading. */
  mark?: ReactNode;
  /** The one button, in a footer that stays. */
  action: AppButtonProps;
  testID?: string;
}

/** One question of a sign-up or a recovery, in a screen or a modal. */
export function Step({
  action,
  children,
  heading,
  intro,
  mark,
  testID,
  typed,
}: PropsWithChildren<StepProps>) {
  const words = { copyIDOptions: typed, isMasked: typed !== undefined };
  return (
    <Body testID={testID}>
      <AvoidKeyboard contentContainerStyle={{ gap: 3 * GAP_SIZE, padding: HORIZONTAL_PADDING }}>
        {mark}
        <Lines>
          <TextBase {...words} copyID={heading} textType="largeTitle3" role="heading" />
          {intro && <TextBase {...words} copyID={intro} textType="body1" fontColor="TextSeconday" />}
        </Lines>
        {children}
      </AvoidKeyboard>
      <FlowFooter>
        <AppButton {...action} />
      </FlowFooter>
    </Body>
  );
}

/** The last step: how it ended. */
export function Outcome({
  isSuccess = true,
  ...step
}: PropsWithChildren<StepProps & { isSuccess?: boolean }>) {
  return (
    <Step
      {...step}
      mark={
        <Mark>
          {isSuccess ? <CustomIcon name="SystemControlsCheckcircleGreen32" /> : <AlertRedIcon size={32} />}
        </Mark>
      }
    />
  );
}

/** An answer that was lost may have been a yes: says how to find out. */
export const Unconfirmed = ({ copyID }: { copyID: CopyId }) => (
  <View role="alert">
    <Card>
      <Alert alertType="warning" copyID={copyID} textType="body3" />
    </Card>
  </View>
);

const Body = styled.View`
  flex: 1;
`;

const Mark = styled.View`
  align-items: center;
  justify-content: center;
  width: 64px;
  height: 64px;
  border-radius: 32px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

export const Lines = styled.View`
  gap: ${GAP_SIZE}px;
`;

export const Fields = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

export const Card = styled.View`
  gap: ${GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border-radius: ${CORNER_RADIUS}px;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;
