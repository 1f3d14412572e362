import type { Page } from 'playwright-core';

type Range = { startOffset: number; endOffset: number; count: number };
export type Script = { url: string; functions: { ranges: Range[] }[] };

/** In characters of code: those that ran at all, and every time that one ran. */
export type Work = { code: number; steps: number };

/** Counts what the scripts of a page do. No clock is read, so a slow or busy machine counts the same. */
export async function countWork(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Profiler.enable');
  await devTools.send('Profiler.startPreciseCoverage', { callCount: true, detailed: true });
  return {
    /** The work since the last call. */
    take: async () => sumUp((await devTools.send('Profiler.takePreciseCoverage')).result),
  };
}

/** Ranges lie in one another, and a character counts as often as the innermost around it. */
export function sumUp(scripts: Script[]): Work {
  const work = { code: 0, steps: 0 };
  for (const { functions } of scripts.filter(({ url }) => url.startsWith('http'))) {
    const open: Range[] = [];
    let at = 0;
    const moveTo = (offset: number) => {
      const count = open.at(-1)?.count;
      if (count) {
        work.code += offset - at;
        work.steps += (offset - at) * count;
      }
      at = offset;
    };
    const closeUntil = (offset: number) => {
      for (let last = open.at(-1); last && last.endOffset <= offset; last = open.at(-1)) {
        moveTo(last.endOffset);
        open.pop();
      }
    };

    const ranges = functions.flatMap((each) => each.ranges);
    for (const range of ranges.sort((a, b) => a.startOffset - b.startOffset || b.endOffset - a.endOffset)) {
      closeUntil(range.startOffset);
      moveTo(range.startOffset);
      open.push(range);
    }
    closeUntil(Infinity);
  }
  return work;
}
