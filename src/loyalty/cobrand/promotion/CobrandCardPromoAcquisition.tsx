/*
 * Shows the invitation to get a co-brand card, followed by the carousel of slides. The records go
 * into a `CobrandAcquisition`, which picks the one for the wallet or for elsewhere and turns
 * missing texts into empty strings, so each part below is left out by comparing with ''. Both
 * buttons lead through `follow`, which logs the choice and then navigates.
 */
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Column, Divider, Row, Texts } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { openNavigator } from '@/loyalty/common/callToAction';
import { logSelectPromotionEvent } from '@/telemetry/analytics/loginEvents';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import type { Placement } from './acquisitionSlides';
import { CobrandAcquisitionCarousel } from './CobrandAcquisitionCarousel';
import { PromotionHead } from './PromotionHead';
import { CobrandAcquisition } from './promotions';
import { useMemberPromotions } from './useCobrandCardPromo';

/** Invites a member without a co-brand card to get one. */
export function CobrandCardPromoAcquisition(placement: Placement) {
  // While loading, `data` is undefined; the constructor then falls back to an empty list and the
  // promotion is empty.
  const { data, hasFailed } = useMemberPromotions();
  const promotion = new CobrandAcquisition(data, placement.isWallet);
  // Nobody misses an invitation: it comes with the next try.
  if (hasFailed) return <CobrandAcquisitionCarousel {...placement} />;
  // This test must come after the one for failure: a failed request without data looks empty too,
  // and the carousel would be lost. When the request succeeds without a fitting record, the
  // carousel is hidden as well.
  if (promotion.isEmpty) return null;
  const { actionable, benefits, copyButton, description, secondaryActionable, secondaryButton } = promotion;
  return (
    <>
      <Card>
        <Column $gap={16}>
          <PromotionHead promotion={promotion} />
          {description !== '' && <TextBase copyID={asIs(description)} fontColor="TextSeconday" />}
          {benefits.length > 0 && (
            <Column>
              {benefits.map(({ benefitSubtitle, benefitTtitle }) => (
                <Row key={benefitTtitle}>
                  <Texts>
                    <TextBase copyID={asIs(benefitTtitle)} textType="body2" fontColor="TextSeconday" />
                    {benefitSubtitle !== '' && (
                      <TextBase copyID={asIs(benefitSubtitle)} textType="callout1" fontColor="TextSeconday" />
                    )}
                  </Texts>
                  <CustomIcon name="SystemControlsLockGrey" />
                </Row>
              ))}
              <Divider />
            </Column>
          )}
          {copyButton !== '' && (
            <AppButton
              // The wallet has a button of its own that counts for more.
              appearance={placement.isWallet ? 'outline' : 'filled'}
              copyID={asIs(copyButton)}
              onPress={() => follow(promotion, actionable)}
            />
          )}
          {secondaryButton !== '' && (
            <AppButton
              appearance="text"
              copyID={asIs(secondaryButton)}
              onPress={() => follow(promotion, secondaryActionable)}
            />
          )}
        </Column>
      </Card>
      <CobrandAcquisitionCarousel {...placement} />
    </>
  );
}

/**
 * Takes the whole promotion, because the event names the record and not the button: with
 * `nidTitle` "Hub" and `title` "Gold" its title is "Hub|Gold". Both buttons therefore log the same
 * event and differ only in the target.
 */
function follow({ nidTitle, title, type }: CobrandAcquisition, target: string): void {
  logSelectPromotionEvent({
    itemId: type,
    subFunnel: SubFunnels.COBRAND_BENEFITS,
    title: `${nidTitle}|${title}`,
  });
  // The event is logged first, so it is already handed over when the screen changes.
  openNavigator(target);
}
