/*
 * Shows a long text in a modal with a fixed header and a closing button, while only the text
 * between them scrolls. The title appears in the header and again as the heading, and it also
 * decides under which name the view is logged. The header's back button and the button at the
 * bottom share one close action from the controller.
 */
import type { Edge } from 'react-native-safe-area-context';
import { SafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import type { ModalProps } from '@/core/navigation/registry';
import ButtonInitial from '@/design-system/components/buttons/ButtonInitial';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { useBarHeight } from '@/design-system/components/containers/AboveBar';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { isAndroid } from '@/platform/device';
import { useSupportModalController } from './useSupportModalController';

/** Android lets a modal begin under the status bar. */
const EDGES: Edge[] = isAndroid ? ['top'] : [];

/** One long text to read, such as the terms and conditions. */
export default function SupportModalComponent({
  information,
  navigation,
  title,
}: ModalProps<'MODAL_SUPPORT'>) {
  // Calling the controller also logs the view when the modal mounts, so it is needed for more than
  // closing.
  const { closeModal } = useSupportModalController(navigation, title);
  return (
    <Screen edges={EDGES} style={{ paddingBottom: useBarHeight() }}>
      <CustomHeader
        isModal
        customGoBack={closeModal}
        customHeaderTitle={{ component: <TextBase copyID={title} textType="body2" align="center" /> }}
      />
      <Body>
        <SpacerStyled spacing={3} />
        <TextBase copyID={title} textType="largeTitle3" role="heading" />
        <SpacerStyled spacing={3} />
        <Reading tabIndex={0}>
          <TextBase copyID={information} textType="body1" maxFontScaling={1.7} />
        </Reading>
        <SpacerStyled spacing={3} />
        <ButtonInitial copyID="ZQR_SUPPORT_BUTTONDONE" onPress={closeModal} />
        <SpacerStyled spacing={2} />
      </Body>
    </Screen>
  );
}

const Screen = styled(SafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

/**
 * Fills the height left under the header, which gives the scrolling text a bounded space to take
 * its share of.
 */
const Body = styled.View`
  flex: 1;
  padding: 0 ${HORIZONTAL_PADDING}px;
`;

/**
 * The limit is a share of the body's height. It keeps a long text from taking the whole body and
 * leaves room for the heading and the button.
 */
const Reading = styled.ScrollView`
  flex: 1;
  max-height: 85%;
`;
