/*
 * Draws the account settings page: a heading with the member's number, a card of rows that lead to
 * the editing screens, a switch for biometric login and a log-out button. The rows come as data
 * from one hook, which closes over navigation, and the page maps them to one markup. Two of the
 * rows hand the next screen a way back to this page. Logging out passes through the question about
 * trips first, so the button doesn't call the logout itself. The biometric part keeps its state in
 * its own hook and stays away on a device without a sensor.
 */
import { Fragment } from 'react';
import styled, { useTheme } from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import CustomIcon from '@/icons/CustomIcon';
import { useSessionToken } from '@/member/session/useSessionToken';
import type { ProfileDataParams } from '@/profile/routes';
import { AccountPage, Heading } from '../AccountPage';
import { ToggleBiometric } from '../biometrics/ToggleBiometric';
import { useBiometricSwitch } from './useBiometricSwitch';
import { useLogout, useRemoveAllTrips } from './useLogout';

/** Where a member changes what the account holds, and logs out. */
export function SettingsHub() {
  const { accountFormated } = useSessionToken();
  const { handleOnLogOff } = useLogout();
  const { removeLogoutTrips } = useRemoveAllTrips();
  const { TextPrimary } = useTheme().colors.Text;
  // Dividers are drawn before each row except the first, so three cards give two lines and none at
  // the card's edges.
  const cards = useCards();

  // The log-out button hands the logout over as a callback: with trips on the device it has to
  // wait for the member's answer, and calling it here directly would skip that question.
  return (
    <AccountPage
      title="ZQR_ACCOUNT_SETTINGS_TITLE"
      actions={
        <AppButton
          appearance="outline"
          copyID="ZQR_ACCOUNT_SETTINGS_LOG_OUT"
          onPress={() => removeLogoutTrips({ removeAllFlights: true, handleLogout: handleOnLogOff })}
        />
      }
    >
      <Heading
        title="ZQR_ACCOUNT_SETTINGS_HEADING"
        text="ZQR_ACCOUNT_SETTINGS_NUMBER"
        values={{ number: accountFormated }}
      />
      <Card>
        {cards.map(({ description, leftIcon, onClick, title }, index) => (
          <Fragment key={title}>
            {index > 0 && <Line />}
            <Row onPress={onClick}>
              <IconBox>
                <CustomIcon name={leftIcon} color={TextPrimary} />
              </IconBox>
              <Words>
                <TextBase copyID={title} textType="body2" />
                <TextBase copyID={description} textType="body3" fontColor="TextSeconday" />
              </Words>
              <CustomIcon name="SystemControlsChevronright16" />
            </Row>
          </Fragment>
        ))}
      </Card>
      <BiometricSwitch />
    </AccountPage>
  );
}

/**
 * Renders nothing without a sensor, so the page then ends at the card. The label is given twice:
 * as a copy id for the visible text, and translated for the toggle beside it.
 */
function BiometricSwitch() {
  const { hasSensor, isActive, label, onValueChange } = useBiometricSwitch();
  const translateNow = useTranslate();
  if (!hasSensor) return null;
  return (
    <RowCard>
      <Words>
        <TextBase copyID={label} textType="body2" />
      </Words>
      <ToggleBiometric
        size="normal"
        label={translateNow(label)}
        isActive={isActive}
        onValueChange={onValueChange}
      />
    </RowCard>
  );
}

/**
 * One row of the card as data. The title also serves as the React key, so two rows must not share
 * one.
 */
interface HubCard {
  title: CopyId;
  description: CopyId;
  leftIcon: 'SystemAccountBoxEditOutline' | 'SystemLockOpenCheckOutline' | 'SystemControlsPhone';
  onClick: () => void;
}

/**
 * Builds the rows anew on each render, in the order in which they appear. Adding an entry here is
 * enough to get a row with its divider.
 */
function useCards(): HubCard[] {
  const navigation = useNavigation<ProfileParams & ProfileDataParams>();
  return [
    {
      title: 'ZQR_PROFILE_PERSONAL_INFORMATION',
      description: 'ZQR_ACCOUNT_REV_NAME_DOB_GENDER',
      leftIcon: 'SystemAccountBoxEditOutline',
      // The title repeats the row's own, so the opened screen is headed by the words that were
      // pressed. popTo returns to this page even when more screens have been stacked above it,
      // where a plain step back would leave just one.
      onClick: () =>
        navigation.navigate(ProfileScreens.AboutMe, {
          title: 'ZQR_PROFILE_PERSONAL_INFORMATION',
          customGoBack: () => navigation.popTo(ProfileScreens.SettingsHub),
        }),
    },
    {
      title: 'ZQR_PROFILE_LOGIN_INFO',
      description: 'ZQR_ACCOUNT_SETTINGS_PASS_NIP',
      leftIcon: 'SystemLockOpenCheckOutline',
      onClick: () =>
        navigation.navigate(ProfileScreens.SelectRecoverOption, {
          title: 'ZQR_PROFILE_LOGIN_INFO',
          customGoBack: () => navigation.popTo(ProfileScreens.SettingsHub),
        }),
    },
    {
      title: 'BKN_PASSENGER_INFO_CONTACT_INFO_SUBTITLE',
      description: 'ZQR_ACCOUNT_REV_PHONE_EMAIL_ADDRESS',
      leftIcon: 'SystemControlsPhone',
      // Unlike the two rows above, this one passes no title and no way back.
      onClick: () => navigation.navigate(ProfileScreens.Contact),
    },
  ];
}

const Card = styled.View`
  ${cardGround}
`;

const Row = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 16px;
`;

const Line = styled.View`
  height: 1px;
  margin: 0 16px;
  background-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

/**
 * The fixed width keeps the words of the rows aligned, whatever the width of each icon.
 */
const IconBox = styled.View`
  align-items: center;
  width: 24px;
`;

/**
 * Takes the room left in the row, which pushes the chevron or the toggle to the far edge.
 */
const Words = styled.View`
  flex: 1;
`;
