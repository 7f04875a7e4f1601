/** Kinds of component with the short forms that the test automation and the session replay know them by. */
const KINDS = {
  BUTTON: { automated: 'btn', unique: 'btn' },
  CARD: { automated: 'card', unique: 'card' },
  CHECKBOX: { automated: 'chk', unique: 'chk' },
  DROPDOWN: { automated: 'drpDwn', unique: 'drpdwn' },
  ICON: { automated: 'ccn', unique: 'icn' },
  IMAGE: { automated: 'img', unique: 'img' },
  INPUT: { automated: 'inpt', unique: 'in' },
  LABEL: { automated: 'lbl', unique: 'lbl' },
  LINK: { automated: 'lnk', unique: 'lnkr' },
  MODAL: { automated: 'mdl', unique: 'modal' },
  PANEL: { automated: 'pnl', unique: 'pnl' },
  PROGRESS_BAR: { automated: 'prgrs', unique: 'prgrs' },
  RADIO: { automated: 'rdo', unique: 'rdo' },
  SCROLL_VIEW: { automated: 'scrlVw', unique: 'scrl' },
  SLIDER: { automated: 'scrl', unique: 'sldr' },
  SWITCH: { automated: 'swtch', unique: 'swch' },
  TAB: { automated: 'tab', unique: 'tab' },
  TEXT: { automated: 'txt', unique: undefined },
} as const;

export type ComponentKind = keyof typeof KINDS;

/** Kinds may come from outside the types, as part of a text. */
const formOf = (kind: string, form: 'automated' | 'unique'): string | undefined =>
  Object.hasOwn(KINDS, kind) ? KINDS[kind as ComponentKind][form] : undefined;

/** The id by which the test automation finds a component: "home_btn_close_TestID". */
export function generateAutomatedID(screen: string, kind: ComponentKind, name: string): string {
  const form = formOf(kind, 'automated');
  if (!form) throw new Error(`Invalid component type for generateAutomatedID: ${kind}`);
  return `${screen}_${form}_${name}_TestID`;
}

/** The id by which the session replay names an element: "zqr_btn_close". */
export function generateUniqueID(kind: Exclude<ComponentKind, 'TEXT'>, name: string, prefix = 'zqr'): string {
  const form = formOf(kind, 'unique');
  if (!form) throw new Error('Invalid component type');
  return `${prefix}_${form}_${name}`;
}

/** The id of an element that comes in several kinds: prefix, the kind in small letters, suffix. */
export const buildDynamicID = (text: string | null | undefined, suffix: string, prefix: string): string =>
  `${prefix}${text?.toLowerCase() ?? ''}${suffix}`;
