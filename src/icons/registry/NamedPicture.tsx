import { colourOf } from '../drawing/colourOf';
import { Picture } from '../drawing/Picture';
import type { IconRow } from './iconRow';

/** What a caller can say about a named icon; most heed only the colour, many nothing. */
export interface NamedPictureProps {
  color?: string;
  backgroundColor?: string;
  /** Heeded only by the rows with `resizes`; the others keep the size in their name. */
  width?: number;
  height?: number;
  testID?: string;
}

interface Props extends NamedPictureProps {
  row: IconRow | (() => IconRow);
  isDark: boolean;
}

export function NamedPicture({ row, isDark, color, backgroundColor, testID, ...asked }: Props) {
  const { size, viewBox, fill = 'none', parts, resizes } = made(row);
  const { width, height } = resizes ? asked : {};
  const inks = { isDark, given: { color, backgroundColor } };
  const canvas = {
    width: width ?? size[0],
    height: height ?? size[1],
    viewBox: viewBox ?? `0 0 ${size.join(' ')}`,
    fill: colourOf(fill, inks),
    testID,
  };
  return <Picture parts={parts} inks={inks} {...canvas} />;
}

const madeRows = new WeakMap<() => IconRow, IconRow>();

function made(row: IconRow | (() => IconRow)): IconRow {
  if (typeof row === 'object') return row;
  const once = madeRows.get(row) ?? row();
  madeRows.set(row, once);
  return once;
}
