/*
 * Draws the details of one benefit in a sheet that sizes itself to its content. The caller
 * presents it through the ref with an `OpenedBenefit`, which reaches the content as `data` and is
 * spread into the props. The controller hook turns these into the button, its action and the
 * renewal text, while the texts and the lines come from the benefit's `modal`.
 */
import type { Ref } from 'react';
import { useTheme } from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { SheetHeading } from '@/design-system/components/flow/SheetHeading';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { getIcon } from '@/loyalty/redeem/vocabulary';
import { VouchersLeft } from './CobrandLifetimeBenefits';
import type { OpenedBenefit } from './useCobrandBenefitContentController';
import { useCobrandBenefitContentController } from './useCobrandBenefitContentController';
import { isNumericProfit, voucherCounterOf } from './vouchers';

/** All about one benefit of a card; presented with an `OpenedBenefit`. */
export const CobrandBenefitBottomSheet = ({ ref }: { ref: Ref<SheetModalControls> }) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing renderChildren={<Content />} />
);

/**
 * Nothing is drawn, and the controller's hooks don't run, until there is a benefit.
 */
const Content = ({ data }: { data?: OpenedBenefit }) =>
  data && <CobrandBenefitBottomSheetContent {...data} />;

/**
 * Without a `modal` the sheet still opens: it takes the benefit's own title, says that the
 * information isn't available, and keeps a button that closes it. An empty `modal` title falls
 * back in the same way, because of `||`.
 */
function CobrandBenefitBottomSheetContent(props: OpenedBenefit) {
  const { modal, title = '', voucherCount } = props.benefit;
  const { ctaCopyID, dismiss, isCTADisabled, onPressCTA, renewal } =
    useCobrandBenefitContentController(props);
  const { TextPrimary } = useTheme().colors.Text;
  return (
    <SheetBody>
      <SheetHeading
        icon={<CustomIcon name={getIcon(modal?.benefitIconKey)} color={TextPrimary} />}
        title={asIs(modal?.title || title)}
        detail={modal?.subtitle ? asIs(modal.subtitle) : undefined}
        onClose={dismiss}
      />
      {!modal && <SectionNotLoaded text="ZQR_COBRAND_ERROR_INFO_NOT_AVAILABLE" />}
      {!!modal?.benefitDescription?.length && (
        <CardList>
          {modal.benefitDescription.map(({ description, profitCounter }) => {
            // A numeric profit with a counter shows the vouchers left. Otherwise the profit is
            // written as it came, and an empty one adds nothing to the row.
            const voucher = voucherCounterOf(voucherCount, profitCounter);
            // The description serves as the key, so React needs it to differ between the lines of
            // one benefit.
            return (
              <FlowRow key={description} title={asIs(description)}>
                {isNumericProfit(profitCounter) && voucher ? (
                  <VouchersLeft voucher={voucher} />
                ) : (
                  profitCounter !== '' && <TextBase textType="footnote">{profitCounter}</TextBase>
                )}
              </FlowRow>
            );
          })}
        </CardList>
      )}
      {!!renewal && <TextBase fontColor="TextSeconday">{renewal}</TextBase>}
      <AppButton copyID={ctaCopyID} isDisabled={isCTADisabled} onPress={onPressCTA} />
    </SheetBody>
  );
}
