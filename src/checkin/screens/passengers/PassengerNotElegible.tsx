/*
 * Draws the row of a passenger who can't check in here: the name, a line of explanation and, for
 * some, a button that opens a sheet with more. The row works with two name numbers, which differ
 * when an infant's refusal holds back the adult: the name comes from passengerNameNumber, while
 * the reason, the button and the sheet all follow refused. useReason joins the reservation,
 * eligibility and documents data into the few values that the row draws.
 */
import { useRef } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { asIs, useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Row, Texts } from '@/design-system/components/flow/cards';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { SkeletonWrapper } from '@/design-system/components/skeletons/SkeletonWrapper';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { useDocumentsViewModel } from '../../documents/useDocumentsViewModel';
import { useElegibilityInfo } from '../../store/useElegibilityInfo';
import { useGetEligibilityViewModel } from '../../store/useGetEligibilityViewModel';
import { CKIInelegibleBSModal } from '../../trip-card/ineligible/CKIInelegibleBSModal';
import { PassengerName } from './PassengerName';

interface PassengerNotElegibleProps {
  /**
   * Whose name the row shows, even when the reason belongs to the infant.
   */
  passengerNameNumber: string;
  /** Whose reason it is: the passenger's own, or that of the infant on their lap. */
  refused?: string;
}

/** A passenger who can't check in here, and why. */
export function PassengerNotElegible({
  passengerNameNumber,
  refused = passengerNameNumber,
}: PassengerNotElegibleProps) {
  const translate = useTranslate();
  const sheetRef = useRef<SheetModalControls>(null);
  const { isLoading, lastName, legCode, paxHasSprinklrError, reasonDescription } = useReason(refused);
  return (
    <Row>
      <Mark>
        <CustomIcon name="SystemControlsAlert24" />
      </Mark>
      <Texts>
        <PassengerName nameNumber={passengerNameNumber} />
        <SkeletonWrapper isLoading={isLoading}>
          <TextBase copyID={reasonDescription} fontColor="TextSeconday" />
        </SkeletonWrapper>
      </Texts>
      {paxHasSprinklrError && (
        <>
          <Info
            aria-label={translate('CKI_CHECKINHUB_MORE_INFO')}
            onPress={() => sheetRef.current?.present()}
          >
            <CustomIcon name="SystemControlsInfo24" />
          </Info>
          <CKIInelegibleBSModal
            ref={sheetRef}
            currentLastName={lastName}
            currentLegCode={legCode}
            passengerNameNumber={refused}
            subFunnelName={SubFunnels.TRIP_MANAGER}
          />
        </>
      )}
    </Row>
  );
}

/**
 * Looks up two separate things for one name number: a reason code for the current leg, and a flag
 * from the documents data. The flag decides whether the info button shows; the text depends on it
 * only when there is no reason code.
 */
function useReason(nameNumber: string) {
  const { currentLastName, currentLegCode } = useReservationFlow();
  const { elegibilityUIModel } = useGetEligibilityViewModel({ currentLegCode });
  const { elegibilityInfo, isLoadingElegibilityInfo } = useElegibilityInfo({
    automaticFetch: true,
    currentLegCode,
  });
  const { documentsUIModel } = useDocumentsViewModel({ currentLegCode });
  // An empty string here means that eligibility holds no reason; the texts below then take over.
  const reason = elegibilityUIModel.getIneligibleInfoByPaxAndLeg(nameNumber, currentLegCode);
  // A passenger whom the documents data does not hold counts as not flagged, so the row simply
  // goes without the button.
  const paxHasSprinklrError =
    documentsUIModel.getPassengerInfoByNameNumber(nameNumber)?.isSprinklr() ?? false;
  const withoutReason: Copy = paxHasSprinklrError
    ? 'CKI_SPRINKL_ELEGIBILITY'
    : 'CKI_CONFIRMATION_NOT_ELIGIBLE_DIGITAL_CKI';
  // The skeleton waits only when a reason code has to be turned into a description. With reason ''
  // the fallback copy is already at hand, so it shows at once even while the eligibility texts are
  // loading.
  return {
    isLoading: reason !== '' && isLoadingElegibilityInfo,
    lastName: currentLastName,
    legCode: currentLegCode,
    paxHasSprinklrError,
    reasonDescription: reason ? asIs(elegibilityInfo(reason).description) : withoutReason,
  };
}

/** Stands where the passengers who can be chosen have their box. */
const Mark = styled.View`
  align-self: flex-start;
  margin-right: 4px;
`;

const Info = styled(Touchable)`
  align-items: flex-end;
  justify-content: center;
`;
