export type Tally = { passed: number; failed: number; skipped?: number };

/** The part of Jest's --json report that is counted. */
type JestReport = {
  testResults: { status: string; assertionResults: { status: string }[] }[];
};

export const sum = (tallies: Tally[]): Required<Tally> => ({
  passed: tallies.reduce((total, { passed }) => total + passed, 0),
  failed: tallies.reduce((total, { failed }) => total + failed, 0),
  skipped: tallies.reduce((total, { skipped = 0 }) => total + skipped, 0),
});

/** Each test is one. A suite, or a whole run, that fails with no test to blame is one failure. */
export function tallyJest(report: JestReport | undefined, exitedWell: boolean) {
  const total = sum(
    (report?.testResults ?? []).map(({ status, assertionResults: tests }) => {
      const passed = tests.filter((test) => test.status === 'passed').length;
      const failed = tests.filter((test) => test.status === 'failed').length;
      return {
        passed,
        failed: failed || (status === 'failed' ? 1 : 0),
        skipped: tests.length - passed - failed,
      };
    }),
  );
  const brokeDown = !exitedWell || total.passed === 0;
  return { ...total, failed: total.failed || (brokeDown ? 1 : 0) };
}
