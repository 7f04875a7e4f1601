import type { Place } from './drawing';

/** Path text with each of its points moved. Outlines hold `x,y` points only, so no H, V or A. */
export function place(path: string, { scale = 1, turn = 0, move = [0, 0] }: Place): string {
  const [width, height] = typeof scale === 'number' ? [scale, scale] : scale;
  const angle = (turn * Math.PI) / 180;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  let isStep = false;
  return path.replace(/([a-z]?)(-?[\d.]+),(-?[\d.]+)/gi, (_, command: string, a: string, b: string) => {
    // A small letter counts its points from where the line stands, which has been moved already.
    if (command) isStep = command > 'Z';
    const x = Number(a) * width;
    const y = Number(b) * height;
    const [right, down] = isStep ? [0, 0] : move;
    return `${command}${round(x * cos - y * sin + right)},${round(x * sin + y * cos + down)}`;
  });
}

const round = (value: number) => Math.round(value * 1000) / 1000;
