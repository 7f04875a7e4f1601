/*
 * Shows the screen on which wheelchairs are ticked per passenger and saved together, with links
 * out for other requests. State and saving live in `useSpecialRequestController`; the component
 * draws its rows and passes ticks, toggles and the save press back to it. Ticks are only
 * intentions until the save, so `stateOf` compares each one with what is booked and chooses the
 * line under the name.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { asIs } from '@/core/copy/translate';
import { SPECIAL_REQUEST_STACK_ID, SpecialRequestScreens } from '@/core/navigation/routes';
import { Alert } from '@/design-system/components/alerts/Alert';
import { News } from '@/design-system/components/alerts/News';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Card, CardList, Column, Row, Texts } from '@/design-system/components/flow/cards';
import { FlowScreen } from '@/design-system/components/flow/FlowScreen';
import { PassengerRow } from '@/design-system/components/flow/rows';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { CheckMarker } from '@/design-system/components/selection/CheckMarker';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { specialRequestName } from '@/reservation/cards/special-requests/SpecialRequests';
import { OneScreenStack } from '../OneScreenStack';
import { useSpecialRequestController } from './useSpecialRequestController';

/** A tick alone is no booking: the line under the name says which it is. */
function stateOf(row: { isActive: boolean; isBooked: boolean; bookedOn?: string }): CopyId | undefined {
  // Not booked but ticked is a wheelchair still to be added. Neither booked nor ticked needs no
  // line at all.
  if (!row.isBooked) return row.isActive ? 'TH_SPECIALREQUESTS_WHEELCHAIR_TO_ADD' : undefined;
  // A pending removal comes before the question of flights, since it concerns the booking as a
  // whole.
  if (!row.isActive) return 'TH_SPECIALREQUESTS_WHEELCHAIR_TO_REMOVE';
  // The strict comparison matters: undefined means that no flights need naming, while an empty
  // string means that none of the flights ahead has the wheelchair.
  if (row.bookedOn === undefined) return 'TH_SPECIALREQUESTS_WHEELCHAIR_BOOKED';
  // A text such as 'CUN – MEX' is filled into the copy as `flights`; an empty one leads to the
  // warning that nothing is booked ahead.
  return row.bookedOn ? 'TH_SPECIALREQUESTS_WHEELCHAIR_BOOKED_ON' : 'TH_SPECIALREQUESTS_WHEELCHAIR_NOT_AHEAD';
}

/**
 * After a failed save the same button turns into a retry and calls the same `saveChanges`, so the
 * controller has to cope with repeated calls. The warning about the last flight appears only when
 * its destination is not an empty string.
 */
function SpecialRequest() {
  const controller = useSpecialRequestController();
  const { hasFailed, isFetching, lastLegDestination, openUrl, rows, saveChanges } = controller;
  // `tick` sets the wheelchair itself, `toggle` only whether it is remembered in the profile. Both
  // are given the wanted value and not told to flip, so a repeated call with the same value asks
  // for the same thing.
  const { specialRequestList, tick, toggle } = controller;
  // A plain function that returns a button, not a component. Both places that use it open the same
  // `openUrl`; only the label differs.
  const linkOut = (copyID: CopyId) => (
    <AppButton
      appearance="outline"
      copyID={copyID}
      iconRight={<CustomIcon name="SystemControlsLinkout24" />}
      onPress={openUrl}
    />
  );

  // The touchable row carries the checkbox role and the checked state for screen readers, while
  // the marker inside just draws the tick. Requests are keyed by code, so a code may stand in the
  // list once. A count of 2 is written as 'x2' through `asIs`, because it is no entry of the
  // dictionary.
  return (
    <FlowScreen
      heading="TH_SPECIALREQUESTS_WHEELCHAIR_HEADING"
      detail="TH_SPECIALREQUESTS_WHEELCHAIR_DESC"
      footer={
        <>
          {hasFailed && (
            <News role="alert">
              <Alert alertType="alert" textType="callout1" copyID="TH_SPECIALREQUESTS_SAVE_FAILED" />
            </News>
          )}
          <AppButton
            copyID={hasFailed ? 'GENERAL_ERROR_BUTTON_TRY' : 'TH_SPECIALREQUESTS_SAVE'}
            isLoading={isFetching}
            onPress={saveChanges}
          />
        </>
      }
    >
      {lastLegDestination !== '' && (
        <Card>
          <Alert
            alertType="warning"
            textType="callout1"
            copyID="TH_SPECIALREQUESTS_LASTFLIGHT_WARNING"
            copyIDOptions={{ destination: lastLegDestination }}
          />
        </Card>
      )}
      <CardList>
        {rows.map((row) => (
          <View key={row.id}>
            <Touchable
              role="checkbox"
              aria-checked={row.isActive}
              onPress={() => tick(row.id, !row.isActive)}
            >
              <PassengerRow
                name={row.name}
                initials={row.initials}
                detail={stateOf(row)}
                detailOptions={{ flights: row.bookedOn }}
              >
                <CheckMarker isChecked={row.isActive} />
              </PassengerRow>
            </Touchable>
            {row.showToggle && (
              <Remember>
                <AppToggle
                  title="TH_SPECIALREQUESTS_SAVE_TO_PROFILE"
                  textType="body3"
                  value={row.isActiveToggle}
                  handleChange={(isOn) => toggle(row.id, isOn)}
                />
              </Remember>
            )}
          </View>
        ))}
      </CardList>

      <Column $gap={8}>
        <TextBase copyID="TH_SPECIALREQUESTS_ADDITIONAL_REQ" textType="title4" role="heading" />
        <Note>
          <Column $gap={4}>
            <TextBase copyID="TH_SPECIALREQUESTS_CURRENT_REQ" textType="body2" />
            {specialRequestList.map(({ code, count }) => (
              <Line key={code}>
                <TextBase copyID={specialRequestName(code)} />
                <TextBase copyID={asIs(`x${count}`)} />
              </Line>
            ))}
            {specialRequestList.length === 0 && (
              <TextBase copyID="TH_SPECIALREQUESTS_NONE_ADDED" fontColor="TextSeconday" />
            )}
          </Column>
          {linkOut('TH_SPECIALREQUESTS_ADD_REQUESTS_BUTTON')}
        </Note>
        <Note>
          <Line>
            <Texts>
              <TextBase copyID="TH_SPECIAL_REQUESTS_MEDICAL_OXYGEN_TITLE" textType="body2" />
              <TextBase copyID="TH_SPECIAL_REQUESTS_MEDICAL_OXYGEN_DESCRIPTION" fontColor="TextSeconday" />
            </Texts>
            <CustomIcon name="SystemControlsOxigen" />
          </Line>
          {linkOut('TH_SPECIAL_REQUESTS_MEDICAL_OXYGEN_BOTON')}
        </Note>
      </Column>
    </FlowScreen>
  );
}

/** Wheelchairs, and the way to every other kind of help. */
export default function SpecialRequestStack() {
  // The content is a child of the stack, so the controller's hooks run inside the navigator and
  // not around it.
  return (
    <OneScreenStack
      id={SPECIAL_REQUEST_STACK_ID}
      name={SpecialRequestScreens.SPECIAL_REQUEST_SCREEN}
      title="TH_SPECIAL_SERVICES_SR_TITLE"
    >
      <SpecialRequest />
    </OneScreenStack>
  );
}

/**
 * The left padding of 52px sets the toggle in from the edge of the passenger's row. These styled
 * parts may stand below the components that use them, since they are read only at render time,
 * after the module has loaded.
 */
const Remember = styled.View`
  padding: 0 0 8px 52px;
`;

/**
 * Spaces the texts and the button below them within one card.
 */
const Note = styled(Card)`
  gap: 16px;
`;

/**
 * Pushes the name to one side and the count or icon to the other; the row's own padding is dropped
 * because the card around it already has some.
 */
const Line = styled(Row)`
  justify-content: space-between;
  padding: 0;
`;
