import type { ButtonSize } from './buttonTypes';

type SizeTable = Record<ButtonSize, string>;

export const HeightSizes: SizeTable = { normal: '56px', small: '40px', mini: '32px' };

/** The padding at the left and the right of a button. */
export const PaddingButton: SizeTable = { normal: '16px', small: '14px', mini: '12px' };

export const FontSizes: SizeTable & { large: string } = {
  normal: '16px',
  small: '14px',
  mini: '12px',
  large: '18px',
};

/** The distance between a button's label and its icon. */
export const MarginText: SizeTable = { normal: '10px', small: '8px', mini: '6px' };

/** How large a button's icon is, in points. */
export const IconSizes: Record<ButtonSize, number> = { normal: 20, small: 20, mini: 16 };
