import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { useTranslate } from '@/core/copy/translate';
import { addAmounts } from '@/core/money/addAmounts';
import type { BaggageType } from '@/core/reservation/bagCodes';
import { News } from '@/design-system/components/alerts/News';
import { Counter } from '@/design-system/components/flow/Counter';
import { FlowRow } from '@/design-system/components/flow/rows';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { AlertInlineComponent } from '../detail/blocks';
import { AncillaryBaggageOffersUIModel } from '../offers/baggageOffers';
import type { BaggageLeg, BagInfo, PassengerBags } from './baggageLeg';

interface BaggageItemProps {
  bagInfo: Pick<BagInfo, 'included' | 'limit' | 'quantity' | 'weightKg'>;
  icon: IconName;
  /** Whose bags these are: the rows of a party look alike to a screen reader. */
  passengerName: string;
  /** May name the weight of one bag. */
  title: Copy;
  subtitle?: Copy;
  subtitleOptions?: CopyOptions;
  isDisabledPlusButton?: boolean;
  /** A save is under way. */
  isLocked: boolean;
  onChange: (counter: number) => void;
  /** That of the counter; what stands before its first "_" begins those of the row's other parts. */
  testID: string;
  subtitleTestID?: string;
}

/** A kind of bag with its counter, which runs from what the fare includes to what is on offer. */
export function BaggageItem(props: BaggageItemProps) {
  const {
    bagInfo,
    icon,
    isDisabledPlusButton,
    isLocked,
    onChange,
    passengerName,
    subtitle,
    subtitleOptions,
    subtitleTestID,
    testID,
    title,
  } = props;
  const { included, limit, quantity, weightKg } = bagInfo;
  const translate = useTranslate();
  const [area] = testID.split('_');
  return (
    <FlowRow
      icon={<CustomIcon name={icon} testID={`${area}_icn_baggageIcon`} />}
      titleTestID={`${area}_lbl_baggageTitle`}
      detailTestID={subtitleTestID ?? `${area}_lbl_baggageSubtitle`}
      title={title}
      titleOptions={{ weightKg }}
      detail={subtitle}
      detailOptions={subtitleOptions}
    >
      <Counter
        testID={testID}
        name={`${translate(title, { weightKg })}, ${passengerName}`}
        value={quantity}
        canAdd={!isLocked && !isDisabledPlusButton && quantity < limit}
        canRemove={!isLocked && quantity > included}
        onAdd={() => onChange(quantity + 1)}
        onRemove={() => onChange(quantity - 1)}
      />
    </FlowRow>
  );
}

export const isMaxBaggageReached = ({ quantityBags }: PassengerBags): boolean =>
  quantityBags >= AncillaryBaggageOffersUIModel.BAGGAGE_LIMIT;

/** What one more bag costs on all the legs that a counter stands for; nothing where one of them sells none. */
export function nextPriceOf(
  legs: readonly BaggageLeg[],
  { passengerIndex }: PassengerBags,
  type: BaggageType,
) {
  const totals = legs.map(({ data }) => {
    const passenger = data.find((each) => each.passengerIndex === passengerIndex);
    return passenger && !isMaxBaggageReached(passenger)
      ? passenger.bags[type].nextCurrency?.total
      : undefined;
  });
  return totals.includes(undefined) ? undefined : addAmounts(totals);
}

export function MaxBaggageWarning() {
  return (
    <News role="status">
      <Inset>
        <AlertInlineComponent
          icon="SystemControlsWarningfilled24"
          label="BKN_MANAGE_BAGGAGE_MAX_BAGS_PERMITTED"
          iconTestID="bknManageBaggage_icn_warning"
          testID="bknManageBaggage_lbl_maxBagsPermitted"
        />
      </Inset>
    </News>
  );
}

/** Room in a card of rows for what is no row itself. */
export const Inset = styled.View`
  gap: 12px;
  padding: 16px 0;
`;
