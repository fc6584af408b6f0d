import { BaseSequencer, type TestSpecification } from 'vitest/node';

/** Those that play at the pace of the game. */
const LONGEST = ['newcomer', 'webkit', 'penalty'];

/** Begins with the longest tests, so that none of them is left to run alone at the end. */
export class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const isLong = ({ moduleId }: TestSpecification) =>
      LONGEST.some((name) => moduleId.endsWith(`/browser/${name}.test.ts`));
    const sorted = await super.sort(files);
    return [...sorted.filter(isLong), ...sorted.filter((file) => !isLong(file))];
  }
}
