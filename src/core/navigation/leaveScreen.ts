import type { Navigation } from './navigation';
import { ROOT_STACK_ID, RootStackScreens } from './routes';

/** After a link from outside or a reload nothing lies behind the screen: the tabs take its place then. */
function openTabs(navigation: Navigation): void {
  const root = navigation.getParent(ROOT_STACK_ID);
  const state = root?.getState();
  if (!state || state.routes[state.index]?.name === RootStackScreens.BOTTOM_TABS) return;
  root?.reset({ index: 0, routes: [{ name: RootStackScreens.BOTTOM_TABS }] });
}

/** Goes back one screen, wherever the traveller came from. */
export function goBack(navigation: Navigation): void {
  if (navigation.canGoBack()) navigation.goBack();
  else openTabs(navigation);
}

/** Closes the screen that lies on top of its stack. */
export function closeScreen(navigation: Navigation): void {
  if (navigation.canGoBack()) navigation.pop();
  else openTabs(navigation);
}
