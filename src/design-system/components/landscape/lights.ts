/** What the hour does to a landscape. */
export interface Light {
  /** From the top of the sky to the horizon. */
  sky: readonly [string, string, string];
  /** Sun or moon. */
  disc: string;
  discSize: number;
  /** Colour that things are dipped in, and how deep. */
  shade: string;
  depth: number;
  hasStars?: boolean;
}

export const LIGHTS = {
  noon: {
    sky: ['#0f5fb4', '#4da3de', '#c6e9f3'],
    disc: '#fffbe6',
    discSize: 10,
    shade: '#0c4672',
    depth: 0.06,
  },
  morning: {
    sky: ['#3f7fc4', '#9cc6e6', '#ffe7c9'],
    disc: '#fff4d6',
    discSize: 12,
    shade: '#3a5f94',
    depth: 0.16,
  },
  gold: {
    sky: ['#2c5fb0', '#dba6ae', '#ffdf9f'],
    disc: '#fff3d0',
    discSize: 13,
    shade: '#6a3358',
    depth: 0.2,
  },
  sunset: {
    sky: ['#33246f', '#c45a86', '#ffb67c'],
    disc: '#ffe7c0',
    discSize: 14,
    shade: '#3a1c5c',
    depth: 0.42,
  },
  dusk: {
    sky: ['#10184f', '#563f9f', '#ff9c7a'],
    disc: '#ffe3c2',
    discSize: 12,
    shade: '#1b1f5e',
    depth: 0.6,
  },
  night: {
    sky: ['#060b30', '#142163', '#4253a3'],
    disc: '#f4efdc',
    discSize: 9,
    shade: '#0b1145',
    depth: 0.72,
    hasStars: true,
  },
  winter: {
    sky: ['#6f93bd', '#b9cfe2', '#f6eee6'],
    disc: '#ffffff',
    discSize: 11,
    shade: '#4f6d96',
    depth: 0.12,
  },
} as const satisfies Record<string, Light>;

export type LightName = keyof typeof LIGHTS;
