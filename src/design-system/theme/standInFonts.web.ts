/** Shows the families in a plain sans serif of the device until their own files arrive: browsers would take Times. */
export function standInFonts(families: string[]): void {
  const style = document.createElement('style');
  style.textContent = families
    .map(
      (family) =>
        `@font-face { font-family: ${family}; src: local("Arial"), local("Roboto"), local("Liberation Sans"); }`,
    )
    .join('\n');
  // The last rule of a family wins, so these come before the real ones.
  document.head.prepend(style);
}
