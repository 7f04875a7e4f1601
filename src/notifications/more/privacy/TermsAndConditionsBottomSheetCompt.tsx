import { useContext } from 'react';
import { Switch } from 'react-native';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { useTermsAndConditionsBottomSheetController } from './useTermsAndConditionsBottomSheetController';

/** Asks whether usage data may be shared. */
export function TermsAndConditionsBottomSheetCompt() {
  const { handleCloseModal, isSharing, setIsSharing } = useTermsAndConditionsBottomSheetController();
  const { CTAs, Elements } = useContext(GlobalThemeContext).currentTheme.colors;
  const translateNow = useTranslate();

  return (
    <Layout>
      <TextBase copyID="GENERAL_PRIVACY_SHEET_TITLE" textType="title3" />
      <TextBase copyID="GENERAL_PRIVACY_SHEET_DESC" textType="body1" fontColor="TextSeconday" />
      <ToggleRow>
        <ToggleContainer>
          <TextBase copyID="GENERAL_PRIVACY_SHEET_TOGGLE" textType="body2" />
        </ToggleContainer>
        <Switch
          aria-label={translateNow('GENERAL_PRIVACY_SHEET_TOGGLE')}
          value={isSharing}
          onValueChange={setIsSharing}
          trackColor={{ false: Elements.ControlsDefault, true: CTAs.CTAFilled }}
        />
      </ToggleRow>
      <AppButton copyID="GENERAL_BUTTONS_CONTINUE" onPress={handleCloseModal} />
    </Layout>
  );
}

const Layout = styled.View`
  gap: 16px;
  padding: 32px ${HORIZONTAL_PADDING}px;
`;

const ToggleRow = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 48px;
`;

const ToggleContainer = styled.View`
  flex: 1;
`;
