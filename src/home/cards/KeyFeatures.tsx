import { useRef, useState } from 'react';
import type {
  ImageRequireSource,
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
} from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import type { CopyId } from '@/core/copy/dictionary';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { snapping } from '@/design-system/components/carousel/snapping';
import { useFootRoom } from '@/design-system/components/containers/AboveBar';
import { Screen } from '@/design-system/components/containers/Screen';
import { FillingPicture } from '@/design-system/components/images/FillingPicture';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useReducedMotion } from '@/design-system/theme/useReducedMotion';

interface Page {
  picture: ImageRequireSource;
  title: CopyId;
  description: CopyId;
}

const PAGES: Page[] = [
  {
    picture: images.WELCOME_ONBOARDING,
    title: 'GENERAL_ONBOARDING_WELCOME_TITLE',
    description: 'GENERAL_ONBOARDING_WELCOME_DESC',
  },
  {
    picture: images.BOARDING_PASSES,
    title: 'GENERAL_ONBOARDING_BOARDING_TITLE',
    description: 'GENERAL_ONBOARDING_BOARDING_DESC',
  },
  {
    picture: images.FLIGHT_STATUS_CARD,
    title: 'GENERAL_ONBOARDING_STATUS_TITLE',
    description: 'GENERAL_ONBOARDING_STATUS_DESC',
  },
  {
    picture: images.REDEEM_REWARDS,
    title: 'GENERAL_ONBOARDING_REWARDS_TITLE',
    description: 'GENERAL_ONBOARDING_REWARDS_DESC',
  },
];

interface KeyFeaturesProps {
  /** On the button that ends the four pages. */
  copyID: CopyId;
  onPress: () => void;
  /** Until the last page the button leads to the next one. */
  hasNext?: boolean;
}

/** What the app does, in four pages that need not be read. */
export function KeyFeatures({ copyID, hasNext = false, onPress }: KeyFeaturesProps) {
  const pages = useRef<ScrollView>(null);
  const isStill = useReducedMotion();
  const [width, setWidth] = useState(0);
  const [current, setCurrent] = useState(0);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void => {
    if (width > 0) setCurrent(Math.round(nativeEvent.contentOffset.x / width));
  };
  const showNext = (): void => pages.current?.scrollTo({ x: (current + 1) * width, animated: !isStill });
  const isNext = hasNext && current < PAGES.length - 1;

  return (
    <Screen>
      <ScrollView
        ref={pages}
        horizontal
        {...snapping(width)}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pages}
        scrollEventThrottle={32}
        onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}
        onScroll={follow}
      >
        {PAGES.map(({ description, picture, title }) => (
          <PageView key={title} $width={width}>
            <FillingPicture source={picture} />
            <Words>
              <TextBase copyID={title} textType="largeTitle3" role="heading" />
              <TextBase copyID={description} textType="body1" fontColor="TextSeconday" />
            </Words>
          </PageView>
        ))}
      </ScrollView>
      <Foot $bottom={useFootRoom()}>
        <Dots aria-hidden>
          {PAGES.map(({ title }, index) => (
            <Dot key={title} $isCurrent={index === current} />
          ))}
        </Dots>
        <AppButton
          copyID={isNext ? 'HOME_KEY_FEATURES_NEXT' : copyID}
          onPress={isNext ? showNext : onPress}
        />
      </Foot>
    </Screen>
  );
}

const PageView = styled.View<{ $width: number }>`
  height: 100%;
  width: ${({ $width }) => $width}px;
`;

const Words = styled.View`
  gap: 8px;
  min-height: 168px;
  padding: 32px ${HORIZONTAL_PADDING}px 12px;
`;

const Foot = styled.View<{ $bottom: number }>`
  gap: 24px;
  padding: 0 ${HORIZONTAL_PADDING}px ${({ $bottom }) => $bottom}px;
`;

const Dots = styled.View`
  flex-direction: row;
  gap: 8px;
  justify-content: center;
`;

const Dot = styled.View<{ $isCurrent: boolean }>`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${({ theme, $isCurrent }) =>
    $isCurrent ? theme.colors.Text.TextPrimary : theme.colors.Text.TextSeconday};
  opacity: ${({ $isCurrent }) => ($isCurrent ? 1 : 0.5)};
`;

const styles = StyleSheet.create({ pages: { height: '100%' } });
