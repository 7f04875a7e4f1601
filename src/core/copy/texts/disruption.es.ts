import type { disruptionEn } from './disruption.en';

export const disruptionEs: Record<keyof typeof disruptionEn, string> = {};
