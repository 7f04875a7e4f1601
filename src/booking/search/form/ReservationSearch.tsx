import { useRef } from 'react';
import styled, { useTheme } from 'styled-components/native';
import { asIs, useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { bookingFormatDate } from '@/core/dates/bookingLabels';
import { ModalCatalog } from '@/core/navigation/modals';
import { BookingTripType } from '@/core/reservation/bookingTripType';
import { passengersInWords } from '@/core/reservation/useGetPassengers';
import { isNotEmptyString } from '@/core/text/text';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column } from '@/design-system/components/flow/cards';
import { FormError } from '@/design-system/components/forms/FormError';
import { LazyPart } from '@/design-system/components/screens/LazyScreen';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import CustomIcon from '@/icons/CustomIcon';
import { Chip, Chips } from '../../fares/Chips';
import { FlightsODSelection } from './FlightsODSelection';
import { Field, MoneySelector } from './fields';
import { PromoCode } from './PromoCode';
import { useReservationSearchController } from './useReservationSearchController';
import { useSearchFlightButtonController } from './useSearchFlightButtonController';

const TRIP_TYPES = [
  { type: BookingTripType.RT, label: 'BKN_SEARCHFLIGHTS_TRIP_ROUNDTRIP' },
  { type: BookingTripType.OW, label: 'BKN_SEARCHFLIGHTS_TRIP_ONEWAY' },
] as const;

const loadInvitation = () => import('@/account/join/EnrollmentBottomSheet');

/** The search form. In edit mode it stands over a booking, and changes nothing until it is sent. */
export function ReservationSearch({ isEditMode = false }: { isEditMode?: boolean }) {
  const controller = useReservationSearchController(isEditMode);
  const { change, copy, openPicker, problems, route, search } = controller;
  const { searchFlight } = useSearchFlightButtonController(copy);
  const translateNow = useTranslate();
  const language = useLanguageCode();
  const color = useTheme().colors.Text.TextSeconday;
  const promoSheet = useRef<SheetModalControls>(null);

  const hasPromoCodeApplied = isNotEmptyString(search.promoCode);
  const noDates =
    search.tripType === BookingTripType.OW
      ? 'BKN_SEARCHFLIGHTS_DATES_ONEWAY'
      : 'BKN_SEARCHFLIGHTS_DATES_ROUNDTRIP';

  return (
    <Column $gap={16}>
      <Chips role="tablist">
        {TRIP_TYPES.map(({ label, type }, index) => (
          <Chip
            key={type}
            label={label}
            isActive={type === search.tripType}
            onPress={() => controller.chooseTripType(type)}
            testID={`bknHome_btn_tripType_${index}`}
          />
        ))}
      </Chips>
      <Column $gap={8}>
        <FlightsODSelection
          copy={copy}
          problem={problems.airports}
          onPress={(end) => openPicker({ ...copy, end, type: ModalCatalog.BOOKING_AIRPORTS })}
        />
        <Column>
          <Field
            label="BKN_SEARCHFLIGHTS_DATES_DATES"
            value={route.departureDate ? asIs(bookingFormatDate(route, search.tripType, language)) : noDates}
            isEmpty={!route.departureDate}
            icon={<CustomIcon name="SystemControlsCalendar24" color={color} />}
            onPress={() => openPicker({ ...copy, type: ModalCatalog.BOOKING_CALENDAR })}
            testID="bknHome_btn_Dates"
            labelTestID="bknHome_lbl_dates"
            valueTestID="bknHome_lbl_datesFormated"
          />
          {problems.dates && <FormError errorMessage={problems.dates} />}
        </Column>
        <Column>
          <Pair $isStacked={controller.displayInNewRow}>
            <Half $isStacked={controller.displayInNewRow}>
              <Field
                label="BKN_SEARCHFLIGHTS_PAX_TITLE"
                value={asIs(passengersInWords(search.passengers, translateNow))}
                icon={
                  controller.hasIcons && <CustomIcon name="SystemProfileRewardMyDocuments" color={color} />
                }
                onPress={() => openPicker({ ...copy, type: ModalCatalog.SELECT_PASSENGERS })}
                testID="bknHome_btn_editPassengers"
                labelTestID="bknHome_lbl_paxPassengers"
                valueTestID="bknHome_lbl_passengers"
              />
            </Half>
            {controller.isPromoActive && (
              <Half $isStacked={controller.displayInNewRow}>
                <Field
                  label="BKN_BOOKER_COUPON_TEXT"
                  value={
                    hasPromoCodeApplied
                      ? 'TH_FLIGHT_DETAILS_EXTRAS_ADDED'
                      : 'BKN_CUSTOMIZE_YOUR_TRIP_BAGS_ADD_MORE'
                  }
                  isEmpty={!hasPromoCodeApplied}
                  icon={
                    controller.hasIcons && (
                      <CustomIcon name="SystemControlsCoupon24" color={color} testID="BknHome_Icn_Coupon" />
                    )
                  }
                  onPress={() => promoSheet.current?.present()}
                  testID="BknHome_Btn_PreviewCoupon"
                  labelTestID="BknHome_Lbl_Coupon"
                  valueTestID="BknHome_Lbl_Add"
                />
              </Half>
            )}
          </Pair>
          {problems.passengers && <FormError errorMessage={problems.passengers} />}
        </Column>
      </Column>
      {controller.showMoneySelector && (
        <MoneySelector paymentType={search.paymentType} onChange={(paymentType) => change({ paymentType })} />
      )}
      <AppButton
        copyID="BKN_SEARCHFLIGHTS_CTA_SEARCH"
        isDisabled={!controller.isReady}
        onPress={searchFlight}
        testID="bknHome_btn_searchflight"
      />
      <CustomBottomSheetModal ref={promoSheet} enableDynamicSizing>
        <PromoCode
          promoCode={search.promoCode}
          onApply={(promoCode) => change({ promoCode })}
          onClose={() => promoSheet.current?.dismiss()}
        />
      </CustomBottomSheetModal>
      {!isEditMode && <LazyPart name="EnrollmentBottomSheet" load={loadInvitation} />}
    </Column>
  );
}

const Pair = styled.View<{ $isStacked: boolean }>`
  flex-direction: ${({ $isStacked }) => ($isStacked ? 'column' : 'row')};
  gap: 8px;
`;

const Half = styled.View<{ $isStacked: boolean }>`
  ${({ $isStacked }) => ($isStacked ? '' : 'flex: 1;')}
`;
