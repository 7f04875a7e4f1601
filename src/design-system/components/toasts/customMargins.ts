import { Platform } from 'react-native';
import type { ToastRecord } from './toast';

/** From this version on Android draws apps under the status bar, so that their lower edge lies higher. */
const ANDROID_EDGE_TO_EDGE = 35;

/** The distances from the screen's edges that the toasts on show ask for. */
export function customMargins(toasts: ToastRecord[], topInset: number) {
  const margin = toasts.find((toast) => toast.customContainerMarginBottom)?.customContainerMarginBottom;
  const isEdgeToEdge = Platform.OS === 'android' && Number(Platform.Version) >= ANDROID_EDGE_TO_EDGE;
  return {
    customTop: toasts[0]?.customContainerMarginTop,
    customBottom: margin && margin + (isEdgeToEdge ? Math.max(topInset, 0) : 0),
  };
}
