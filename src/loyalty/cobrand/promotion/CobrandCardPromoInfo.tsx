/*
 * Lists what the member's own co-brand card offers, one accordion per benefit. `CobrandInfo`
 * chooses the record and prepares the benefits; `Benefit` decides whether its row can be opened
 * and hands the editors' action to the shared call-to-action hook. The texts come from the CMS and
 * not from the app's copy, hence `asIs` around each of them.
 */
import styled, { useTheme } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, Column, Divider, Row, Texts } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useCallToAction } from '@/loyalty/common/useCallToAction';
import { AccordionAnimated } from '@/loyalty/widgets/AccordionAnimated';
import { PromotionHead } from './PromotionHead';
import type { InfoBenefit } from './promotions';
import { CobrandInfo } from './promotions';
import { useMemberPromotions } from './useCobrandCardPromo';

/** Shows a member what else their co-brand card can do. */
export function CobrandCardPromoInfo() {
  const { data } = useMemberPromotions();
  const promotion = new CobrandInfo(data);
  // True while loading, after a failure without data, and when the first record of the hub has no
  // `info`; the card stays away in all three cases.
  if (promotion.isEmpty) return null;
  // Benefits without an icon key have already been dropped, and the remaining `iconKey` is a
  // finished icon name. Titles serve as React keys below, so they need to differ within one
  // promotion.
  const { benefits, description } = promotion;
  return (
    <Card>
      <PromotionHead promotion={promotion} />
      {description !== '' && <TextBase copyID={asIs(description)} fontColor="TextSeconday" />}
      {benefits.map((benefit, index) => (
        <Column key={benefit.benefitTtitle}>
          {index > 0 && <Divider />}
          <Benefit benefit={benefit} />
        </Column>
      ))}
    </Card>
  );
}

function Benefit({ benefit }: { benefit: InfoBenefit }) {
  const { TextLinks, TextPrimary } = useTheme().colors.Text;
  const { execute } = useCallToAction();
  const { actionType, benefitCtaButton, benefitSubtitle, benefitTextButton, benefitTtitle, iconKey } =
    benefit;
  // An empty line would draw a lone bullet, so ['A', '', 'B'] becomes two items. A missing
  // description counts as no lines.
  const lines = (benefit.benefitDescription ?? []).filter((line) => line !== '');
  // A benefit with neither lines nor a button has nothing to unfold, so its row is disabled and
  // loses the accordion's icon. One of the two is enough to open it.
  const canExpand = lines.length > 0 || !!benefitTextButton;
  return (
    <AccordionAnimated
      isDisabled={!canExpand}
      showIcon={canExpand}
      renderHeader={() => (
        <Row>
          <CustomIcon name={iconKey} color={TextPrimary} />
          <Texts>
            <TextBase copyID={asIs(benefitTtitle)} textType="body2" />
            {benefitSubtitle !== '' && (
              <TextBase copyID={asIs(benefitSubtitle)} textType="caption2" fontColor="TextSeconday" />
            )}
          </Texts>
        </Row>
      )}
      renderItems={() => (
        <AccordionItemsWrapper>
          {lines.map((line) => (
            <ItemWrapper key={line}>
              <TextBase copyID={asIs('•')} textType="callout1" fontColor="TextSeconday" aria-hidden />
              <TextContent copyID={asIs(line)} textType="callout1" fontColor="TextSeconday" />
            </ItemWrapper>
          ))}
          {!!benefitTextButton && (
            <ApplyBenefitButton onPress={() => execute(actionType, benefitCtaButton)}>
              <TextBase copyID={asIs(benefitTextButton)} textType="body2" fontColor="TextLinks" />
              <CustomIcon name="SystemControlsChevronright16" color={TextLinks} />
            </ApplyBenefitButton>
          )}
        </AccordionItemsWrapper>
      )}
    />
  );
}

/**
 * The padding runs top, right, bottom, left: 16px below, and 36px on the left to indent the items
 * under the header.
 */
const AccordionItemsWrapper = styled.View`
  gap: 4px;
  padding: 0 0 16px 36px;
`;

const ItemWrapper = styled.View`
  flex-direction: row;
  gap: 8px;
`;

/**
 * Takes the width left over beside the bullet, so a long line wraps instead of running out of the
 * row.
 */
const TextContent = styled(TextBase)`
  flex: 1;
`;

/**
 * Without `align-self` the button would stretch across the column, and touches far beside its text
 * would count.
 */
const ApplyBenefitButton = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
`;
