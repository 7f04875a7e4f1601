/*
 * Draws one card from what the controller makes of the props: icon, texts with a pressable label,
 * close control, from left to right. Apart from the column of texts, a part is drawn only when its
 * value is there. The label's press and the close control both go through the controller's
 * handlers, and closing hands over the card's id, by which the provider knows which toast to hide.
 */
import { useTheme } from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { useEntrance } from '@/design-system/components/motion/useEntrance';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import CustomIcon from '@/icons/CustomIcon';
import { IconContainer, ToastIcon } from './ToastIcon';
import {
  CenterContainer,
  LabelContainer,
  LeftContainer,
  RightContainer,
  StyledFirstText,
  StyledSecondText,
  StyledTouchableText,
  Toast,
  Touchable,
  Wrapper,
} from './ToastNotification.styles';
import type { ToastNotificationProps } from './useToastNotificationController';
import { useToastNotificationController } from './useToastNotificationController';

/** A card comes in from the edge that it stands at, without touching header or footer. */
const TRAVEL = 8;

/** One card: drawn by a toast provider, or by itself where a notice has a place of its own. */
export function ToastNotification(props: ToastNotificationProps) {
  const { testID = '', copyIDOptions, ...card } = useToastNotificationController(props);
  // The close control shows an icon and no words, so its name for screen readers has to be
  // translated here.
  const translateNow = useTranslate();
  const { colors } = useTheme();
  // Green, yellow and red cannot be told from the grey of a plain toast.
  const iconColor = card.type === 'error' ? undefined : colors.Text.TextPrimary;
  // Only a card at the top gets 8; a card at the bottom, or one without a position, gets -8.
  const entrance = useEntrance(card.position === 'top' ? TRAVEL : -TRAVEL);
  // Toast and CenterContainer must agree on this: with flex 1 the middle column would take all
  // free width and leave nothing to centre, while flex-shrink 1 keeps it as wide as its text and
  // still lets long text wrap.
  const isCentered = card.shouldCenterElementshorizontally;

  return (
    <Wrapper role="alert" testID={testID} accessibilityLabel={getTextLabel(testID)}>
      <Toast style={entrance} $type={card.type} $isCentered={isCentered}>
        {card.iconType && (
          <LeftContainer $isIconCentered={card.isLeftIconCentered}>
            <ToastIcon iconType={card.iconType} color={iconColor} />
          </LeftContainer>
        )}
        <CenterContainer $isCentered={isCentered}>
          {card.headerText && (
            <StyledFirstText
              copyID={card.headerText}
              copyIDOptions={copyIDOptions}
              textType={card.headerTextType}
            />
          )}
          {card.text1 && (
            <StyledFirstText copyID={card.text1} copyIDOptions={copyIDOptions} textType={card.textType1} />
          )}
          {card.text2 && (
            <StyledSecondText copyID={card.text2} copyIDOptions={copyIDOptions} textType={card.textType2} />
          )}
          {card.label && (
            <Touchable onPress={card.handleOnPressLabel}>
              <LabelContainer>
                <StyledTouchableText
                  copyID={card.label}
                  copyIDOptions={copyIDOptions}
                  textType={card.labelTextType}
                />
                {card.leftIconType && <ToastIcon iconType={card.leftIconType} />}
              </LabelContainer>
            </Touchable>
          )}
        </CenterContainer>
        {card.showRemove && (
          <RightContainer $isIconCentered={card.isRemoveIconCentered}>
            <Touchable
              accessibilityLabel={translateNow('GENERAL_CLOSE')}
              onPress={() => card.handleOnPressClose(card.id)}
            >
              <IconContainer>
                <CustomIcon name="SystemControlsClose24" />
              </IconContainer>
            </Touchable>
          </RightContainer>
        )}
      </Toast>
    </Wrapper>
  );
}
