import { View } from 'react-native';
import styled from 'styled-components/native';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { useFootRoom } from '@/design-system/components/containers/AboveBar';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { hasNotch } from '@/platform/device';
import { useStandingFooter } from './standingFooters';

interface FooterSingleButtonProps extends AppButtonProps {
  /** Takes the background of a modal. */
  modalBackground?: boolean;
  /** No tab bar below keeps the button clear of the phone's own bar. */
  withoutBottomTabs?: boolean;
}

/** One full-width button that stays at the bottom of a screen. */
export function FooterSingleButton({
  modalBackground = false,
  withoutBottomTabs = false,
  testID,
  ...button
}: FooterSingleButtonProps) {
  const { theme } = useTheme();
  const room = Math.max(withoutBottomTabs && hasNotch ? 4 * GAP_SIZE : 0, useFootRoom());
  return (
    <Container $isModal={modalBackground} onLayout={useStandingFooter()}>
      <DividerGeneral backgroundColor={theme.colors.Elements.DivideInPage} />
      <SpacerStyled spacing={3} />
      <ButtonContent>
        <AppButton {...button} testID={testID} idTest={testID} />
      </ButtonContent>
      <View style={{ height: room }} />
    </Container>
  );
}

const Container = styled.View<{ $isModal: boolean }>`
  position: absolute;
  bottom: 0;
  width: 100%;
  background-color: ${({ theme, $isModal }) =>
    $isModal ? theme.colors.Background.Background0 : theme.colors.Background.Background1};
`;

const ButtonContent = styled.View`
  width: 100%;
  padding: 0 ${HORIZONTAL_PADDING}px;
`;
