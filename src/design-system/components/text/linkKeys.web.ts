/** Lets a link within a text be reached and pressed by keyboard. */
export const linkKeys = (press: () => void): object => ({
  tabIndex: 0,
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key === 'Enter') press();
  },
});
