/*
 * Shows the cabin and fare name of a flight and, below it, what that fare means for the seat. The
 * controller hook takes both texts from the CMS once its fares are loaded, and from copy in the
 * app until then. The component joins the name with the cabin and decides whether the description
 * may show.
 */
import { View } from 'react-native';
import { useGetBrandedFares } from '@/core/cms/fares/brandedFares';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { copyIdByFareFamily } from '@/core/reservation/fareFamilyNames';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFlightDetail } from '../../data/useFlightDetail';

/** What a fare says about seats while the CMS has not been heard. */
const DESCRIPTIONS: Partial<Record<string, CopyId>> = {
  MAIN_LIGHT: 'GENERAL_SEAT_DETAILS_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_LIGHT',
  'NON REVENUE': 'TH_MANAGESEATS_NONREVENUE_FARE_DESC',
  BASIC: 'TH_MANAGESEATS_BASIC_FARE_DESC',
  CLASSIC: 'TH_MANAGESEATS_CLASSIC_FARE_DESC',
  CLASSIC_FLEX: 'TH_MANAGESEATS_CLASSIC_FLEX_FARE_DESC',
  ZQPLUS: 'TH_MANAGESEATS_ZQPLUS_FARE_DESC',
  ZQPLUS_FLEX: 'TH_MANAGESEATS_ZQPLUS_FLEX_FARE_DESC',
  SUMMIT: 'TH_MANAGESEATS_SUMMIT_FARE_DESC',
  SUMMIT_FLEX: 'TH_MANAGESEATS_SUMMIT_FLEX_FARE_DESC',
  SUMMITLIGHT: 'TH_MANAGESEATS_SUMMITLIGHT_FLEX_FARE_DESC',
  SUMMITLIGHT_FLEX: 'TH_MANAGESEATS_SUMMIT_FLEX_FARE_DESC',
  DEVUZUDOZ: 'TH_MANAGESEATS_DEVUZUDOZ_FARE_DESC',
  VOVEVEDEZ_UZOZ: 'TH_MANAGESEATS_VOVEVEDEZ_UZOZ_FARE_DESC',
};

interface Fare {
  fareFamily: string;
  isStandby?: boolean;
  /** The generation of fares; that of the trip in progress unless given. */
  isNewBF?: boolean;
}

export function useSeatTextFareFamilyController({ fareFamily, isNewBF, isStandby = false }: Fare): {
  titleCopyID?: Copy;
  descriptionCopyID?: Copy;
} {
  const { currentFlight } = useFlightDetail();
  // `??` keeps an explicit false; only a missing flag falls back to the trip in progress.
  const families = useGetBrandedFares({ isNewBF: isNewBF ?? currentFlight.isNewBF }).data?.brandedFares;
  const { seatDescription, title } = families?.[fareFamily] ?? {};
  // Once the CMS fares are there, the table above no longer counts: a fare that they list without
  // a seat description gets none.
  const description = families ? seatDescription && asIs(seatDescription) : DESCRIPTIONS[fareFamily];
  // Standby drops the description but keeps the title. `|| undefined` turns false or an empty text
  // into undefined, as the return type asks.
  return {
    titleCopyID: (families ? title && asIs(title) : copyIdByFareFamily(fareFamily)) || undefined,
    descriptionCopyID: (!isStandby && description) || undefined,
  };
}

interface SeatTextFareFamilyProps extends Fare {
  cabinClass?: string;
  /** What a fare includes holds on the airline's own flights only. */
  isFlightOperatedByZQ?: boolean;
  testID?: string;
}

/** The fare of a flight, and what it means for the seat. */
export function SeatTextFareFamily({
  cabinClass,
  isFlightOperatedByZQ,
  testID,
  ...fare
}: SeatTextFareFamilyProps) {
  const translateNow = useTranslate();
  const { descriptionCopyID, titleCopyID } = useSeatTextFareFamilyController(fare);
  // "Main" and "Classic" give "Main + Classic"; with one missing the other stands without the
  // plus, and with both missing the name is empty and its line is not drawn.
  const name = [cabinClass, titleCopyID && translateNow(titleCopyID)].filter(Boolean).join(' + ');
  return (
    <View testID={testID}>
      {name !== '' && <TextBase copyID={asIs(name)} textType="footnote" />}
      {isFlightOperatedByZQ && descriptionCopyID && (
        <TextBase copyID={descriptionCopyID} fontColor="TextSeconday" />
      )}
    </View>
  );
}
