/*
 * Draws a card for the first car-rental offer under a section heading of the trip, or nothing at
 * all. The controller hook decides whether the offer may be shown, whether its price appears and
 * what a press does; the inner card only lays out what it is handed. Title, description and
 * picture come from the offer itself, while the heading, badge, price line and button label are
 * looked up as copy.
 */
import styled from 'styled-components/native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import { asIs } from '@/core/copy/translate';
import { Badge } from '@/design-system/components/badges/Badge';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { CachedImage } from '@/design-system/components/images/CachedImage';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import DividerGeneral from '@/design-system/components/sections/DividerGeneral';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import type { HertzOffer } from './fetchHertzInfo';
import { useHertzOfferBannerController } from './useHertzOfferBannerController';

const PICTURE = { width: 112, height: 75 };

/**
 * Drops everything from a "<" to the next ">", so "<b>Save</b> 10%" becomes "Save 10%". A "<" that
 * is never closed stays in the text, and a missing text becomes an empty one.
 */
const withoutMarkup = (text = ''): string => text.replace(/<[^>]*>/g, '');

/** What the car-rental partner offers for the trip; nothing without an offer. */
export function HertzOfferBannerComponent() {
  const { hertzInfo, onPress, showBanner, showPrice } = useHertzOfferBannerController();
  const [offer] = hertzInfo;
  // showBanner is already false without an offer; testing the offer as well narrows its type for
  // the card below.
  if (!offer || !showBanner) return null;
  return (
    <Section>
      <TextBase copyID="TH_SECTION_ABOUT_YOUR_FLIGHT" textType="title4" role="heading" />
      <HertzBanner offer={offer} onPress={onPress} showPrice={showPrice} />
    </Section>
  );
}

interface BannerProps {
  offer: HertzOffer;
  onPress: () => void;
  showPrice: boolean;
}

// The card is laid out like a picture, so none of its texts grows.
function HertzBanner({ offer, onPress, showPrice }: BannerProps) {
  // On a narrow screen the picture is left out, so that the words get the whole row.
  const hasPicture = !useIsNarrow();
  return (
    <Card>
      <Row>
        <Words>
          <TextBase copyID={asIs(offer.title ?? '')} textType="title4" maxFontScaling={1} />
          <TextBase
            copyID={asIs(withoutMarkup(offer.description))}
            fontColor="TextSeconday"
            maxFontScaling={1}
          />
        </Words>
        {hasPicture && (
          <CachedImage
            source={{ uri: getLinkToCMSImage(offer.image ?? '') }}
            style={PICTURE}
            resizeMode="contain"
          />
        )}
      </Row>
      <DividerGeneral />
      <Row>
        <Words>
          <Badge
            copyID="TH_HERTZ_BANNER_REDIRECT_BADGE"
            backgroundColor="BackgroundToast"
            fontColor="TextPrimary"
          />
          {showPrice && (
            <TextBase
              copyID="TH_HERTZ_BANNER_REDIRECT_PRICE"
              copyIDOptions={{ pricebase: `$ ${offer.priceDom} MXN` }}
              tagColor="CTATextLinks"
              maxFontScaling={1}
            />
          )}
        </Words>
        <AppButton
          appearance="outline"
          copyID="TH_HERTZ_BANNER_REDIRECT_BOTON"
          isSmall
          autoWidth
          maxFontScaling={1}
          onPress={onPress}
        />
      </Row>
    </Card>
  );
}

const Section = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;

const Card = styled.View`
  gap: ${2 * GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  ${cardGround}
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${2 * GAP_SIZE}px;
`;

/**
 * Takes the width that the picture or the button leaves, so a long text wraps instead of pushing
 * its neighbour out of the row.
 */
const Words = styled.View`
  flex: 1;
  gap: 4px;
`;
