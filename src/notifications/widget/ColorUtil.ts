interface Rgb {
  r: number;
  g: number;
  b: number;
}

const componentToHex = (channel: number): string => Math.round(channel).toString(16).padStart(2, '0');

export const ColorUtil = {
  /** Null for anything but six hex digits. */
  hexToRgb(text: string): Rgb | null {
    const digits = /^#?([\da-f]{6})$/i.exec(text)?.[1];
    if (!digits) return null;
    const at = (start: number): number => Number.parseInt(digits.slice(start, start + 2), 16);
    return { r: at(0), g: at(2), b: at(4) };
  },
  componentToHex,
  rgbToHex: ({ r, g, b }: Rgb): string => `#${[r, g, b].map(componentToHex).join('')}`,
  /** The colour beneath a veil of the grey `target`. */
  opacityRGB({ r, g, b }: Rgb, alpha: number, target: number): Rgb {
    const mix = (channel: number): number => target * alpha + channel * (1 - alpha);
    return { r: mix(r), g: mix(g), b: mix(b) };
  },
};
