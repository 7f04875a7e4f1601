/*
 * Draws the promotions of the CMS as cards during check-in. The controller supplies the
 * promotions, the first passenger's name and the handler for a pressed link; `Promos` drops the
 * kinds it can't draw, and `Promo` chooses a card for each of the rest. An error while drawing
 * stays within `FailsAlone`.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { FailsAlone } from '@/design-system/components/errors/boundaries';
import { TextBase } from '@/design-system/components/text/TextBase';
import { capitalize } from '@/reservation/model/vocabulary';
import { AnniversaryPromoCard, ButtonCardWithButton, ButtonCardWithDescription } from './promoCards';
import type { CkiPromotion } from './promos';
import { PromoCardType } from './promos';
import { useCheckinReviewPromosController } from './useCheckinReviewPromosController';

/** What the CMS offers for the leg of the flow in progress; nothing while it has nothing. */
export const CheckinReviewPromos = ({ testID }: { testID?: string }) => (
  <FailsAlone name="CheckinReviewPromos">
    <Promos testID={testID} />
  </FailsAlone>
);

/**
 * Typed as plain strings so that `includes` can be asked about a kind outside the enum.
 */
const KINDS: readonly string[] = Object.values(PromoCardType);

function Promos({ testID }: { testID?: string }) {
  const { ckiPromotions, firstPaxName, handleOnButtonPress } = useCheckinReviewPromosController();
  // `Promo` draws whatever is neither `INFO` nor `BUTTON` as a description card, so an unknown
  // kind has to be dropped before it gets there.
  const known = ckiPromotions.filter(({ cardType }) => KINDS.includes(cardType));
  // Leaves out the list itself too, so an empty one takes no room and its `testID` isn't found.
  if (known.length === 0) return null;
  return (
    <List testID={testID}>
      {known.map((promo, index) => (
        <Promo
          key={index}
          promo={promo}
          paxName={capitalize(firstPaxName)}
          onPress={() => handleOnButtonPress(promo.buttonUrl)}
        />
      ))}
    </List>
  );
}

function Promo({ onPress, paxName, promo }: { promo: CkiPromotion; paxName: string; onPress: () => void }) {
  // These are finished texts from the CMS rather than ids of the dictionary, hence `asIs`.
  const [title, subtitle, description] = [asIs(promo.title), asIs(promo.subtitle), asIs(promo.description)];
  // The one kind that is given the passenger's name, and the one that gets no `onPress`.
  if (promo.cardType === PromoCardType.INFO)
    return (
      <AnniversaryPromoCard
        image={promo.image}
        title={title}
        subtitle={subtitle}
        copyIDOptions={{ paxName }}
      />
    );

  // The texts move up a place: the promotion's title becomes the heading above the card, and its
  // subtitle the title within it.
  const card = { title: subtitle, description, redirectToFlow: onPress };
  return (
    <Titled>
      {title !== '' && <TextBase copyID={title} textType="title4" role="heading" />}
      {promo.cardType === PromoCardType.BUTTON ? (
        <ButtonCardWithButton
          {...card}
          titleTextType="title4"
          descriptionFontColor="TextPrimary"
          descriptionTextType="body3"
          image={promo.image}
          buttonText={asIs(promo.buttonText)}
        />
      ) : (
        <ButtonCardWithDescription
          {...card}
          titleTextType="body2"
          descriptionFontColor="TextSeconday"
          icon={promo.icon}
        />
      )}
    </Titled>
  );
}

const List = styled.View`
  gap: 24px;
`;

const Titled = styled.View`
  gap: 16px;
`;
