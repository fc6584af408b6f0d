import { Mesh } from '#engine/3d/Mesh';
import type { MeshBuilder } from '#engine/3d/MeshBuilder';
import { Color } from '#engine/math/Color';
import { dice } from '../dice';
import { addBand, BLOCKS, type Block, type Level, widthOf } from './ring';

const [RISE, TREAD] = [0.62, 0.95];
const AISLE = 0.4;
/** What the crowd's texture holds: so many rows, each so many metres long. */
const [CROWD_ROWS, CROWD_LENGTH] = [8, 14];
/** The boards' texture is this many times as long as high. */
const BOARDS_SHAPE = 1024 / 96;

/** Dimmed, so that the players stand out before them. */
const BOARD_LIGHT = '#d2cfdc';

const tier = ([out, y]: Level, rows: number): Level[] =>
  Array.from({ length: rows }, (_, row) => [out + row * TREAD, y + row * RISE]);

/** The foot of each row of seats. */
const ROWS = [...tier([3, 1.5], 9), ...tier([11, 8.5], 8)];
export const ROOF_EDGE: Level = [10.5, 14.6];

/** The floodlights are on the pitch: the higher a row, the deeper it sits in the night. */
const lightAt = (y: number): Color => Color.fromHex('#e6ebfa').lerp(Color.fromHex('#5869b0'), Math.min(y / 14, 1));

/** The cut through the building from the grass to the roof, each level with the colours of the face that ends there. */
const SHELL: readonly (readonly [...Level, from: string, to: string])[] = [
  [3, 1.4, '#0a1740', '#1d3c8c'],
  [3, 1.5, '#8fb8ff', '#8fb8ff'],
  [11.6, 1.5, '#0a1436', '#0a1436'],
  [11.6, 7.5, '#060d26', '#060d26'],
  [10.9, 7.5, '#0a1740', '#0a1740'],
  [10.9, 8.5, '#10265e', '#10265e'],
  [18.7, 8.5, '#0a1436', '#0a1436'],
  [18.7, 14.4, '#1d3c8c', '#0a1740'],
  [ROOF_EDGE[0], 14.1, '#0a1740', '#1d3c8c'],
  [ROOF_EDGE[0], 14.2, '#7fd0ff', '#7fd0ff'],
  [ROOF_EDGE[0], 15.2, '#1d3c8c', '#10265e'],
];

function addShell(builder: MeshBuilder, block: Block): void {
  let level: Level = [3, 0];
  for (const [out, y, from, to] of SHELL) {
    addBand(builder, block, level, [out, y], { colors: [from, to] });
    level = [out, y];
  }
  for (const [out, y] of ROWS) {
    const step = lightAt(y).lerp(Color.fromHex('#16306f'), 0.72);
    addBand(builder, block, [out + 0.05, y], [out + 0.05, y + RISE], { colors: [step.lerp(Color.BLACK, 0.3), step] });
    addBand(builder, block, [out + 0.05, y + RISE], [out + TREAD + 0.05, y + RISE], { colors: [step, '#0a1436'] });
  }
}

export const stands = new Mesh((builder) => {
  for (const block of BLOCKS) addShell(builder, block);
});

/** A strip of fans for each row, each from another place of the texture. */
export const crowd = new Mesh((builder) => {
  for (const [index, block] of BLOCKS.entries()) {
    for (const [out, y] of ROWS) {
      const [start, row] = [dice(index, y, 1), Math.floor(dice(index, y, 2) * CROWD_ROWS)];
      addBand(builder, block, [out, y], [out, y + RISE], {
        colors: [lightAt(y), lightAt(y)],
        texture: [start, row / CROWD_ROWS, start + widthOf(block, [out, y]) / CROWD_LENGTH, (row + 1) / CROWD_ROWS],
        inset: AISLE,
      });
    }
  }
});

/** Around the pitch, and along the front of the upper tier. Each block shows whole boards. */
export const boards = new Mesh((builder) => {
  for (const [out, y, height] of [
    [0, 0, 0.95],
    [10.8, 7.55, 0.9],
  ]) {
    let start = 0;
    for (const block of BLOCKS) {
      const end = start + Math.max(Math.round((2 * widthOf(block, [out, y])) / (height * BOARDS_SHAPE)), 1) / 2;
      addBand(builder, block, [out, y], [out, y + height], {
        colors: [BOARD_LIGHT, BOARD_LIGHT],
        texture: [start, 0, end, 1],
      });
      start = end;
    }
  }
});
