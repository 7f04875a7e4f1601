import { PRESSED_OPACITY } from '@/design-system/theme/looks';

/** The style of a pressable that fades while a finger is on it. */
export const showPress = ({ pressed }: { pressed: boolean }) => pressed && { opacity: PRESSED_OPACITY };
