/*
 * Frames a profile screen with a header, an error boundary and a body that waits for the
 * traveller. `ProfileScreen` and `Body` each call `useTraveler` with the same id, one for the name
 * in the header and the other for the content. The options menu travels upwards: a form inside the
 * body hands it over through `HeaderMenu`, and the header draws it from state.
 */
import type { ReactElement } from 'react';
import { useState } from 'react';
import styled from 'styled-components/native';
import type { Copy } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { Screen } from '@/design-system/components/containers/Screen';
import { ScreenNotLoaded } from '@/design-system/components/errors/ScreenNotLoaded';
import { SectionNotLoaded } from '@/design-system/components/errors/SectionNotLoaded';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import type { ProfileDataDocuments } from '@/member/profile/model/ProfileDataDocuments';
import type { ProfileDataParams } from '../routes';
import type { OptionsMenuProps } from './OptionsMenu';
import { HeaderMenu, MenuButton } from './OptionsMenu';
import { useTraveler } from './useTraveler';

export interface OfTraveler {
  traveler: ProfileDataDocuments;
}

interface ProfileScreenProps {
  screen: keyof ProfileDataParams;
  title: Copy;
  /** Names the screen in test ids, where that is not its route. */
  view?: string;
  /** The member's unless given. */
  travelerId?: string;
  /** The traveller's name stands under the title. */
  showsName?: boolean;
  customGoBack?: () => void;
  /** The body, drawn once the profile has the traveller. */
  children: (traveler: ProfileDataDocuments) => ReactElement;
}

/** The frame of the profile's screens. The header stands outside the boundary: back works whatever fails below it. */
export function ProfileScreen(props: ProfileScreenProps) {
  const { customGoBack, screen, showsName = false, title, travelerId, view = screen } = props;
  const navigation = useNavigation<ProfileParams>();
  const { fullName } = useTraveler(travelerId);
  // Undefined until an `OptionsMenu` below offers something, and again once that one unmounts, so
  // the button does not outlive its form.
  const [menu, setMenu] = useState<OptionsMenuProps>();
  // For the screen AboutMe without a `view`, `idOf('textbase')` gives
  // `pro_elm_textbase_aboutmeview_testid`.
  const idOf = (part: string): string => `pro_elm_${part}_${view.toLowerCase()}view_testid`;

  // With no screen to go back to, the profile tabs are opened, so the button never leads nowhere.
  const handleCustomGoBack = (): void =>
    navigation.canGoBack() ? navigation.goBack() : navigation.navigate('ProfileTabs');

  const headerTitle = (
    <HeaderTitle
      title={title}
      isHeading={false}
      detail={showsName ? fullName : undefined}
      testID={idOf('textbase')}
    />
  );

  return (
    <Screen>
      <CustomHeader
        testID={idOf('customheader')}
        customGoBack={customGoBack ?? handleCustomGoBack}
        customHeaderTitle={{ component: headerTitle }}
        customRight={{ component: menu && <MenuButton {...menu} /> }}
      />
      <ProfileErrorBoundary screen={screen} testID={idOf('profileerrorboundary')}>
        <Screen testID={idOf('safearealayout')}>
          <HeaderMenu value={setMenu}>
            <Body {...props} />
          </HeaderMenu>
        </Screen>
      </ProfileErrorBoundary>
    </Screen>
  );
}

/**
 * A component of its own, so that an error thrown while `children` runs is raised below the
 * boundary and caught there.
 */
function Body({ children, travelerId }: ProfileScreenProps) {
  const { isCacheData, isLoading, refetch, traveler } = useTraveler(travelerId);
  // Comes before the loading check, so a reload does not replace a form that is being filled in.
  // `children` is called as a plain function: it should return an element and use no hooks, as
  // they would belong to `Body` and run only on some renders.
  if (traveler) return children(traveler);
  if (isLoading)
    return (
      <Padded>
        <RowsSkeleton />
      </Padded>
    );
  // If the profile was read but lacks this traveller, the companion is gone and no retry is
  // offered. If it was never read, the member can retry.
  return (
    <Padded>
      {isCacheData ? (
        <SectionNotLoaded text="ZQR_PROFILE_COMPANION_GONE" />
      ) : (
        <ScreenNotLoaded retry={refetch} />
      )}
    </Padded>
  );
}

/** Takes the place of a heading and its rows while the profile is on its way. */
export const RowsSkeleton = () => (
  <Rows aria-busy>
    <Skeleton width="60%" height={28} />
    {[0, 1, 2].map((row) => (
      <Skeleton key={row} width="100%" height={72} />
    ))}
  </Rows>
);

const Padded = styled.View`
  padding: ${HORIZONTAL_PADDING}px;
`;

const Rows = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
