/*
 * Shows the alert component once for each look it is to be judged in, stacked in one column and
 * without any state.
 */
import { Alert } from '@/design-system/components/alerts/Alert';
import { GapView } from '@/design-system/components/layout/GapView';

export function AlertsSection() {
  // The info type comes twice because text size and colour are set apart from the type: once body3
  // in a colour of its own, once body2 in the default colour.
  return (
    <GapView>
      <Alert alertType="completed" copyID="BKN_TRIP_SUMMARY_INFO_PAX_COMPLETE" />
      <Alert alertType="warning" copyID="BKN_PASSENGER_INFO_INFO_REQUIRED" />
      <Alert alertType="alert" copyID="CKI_PASSPORT_BEFORE_DEPARTURE" />
      <Alert alertType="info" copyID="GENERAL_LINK_OUT" fontColor="TextSeconday" textType="body3" />
      <Alert alertType="isLoading" copyID="GENERAL_LOADER_LOADING" />
      <Alert alertType="info" copyID="IROPS_REASSIGN_BAGS_UNSUCCESS_BODY" textType="body2" />
    </GapView>
  );
}
