import { clubWordsOf } from './clubs';
import type { Random } from './Random';
import type { Team } from './State';
import { MENS_NAMES, MOTTOS, WOMENS_NAMES } from './words';

const WOMEN_IN_SQUAD = 4;

/**
 * Unique among all teams, since cups bring the countries together. No two clubs share a town while there is a free one,
 * and the neighbours, who may stand in one table with the new club, share as little else as can be.
 */
export function drawClubName(random: Random, country: string, all: Team[], neighbours: Team[]): string {
  const { towns, names } = clubWordsOf(country);
  const kinds = rarestFirst(random, names, neighbours);
  const choices = rarestFirst(random, towns, all).flatMap((town) => kinds.map((kind) => kind.replace('*', town)));
  const isTaken = (name: string) => all.some((team) => team.name === name);
  const free = choices.find((choice) => !isTaken(choice));
  if (free) return free;
  let number = 2;
  while (isTaken(`${choices[0]} ${number}`)) number++;
  return `${choices[0]} ${number}`;
}

/** The words that these teams' names repeat least come first, and chance decides among equals. */
function rarestFirst(random: Random, words: string[], teams: Team[]): string[] {
  const allNames = teams.map(({ name }) => ` ${name} `).join('');
  const repetition = (word: string) => {
    const stem = word.replace('*', '').trim();
    const uses = allNames.split(` ${stem} `).length - 1;
    // Nobody minds one more FC.
    return stem === stem.toUpperCase() ? uses : 10 * uses;
  };
  const repetitions = new Map(words.map((word) => [word, repetition(word)]));
  return random.shuffle(words).sort((a, b) => (repetitions.get(a) ?? 0) - (repetitions.get(b) ?? 0));
}

/** None that a neighbour has, with a cheer from home. */
export function drawMotto(random: Random, country: string, neighbours: Team[]): string {
  const mottos = random.shuffle(MOTTOS);
  const motto = mottos.find((each) => !neighbours.some(({ description }) => description.includes(each))) ?? mottos[0];
  return random.shuffle([motto, random.pick(clubWordsOf(country).cheers)]).join(' ');
}

/** First names, all different, and of no more men or women than there are portraits. */
export function drawSquad(random: Random, size: number): string[] {
  return random.shuffle([
    ...random.sample(WOMENS_NAMES, WOMEN_IN_SQUAD),
    ...random.sample(MENS_NAMES, size - WOMEN_IN_SQUAD),
  ]);
}
