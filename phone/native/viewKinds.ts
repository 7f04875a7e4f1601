/*
 * Decides whether a native view that the app asks for exists on the device's platform. The names
 * of React Native and library views are put together once, when the module loads, from shared and
 * platform lists. Views of Expo are instead checked against the modules read from its native
 * sources.
 */
import type { Device } from './session';

/** The native views of React Native and of the libraries. A view that is new to the app is looked up in its sources. */
const KINDS = {
  both: [
    ['RCT', ['View', 'Text', 'VirtualText', 'RawText', 'ImageView', 'ModalHostView']],
    ['RCT', ['ScrollView', 'ScrollContentView']],
    ['RNCSafeArea', ['Provider', 'View']],
    ['RNSScreen', ['', 'Container', 'ContentWrapper', 'Stack', 'StackHeaderConfig']],
    ['RNSVG', ['Circle', 'ClipPath', 'Defs', 'Ellipse', 'Group', 'Line', 'Mask', 'Path', 'Rect']],
    ['RNSVG', ['LinearGradient', 'RadialGradient']],
    ['', ['ClippingScrollViewDecoratorView', 'KeyboardControllerView', 'LottieAnimationView']],
    ['', ['MenuView', 'RNCWebView', 'RNGestureHandlerButton', 'RNGestureHandlerRootView']],
  ],
  android: [
    ['Android', ['HorizontalScrollView', 'HorizontalScrollContentView', 'ProgressBar']],
    ['Android', ['SwipeRefreshLayout', 'Switch', 'TextInput']],
    ['', ['RNSVGSvgViewAndroid']],
  ],
  ios: [
    ['RCT', ['ActivityIndicatorView', 'InputAccessoryView', 'RefreshControl', 'SafeAreaView', 'Switch']],
    ['RCT', ['SinglelineTextInputView', 'MultilineTextInputView']],
    ['RNS', ['FullWindowOverlay', 'ModalScreen', 'ScreenNavigationContainer', 'VGSvgView']],
  ],
} as const;

/**
 * Joins each prefix to each of its endings: `RCT` with `View` and `Text` gives `RCTView` and
 * `RCTText`. An empty ending leaves the prefix as a name of its own, as with `RNSScreen`.
 */
const kindsOf = (place: keyof typeof KINDS): string[] =>
  KINDS[place].flatMap(([start, ends]) => ends.map((end) => start + end));

export const viewKinds = {
  android: [...kindsOf('both'), ...kindsOf('android')],
  ios: [...kindsOf('both'), ...kindsOf('ios')],
};

export function isKnownView(kind: string, { expoModules, screen }: Device): boolean {
  // Takes the letters after the prefix up to the first other character, so
  // `ViewManagerAdapter_ExpoThing_Part` is looked up as `ExpoThing`. Only the module has to exist;
  // the rest of the name isn't checked.
  const ofExpo = /^ViewManagerAdapter_([a-zA-Z]+)/.exec(kind)?.[1];
  return ofExpo ? ofExpo in expoModules : viewKinds[screen.os].includes(kind);
}
