/** Enlarges the page's text as the browser's own setting would. */
export const setTextSize: ((scale: number) => void) | undefined = (scale) => {
  document.documentElement.style.fontSize = `${scale * 100}%`;
  // The app reads the text size again whenever the window changes.
  (window.visualViewport ?? window).dispatchEvent(new Event('resize'));
};
