/** A browser has no home screen to draw on. */
export const WidgetManager = {
  update: async (_data: object | null): Promise<void> => undefined,
  reset: async (): Promise<void> => undefined,
};
