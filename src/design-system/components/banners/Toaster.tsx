/*
 * Draws a banner with a state icon, a message and, unless turned off, a cross. The props are split
 * in two: those about visibility go to the controller hook, the rest pass unchanged to the inner
 * component. That one is mounted only while the hook reports it visible, so the shown state lives
 * in the outer component and outlasts it. The cross and the hook's timer end in the same handler.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { Spinning } from '@/design-system/components/loaders/Spinning';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useToastRoom } from '@/design-system/components/toasts/useToastRoom';
import CustomIcon from '@/icons/CustomIcon';
import { Container, LeftIconContainer, MessageContainer, RightIconContainer } from './Toaster.styles';
import type { ToasterVisibility } from './useToasterController';
import { useToasterController } from './useToasterController';

const icons = {
  warning: 'SystemControlsWarning24',
  pull: 'SystemControlsPulltorefresh16',
  refresing: 'SystemControlsPreloader16',
  refresehed: 'SystemControlsCheck16',
  error: 'SystemControlsError24',
} as const;

interface ToasterMessage {
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  /** The message when there is no copy id. */
  children?: ReactNode;
  /** Chooses icon and colours; callers know the types by these spellings. */
  type?: keyof typeof icons;
  /**
   * Takes away the cross only: a time given in `closeUseSeg` still runs out and calls the same
   * handler.
   */
  disableClose?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
}

/** A line over a screen's own content that tells its state. */
export function Toaster({
  visible,
  closeUseSeg,
  onClosePress,
  ...message
}: ToasterMessage & ToasterVisibility) {
  const { isVisible, handleClose } = useToasterController({ visible, closeUseSeg, onClosePress });
  return isVisible ? <Banner {...message} onClose={handleClose} /> : null;
}

function Banner({
  copyID,
  copyIDOptions = {},
  children,
  type = 'warning',
  disableClose = false,
  styleContainer,
  onClose,
}: ToasterMessage & { onClose: () => void }) {
  const translateNow = useTranslate();
  const { top } = useToastRoom();
  const { colors } = useTheme();
  // Yellow cannot be told from the grey of a plain banner.
  const iconColor = type === 'error' ? undefined : colors.Text.TextPrimary;
  // The default `type` covers undefined alone. A value outside the table, such as null from
  // untyped data, falls back to the warning icon here, while `Container` still receives the raw
  // value.
  const icon = <CustomIcon name={icons[type] ?? icons.warning} color={iconColor} />;

  return (
    <Container role="alert" $type={type} $top={top} style={styleContainer}>
      <LeftIconContainer>{type === 'refresing' ? <Spinning>{icon}</Spinning> : icon}</LeftIconContainer>
      <MessageContainer>
        <TextBase copyID={copyID} copyIDOptions={copyIDOptions} textType="body3">
          {children}
        </TextBase>
      </MessageContainer>
      {!disableClose && (
        <RightIconContainer accessibilityLabel={translateNow('GENERAL_CLOSE')} onPress={onClose}>
          <CustomIcon name="SystemControlsClose24" />
        </RightIconContainer>
      )}
    </Container>
  );
}
