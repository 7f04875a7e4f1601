/*
 * Draws the top of the hub from sources that load independently: the session gives the account
 * number, the tracker the tier and the balance, the traveler the name. Name and balance each have
 * their own skeleton and notice, so that one can be late or fail without hiding the other. The
 * tier's name and the two icons lead to screens of the profile. The padding at the bottom makes
 * room for the section buttons, which reach up into it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { ErrorWrapper } from '@/design-system/components/errors/ErrorWrapper';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { pullStyle } from '@/design-system/components/swipe/pulling';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { useSessionToken } from '@/member/session/useSessionToken';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useTraveler } from '@/profile/frame/useTraveler';
import { capitalize } from '@/reservation/model/vocabulary';
import { OVERLAP } from './ButtonsHub';

/** Who the member is, their tier and their points, and the ways to card and settings. */
export function HubHeader({ tierBgColor }: { tierBgColor: string }) {
  const navigation = useNavigation<ProfileParams>();
  const translateNow = useTranslate();
  // The tier's name swaps the usual roles of these two: the text colour fills its pill and the
  // background colour writes on it.
  const { Background, Text } = useTheme().theme.colors;
  const { accountFormated } = useSessionToken();
  // A known balance is shown even while the tracker loads again, because hasBalance is asked
  // first. The skeleton stands only where there is none yet, and once loading is over the notice
  // follows if the tracker has progress to show.
  const {
    hasBalance,
    isLoadingProfileTracker,
    newColorTier,
    profileTrackerUiModel: tracker,
    tierName,
  } = useProfileTrackerViewModel();

  // The gradient appends two hex digits of opacity to the tier's colour, which must therefore have
  // six: "#AABBCC" runs from "#AABBCC00", fully clear, to "#AABBCC55", a third opaque. An empty
  // colour would leave "00" and "55", which are no colours, so the gradient is then left out. As
  // the first child it lies beneath the rest.
  return (
    <UserProfileHubContainer testID="hubHeader" style={[pullStyle, { backgroundColor: tierBgColor }]}>
      {newColorTier !== '' && (
        <LinearGradient
          colors={[`${newColorTier}00`, `${newColorTier}55`]}
          start={{ x: 0.3, y: 0 }}
          end={{ x: 0.7, y: 1.4 }}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Top>
        {tierName && (
          <TierButton onPress={() => navigation.navigate(ProfileScreens.MyStatus)}>
            <TierNameContainer style={{ backgroundColor: Text.TextPrimary }}>
              <TextBase copyID={tierName} textType="footnote" style={{ color: Background.Background0 }} />
            </TierNameContainer>
          </TierButton>
        )}
        <Ways>
          <IconWrapper
            aria-label={translateNow('ZQR_DIGITAL_CARD_TITLE')}
            onPress={() => navigation.navigate(ProfileScreens.DigitalCard)}
          >
            <CustomIcon name="SystemQRCodeDefault24" color={Text.TextPrimary} />
          </IconWrapper>
          <IconWrapper
            aria-label={translateNow('ZQR_ACCOUNT_SETTINGS_TITLE')}
            onPress={() => navigation.navigate(ProfileScreens.SettingsHub)}
          >
            <CustomIcon name="SystemProfileRewarSetting" color={Text.TextPrimary} />
          </IconWrapper>
        </Ways>
      </Top>
      <UserHubComponent />
      <View>
        {hasBalance && (
          <Balance>
            <TextBase textType="largeTitle2" hasEqualFigures maxFontScaling={1.3} isMasked>
              {formatNumberWithComma(tracker?.accountBalance)}
            </TextBase>
            <TextBase
              copyID="ZQR_HUB_POINTS"
              copyIDOptions={{ count: tracker?.accountBalance }}
              textType="body1"
            />
          </Balance>
        )}
        {!hasBalance && isLoadingProfileTracker && <Skeleton width={180} height={46} />}
        {/* Without any figures the section of the points says so, and has the way to try again. */}
        {!hasBalance && tracker?.hasProgress && !isLoadingProfileTracker && (
          <TextBase copyID="ZQR_HUB_POINTS_NOT_LOADED" />
        )}
        <TextBase copyID="ZQR_ACCOUNT_SETTINGS_NUMBER" copyIDOptions={{ number: accountFormated }} isMasked />
      </View>
    </UserProfileHubContainer>
  );
}

/**
 * Shows the member's name as the heading. The skeleton stands only while no name is known from
 * either source; when loading ends without one, the notice takes its place.
 */
function UserHubComponent() {
  // The greeting goes with the name at this one breakpoint; at others the name stands alone.
  const showGreetings = useBreakpoint() === 'default';
  const { isLoading, traveler } = useTraveler();
  const knownName = useAppSelector(({ profileSlice }) => profileSlice.firstNames);
  // The stored first names fill in until the traveler arrives, and also when it never does. The
  // fallback is for null and undefined only: a traveler whose partial name is empty does not bring
  // the stored one back.
  const name = capitalize(traveler?.getPartialName() ?? knownName);
  if (!name && isLoading) return <Skeleton width={240} height={26} />;
  return (
    <ErrorWrapper
      isError={!name}
      copyID="ZQR_COBRAND_ERROR_INFO_NOT_AVAILABLE"
      showAlertIcon
      width="100%"
      height={64}
    >
      <TextBase
        copyID={showGreetings ? 'ZQR_REVAMP_HI_MEMBER' : undefined}
        textType="title3"
        role="heading"
        isMasked
      >
        {name}
      </TextBase>
    </ErrorWrapper>
  );
}

/**
 * With OVERLAP at 36 the bottom padding is 60: the buttons cover 36 of it, and 24 stay free
 * between them and the account number.
 */
const UserProfileHubContainer = styled.View`
  gap: 8px;
  padding: 16px ${HORIZONTAL_PADDING}px ${OVERLAP + 24}px;
`;

const Top = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 8px;
`;

/**
 * Gives way when the tier's name is long, so that the icons beside it are not pushed out of the
 * row.
 */
const TierButton = styled(Touchable)`
  flex-shrink: 1;
  justify-content: center;
`;

const TierNameContainer = styled.View`
  padding: 6px 14px;
  border-radius: 16px;
`;

/**
 * The automatic left margin keeps the icons at the right edge even when there is no tier button.
 * The negative one lets them reach 10 into the header's padding.
 */
const Ways = styled.View`
  flex-direction: row;
  margin-right: -10px;
  margin-left: auto;
`;

const IconWrapper = styled(Touchable)`
  align-items: center;
  justify-content: center;
`;

/**
 * Wraps, so that the word for the points moves below a long or enlarged figure; on one line the
 * two share a baseline despite their different sizes.
 */
const Balance = styled.View`
  flex-flow: row wrap;
  align-items: baseline;
  column-gap: 6px;
`;
