/** A colour as the renderer hands it over: alpha, red, green and blue in one number. */
export type Colour = number | string | null;

export interface Props {
  [name: string]: unknown;
  text?: string;
  placeholder?: string;
  accessibilityLabel?: string;
  testID?: string;
  role?: string;
  accessibilityState?: { disabled?: boolean };
  accessible?: boolean;
  focusable?: boolean;
  accessibilityElementsHidden?: boolean;
  importantForAccessibility?: string;
  editable?: boolean;
  maxLength?: number;
  multiline?: boolean;
  display?: string;
  opacity?: number;
  overflow?: string;
  pointerEvents?: string;
  position?: string;
  zIndex?: number;
  transform?: Record<string, unknown>[];
  activityState?: number;
  stackPresentation?: string;
}

/** What React knows of a view. */
export interface Fiber {
  memoizedProps: Record<string, unknown> | null;
  return: Fiber | null;
}

/** A view as the renderer has made it. It never changes: each change makes a new one with the same tag. */
export interface View {
  readonly tag: number;
  readonly kind: string;
  readonly props: Props;
  readonly fiber?: Fiber;
  readonly children: View[];
}

export const isLetters = ({ kind }: View): boolean => kind === 'RCTRawText';
export const isText = ({ kind }: View): boolean => kind === 'RCTText';
export const isField = ({ kind }: View): boolean => /TextInput/.test(kind);
export const isScrolled = ({ kind }: View): boolean => /ScrollView$/.test(kind);
/** Android's dialog and what an iPhone lays over its window: they stand above everything else. */
export const isWindow = ({ kind }: View): boolean => /^(RCTModalHostView|RNSFullWindowOverlay)$/.test(kind);
const isScreen = ({ kind }: View): boolean => /^RNS(Modal)?Screen$/.test(kind);

export const isPutAway = ({ props }: View): boolean => props.display === 'none' || props.activityState === 0;

/** The screens that lie on each other, the uppermost last. */
export const screensIn = (stack: View): View[] =>
  stack.children.filter((child) => isScreen(child) && !isPutAway(child));

/** The children that can be seen: of a stack of screens those from the last opaque one on. */
export function shownChildren({ children, kind }: View): View[] {
  const shown = children.filter((child) => !isPutAway(child));
  if (kind !== 'RNSScreenStack') return shown;
  const opaque = shown.findLastIndex(
    (child) => isScreen(child) && !/transparent/i.test(child.props.stackPresentation ?? ''),
  );
  return shown.slice(Math.max(0, opaque));
}

export function allIn(root: View): View[] {
  const found: View[] = [];
  const visit = (view: View): void => {
    found.push(view);
    shownChildren(view).forEach(visit);
  };
  visit(root);
  return found;
}

export const lettersOf = (view: View): string =>
  isLetters(view) ? (view.props.text ?? '') : view.children.map(lettersOf).join('');
