/*
 * Lets the member swipe through cards that compare the levels. The tier from the tracker enables
 * the query for the levels, and the model made of the answer gives the cards. The member's place
 * among them decides where the carousel begins and which card is marked as their own. The carousel
 * works out the width of a card and hands it to `LevelCard`.
 */
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { Card } from '@/design-system/components/flow/cards';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { EnglishTiers } from '@/member/tiers/tiers';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import type { ComparedLevel } from '../status/TiersBenefitsList';
import useTierBenefitsViewModel from '../status/useTierBenefitsViewModel';
import { AnimatedCarousel } from '../widgets/carousel/AnimatedCarousel';
import { HubCarousel } from './HubCarousel';

/** The levels beside each other, beginning with the member's own; who holds the top one has nothing to compare. */
export function CompareLevelsContainer() {
  const englishTier = useProfileTrackerViewModel().profileTrackerUiModel?.englishTier;
  const model = useTierBenefitsViewModel(englishTier).tiersBenefitsListUiModel;
  // Also covers a tracker or levels that have not arrived: this section then stays away without a
  // word, and the failure is told by `ListBenefits`. The return has to stay below the hooks, which
  // must run on every render.
  if (!model || !englishTier || englishTier === EnglishTiers.PALADIN_HALCON) return null;
  const levels = model.getCarruselBenefits();
  // Gives -1 for a tier that is not among the levels; the carousel then begins at card 0 and no
  // card is marked. As the index is also the `key`, a change of tier, say from SILVER at 1 to GOLD
  // at 2, mounts a new carousel that begins at the new place.
  const own = levels.findIndex(({ tier }) => tier === englishTier);
  return (
    <HubCarousel title="ZQR_COMPARE_TITLE">
      <AnimatedCarousel
        key={own}
        dataList={levels}
        optsCompareLevels={{
          gapBetweenCards: 8,
          initialScrollIndex: Math.max(own, 0),
          nextCardVisiblePercent: 20,
          paddingHorizontal: HORIZONTAL_PADDING,
        }}
        renderCard={(level, width) => (
          <LevelCard level={level} isOwn={level.tier === englishTier} width={width} />
        )}
      />
    </HubCarousel>
  );
}

/**
 * CLASSIC is described by the points it reaches up to, the other levels by those they start from.
 * Blocked benefits stay in the list, greyed and with a cross. Each line is a single element for a
 * screen reader, and its label says whether the level has the benefit, which otherwise only the
 * icon tells. Where a benefit has no title its description stands in, so the key joins both.
 */
function LevelCard({ isOwn, level, width }: { level: ComparedLevel; isOwn: boolean; width: number }) {
  const translateNow = useTranslate();
  const { IconsNew, Loyalty } = useTheme().theme.colors;
  // For the marks alone: on a light ground the name could not be read in it.
  const color = Loyalty[level.colorText];
  return (
    <TierContainer style={{ width }}>
      <RowContainer>
        <Heading>
          <TextBase copyID={level.tierText} textType="title4" />
          <TextBase
            copyID={level.tier === EnglishTiers.CLASSIC ? 'ZQR_COMPARE_UP_TO' : 'ZQR_COMPARE_FROM'}
            copyIDOptions={{ points: formatNumberWithComma(level.points) }}
            textType="caption1"
            fontColor="TextSeconday"
          />
          {isOwn && <TextBase copyID="ZQR_TIER_YOURS" textType="caption2" />}
        </Heading>
        <SvgIconCached image={level.icon} width={50} height={32} />
      </RowContainer>
      {level.benefits.map(({ description, isBlocked, title }) => (
        <Line
          key={title + description}
          accessible
          aria-label={translateNow(isBlocked ? 'ZQR_COMPARE_WITHOUT' : 'ZQR_COMPARE_WITH', {
            benefit: title || description,
          })}
        >
          <CustomIcon
            name={isBlocked ? 'SystemControlsClose16' : 'SystemControlsCheck16'}
            color={isBlocked ? IconsNew.IconSecondary : color}
          />
          <Benefit textType="callout1" fontColor={isBlocked ? 'TextSeconday' : 'TextPrimary'}>
            {title || description}
          </Benefit>
        </Line>
      ))}
    </TierContainer>
  );
}

const TierContainer = styled(Card)`
  flex-grow: 1;
  gap: 12px;
`;

/**
 * The minimum height lets the benefits start level on neighbouring cards, although only the
 * member's own has a third line in its heading. This holds as long as the heading fits into 60 px.
 */
const RowContainer = styled.View`
  flex-direction: row;
  align-items: flex-start;
  justify-content: space-between;
  gap: 8px;
  min-height: 60px;
`;

/**
 * Takes the width that the icon leaves, so a long name wraps and does not push the icon out.
 */
const Heading = styled.View`
  flex: 1;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

/**
 * Wraps long text beside the icon in the same way.
 */
const Benefit = styled(TextBase)`
  flex: 1;
`;
