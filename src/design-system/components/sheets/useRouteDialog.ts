/** Phones know by themselves that a route lies over the screen, and their way back closes it. */
export const useRouteDialog = (): object => ({});
