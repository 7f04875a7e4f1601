import type { PropsWithChildren } from 'react';
import { FullWindowOverlay } from 'react-native-screens';

/** Lies above every screen: a modal covers all else that is drawn outside it. */
export const InFront = ({ children }: PropsWithChildren) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
);
