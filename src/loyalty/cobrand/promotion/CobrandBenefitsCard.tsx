/*
 * Advertises the card that follows the member's present one. The controller looks up the next
 * card, its benefits and picture, and a place to apply; the component shows a short head with a
 * button, and the button opens a bottom sheet with the full list. The sheet is driven through a
 * ref and not through state, so opening it does not render the card again. An empty list of
 * benefits stands for "no next card" and hides everything.
 */
import { useRef } from 'react';
import { Image } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, CardList, Column } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import CustomIcon from '@/icons/CustomIcon';
import { openNavigator } from '@/loyalty/common/callToAction';
import { getIcon } from '@/loyalty/redeem/vocabulary';
import type { CobrandCardId } from '@/member/card/cobrands';
import { getSizeCobrandCardBenefits, NEXT_COBRAND_CARDS_IDS } from '@/member/card/cobrands';
import { issuerOf } from '@/member/card/DigitalCard';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useCobrandCardBenefitsUIModel } from '../data/useCobrandCardBenefitsUIModel';
import { getCobrandCardImage } from '../pictures/cardPictures';
import { PromotionHead } from './PromotionHead';
import { useMemberPromotions } from './useCobrandCardPromo';

function useCobrandBenefitsController() {
  const translateNow = useTranslate();
  const { firstCobrand } = useDigitalCardViewModel();
  const { getBenefitsByCobrandCardId, getTitleByCobrandCardId } = useCobrandCardBenefitsUIModel();
  const promotions = useMemberPromotions().data ?? [];
  // `firstCobrand` may be an empty string, which the cast conceals; `next` is then undefined, just
  // as it is for a card with no successor, and every use below has to allow for that.
  const next = NEXT_COBRAND_CARDS_IDS[firstCobrand as CobrandCardId];
  // The helper's result spells its key `witdh`, so it is renamed here and the misspelling goes no
  // further. Without a next card it is called with undefined.
  const { height, witdh: width } = getSizeCobrandCardBenefits(next && issuerOf(next));
  // `applyAt` comes from the first promotion whose target is not empty, not simply from the first
  // promotion: targets of undefined, '' and 'x' give 'x'. Without a next card the picture is
  // looked up under '', which is no card code, and comes out undefined.
  return {
    /** Where a card can be applied for; the editors may leave it out. */
    applyAt: promotions.find(({ acquisition }) => acquisition?.actionable)?.acquisition?.actionable,
    benefits: next ? getBenefitsByCobrandCardId(next) : [],
    card: {
      copyLabel: translateNow('ZQR_COBRAND_NEXT_CARD'),
      image: getCobrandCardImage(next ?? ''),
      title: getTitleByCobrandCardId(next ?? ''),
    },
    /** One issuer's cards lie, the other's stand. */
    pictureSize: { height, width },
  };
}

/** Shows a holder what their issuer's next card up would give; there is none above the highest. */
export function CobrandBenefitsCard() {
  const { applyAt, benefits, card, pictureSize } = useCobrandBenefitsController();
  const { TextPrimary } = useTheme().colors.Text;
  const sheet = useRef<SheetModalControls>(null);
  // This has to stay below the hooks, because React needs the same hooks to run in each render,
  // with or without benefits.
  if (benefits.length === 0) return null;
  // Before the sheet is mounted the ref holds null, and the optional call then does nothing.
  const close = () => sheet.current?.dismiss();
  return (
    <Card>
      <Column $gap={16}>
        <PromotionHead promotion={card} />
        <AppButton
          appearance="outline"
          isSmall
          copyID="ZQR_COBRAND_NEXT_CARD_SEE_ALL"
          onPress={() => sheet.current?.present()}
        />
      </Column>
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <SheetBody>
          {card.image !== undefined && (
            <CardPicture source={card.image} resizeMode="contain" style={pictureSize} aria-hidden />
          )}
          <PromotionHead promotion={{ ...card, image: undefined }} />
          <CardList>
            {benefits.map(({ cobrandBenefit, description, modal, title }) => (
              <FlowRow
                key={cobrandBenefit}
                icon={<CustomIcon name={getIcon(modal?.benefitIconKey, 24)} color={TextPrimary} />}
                title={asIs(title)}
                detail={asIs(description)}
              />
            ))}
          </CardList>
          {applyAt ? (
            <AppButton
              copyID="ZQR_COBRAND_CURRENT_COBRAND_APPLY_NOW"
              onPress={() => {
                // The sheet is dismissed before the navigation starts, so that it is not left open
                // behind or above the place the member goes to.
                close();
                openNavigator(applyAt);
              }}
            />
          ) : (
            <AppButton appearance="outline" copyID="ZQR_COBRAND_CURRENT_COBRAND_BUTTON_OK" onPress={close} />
          )}
        </SheetBody>
      </CustomBottomSheetModal>
    </Card>
  );
}

/**
 * Only the alignment is fixed here; height and width come in through `style`, since they depend on
 * the issuer.
 */
const CardPicture = styled(Image)`
  align-self: center;
`;
