import type { ReactElement, Ref } from 'react';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { ServerError } from '@/telemetry/analytics/serverErrorEvent';
import type { SnackbarPlace } from './Toast.styles';
import { ButtonCol, Container, Content, LeftIconContent, TextCol, TextContent } from './Toast.styles';
import type { ToastHandle } from './useToastController';
import { useToastController } from './useToastController';
import { useToastRoom } from './useToastRoom';

interface SnackbarContent {
  title?: Copy;
  copyID?: Copy;
  /** Values for the placeholders of all texts. */
  copyIDOptions?: CopyOptions;
  /** Second line that asks to load the page again. */
  refreshCopyID?: Copy;
  iconLeft?: ReactElement;
  /** Moves icon and button down, in line with the text. */
  iconMarginTop?: number;
  buttonCopyID?: Copy;
  iconRight?: ReactElement;
  onPressButton?: () => void;
}

interface SnackbarProps extends SnackbarContent, SnackbarPlace {
  /** Receives `toast()`, which shows the snackbar, and `dismiss()`, which hides it. */
  ref?: Ref<ToastHandle>;
  /** Whether it goes by itself; it does unless told otherwise. */
  autoHide?: boolean;
  /** Seconds until then, 3 unless given. */
  visibleSeconds?: number;
  /** The failure it tells of; analytics learns of it under `subFunnel` when `isErrorLogged`. */
  error?: ServerError;
  isErrorLogged?: boolean;
  subFunnel?: string;
}

/** A bar that a screen places in its own layout and shows by a ref. For a message over any screen, use `useToast`. */
export function Toast({
  ref,
  autoHide = true,
  visibleSeconds,
  error,
  isErrorLogged,
  subFunnel,
  position,
  top,
  bottom,
  width,
  height,
  borderRadius,
  backgroundColor,
  ...content
}: SnackbarProps) {
  const { fadeAnim, showToast } = useToastController(
    ref,
    autoHide,
    visibleSeconds,
    error,
    isErrorLogged,
    subFunnel,
  );
  const room = useToastRoom();
  if (!showToast) return null;

  return (
    <Container
      style={{ opacity: fadeAnim }}
      $place={{
        position,
        top: top ?? room.top,
        bottom: bottom ?? room.bottom,
        width,
        height,
        borderRadius,
        backgroundColor,
      }}
    >
      <ToastContent {...content} />
    </Container>
  );
}

function ToastContent({
  title,
  copyID,
  copyIDOptions,
  refreshCopyID,
  iconLeft,
  iconMarginTop = 0,
  buttonCopyID,
  iconRight,
  onPressButton,
}: SnackbarContent) {
  const parts = {
    $hasButton: buttonCopyID !== undefined,
    $hasLeftIcon: iconLeft !== undefined,
    $hasRefreshText: refreshCopyID !== undefined,
    $hasRightIcon: iconRight !== undefined,
    $hasTitle: title !== undefined,
    $iconMarginTop: iconMarginTop,
  };

  return (
    <Content role="alert">
      <LeftIconContent {...parts}>{iconLeft}</LeftIconContent>
      <TextCol {...parts}>
        <TextContent {...parts}>
          {title && <TextBase copyID={title} copyIDOptions={copyIDOptions} textType="footnote" />}
          {copyID && <TextBase copyID={copyID} copyIDOptions={copyIDOptions} />}
          {refreshCopyID && <TextBase copyID={refreshCopyID} copyIDOptions={copyIDOptions} />}
        </TextContent>
      </TextCol>
      {buttonCopyID && (
        <ButtonCol {...parts} onPress={onPressButton}>
          <TextBase copyID={buttonCopyID} copyIDOptions={copyIDOptions} textType="footnote" />
          {iconRight}
        </ButtonCol>
      )}
    </Content>
  );
}
