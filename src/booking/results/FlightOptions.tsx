import { useContext, useRef } from 'react';
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { useStepTitle } from '@/design-system/components/flow/useStepTitle';
import { HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { GlobalThemeContext } from '@/design-system/theme/GlobalThemeContext';
import { useFrame } from '@/platform/frame';
import { SvgIconCached } from '@/reservation/leg-card/fare-family/SvgIconCached';
import { CHIP_SCALE, Chip, Chips } from '../fares/Chips';
import { allCabins, getCabinConfig } from '../fares/cabins';
import { useChosenFlights } from '../funnel/FlightOptionsProvider';
import { CabinFlights, COUPON_NOTICES } from './CabinFlights';
import { FlightDetailHeader } from './FlightDetailHeader';
import { FiltersModal } from './filters/FiltersModal';
import { LoaderScreen } from './LoaderScreen';
import type { FlightOptionsAnimations } from './useFlightOptionsAnimations';
import { useFlightOptionsAnimations } from './useFlightOptionsAnimations';
import type { Results } from './useFlightOptionsController';
import { useFlightOptionsController } from './useFlightOptionsController';

/** The results of the search: a page of flights for each cabin. */
export function FlightOptions() {
  const results = useFlightOptionsController();
  const animations = useFlightOptionsAnimations();
  return (
    <>
      <FlightDetailHeader animations={animations} />
      {results.isSearching ? (
        <LoaderScreen />
      ) : results.hasFailed ? (
        <SearchFailure {...results} />
      ) : (
        <CabinsList {...{ animations, results }} />
      )}
    </>
  );
}

function SearchFailure({ couponError, refetch }: Results) {
  const { setIsEditSearchOpen } = useChosenFlights();
  return (
    <FullScreenError
      customTitle={couponError ? 'BKN_FLIGHTRESULTS_COUPON_TITLE' : 'BKN_FLIGHTRESULTS_ERROR_TITLE'}
      customMessage={couponError ? COUPON_NOTICES[couponError] : 'BKN_FLIGHTRESULTS_ERROR_DESC'}
      hasDescription
      isAlert={false}
      hasRefreshButton={!couponError}
      onRefresh={refetch}
    >
      <AppButton
        appearance="text"
        copyID="BKN_FLIGHTRESULTS_EDIT_SEARCH"
        onPress={() => setIsEditSearchOpen(true)}
      />
    </FullScreenError>
  );
}

function CabinsList({ animations, results }: { animations: FlightOptionsAnimations; results: Results }) {
  const { boundsOf, currencyCode, currentPosition, filters, isReturn, pages, setFilters } = results;
  const sheet = useRef<SheetModalControls>(null);
  const title = useStepTitle(results.flightType);
  return (
    <>
      <CabinFilter {...results} />
      {pages.map((page, position) => (
        // Each page stays, with its days' prices.
        <Page
          key={page.cabinKey}
          $isShown={position === currentPosition}
          aria-hidden={position !== currentPosition}
        >
          <CabinFlights
            key={results.flightType}
            {...page}
            isShown={position === currentPosition}
            {...{ animations, results }}
            openFiltersModal={() => sheet.current?.present()}
            titleRef={position === currentPosition ? title : undefined}
          />
        </Page>
      ))}
      <FiltersModal
        ref={sheet}
        {...{ boundsOf, currencyCode, filters, isReturn }}
        onApply={(chosen) => {
          setFilters(chosen);
          sheet.current?.dismiss();
        }}
      />
    </>
  );
}

const ROOM_FOR_ICONS = 375;

function CabinFilter({ currentPosition, onSelectCabin, rules }: Results) {
  const { currentTheme, isDarkTheme } = useContext(GlobalThemeContext);
  const { fontScale, width } = useFrame();
  // The names alone tell the cabins apart where there is no room for both.
  const hasIcons = width / Math.min(fontScale, CHIP_SCALE) >= ROOM_FOR_ICONS;
  return (
    <Cabins role="tablist">
      {allCabins(rules.cabinListFromCMS).map(({ testID, value }, position) => {
        const { cabinText, color, icon } = getCabinConfig(value, isDarkTheme, rules.cabins);
        const isActive = position === currentPosition;
        const iconColor = isActive ? currentTheme.colors.Background.Background0 : color;
        return (
          <Chip
            key={value}
            testID={testID}
            label={asIs(cabinText || value)}
            icon={hasIcons && <SvgIconCached image={icon} width={16} height={16} color={iconColor} />}
            isActive={isActive}
            onPress={() => onSelectCabin(position)}
          />
        );
      })}
    </Cabins>
  );
}

const Cabins = styled(Chips)`
  padding: 8px ${HORIZONTAL_PADDING}px;
`;

const Page = styled.View<{ $isShown: boolean }>`
  flex: 1;
  display: ${({ $isShown }) => ($isShown ? 'flex' : 'none')};
`;
