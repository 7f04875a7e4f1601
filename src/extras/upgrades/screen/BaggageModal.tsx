/*
 * Fills a bottom sheet with the flights still on offer, the bags they would bring and the button
 * to the payment. It keeps no state: the ticked flights and the price arrive as props, and from
 * these it derives which flights the bag lines speak for.
 */
import type { Ref } from 'react';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { FlightDetail } from '@/reservation/model/FlightDetail';
import { BenefitLine, useIncludedBags } from './BenefitsBanner';
import type { UpgradeListProps } from './parts';
import { UpgradeFooter, UpgradeList } from './parts';

interface BaggageModalProps extends UpgradeListProps {
  ref: Ref<SheetModalControls>;
  currentFlight: FlightDetail;
  chosen?: readonly string[];
  numberPassenger: number;
  toReviewAndPay: () => void;
}

/** Offers the flights that were left out once more, with the bags that come with them, on the way to the payment. */
export const BaggageModal = ({ ref, ...content }: BaggageModalProps) => (
  <CustomBottomSheetModal ref={ref} enableDynamicSizing>
    <BaggageModalContent {...content} />
  </CustomBottomSheetModal>
);

function BaggageModalContent(props: Omit<BaggageModalProps, 'ref'>) {
  const { chosen = [], currentFlight, groups, numberPassenger, price, toReviewAndPay } = props;
  // The flights listed in this sheet, as opposed to chosen, which can also hold flights ticked
  // before it opened.
  const left = groups.flatMap(({ rows }) => rows.map(({ segmentCode }) => segmentCode));
  // With A chosen and B and C listed here, the bags are those for A, B and C. Once B is ticked
  // they are those for A and B.
  const isSomeTaken = left.some((segmentCode) => chosen.includes(segmentCode));
  // Until one of them is ticked, it says what they would all bring.
  const bags = useIncludedBags(currentFlight, isSomeTaken ? chosen : [...chosen, ...left]);
  return (
    <SheetBody>
      <TextBase copyID="TH_UPGRADE_REST_TITLE" textType="title3" role="heading" />
      {bags.map((line) => (
        <BenefitLine key={line.text} {...line} />
      ))}
      <UpgradeList {...props} />
      <UpgradeFooter numberPassenger={numberPassenger} price={price} onPress={toReviewAndPay} />
    </SheetBody>
  );
}
