/*
 * Collects the passport in two stages: first a choice between scanning and typing, then the form
 * with the passport's fields. `usePassportFormController` holds the form and the choice, and
 * `isTyping` decides which stage is drawn. The choice screen only reports back through
 * `setIsScanPassport` and to the experiment's tracking.
 */
import styled from 'styled-components/native';
import { useMinute } from '@/core/dates/useMinute';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import CustomIcon from '@/icons/CustomIcon';
import { CountryField } from '@/pickers/countries/CountryField';
import { canScan } from '@/pickers/scan/openScanner';
import { useAppState, useExpMetadata } from '@/telemetry/experiments/useAppState';
import { DocumentForm } from '../DocumentForm';
import type { DocumentFormProps } from '../formProps';
import { DayField, NumberField, ScanButton } from './fields';
import { usePassportFormController } from './usePassportFormController';

/** The passport, scanned or typed. */
export function PassportForm(props: DocumentFormProps) {
  const { form, isTyping, openScanner, setIsScanPassport } = usePassportFormController(props);
  const now = useMinute();
  // This return stays below both hooks. Moving it above `useMinute` would change the number of
  // hooks between renders once `isTyping` flips, which React doesn't allow.
  if (!isTyping) return <PassportOptionEnter setIsScanPassport={setIsScanPassport} />;
  // `nationality` and `countryResidence` keep their plain names here; the basic details form
  // stores its own answers under `detailsNationality` and `detailsResidence` to stay clear of
  // them. The scan button lets someone who began typing still change to the scanner.
  return (
    <DocumentForm form={form} heading="CKI_DOCUMENTS_PASSPORT_HEADING" detail="CKI_DOCUMENTS_PASSPORT_DETAIL">
      <NumberField name="passportNumber" copyID="CKI_DOCUMENTS_PASSPORT_NUMBER" />
      <DayField name="expirationDate" copyID="CKI_DOCUMENTS_EXPIRY" minimumDate={now} />
      <CountryField name="issueCountry" copyID="CKI_DOCUMENTS_ISSUE_COUNTRY" />
      <CountryField name="nationality" copyID="TH_PASSENGER_NATIONALITY" />
      <CountryField name="countryResidence" copyID="CKI_DOCUMENTS_RESIDENCE_COUNTRY" />
      <ScanButton copyID="CKI_PASSPORT_BTN_SCAN" onPress={openScanner} />
    </DocumentForm>
  );
}

function PassportOptionEnter({ setIsScanPassport }: { setIsScanPassport: (wantsScan: boolean) => void }) {
  const { isActiveForceScan, scanPassportManually, trackScanPassport } = useAppState();
  const { expId, variantId } = useExpMetadata('ForceScanPassport');
  // Only this path reports the experiment and variant ids, so they are counted when a scan is
  // chosen, not when the screen is shown.
  const scan = (): void => {
    setIsScanPassport(true);
    trackScanPassport(expId, variantId);
  };
  // Passes false, the answer for typing. Despite its name, `scanPassportManually` belongs to this
  // path and not to the scan.
  const type = (): void => {
    setIsScanPassport(false);
    scanPassportManually();
  };
  // One button is left in every case. With a scanner and the forced variant, only scan shows; with
  // a scanner and no forcing, scan is filled and typing outlined; without a scanner, typing is the
  // only button and is filled, whatever the variant says. Dropping `canScan` from the second
  // condition would leave the forced variant without any button on such devices.
  return (
    <FlowScreen
      heading={canScan ? 'CKI_PASSPORT_TIT_SCAN' : 'CKI_DOCUMENTS_PASSPORT_HEADING'}
      detail={canScan ? 'CKI_PASSPORT_MSG_SCAN' : 'CKI_DOCUMENTS_PASSPORT_DETAIL'}
      footer={
        <>
          {canScan && (
            <AppButton
              copyID="CKI_PASSPORT_BTN_SCAN"
              iconRight={<CustomIcon name="SystemControlsCamera24" forcedDarkColor />}
              spaceBetweenElements={8}
              fsId="scan-passport-button"
              onPress={scan}
            />
          )}
          {!(canScan && isActiveForceScan) && (
            <AppButton
              appearance={canScan ? 'outline' : 'filled'}
              copyID="CKI_SCANNER_ENTER_MANUALLY"
              onPress={type}
            />
          )}
        </>
      }
    >
      <Picture>
        <CustomIcon name="PassportScanGuide" />
      </Picture>
    </FlowScreen>
  );
}

const Picture = styled.View`
  flex-grow: 1;
  align-items: center;
  justify-content: center;
`;
