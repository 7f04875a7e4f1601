/*
 * Draws the co-brand slides of one placement as a carousel, or nothing at all when there are none.
 * The view model's hook supplies the slides already sorted by place and tier, so nothing is
 * filtered here. The carousel decides how wide a card is and hands that width to `Slide`, which
 * puts a CMS picture above its two texts.
 */
import styled from 'styled-components/native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import { HubCarousel } from '@/loyalty/tier-benefits/HubCarousel';
import { AnimatedCarousel } from '@/loyalty/widgets/carousel/AnimatedCarousel';
import type { AcquisitionSlide, Placement } from './acquisitionSlides';
import { useGetCobrandAcquisitionHubViewModel } from './acquisitionSlides';

/** What a co-brand card is good for, slide by slide. */
export function CobrandAcquisitionCarousel(placement: Placement) {
  // The hook returns a function, so the choice for this placement is made anew on every render
  // from the cached slides.
  const slides = useGetCobrandAcquisitionHubViewModel().getCobrandAcquisitionHubData(placement);
  // An empty list also stands for slides still loading or failed; leaving here keeps the titled
  // frame from appearing around nothing.
  if (slides.length === 0) return null;
  return (
    <HubCarousel title="ZQR_COBRAND_PROMO_SLIDES">
      <AnimatedCarousel
        dataList={slides}
        optsCompareLevels={{
          gapBetweenCards: GAP_SIZE,
          nextCardVisiblePercent: 10,
          paddingHorizontal: HORIZONTAL_PADDING,
        }}
        renderCard={(slide, width) => <Slide slide={slide} width={width} />}
      />
    </HubCarousel>
  );
}

const Slide = ({ slide, width }: { slide: AcquisitionSlide; width: number }) => (
  <ViewContent style={{ width }}>
    <ImagenBgCarousel source={{ uri: getLinkToCMSImage(slide.image) }} resizeMode="cover" />
    <SlideTexts>
      <TextBase textType="headline">{slide.title}</TextBase>
      <TextBase fontColor="TextSeconday">{slide.content}</TextBase>
    </SlideTexts>
  </ViewContent>
);

/**
 * Clipping keeps the covering picture inside the card's own outline.
 */
const ViewContent = styled.View`
  flex-grow: 1;
  overflow: hidden;
  ${cardGround}
`;

const ImagenBgCarousel = styled(CachedImage)`
  width: 100%;
  height: 128px;
`;

const SlideTexts = styled.View`
  gap: 8px;
  padding: 16px;
`;
