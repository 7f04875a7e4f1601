/*
 * Draws what stands above the movements: a coloured summary of the member's figures and a button
 * that names the months shown. The summary takes its figures from the same hook as the balance
 * sheet it opens, so both show the same kinds in the same order. The months come in as a prop, and
 * a press on them only calls back, since the picker and its state belong to the parent. Without a
 * profile tracker the summary is absent, and the button remains.
 */
import { useContext, useRef } from 'react';
import styled from 'styled-components/native';
import { useTranslate } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { useProfileTrackerViewModel } from '@/member/tiers/useProfileTrackerViewModel';
import { useFrame } from '@/platform/frame';
import { memberCardColors } from '../rewards/MemberCard';
import type { MonthRange } from './months';
import { periodLabel } from './periodLabel';
import { useYourBalanceController, YourBalanceBottomSheet } from './YourBalanceBottomSheet';

interface RewardsActivityHeaderProps {
  period: MonthRange;
  openPicker: () => void;
}

/** Where the account stands, and the months whose movements follow. */
export function RewardsActivityHeader({ openPicker, period }: RewardsActivityHeaderProps) {
  // The accessible label is a plain string that joins a name and the period, so the name is
  // translated here rather than passed on as a copy id.
  const translateNow = useTranslate();
  return (
    <Header>
      <PointsSummary />
      <InputView
        aria-label={`${translateNow('ZQR_MY_ACTIVITY_PERIOD')}: ${periodLabel(period)}`}
        onPress={openPicker}
      >
        <CustomIcon name="SystemControlsCalendar24" />
        <PeriodText textType="body2">{periodLabel(period)}</PeriodText>
        <CustomIcon name="SystemControlsChevrondown16" />
      </InputView>
    </Header>
  );
}

function useRewardsActivityPointsController() {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { colorBackgroundTier, profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  const figures = useYourBalanceController();
  // Stands after all the hooks, which must run in the same order on each render, with or without a
  // tracker. The colours below need its tier, so the caller gets undefined and draws nothing.
  if (!tracker) return undefined;
  return {
    ...memberCardColors(currentTheme, isDarkTheme, { colorBackgroundTier, englishTier: tracker.englishTier }),
    figures,
  };
}

/** Opens into what each figure is good for. */
function PointsSummary() {
  const summary = useRewardsActivityPointsController();
  const sheet = useRef<SheetModalControls>(null);
  // Widths stop growing at twice the normal text size, however large the system setting is.
  const scale = Math.min(useFrame().fontScale, 2);
  if (!summary) return null;
  const { bgColor, color, figures } = summary;
  // Each figure's basis is the largest of a floor of 76, the width of the name and the width of
  // the number. Six characters at scale 1 need 66, as does the name, so 76 holds; at scale 2 the
  // number needs 132 and the name, capped at 1.4, about 92, so 132 holds.
  return (
    <>
      <ContainerView style={{ backgroundColor: bgColor }} onPress={() => sheet.current?.present()}>
        <Figures>
          {figures.map(({ points, title }) => (
            <Figure
              key={title}
              style={{
                flexBasis: Math.max(76, WORD * Math.min(scale, NAME_SCALE), DIGIT * points.length * scale),
              }}
            >
              <TextBase textType="title4" hasEqualFigures isMasked style={{ color }}>
                {points}
              </TextBase>
              <TextBase copyID={title} textType="caption1" maxFontScaling={NAME_SCALE} style={{ color }} />
            </Figure>
          ))}
        </Figures>
        <CustomIcon name="SystemControlsInfo24" color={color} />
      </ContainerView>
      <YourBalanceBottomSheet ref={sheet} />
    </>
  );
}

const Header = styled.View`
  gap: 16px;
  padding: 24px 0 8px;
`;

const ContainerView = styled(Touchable)`
  flex-direction: row;
  gap: 8px;
  padding: 16px;
  border-radius: ${CORNER_RADIUS}px;
`;

/**
 * Takes the width that the icon leaves. Figures that no longer fit side by side at large text
 * sizes wrap onto a further line.
 */
const Figures = styled.View`
  flex: 1;
  flex-flow: row wrap;
  gap: 8px;
`;

/** Width of a digit in the text of the numbers. */
const DIGIT = 11;

/** Width of the longest word in the names of the figures. */
const WORD = 66;

/** The names of the figures grow no further than this. */
const NAME_SCALE = 1.4;

/** Never so narrow that a number or a word breaks. */
const Figure = styled.View`
  flex: 1 0 auto;
  gap: 2px;
`;

/** Looks like a field, and opens the sheet that fills it in. */
const InputView = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  width: 100%;
  padding: 0 16px;
  border: 1px solid ${({ theme }) => theme.colors.Elements.DividerNavBar};
  border-radius: ${CORNER_RADIUS}px;
`;

/**
 * Fills the space between the two icons, which keeps the chevron at the far edge whatever the
 * length of the period.
 */
const PeriodText = styled(TextBase)`
  flex: 1;
`;
