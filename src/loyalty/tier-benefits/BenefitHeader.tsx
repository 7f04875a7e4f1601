/*
 * Draws the head of one level: a round mark on the left, the name and a line of small text on the
 * right. It keeps no state, and the colours arrive as token names that are resolved against the
 * theme here. `isActive` chooses both the icon and the small text, while the ring around the icon
 * depends on `showProgressCircle` alone. `ListBenefits` uses it as the header of each accordion.
 */
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { formatNumberWithComma } from '@/core/money/money';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import type { ColorToken } from '@/design-system/theme/themes';
import CustomIcon from '@/icons/CustomIcon';
import { AnimatedCircularProgress } from '../widgets/AnimatedCircularProgress';

interface BenefitHeaderProps {
  title: CopyId;
  textColor: ColorToken<'Loyalty'>;
  /** What the level asks for; nothing for the lowest. */
  tierPoints?: number;
  /**
   * Needed together with `tierPoints`: if either is undefined, the line with the requirements is
   * left out. A 0 counts as given.
   */
  tierFlights?: number;
  isActive: boolean;
  /**
   * Colours the ring, the lock and the ground of the check; the name has `textColor` instead.
   */
  markColor: ColorToken<'Loyalty'>;
  /** Towards this level, from 0 to 100. */
  progress: number;
  /**
   * Without the ring `progress` is not shown anywhere.
   */
  showProgressCircle: boolean;
  testID: string;
}

/**
 * Shared by the ring and the box around it, which is 2 * 20 = 40 px wide and high, so the two
 * change together.
 */
const RADIUS = 20;

/** Names a level and what it asks for, with a check on the member's own and a lock on those above. */
export function BenefitHeader(props: BenefitHeaderProps) {
  const { isActive, markColor, progress, showProgressCircle, textColor, tierFlights, tierPoints, title } =
    props;
  const { Loyalty, IconsNew } = useTheme().theme.colors;
  const color = Loyalty[markColor];
  return (
    <SectionWrapper testID={props.testID}>
      <IconContainer>
        {showProgressCircle && (
          <AnimatedCircularProgress
            radius={RADIUS}
            borderWidth={4}
            percentage={progress}
            foregroundColor={color}
          />
        )}
        <IconWrapper>
          {isActive ? (
            <CheckContainer style={{ backgroundColor: color }}>
              <CustomIcon name="SystemControlsCheck16" color={IconsNew.IconReversed} />
            </CheckContainer>
          ) : (
            <CustomIcon name="SystemRewardsUnlock18" color={color} />
          )}
        </IconWrapper>
      </IconContainer>
      <TitleContainer>
        <TextBase copyID={title} textType="body2" style={{ color: Loyalty[textColor] }} />
        {isActive && <TextBase copyID="ZQR_TIER_YOURS" textType="caption1" fontColor="TextSeconday" />}
        {!isActive && tierPoints !== undefined && tierFlights !== undefined && (
          <TextBase
            copyID="ZQR_TIER_ASKS_FOR"
            copyIDOptions={{ points: formatNumberWithComma(tierPoints), flights: tierFlights }}
            textType="caption1"
            fontColor="TextSeconday"
          />
        )}
      </TitleContainer>
    </SectionWrapper>
  );
}

const SectionWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  flex-shrink: 1;
`;

/**
 * Keeps its size with or without the ring and beside a long name, so the names of all levels start
 * at the same distance from the edge.
 */
const IconContainer = styled.View`
  flex-shrink: 0;
  width: ${2 * RADIUS}px;
  height: ${2 * RADIUS}px;
`;

/**
 * Laid over the ring and out of the flow, which centres the icon in the box whether or not a ring
 * is drawn.
 */
const IconWrapper = styled.View`
  position: absolute;
  inset: 0;
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

const CheckContainer = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  width: 24px;
  height: 24px;
  border-radius: 50px;
`;

const TitleContainer = styled.View`
  flex: 1 1 auto;
  margin: 0 8px 0 12px;
`;
