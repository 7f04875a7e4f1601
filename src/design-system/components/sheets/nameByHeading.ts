let count = 0;

/** For the browser only: a dialog without a label is called what its first heading says. */
export function nameByHeading(dialog: HTMLElement): void {
  const heading = dialog.querySelector('[role=heading]');
  if (!heading || dialog.hasAttribute('aria-label')) return;
  count += 1;
  heading.id ||= `dialog-heading-${count}`;
  dialog.setAttribute('aria-labelledby', heading.id);
}
