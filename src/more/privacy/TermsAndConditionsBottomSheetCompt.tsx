/*
 * Shows the privacy question with a switch, in two forms that share one controller. As a setting
 * it has a heading with a close button and no Continue; otherwise it has a plain heading and a
 * Continue button, disabled until the stored answer is read.
 */
import styled from 'styled-components/native';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SheetHeading } from '@/design-system/components/flow/SheetHeading';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { SwitchButton } from '@/design-system/components/selection/SwitchButton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { TOUCH_SIZE } from '@/design-system/theme/looks';
import { useTermsAndConditionsBottomSheetController } from './useTermsAndConditionsBottomSheetController';

/** Asks whether usage data may be shared: as a step of the first start, or as a setting, which is only closed. */
export function TermsAndConditionsBottomSheetCompt({ isSetting = false }: { isSetting?: boolean }) {
  // Until isRead turns true, isSharing is only a default, so the switch waits for it rather than
  // showing an answer that may flip.
  const { goOn, handleCloseModal, isRead, isSharing, setIsSharing } =
    useTermsAndConditionsBottomSheetController();

  return (
    <Layout>
      {isSetting ? (
        <SheetHeading title="GENERAL_PRIVACY_SHEET_TITLE" onClose={handleCloseModal} />
      ) : (
        <TextBase copyID="GENERAL_PRIVACY_SHEET_TITLE" textType="title3" role="heading" />
      )}
      <TextBase copyID="GENERAL_PRIVACY_SHEET_DESC" textType="body1" fontColor="TextSeconday" />
      <Choice>
        {isRead && (
          <SwitchButton
            text="GENERAL_PRIVACY_SHEET_TOGGLE"
            textType="body2"
            isEnabled={isSharing}
            toggleSwitch={setIsSharing}
          />
        )}
      </Choice>
      {!isSetting && <AppButton copyID="GENERAL_BUTTONS_CONTINUE" isDisabled={!isRead} onPress={goOn} />}
    </Layout>
  );
}

const Layout = styled.View`
  gap: 16px;
  padding: 32px ${HORIZONTAL_PADDING}px;
`;

/**
 * Keeps the height of a touch target while the switch is absent, so what stands below does not
 * jump when it appears.
 */
const Choice = styled.View`
  min-height: ${TOUCH_SIZE}px;
`;
