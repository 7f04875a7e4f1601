import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { Outcome } from '@/design-system/components/flow/Outcome';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { cardGround } from '@/design-system/theme/cardGround';

interface StepProps {
  heading: Copy;
  intro?: Copy;
  /** Typed by the traveller, for the placeholders of both texts; one that repeats it is masked in the replay. */
  typed?: CopyOptions;
  /** The one button. */
  action: AppButtonProps;
}

/** One question of a sign-up or a recovery, in a screen or a modal. */
export const Step = ({
  action,
  children,
  heading,
  intro,
  testID,
  typed,
}: PropsWithChildren<StepProps & { testID?: string }>) => (
  <FlowScreen
    testID={testID}
    avoidsKeyboard
    heading={heading}
    headingOptions={typed}
    detail={intro}
    detailOptions={typed}
    isMasked={typed !== undefined}
    footer={<AppButton {...action} />}
  >
    {children}
  </FlowScreen>
);

/** The last step: how it ended. */
export const Ending = ({
  action,
  children,
  heading,
  intro,
  isSuccess = true,
  typed,
}: PropsWithChildren<StepProps & { isSuccess?: boolean }>) => (
  <FlowScreen footer={<AppButton {...action} />}>
    <Outcome
      kind={isSuccess ? 'done' : 'warning'}
      title={heading}
      titleOptions={typed}
      detail={intro}
      detailOptions={typed}
      isMasked={typed !== undefined}
    />
    {children}
  </FlowScreen>
);

/** An answer that was lost may have been a yes: says how to find out. */
export const Unconfirmed = ({ copyID }: { copyID: CopyId }) => (
  <News role="alert">
    <Card>
      <Alert alertType="warning" copyID={copyID} textType="body3" />
    </Card>
  </News>
);

export const Lines = styled.View`
  gap: ${GAP_SIZE}px;
`;

export const Fields = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

export const Card = styled.View`
  gap: ${GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;
