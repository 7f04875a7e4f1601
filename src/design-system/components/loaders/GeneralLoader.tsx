import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import type { GridCell } from '@/design-system/components/layout/gridCell';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';
import { screenWidth } from '@/platform/device';
import { useGeneralLoaderController } from './useGeneralLoaderController';
import { VectorAnimation as Animation } from './VectorAnimation';

interface LoaderProps extends GridCell {
  /** Side of the animation as a share of the screen's width. */
  sizeFactor?: number;
  testID?: string;
}

interface GeneralLoaderProps extends LoaderProps {
  /** Stands under the animation, which then fills the space around it and keeps its usual size. */
  descriptionLoading?: Copy;
}

/** What a screen shows while it waits. */
export function GeneralLoader({ descriptionLoading, ...loader }: GeneralLoaderProps) {
  if (!descriptionLoading) return <Loader {...loader} />;
  return (
    <GeneralLoaderContainer>
      <Loader isSilent />
      <TextBase copyID={descriptionLoading} align="center" textType="body3" maxFontScaling={1.5} />
    </GeneralLoaderContainer>
  );
}

export default GeneralLoader;

interface SilenceProps {
  /** A text beside it says what the traveller waits for. */
  isSilent?: boolean;
}

function Loader({ sizeFactor = 0.35, testID, isSilent = false }: LoaderProps & SilenceProps) {
  const { animationSource } = useGeneralLoaderController();
  const translateNow = useTranslate();
  const isStill = useReducedMotion();
  return (
    <Container
      accessible={!isSilent}
      aria-hidden={isSilent}
      role="progressbar"
      testID={testID}
      accessibilityLabel={getTextLabel(testID) ?? translateNow('GENERAL_LOADER_LOADING')}
    >
      <AnimationContainer $side={screenWidth * sizeFactor}>
        <Animation source={animationSource} isStill={isStill} />
      </AnimationContainer>
    </Container>
  );
}

const Container = styled.View``;

const AnimationContainer = styled.View<{ $side: number }>`
  width: ${({ $side }) => $side}px;
  height: ${({ $side }) => $side}px;
`;

const GeneralLoaderContainer = styled.View`
  flex: 1 1 auto;
  align-items: center;
  justify-content: center;
  padding: 0 16px;
`;
