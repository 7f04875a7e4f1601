/** Does nothing: phones know that a route lies over the screen, and their way back closes it. */
export const useRouteDialog = (): object => ({});
