import type { PropsWithChildren } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CORNER_RADIUS } from '@/design-system/theme/looks';

export interface SeatButtonProps {
  code: string;
  label: string;
  isDisabled: boolean;
  /** Points within its row. */
  frame: { left: number; top: number; width: number; height: number };
  onPress: (code: string) => void;
}

/** Lies over the drawing of a seat: it takes the touch and is what a screen reader finds. */
export const SeatButton = ({ code, frame, isDisabled, label, onPress }: SeatButtonProps) => (
  <Pressable
    role="button"
    testID={`seat_${code}`}
    aria-label={label}
    disabled={isDisabled}
    onPress={() => onPress(code)}
    style={({ pressed }) => [styles.seat, frame, pressed && styles.pressed]}
  />
);

export interface SeatFloorProps {
  width: number;
  height: number;
  /** The seat at which a keyboard enters the cabin. */
  entry?: string;
}

/** What the blocks of a cabin stand on. */
export const SeatFloor = ({ children, height, width }: PropsWithChildren<SeatFloorProps>) => (
  <View style={{ width, height }}>{children}</View>
);

const styles = StyleSheet.create({
  seat: { position: 'absolute', borderRadius: CORNER_RADIUS },
  pressed: { backgroundColor: 'rgba(128, 128, 128, 0.3)' },
});
