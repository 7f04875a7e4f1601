/*
 * Draws the inside of a bottom sheet: a heading, a text, a button that leads to help and one that
 * closes. It holds no state and no navigation, so both ways out are callbacks of the caller.
 * Heading and text come in as copy ids, while the labels of the buttons are fixed here and are the
 * same in each sheet that uses it.
 */
import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { HORIZONTAL_PADDING, VERTICAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface ContactSheetContentProps {
  title: CopyId;
  /** A link in this text does what the button does. */
  message: CopyId;
  /**
   * Has to dismiss the sheet as well as lead on, since this component has no hold on the sheet
   * around it.
   */
  onPressRedirectContact: () => void;
  /**
   * The sheet stays open unless the caller dismisses it here.
   */
  onClosePress: () => void;
}

/** Tells what the app can't do for a trip, and who can. */
export function ContactSheetContent({
  message,
  onClosePress,
  onPressRedirectContact,
  title,
}: ContactSheetContentProps) {
  const { colors } = useTheme();
  return (
    <Content>
      <CustomIcon name="SystemMultipleticketRose30" />
      <SpacerStyled spacing={4} />
      <TextBase copyID={title} textType="title3" align="center" role="heading" />
      <SpacerStyled />
      <TextBase
        copyID={message}
        textType="body1"
        fontColor="TextSeconday"
        align="center"
        onPressLinkTag={onPressRedirectContact}
      />
      <SpacerStyled spacing={4} />
      <AppButton
        copyID="TH_RERAVOZOZ_MULTIPLETICKETS_BUTTON"
        iconRight={<CustomIcon name="SystemControlsCustomersupport24" color={colors.IconsNew.IconInverse} />}
        spaceBetweenElements={8}
        onPress={onPressRedirectContact}
      />
      <SpacerStyled spacing={2} />
      <AppButton appearance="outline" copyID="GENERAL_CLOSE" onPress={onClosePress} />
    </Content>
  );
}

const Content = styled.View`
  align-items: center;
  padding: ${VERTICAL_PADDING}px ${HORIZONTAL_PADDING}px;
`;
