/*
 * Puts together the app's outermost navigator: the tabs, four modal routes written out by hand,
 * then one lazily loaded route for each entry of `rootRoutes` and `galleryRoutes`. The store's
 * onboarding flag and the platform decide which route comes first. `guardScreen` is applied as the
 * layout around each screen, and `ModalRouter` is given to `SheetGround` outside the navigator, so
 * it does not depend on which route is open.
 */
import { asIs } from '@/core/copy/translate';
import type { StackOptions } from '@/core/navigation/createStack';
import { createStack } from '@/core/navigation/createStack';
import type { RootParams } from '@/core/navigation/params';
import { linesOf } from '@/core/navigation/registry';
import { ROOT_STACK_ID, RootStackScreens } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store/hooks';
import { guardScreen } from '@/design-system/components/errors/boundaries';
import { LazyScreen } from '@/design-system/components/screens/LazyScreen';
import { ModalWrapper, modalOptions } from '@/design-system/components/screens/ModalWrapper';
import { SheetGround } from '@/design-system/components/sheets/SheetGround';
import { isWeb } from '@/platform/device';
import { galleryRoutes } from '../gallery/galleryRoutes';
import { FullModalWrapper } from '../modals/FullModalWrapper';
import { ModalRouter } from '../modals/ModalRouter';
import { NewBottomSheetView } from '../modals/NewBottomSheetView';
import { AboveOfflineNotice } from '../notices/AboveOfflineNotice';
import { BottomTabNavigationView } from '../tabs/BottomTabNavigationView';
import { rootRoutes } from './rootRoutes';

const Stack = createStack<RootParams>();

const { BOTTOM_TABS, FULL_MODAL, MODAL, MODAL_FORM, MODAL_NEW_FEATURES, ONBOARDING_VIEW } = RootStackScreens;

const screenOptions: StackOptions = { headerShown: false, animation: 'slide_from_right' };
/**
 * `transparentModal` leaves the screen below visible behind the sheet. With the gesture off, a
 * swipe does not close it.
 */
const sheetOptions: StackOptions = {
  presentation: 'transparentModal',
  animation: 'fade',
  gestureEnabled: false,
};

/** The tabs, and every stack and modal that opens above them. */
export function RootStackScreen() {
  // On a phone with `onboarding` false the first route is `ONBOARDING_VIEW`; in a browser the same
  // value gives `BOTTOM_TABS`. The navigator uses the initial name only to set up its first state,
  // so a later change of the flag does not move anyone to the tabs by itself.
  const isOnboarded = useAppSelector((state) => state.profileSlice.onboarding);
  // A visitor of the page goes straight to it; the first-run screens belong to an app that was just installed.
  const initialRouteName = isOnboarded || isWeb ? BOTTOM_TABS : ONBOARDING_VIEW;

  // Route names must be unique across the fixed screens and both lists, since a navigator rejects
  // duplicates. `options` is spread after `title`, so an entry that sets its own title there
  // overrides the first. Gallery entries have no copy key, so their plain name goes through
  // `asIs`.
  return (
    <SheetGround sheets={<ModalRouter />}>
      <AboveOfflineNotice>
        <Stack.Navigator
          id={ROOT_STACK_ID}
          initialRouteName={initialRouteName}
          screenOptions={screenOptions}
          screenLayout={guardScreen}
        >
          <Stack.Screen name={BOTTOM_TABS} component={BottomTabNavigationView} />
          <Stack.Screen name={MODAL} component={ModalWrapper} options={modalOptions} />
          <Stack.Screen name={MODAL_FORM} component={ModalWrapper} options={modalOptions} />
          <Stack.Screen name={FULL_MODAL} component={FullModalWrapper} options={modalOptions} />
          <Stack.Screen name={MODAL_NEW_FEATURES} component={NewBottomSheetView} options={sheetOptions} />
          {linesOf(rootRoutes).map(([name, { title, load, options }]) => (
            <Stack.Screen key={name} name={name} options={{ title, ...options }}>
              {(props) => <LazyScreen load={load} props={props} />}
            </Stack.Screen>
          ))}
          {galleryRoutes.map(({ name, load }) => (
            <Stack.Screen key={name} name={name} options={{ title: asIs(name) }}>
              {(props) => <LazyScreen load={load} props={props} />}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </AboveOfflineNotice>
    </SheetGround>
  );
}
