import type { View } from '../native/view';
import { allIn, isField, isText, lettersOf, shownChildren } from '../native/view';
import type { Check } from './checks';

/** The name of a group tells what the controls in it belong to, for which a heading stands there as well. */
const GROUP = /^(\w*group|grid|list|listbox|table|tablist)$/;

/** As it is heard, without what only holds a line together. */
const spoken = (text = ''): string =>
  text
    .replace(/\u2060/g, '')
    .replace(/\u00a0/g, ' ')
    .toLowerCase();

/** Names that stand on plain views, and no text or control says the same: an iPhone never reads them. */
const unreadNames: Check = (display, { os }) => {
  if (os !== 'ios') return [];
  const isRead = (view: View): boolean => isText(view) || isField(view) || view.props.accessible === true;
  const read = display
    .roots()
    .flatMap(allIn)
    .filter(isRead)
    .map((view) => spoken(`${view.props.accessibilityLabel} ${lettersOf(view)}`))
    .join('\n');
  const namesIn = (view: View): string[] => {
    const { accessibilityElementsHidden, accessibilityLabel = '', role = '' } = view.props;
    if (accessibilityElementsHidden || isRead(view)) return [];
    const isLost = view.kind === 'RCTView' && !GROUP.test(role) && !read.includes(spoken(accessibilityLabel));
    return [...(isLost ? [accessibilityLabel] : []), ...shownChildren(view).flatMap(namesIn)];
  };
  return display
    .roots()
    .flatMap(namesIn)
    .map((name) => `a name that an iPhone never reads: "${name}"`);
};

/** A phone tells of news by no role. */
const silentNews: Check = (display) =>
  display
    .roots()
    .flatMap(allIn)
    .filter(({ props }) => /^(alert|status)$/.test(props.role ?? ''))
    .map((view) => `news that no phone tells, for want of a \`News\`: "${lettersOf(view)}"`);

export const unheard: Check = (display, screen) => [
  ...unreadNames(display, screen),
  ...silentNews(display, screen),
];
