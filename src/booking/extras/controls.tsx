/*
 * Holds the shared parts of the steps for extras: the footer with subtotal and button, the heading
 * of a direction, the switch for both directions, and the loading and error states. They keep no
 * state of their own; values and handlers come in as props. `RTLegLabel` builds on `LegHeading`
 * and gets its route text from `useCities`, which other views can call for the same wording.
 */
import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { useAirports } from '@/core/cms/airports/useAirports';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { formatPriceCurrency } from '@/core/money/money';
import type { AppButtonProps } from '@/design-system/components/buttons/AppButton';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { Card } from '@/design-system/components/flow/cards';
import { TotalFooter } from '@/design-system/components/flow/TotalFooter';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

// What the steps for bags, carry-on and seats share.

interface CartAncillaryProps extends AppButtonProps {
  title: Copy;
  /**
   * A plain number; the footer formats it with `currencyCode`.
   */
  amount: number;
  currencyCode: string;
  /**
   * Pressing the subtotal calls this, pressing the button calls `onPressSave`.
   */
  onPressDetail: () => void;
  onPressSave: () => void;
  /** The test ids of the subtotal. */
  totalIDs?: Pick<
    ComponentProps<typeof TotalFooter>,
    'amountTestID' | 'chevronTestID' | 'labelTestID' | 'testID'
  >;
}

/** The footer of a step: its subtotal, which opens the detail, and its button. */
export function CartAncillary({
  amount,
  currencyCode,
  onPressDetail,
  onPressSave,
  title,
  totalIDs = { testID: 'bknManageBaggage_btn_subtotal' },
  ...button
}: CartAncillaryProps) {
  // The label joins two translated texts, so the result is no copy id any more and goes through
  // `asIs`.
  const translate = useTranslate();
  // `onPress` comes after the spread props, so `onPressSave` wins over an `onPress` passed along
  // with them.
  return (
    <TotalFooter
      {...totalIDs}
      label={asIs(`${translate(title)} · ${translate('BKN_SHOPPING_CART_SUBTOTAL')}`)}
      amount={formatPriceCurrency(amount, currencyCode)}
      onPressTotal={onPressDetail}
    >
      <AppButton {...button} onPress={onPressSave} />
    </TotalFooter>
  );
}

/**
 * Airport codes, which also serve as the text when a city has no name to show.
 */
interface Ends {
  arrivalIATA: string;
  departureIATA: string;
}

/** The cities of two airports, with a word or a dash between them. */
export function useCities() {
  // The test is `||` and not `??`, so an empty city name falls back to the code as well. With
  // neither city known, MEX and CUN read "MEX - CUN".
  const { city } = useAirports();
  return ({ arrivalIATA, departureIATA }: Ends, between = '-'): string =>
    `${city(departureIATA) || departureIATA} ${between} ${city(arrivalIATA) || arrivalIATA}`;
}

/** Heads one direction of a trip. */
export function LegHeading({
  detail,
  detailTestID,
  iconTestID,
  isReturn,
  testID,
}: {
  /**
   * Text that is ready to show: it is put after a dot without being translated.
   */
  detail: string;
  isReturn: boolean;
  testID?: string;
  detailTestID?: string;
  iconTestID?: string;
}) {
  return (
    <Heading testID={testID}>
      <CustomIcon
        name={isReturn ? 'SystemPlaneTripOverviewArrival24' : 'SystemPlaneTripOverviewDeparture24'}
        testID={iconTestID}
      />
      <Words
        copyID={isReturn ? 'BKN_REVIEW_ITINERARY_RETURN' : 'BKN_REVIEW_ITINERARY_DEPARTURE'}
        textType="headline"
        role="heading"
      >
        <TextBase textType="body1" fontColor="TextSeconday" testID={detailTestID}>
          {asIs(`· ${detail}`)}
        </TextBase>
      </Words>
    </Heading>
  );
}

export function RTLegLabel({ isReturn, testID, ...ends }: Ends & { isReturn: boolean; testID?: string }) {
  // The remaining props are just the two airport codes, which `cities` takes as they are; a
  // translated word replaces its default dash.
  const cities = useCities();
  const translate = useTranslate();
  return (
    <LegHeading
      isReturn={isReturn}
      testID={testID}
      detail={cities(ends, translate('BKN_SEARCHFLIGHTS_DESTINATION_TO_MINS'))}
    />
  );
}

interface SwitchProps {
  value: boolean;
  /**
   * Receives the new position; the caller has to store it and pass it back as `value`, as the
   * switch keeps nothing itself.
   */
  onChange: (value: boolean) => void;
  isDisabled: boolean;
}

/** Makes one choice hold for both directions. */
export function AllFlightsSwitch({ isDisabled, onChange, value }: SwitchProps) {
  // The subtitle is there just while the switch is on, to say that the choice counts both ways.
  return (
    <SwitchCard>
      <AppToggle
        testID="bknManageBaggage_swch_appToggle"
        title="BKN_MANAGE_BAGGAGE_ALL_FLIGHTS_CHECK"
        subtitle={value ? 'BKN_MANAGE_BAGGAGE_BOTH_WAYS' : ''}
        textType="callout1"
        value={value}
        handleChange={onChange}
        isDisabled={isDisabled}
      />
    </SwitchCard>
  );
}

export function LoadingCards() {
  // One of the two placeholders carries the test id, so a lookup by that id finds a single
  // element.
  return (
    <>
      <Skeleton width="100%" height={200} testID="bknManageBaggage_pnl_skeleton" />
      <Skeleton width="100%" height={72} />
    </>
  );
}

export function OffersError({ onRefresh }: { onRefresh: () => void }) {
  return <FullScreenError customTitle="TH_ERROR_MESSAGE_REFRESH" hasRefreshButton onRefresh={onRefresh} />;
}

const Heading = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * Takes the width left beside the icon, so that long city names wrap inside the row.
 */
const Words = styled(TextBase)`
  flex: 1;
`;

const SwitchCard = styled(Card)`
  padding: 12px 16px;
`;
