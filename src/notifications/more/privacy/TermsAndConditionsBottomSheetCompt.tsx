/*
 * Draws the sheet with the switch for sharing usage data. The controller keeps each change as it
 * happens, so the button at the bottom has nothing left to save and only goes back.
 */
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { SwitchButton } from '@/design-system/components/selection/SwitchButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTermsAndConditionsBottomSheetController } from './useTermsAndConditionsBottomSheetController';

/** Asks whether usage data may be shared. */
export function TermsAndConditionsBottomSheetCompt() {
  // The switch is controlled: it shows isSharing and hands the new value to setIsSharing, whose
  // change sets off the controller's effect that records and stores it.
  const { handleCloseModal, isSharing, setIsSharing } = useTermsAndConditionsBottomSheetController();

  return (
    <Layout>
      <TextBase copyID="GENERAL_PRIVACY_SHEET_TITLE" textType="title3" role="heading" />
      <TextBase copyID="GENERAL_PRIVACY_SHEET_DESC" textType="body1" fontColor="TextSeconday" />
      <SwitchButton
        text="GENERAL_PRIVACY_SHEET_TOGGLE"
        textType="body2"
        isEnabled={isSharing}
        toggleSwitch={setIsSharing}
      />
      <AppButton copyID="GENERAL_BUTTONS_CONTINUE" onPress={handleCloseModal} />
    </Layout>
  );
}

const Layout = styled.View`
  gap: 16px;
  padding: 32px ${HORIZONTAL_PADDING}px;
`;
