import type { ButtonSize } from './buttonTypes';

type SizeTable = Record<ButtonSize, string>;

export const HeightSizes: SizeTable = { normal: '56px', small: '40px', mini: '32px' };

/** On the left and on the right. */
export const PaddingButton: SizeTable = { normal: '16px', small: '14px', mini: '12px' };

export const FontSizes: SizeTable & { large: string } = {
  normal: '16px',
  small: '14px',
  mini: '12px',
  large: '18px',
};

/** Between the label and an icon. */
export const MarginText: SizeTable = { normal: '10px', small: '8px', mini: '6px' };

/** In points. */
export const IconSizes: Record<ButtonSize, number> = { normal: 20, small: 20, mini: 16 };
