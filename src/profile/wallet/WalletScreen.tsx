/*
 * Frames a wallet screen with a header, a title and an error boundary around the body. The
 * screen's name goes to the boundary and into the test ids, so it has to be a route of the
 * profile.
 */
import type { ReactElement } from 'react';
import type { Copy } from '@/core/copy/translate';
import { useNavigation } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { Screen } from '@/design-system/components/containers/Screen';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { ProfileErrorBoundary } from '@/member/ProfileErrorBoundary';
import type { ProfileDataParams } from '../routes';

interface WalletScreenProps {
  screen: keyof ProfileDataParams;
  title: Copy;
  /** Names the header in test ids. */
  component?: string;
  /**
   * A single element, so a screen with several parts has to wrap them itself.
   */
  children: ReactElement;
}

/** The frame of the screens of the saved cards, which do not wait for the rest of the profile. */
export function WalletScreen({ children, screen, component = screen, title }: WalletScreenProps) {
  const navigation = useNavigation<ProfileParams>();
  // PaymentMethodsList gives "pay_elm_safearealayout_paymentmethodslist_testid". The header and
  // title use component as the owner instead, which is the screen's name unless set.
  const idOf = (part: string, owner: string = screen): string =>
    `pay_elm_${part}_${owner.toLowerCase()}_testid`;
  // The header stays outside the boundary, so the way back survives an error in the body. With no
  // history to go back to, it leads to the profile's tabs.
  return (
    <Screen testID={idOf('safearealayout')}>
      <CustomHeader
        testID={idOf('customheader', component)}
        customGoBack={() =>
          navigation.canGoBack() ? navigation.goBack() : navigation.navigate('ProfileTabs')
        }
        customHeaderTitle={{ component: <HeaderTitle title={title} testID={idOf('textbase', component)} /> }}
      />
      <ProfileErrorBoundary screen={screen} testID={idOf('profileerrorboundary')}>
        {children}
      </ProfileErrorBoundary>
    </Screen>
  );
}
