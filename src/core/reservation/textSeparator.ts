/** How the parts of a joined text are kept apart. */
export const TextSeparatorType = {
  NONE: 'NONE',
  DASH: 'DASH',
  COMMA: 'COMMA',
} as const;

export type TextSeparatorType = (typeof TextSeparatorType)[keyof typeof TextSeparatorType];
