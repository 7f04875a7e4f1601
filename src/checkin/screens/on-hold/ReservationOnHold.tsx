/*
 * Presents the seat situation of the current leg and the terms of standby travel, then lets the
 * employee continue or go back. The screen starts the fetch of the flight details, and
 * `StandByListCKI` reads the result through the same hook. The terms are a fixed list of copy and
 * icons, and continuing leads to the choice of passengers.
 */
import styled from 'styled-components/native';
import { goBack } from '@/core/navigation/leaveScreen';
import { useNavigation } from '@/core/navigation/navigation';
import { CheckinScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Column, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useReservationFlow } from '@/reservation/data/useReservationFlow';
import type { CheckinParams } from '../../routes';
import { useFlightDetails } from '../../store/useFlightDetails';
import { StandByListCKI } from './StandByListCKI';

/**
 * Shown in this order. Each `name` is the copy ID and also the React key, so it must stay unique.
 */
const materials = [
  { name: 'CKI_EMPLOYEE_TXT_ACCEPT1', icon: 'Grid24' },
  { name: 'CKI_EMPLOYEE_TXT_ACCEPT2', icon: 'EventSeat24' },
  { name: 'CKI_EMPLOYEE_TXT_ACCEPT3', icon: 'Lock24' },
  { name: 'CKI_EMPLOYEE_TXT_ACCEPT4', icon: 'Schedule24' },
  { name: 'CKI_EMPLOYEE_TXT_ACCEPT5', icon: 'Dangerous24' },
  { name: 'CKI_EMPLOYEE_TXT_ACCEPT6', icon: 'FrontHand24' },
] as const;

/** What an employee on standby agrees to before checking in. */
export function ReservationOnHold() {
  const navigation = useNavigation<CheckinParams>();
  // `StandByListCKI` takes its leg from the same flow, so the fetch and the summary concern the
  // same leg.
  const { currentLegCode } = useReservationFlow();
  // The summary only reads the seat counts, and nobody before this screen has asked for them.
  useFlightDetails({ automaticFetch: true, legCode: currentLegCode });
  // Pressing continue is the whole agreement: there is no box to tick, and nothing is recorded
  // here. The summary may render nothing while the terms and both buttons remain usable.
  return (
    <FlowScreen
      heading="CKI_EMPLOYEE_RESERVATION_ONHOLD"
      footer={
        <>
          <AppButton
            copyID="CKI_EMPLOYEE_CONTINUE"
            onPress={() => navigation.navigate(CheckinScreens.PASSENGERS_TO_CKI)}
          />
          <AppButton
            appearance="outline"
            copyID="CKI_HAZMATS_CANCEL_HAZ"
            onPress={() => goBack(navigation)}
          />
        </>
      }
    >
      <StandByListCKI />
      <AgreementDescription />
    </FlowScreen>
  );
}

/**
 * The list roles on the column and its items let assistive technology present the terms as one
 * list, with the heading and the closing text outside it.
 */
const AgreementDescription = () => (
  <Column $gap={16}>
    <TextBase copyID="CKI_EMPLOYEE_TXT_ACCEPT" textType="title4" role="heading" />
    <Column $gap={16} role="list">
      {materials.map(({ icon, name }) => (
        <Item key={name} role="listitem">
          <CustomIcon name={icon} />
          <Texts>
            <TextBase copyID={name} />
          </Texts>
        </Item>
      ))}
    </Column>
    <TextBase copyID="CKI_EMPLOYEE_CHK_ACCEPT" textType="callout1" fontColor="TextSeconday" />
  </Column>
);

const Item = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;
