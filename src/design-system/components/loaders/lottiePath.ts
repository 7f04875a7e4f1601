type Point = [x: number, y: number];

/** An outline as vector animations write it: corners, and from each the handles of the curves that meet there. */
interface LottiePath {
  c: boolean;
  v: Point[];
  i: Point[];
  o: Point[];
}

const points = (numbers: string): Point[] =>
  numbers
    .split(' ')
    .filter(Boolean)
    .map((pair) => {
      const [x = 0, y = 0] = pair.split(',').map(Number);
      return [x, y];
    });

/** Takes over an icon's outline: absolute M, L and C with points written "x,y". */
export function toLottiePath(outline: string): LottiePath {
  const path: LottiePath = { c: true, v: [], i: [], o: [] };
  for (const [, command, numbers = ''] of outline.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const [first = [0, 0], second = [0, 0], third = [0, 0]] = points(numbers);
    const corner: Point = command === 'C' ? third : first;
    const before = path.v.at(-1);
    if (command === 'C' && before) path.o[path.o.length - 1] = [first[0] - before[0], first[1] - before[1]];
    path.v.push(corner);
    path.i.push(command === 'C' ? [second[0] - corner[0], second[1] - corner[1]] : [0, 0]);
    path.o.push([0, 0]);
  }
  return path;
}
