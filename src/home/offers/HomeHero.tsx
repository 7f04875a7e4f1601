import { useEffect, useEffectEvent } from 'react';
import { Animated, Image } from 'react-native';
import styled from 'styled-components/native';
import { images } from '@/core/cms/images/images';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { CardList, Texts } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { sceneOf } from '@/design-system/components/landscape/scene';
import { useEntrance } from '@/design-system/components/motion/useEntrance';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { renewOffers } from '../perso/usePerso';
import { HeaderPromotion } from './HeaderPromotion';
import { allDealsUrl, isForSale } from './offer';
import type { HomePromotion } from './promotions';
import type { Hero } from './useHero';
import { useHero } from './useHero';
import { useLeaveApp } from './useLeaveApp';

interface Size {
  width: number;
  height: number;
}

/** The picture of what stands at the head of Home. */
export function HeroPicture(size: Size) {
  const { hero, isLoading } = useHero();
  const { offer, promotion } = hero;
  // Until it is known what to draw, the dusk under it stands in.
  if (isLoading && !offer && !promotion) return null;
  return <Drawn key={offer?.iata ?? promotion?.title} {...hero} {...size} />;
}

function Drawn({ height, offer, promotion, width }: Hero & Size) {
  const entrance = useEntrance(0);
  const size = { width, height };
  // Drawn as high as the picture, a landscape would lose its sides; above it there is more of its sky.
  const sky = offer && sceneOf(offer.iata).light.sky[0];
  const picture = offer ? offer.imageApp || offer.image?.src : getLinkToCMSImage(promotion?.image);
  return (
    <Animated.View style={entrance}>
      {offer ? (
        <Sky style={{ height, backgroundColor: sky }}>
          <Landscape airport={offer.iata} width={width} height={Math.round(height * 0.8)} />
        </Sky>
      ) : (
        <Image source={images.HEADER_LOGIN_HERO} resizeMode="cover" style={size} />
      )}
      {!!picture && (
        <Photograph source={{ uri: picture }} hasIndicator={false} resizeMode="cover" style={size} />
      )}
    </Animated.View>
  );
}

interface HeroCardProps {
  /** Told whether an offer with a button stands there, which then comes before the search. */
  onOffer: (hasOffer: boolean) => void;
}

/** The words of the offer or promotion at the head of Home, and the way to it. */
export function HeroCard({ onOffer }: HeroCardProps) {
  const { data, hero, isError, isLoading } = useHero();
  const { offer, promotion } = hero;
  const tell = useEffectEvent(onOffer);
  const storefront = useStorefront();
  const hasOffer = offer !== undefined && isForSale(offer, storefront);
  useEffect(() => {
    if (hasOffer || !isLoading) tell(hasOffer);
  }, [hasOffer, isLoading]);

  if (offer) return <HeaderPromotion data={data} item={offer} isLoading={isLoading} />;
  if (promotion?.title) return <Promotion {...promotion} />;
  if (isLoading) return <Skeleton width="100%" height={HEIGHT} />;
  return isError ? (
    <CardList>
      <FlowRow title="HOME_OFFERS_NOT_LOADED" detail="TH_ERROR_REFRESH" onPress={renewOffers} />
    </CardList>
  ) : (
    <AllDeals />
  );
}

/** Takes the place of an offer where there is none, so that the search below never moves. */
function AllDeals() {
  const { languageCode } = useStorefront();
  const leaveApp = useLeaveApp();
  return (
    <CardList>
      <FlowRow title="HOME_OFFERS_ALL" onPress={() => leaveApp(allDealsUrl(languageCode))} />
    </CardList>
  );
}

function Promotion({ description, title, url }: HomePromotion) {
  const leaveApp = useLeaveApp();
  return (
    <Way disabled={!url} role={url ? 'link' : 'group'} onPress={() => leaveApp(url)}>
      <Texts>
        <TextBase copyID={asIs(title)} textType="title4" maxFontScaling={1.5} />
        {description !== '' && <TextBase copyID={asIs(description)} fontColor="TextSeconday" />}
      </Texts>
      {url !== '' && <CustomIcon name="SystemControlsLinkout24" />}
    </Way>
  );
}

/** Height of an offer with its price. */
const HEIGHT = 186;

const Sky = styled.View`
  justify-content: flex-end;
`;

const Photograph = styled(CachedImage)`
  position: absolute;
`;

const Way = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 16px;
  ${cardGround}
`;
