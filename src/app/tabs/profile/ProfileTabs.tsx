/*
 * Shows the member's account number under the tab's title, with a button that leads to the
 * settings. The number comes from the session token, and the screen keeps no state of its own.
 */
import type { ScreenProps } from '@/core/navigation/navigation';
import type { ProfileParams } from '@/core/navigation/params';
import { ProfileScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { GapView } from '@/design-system/components/layout/GapView';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useSessionToken } from '@/member/session/useSessionToken';

/** Where every login ends. */
export default function ProfileTabs({ navigation }: ScreenProps<ProfileParams, 'ProfileTabs'>) {
  // The number arrives already formatted and goes into the text as its `number` option. That line
  // is marked `isMasked` because it identifies the member; keep the mark on whatever shows the
  // number.
  const { accountFormated } = useSessionToken();
  return (
    <SafeAreaLayout>
      <GapView verticalSpacing={2}>
        <TextBase copyID="GLOBAL_BOTTOM_NAV_PROFILE" textType="largeTitle3" role="heading" />
        <TextBase
          isMasked
          copyID="ZQR_ACCOUNT_SETTINGS_NUMBER"
          copyIDOptions={{ number: accountFormated }}
          textType="body1"
          fontColor="TextSeconday"
        />
        <AppButton
          appearance="outline"
          copyID="ZQR_ACCOUNT_SETTINGS_TITLE"
          onPress={() => navigation.navigate(ProfileScreens.SettingsHub)}
        />
      </GapView>
    </SafeAreaLayout>
  );
}
