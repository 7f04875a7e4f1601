/** For the browser only: on phones a press reaches what the finger lies on, whatever moves meanwhile. */
export const afterPress = (run: () => void): void => run();
