/** A browser has no home screen to draw on. */
export const showOnFlightWidget = async (_data: object | null): Promise<void> => undefined;
