import type { Place } from './drawing';

/** Path text with each of its points moved. Outlines hold absolute commands with `x,y` points only (M L C Q Z). */
export function place(path: string, { scale = 1, turn = 0, move: [right, down] = [0, 0] }: Place): string {
  const [width, height] = typeof scale === 'number' ? [scale, scale] : scale;
  const angle = (turn * Math.PI) / 180;
  const cos = Math.cos(angle);
  const sin = Math.sin(angle);
  return path.replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, a: string, b: string) => {
    const x = Number(a) * width;
    const y = Number(b) * height;
    return `${round(x * cos - y * sin + right)},${round(x * sin + y * cos + down)}`;
  });
}

const round = (value: number) => Math.round(value * 1000) / 1000;
