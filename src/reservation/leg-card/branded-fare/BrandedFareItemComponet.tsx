import styled, { useTheme } from 'styled-components/native';
import { News } from '@/design-system/components/alerts/News';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import { SvgIconCached } from '../fare-family/SvgIconCached';
import { CitiesRoute } from './CitiesRoute';
import type { DisplayedFare } from './useNewBrandedFareModalController';

interface BrandedFareItemProps {
  item: DisplayedFare;
  /** The icon is a picture of the CMS, and no icon of the app. */
  isNewBF: boolean;
}

/** What a fare family is. */
export function BrandedFareItemComponet({ isNewBF, item }: BrandedFareItemProps) {
  const white = useTheme().colors.System.SystemWhite;
  const { arrivalCity, backgroundColor, departureCity, icon, message, title } = item;
  return (
    <Fare aria-live="polite">
      <Tile $color={backgroundColor}>
        {icon &&
          (isNewBF ? (
            <SvgIconCached image={icon} width={32} height={32} color={white} />
          ) : (
            <CustomIcon name={icon} forcedDarkColor />
          ))}
      </Tile>
      <SpacerStyled spacing={3} />
      {title && <TextBase copyID={title} textType="headline" align="center" role="heading" />}
      {arrivalCity && departureCity && (
        <CitiesRoute arrivalCity={arrivalCity} departureCity={departureCity} />
      )}
      <SpacerStyled spacing={2} />
      {message && <TextBase copyID={message} textType="body3" align="center" />}
    </Fare>
  );
}

const Fare = styled(News)`
  align-items: center;
`;

const Tile = styled.View<{ $color?: string }>`
  align-items: center;
  justify-content: center;
  width: 60px;
  height: 60px;
  border-radius: 8px;
  background-color: ${({ $color = 'transparent' }) => $color};
`;
