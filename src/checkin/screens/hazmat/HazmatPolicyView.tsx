import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import { getDocumentsParameters } from '@/telemetry/checkin/events';
import { useDocumentsViewModel } from '../../documents/useDocumentsViewModel';
import type { CheckinParams } from '../../routes';

const materials = [
  { name: 'CKI_HAZMATS_FLAMMABLE', icon: 'BrandedHazardFlammable' },
  { name: 'CKI_HAZMATS_CHEMICAL', icon: 'BrandedHazardChemicals' },
  { name: 'CKI_HAZMATS_CORROSIVE', icon: 'BrandedHazardAcidic' },
  { name: 'CKI_HAZMATS_EXPLOSIVES', icon: 'BrandedHazardExplosive' },
  { name: 'CKI_HAZMATS_GASES', icon: 'BrandedHazardGases' },
  { name: 'CKI_HAZMATS_INFECTIOUS', icon: 'BrandedHazardInfectious' },
  { name: 'CKI_HAZMATS_MAGNETIC', icon: 'BrandedHazardMagnetic' },
  { name: 'CKI_HAZMATS_RADIOACTIVE', icon: 'BrandedHazardRadioactive' },
  { name: 'CKI_HAZMATS_TOXIC', icon: 'BrandedHazardToxic' },
  { name: 'CKI_HAZMATS_LITHIUM', icon: 'BrandedHazardLithiumbattery' },
] as const;

/** How long after the first of a double press the second can come, in ms. */
const DOUBLE_PRESS = 500;

/** What may not travel. Accepting it checks the chosen passengers in. */
export function HazmatPolicyView() {
  const { currentFlight, isJustOpened, onPressAccept, onPressCancel } = useHazmatPolicyViewController();
  const itemsInRow = useIsNarrow() ? 3 : 4;
  return (
    <FlowScreen
      heading="CKI_HAZMATS_NOT_HAZMAT"
      detail="CKI_HAZMATS_REVIEW_AND_ACCEPT"
      footer={
        <>
          <AppButton copyID="CKI_HAZMATS_ACCEPT_HAZ" onPress={onPressAccept} />
          <View pointerEvents={isJustOpened ? 'none' : 'auto'}>
            <AppButton appearance="outline" copyID="CKI_HAZMATS_CANCEL_HAZ" onPress={onPressCancel} />
          </View>
        </>
      }
    >
      <HazmatGrid role="list">
        {materials.map(({ icon, name }) => (
          <HazmatItem key={`mat_${name}`} role="listitem" $width={100 / itemsInRow}>
            <CustomIcon name={icon} />
            <TextBase copyID={name} textType="caption1" align="center" maxFontScaling={1} />
          </HazmatItem>
        ))}
      </HazmatGrid>
      <TextBase
        copyID="CKI_HAZMATS_REVIEW_HAZMAT"
        fontColor="TextSeconday"
        dataForMetrics={{ flightDetails: currentFlight }}
        screenForMetrics="HAZMATS"
      />
    </FlowScreen>
  );
}

function useHazmatPolicyViewController() {
  const navigation = useNavigation<CheckinParams>();
  const { currentFlight } = useFlightDetail();
  const { currentLegCode } = useReservationFlow();
  const { isCodeShareByLeg, retrieveMissingDocuments } = useDocumentsViewModel({
    currentLegCode,
    shouldTriggerFunnelCKIMetric: true,
  });

  // The review wants to know who may board with the documents as they are now; a partner looks for itself.
  const enter = useEffectEvent(() => {
    getDocumentsParameters(currentFlight, currentLegCode);
    if (!currentFlight.isAdomesticReserveByLeg(currentLegCode) && !isCodeShareByLeg)
      retrieveMissingDocuments();
  });
  useEffect(() => enter(), []);

  // "Cancel" stands where "Continue" stood a moment ago: the second half of a double press must not hit it.
  const [isJustOpened, setIsJustOpened] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsJustOpened(false), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);

  return {
    currentFlight,
    isJustOpened,
    onPressAccept: (): void => navigation.navigate(CheckinScreens.CHECKING_REVIEW),
    onPressCancel: (): void => goBack(navigation),
  };
}

const HazmatGrid = styled(Card)`
  flex-direction: row;
  flex-wrap: wrap;
  row-gap: 24px;
  padding: 24px 8px;
`;

const HazmatItem = styled.View<{ $width: number }>`
  align-items: center;
  gap: 8px;
  width: ${({ $width }) => $width}%;
`;
