import type pictures from '../../../textures/matchUI/pictures';

export const art = (name: keyof typeof pictures) => `textures/matchUI/${name}`;

/** Variant 0 stands for the player's team, variant 1 for the opponent. */
export const perTeam = (name: 'Panel' | 'Pointer' | 'Glow') => [art(`${name}MyTeam`), art(`${name}Opponent`)];
