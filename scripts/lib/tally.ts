export type Tally = { passed: number; failed: number; skipped?: number };

/** How the tests of a file ended, and Jest's account of it if it failed. */
export type JestFile = { tests: string[]; account?: string };

export const sum = (tallies: Tally[]): Required<Tally> => ({
  passed: tallies.reduce((total, { passed }) => total + passed, 0),
  failed: tallies.reduce((total, { failed }) => total + failed, 0),
  skipped: tallies.reduce((total, { skipped = 0 }) => total + skipped, 0),
});

/** Each test is one. A file, or a whole run, that fails with no test to blame is one failure. */
export function tallyJest(files: JestFile[], exitedWell: boolean) {
  const total = sum(
    files.map(({ tests, account }) => {
      const passed = tests.filter((status) => status === 'passed').length;
      const failed = tests.filter((status) => status === 'failed').length;
      return {
        passed,
        failed: failed || (account ? 1 : 0),
        skipped: tests.length - passed - failed,
      };
    }),
  );
  const brokeDown = !exitedWell || total.passed === 0;
  return { ...total, failed: total.failed || (brokeDown ? 1 : 0) };
}
