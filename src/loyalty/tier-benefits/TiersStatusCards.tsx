import { Fragment, useContext } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { formatNumberWithComma } from '@/core/money/money';
import { TextBase } from '@/design-system/components/text/TextBase';
import { ColorPalette } from '@/design-system/theme/ColorPalette';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { ColorToken } from '@/design-system/theme/themes';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { redemptionBenefitOf } from '../common/redemptionBenefit';
import { useBenefitAction } from '../common/useBenefitAction';
import type { Benefit } from '../status/TiersBenefitsList';
import { LinkCard } from './LinkCard';

interface Level {
  /** The tier's English name. */
  tier: string;
  /** The member holds this level. */
  isActive: boolean;
  cardCheckedColor: ColorToken<'Loyalty'>;
  pointsToNextTier: number;
}

/** What a level gives, as the stops of a line. */
export const TiersStatusCards = ({ dataList, ...level }: Level & { dataList: readonly Benefit[] }) => (
  <Column testID="pro_elm_view_tiersstatuscardscomponent_testid">
    {!level.isActive && level.pointsToNextTier > 0 && (
      <Missing>
        <TextBase
          copyID="ZQR_TIER_POINTS_TO_GO"
          copyIDOptions={{ points: formatNumberWithComma(level.pointsToNextTier) }}
          textType="caption2"
          fontColor="TextSeconday"
        />
      </Missing>
    )}
    {dataList.map((item, index) => (
      <Fragment key={index}>
        {index > 0 && (
          <Connector>
            <WrapperSpacer>
              <SpacerLine />
            </WrapperSpacer>
            <Beside />
          </Connector>
        )}
        <TiersStatusCard
          {...level}
          item={item}
          testID={`pro_elm_tiersstatuscard_tiersstatuscardscomponent_testid_${index}`}
        />
      </Fragment>
    ))}
  </Column>
);

function useTiersStatusCardController({ isActive, item }: { isActive: boolean; item: Benefit }) {
  const act = useBenefitAction();
  const extra = redemptionBenefitOf(item.ancillaryType);
  return {
    /** Leads out of the app, where the benefit is not used on a trip. */
    actionType: extra ? '' : item.buttonType,
    // Only who has the free bag can use it.
    hasLink: item.buttonText !== '' && (isActive || !extra),
    handlePress: (): void => act(item.ancillaryType, item.buttonType, item.buttonLink),
  };
}

function TiersStatusCard({
  cardCheckedColor,
  isActive,
  item,
  testID,
  tier,
}: Level & { item: Benefit; testID: string }) {
  const { actionType, handlePress, hasLink } = useTiersStatusCardController({ isActive, item });
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { Background, IconsNew, Loyalty } = currentTheme.colors;
  const quiet = isDarkTheme ? Background.Background2A : ColorPalette.Blue___10_Light;
  return (
    <Container testID={testID}>
      <WrapperIcon style={{ backgroundColor: isActive ? Loyalty[cardCheckedColor] : quiet }}>
        <SvgIconCached
          image={item.iconRaw}
          width={24}
          height={24}
          color={isActive ? IconsNew.IconReversed : IconsNew.IconSecondary}
        />
      </WrapperIcon>
      <WrapperCard>
        <Texts $isAbove={hasLink}>
          <TextBase copyID={asIs(item.title)} textType="body2" />
          <TextBase copyID={asIs(item.description)} fontColor="TextSeconday" />
        </Texts>
        {hasLink && (
          <LinkCard
            actionType={actionType}
            textButton={item.buttonText}
            verticalSpacing={0}
            cta={handlePress}
            url={item.buttonLink}
            tier={tier}
          />
        )}
      </WrapperCard>
    </Container>
  );
}

const Column = styled.View`
  padding-bottom: 12px;
`;

const Missing = styled.View`
  padding: 0 12px 12px;
`;

const Connector = styled.View`
  flex-direction: row;
  margin: 0 12px;
`;

const WrapperSpacer = styled.View`
  flex: 1;
  align-items: center;
`;

const SpacerLine = styled.View`
  width: 1.5px;
  height: 8px;
  background-color: ${({ theme }) => theme.colors.Elements.BoarderForm};
`;

const Beside = styled.View`
  flex: 6;
`;

const Container = styled.View`
  flex-direction: row;
  margin: 0 12px;
`;

const WrapperIcon = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  border-radius: ${CORNER_RADIUS}px 0 0 ${CORNER_RADIUS}px;
`;

const WrapperCard = styled.View`
  flex: 6;
  border-radius: 0 ${CORNER_RADIUS}px ${CORNER_RADIUS}px 0;
  background-color: ${({ theme }) => theme.colors.Background.Background1};
`;

const Texts = styled.View<{ $isAbove: boolean }>`
  gap: 2px;
  padding: 16px 12px ${({ $isAbove }) => ($isAbove ? 0 : 16)}px 16px;
`;
