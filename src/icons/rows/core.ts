import { ink, tint } from '../drawing/drawing';
import type { IconRows } from '../registry/iconRow';

export const CoreIcons = {
  SystemControlsClose24: { size: [24, 24], parts: [{ path: 'M5,5L19,19', fill: tint(ink) }] },
} as const satisfies IconRows;
