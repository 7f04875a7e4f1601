/*
 * Draws a small membership card in the colours of the member's level and opens the digital card
 * when pressed. The controller hook gathers the level, the account number and the joining date
 * from the card, the tracker and the session, and memberCardColors turns level and theme into a
 * background and an ink. That function is pure and exported, so the colours can be checked without
 * rendering.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { ThemeTree } from '@/design-system/theme/themes';
import CustomIcon from '@/icons/CustomIcon';
import { useDigitalCardViewModel } from '@/member/card/useDigitalCardViewModel';
import { useSessionToken } from '@/member/session/useSessionToken';
import { EnglishTiers, tierFacts } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';

interface Source {
  colorBackgroundTier: string;
  englishTier?: string;
}

/** Levels whose card has a pale background in the light theme. */
const PALE: readonly unknown[] = [EnglishTiers.CLASSIC, EnglishTiers.TITANIUM, EnglishTiers.PALADIN_HALCON];

/** The fill of the member's card, and the ink that can be read on it. Without a tier it is an ordinary card. */
export function memberCardColors({ colors }: ThemeTree, isDarkTheme: boolean, source?: Source) {
  const { Background, Text } = colors;
  // Without a level the theme's own background and main text colour are used, a pair that follows
  // the theme by itself.
  if (!source)
    return {
      bgColor: isDarkTheme ? Background.Background2A : Background.Background2,
      color: Text.TextPrimary,
    };
  const onTier = isDarkTheme ? Text.TextReversed : Text.TextInverse;
  // Paleness matters in the light theme alone. CLASSIC gets TextPrimary in light but TextReversed
  // in dark, while GOLD, which isn't in the list, gets TextInverse in light. A new level with a
  // pale background has to be added to PALE, or it gets the light theme's inverse ink.
  const isPale = !isDarkTheme && PALE.includes(source.englishTier);
  return { bgColor: source.colorBackgroundTier, color: isPale ? Text.TextPrimary : onTier };
}

function useMemberCardController() {
  const { currentThemeString, theme } = useTheme();
  const card = useDigitalCardViewModel();
  const tracker = useProfileTrackerViewModel();
  const { accountFormated } = useSessionToken();
  // The card's level comes first; an empty one gives way to the tracker's, hence || and not ??.
  const tier = tierFacts(card.tier || tracker.spanishTier);
  // tier.background is a key into the theme's Loyalty colours, so the fill changes with the theme.
  // The empty string never reaches the card: without a tier no source is passed on.
  const colorBackgroundTier = tier ? theme.colors.Loyalty[tier.background] : '';
  return {
    ...memberCardColors(
      theme,
      currentThemeString === 'dark',
      tier && { colorBackgroundTier, englishTier: tier.english },
    ),
    accountFormated,
    copyID: tier?.copyId,
    memberSince: card.memberSince,
  };
}

/** The member's card in small: it opens the one with the code. */
export function MemberCard() {
  const navigation = useNavigation<ProfileParams>();
  // An unknown level leaves copyID undefined and drops the heading, and an empty memberSince drops
  // its fact. The account number is shown in either case.
  const { accountFormated, bgColor, color, copyID, memberSince } = useMemberCardController();
  return (
    <CardContainer
      style={{ backgroundColor: bgColor }}
      onPress={() => navigation.navigate(ProfileScreens.DigitalCard)}
    >
      <LeftContent>
        {copyID && <TextBase copyID={copyID} textType="title3" style={{ color }} />}
        <Facts>
          <Fact name="ZQR_RECOVER_MEMBER_NUMBER" value={accountFormated} color={color} />
          {memberSince !== '' && (
            <Fact name="ZQR_DIGITAL_CARD_MEMBER_SINCE" value={memberSince} color={color} />
          )}
        </Facts>
      </LeftContent>
      <CustomIcon name="SystemQRCodeDefault24" color={color} />
    </CardContainer>
  );
}

/**
 * Both texts take the ink passed in, since a colour from the theme could be unreadable on the
 * level's background. The value is marked as masked; its name isn't.
 */
const Fact = ({ color, name, value }: { name: CopyId; value: string; color: string }) => (
  <View>
    <TextBase copyID={name} textType="caption1" style={{ color }} />
    <TextBase textType="body2" hasEqualFigures isMasked style={{ color }}>
      {value}
    </TextBase>
  </View>
);

const CardContainer = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 16px;
  border-radius: ${CORNER_RADIUS}px;
`;

const LeftContent = styled.View`
  flex: 1;
`;

const Facts = styled.View`
  flex-flow: row wrap;
  gap: 16px;
  padding-top: 24px;
`;
