import { AIRPORTS, FALLBACKS } from './airports';
import type { Shape } from './drawing';
import { between, chanceOf, pick, WIDTH } from './drawing';
import type { LandscapeKind } from './kinds';
import { KINDS } from './kinds';
import { stars } from './land';
import type { Light } from './lights';
import { LIGHTS } from './lights';

/** Where the colours of the sky stand, from its top down; the last one is that of the horizon. */
export const SKY_STOPS = [0, 0.45, 0.8] as const;

/** The light around the sun: how far it reaches in sizes of the sun, and how it fades. */
export const GLOW = {
  size: 5,
  stops: [
    [0.15, 0.7],
    [0.5, 0.2],
    [1, 0],
  ],
} as const;

/** A finished outline. */
export interface Outline {
  path: string;
  color: string;
  opacity?: number;
  line?: number;
}

interface Scene {
  light: Light;
  sun: readonly [x: number, y: number];
  outlines: readonly Outline[];
}

const channels = (color: string): number[] =>
  [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));

/** A colour on the way from one to another. */
function mix(from: string, to: string, share: number): string {
  const target = channels(to);
  const mixed = channels(from).map((value, index) => value + ((target[index] ?? 0) - value) * share);
  return `#${mixed.map((value) => Math.round(value).toString(16).padStart(2, '0')).join('')}`;
}

function inLight(
  { color, distance = 0, isLit = false, ...outline }: Shape,
  { depth, shade, sky }: Light,
): Outline {
  return { ...outline, color: isLit ? color : mix(mix(color, shade, depth), sky[2], distance) };
}

function draw(airport: string): Scene {
  const chance = chanceOf(airport);
  const name: LandscapeKind = AIRPORTS.get(airport) ?? pick(chance, FALLBACKS);
  const kind = KINDS[name];
  const light: Light = LIGHTS[pick(chance, kind.lights)];
  const isLeft = chance() < 0.5;
  const sunX = isLeft ? between(chance, 88, 128) : WIDTH - between(chance, 88, 128);
  const sun = [sunX, between(chance, 78, 96)] as const;
  const shapes = [...(light.hasStars ? [stars(chance)] : []), ...kind.draw(chance, sunX)];
  return { light, sun, outlines: shapes.map((shape) => inLight(shape, light)) };
}

const scenes = new Map<string, Scene>();

/** The landscape of an airport; the same one each time, and worked out only once. */
export function sceneOf(airport: string): Scene {
  const known = scenes.get(airport);
  if (known) return known;
  const scene = draw(airport);
  scenes.set(airport, scene);
  return scene;
}
