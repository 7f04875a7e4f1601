/*
 * Renders one invitation in three forms, chosen by buttonType, all sharing the same press handler.
 * useLoginButtonController reads the session and builds that handler, which opens the loyalty home
 * through navigateToProfileDashboard. The origin is more than a label for analytics: for two
 * sub-funnels it also decides what happens to the screens around the login.
 */
import type { FlexStyle } from 'react-native';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import { BottomTabsScreens, RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { Button } from '@/design-system/components/legacy-buttons/Button';
import { ButtonColor, ButtonType } from '@/design-system/components/legacy-buttons/buttonTypes';
import { RowCard } from '@/design-system/components/sections/RowCard';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { useSessionToken } from '@/member/session/useSessionToken';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { LOGIN_TAB } from '../dashboard/dashboardProps';
import { navigateToProfileDashboard } from './navigateToProfileDashboard';

interface Opening {
  /** Takes the place of closing the login. */
  customClose?: () => void;
  /** The sub-funnel of analytics that the button stands in. */
  origin?: string;
  /** The tab of the loyalty home that opens: login or sign-up. */
  tabIndex?: number;
}

interface LoginButtonProps extends Opening {
  /** A link, or a card with a title and a description; otherwise a button. */
  buttonType?: 'text' | 'CTA' | 'button';
  copyId: Copy;
  /**
   * This and copyIdDesc are read by the CTA form alone.
   */
  copyIdTitle?: Copy;
  copyIdDesc?: Copy;
  /**
   * Color and type reach only the plain button, where they default to blue and primary.
   */
  color?: ButtonColor;
  type?: ButtonType;
  /**
   * Places the words and the chevron along the row of the text form; the other forms ignore it.
   */
  justifyContent?: FlexStyle['justifyContent'];
  testID?: string;
}

/** Invites a traveller to log in; a member sees nothing of it. */
export function LoginButton(props: LoginButtonProps) {
  const { buttonType, copyId, justifyContent, testID } = props;
  // The controller's hooks have to run before the early return below, so that their order stays
  // the same when isLoggedIn changes.
  const { isLoggedIn, onPress } = useLoginButtonController(props);
  const ids = { testID, accessibilityLabel: getTextLabel(testID) };
  if (isLoggedIn) return null;

  if (buttonType === 'text') {
    return (
      <Link {...ids} role="link" onPress={onPress} style={{ justifyContent }}>
        <LinkText copyID={copyId} textType="footnote" fontColor="CTATextLinks" />
        <CustomIcon name="SystemControlsChevronright16" />
      </Link>
    );
  }
  if (buttonType === 'CTA') {
    return (
      <Invitation {...ids}>
        <Words>
          <TextBase copyID={props.copyIdTitle} textType="body2" testID="bknHome_btn_idTitle" />
          <TextBase copyID={props.copyIdDesc} fontColor="TextSeconday" testID="bknHome_btn_idDesc" />
        </Words>
        <AppButton
          appearance="outline"
          isSmall
          autoWidth
          copyID={copyId}
          onPress={onPress}
          testID="bknHome_btn_loginPress"
        />
      </Invitation>
    );
  }
  const { color = ButtonColor.blue, type = ButtonType.primary } = props;
  return <Button {...ids} fullWidth color={color} type={type} copyID={copyId} onPress={onPress} />;
}

/**
 * Without a tabIndex the home opens on the login tab, and without an origin neither special case
 * in onPress applies.
 */
export function useLoginButtonController({ customClose, origin = '', tabIndex = LOGIN_TAB }: Opening) {
  const navigation = useNavigation();
  const { isLoggedIn } = useSessionToken();

  const closeToMore = (): void =>
    navigation.navigate(RootStackScreens.BOTTOM_TABS, { screen: BottomTabsScreens.MORE }, { pop: true });

  return {
    isLoggedIn,
    onPress: (): void => {
      // From the flight search, the current screen is popped first. The order matters: a pop after
      // the login has opened could take away the login instead.
      if (origin === SubFunnels.SEARCH_FLIGHTS) navigation.pop();
      navigateToProfileDashboard({
        navigation,
        onClose: origin === SubFunnels.FLIGHT_STATUS ? closeToMore : customClose,
        origin,
        tabIndex,
      });
    },
  };
}

const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 10px;
`;

/**
 * Lets long words wrap within the row instead of pushing the chevron out of it.
 */
const LinkText = styled(TextBase)`
  flex-shrink: 1;
`;

/** In large letters the button goes below the words. */
const Invitation = styled(RowCard)`
  flex-wrap: wrap;
`;

/**
 * With flex: 1 the words start from zero width, so the minimum is what makes the row wrap: once
 * the button needs more than the remaining 62%, less any gap, it moves to the next line.
 */
const Words = styled.View`
  flex: 1;
  min-width: 38%;
`;
