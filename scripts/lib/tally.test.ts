import { tallyJest } from './tally';

const suite = (status: string, ...tests: string[]) => ({
  status,
  assertionResults: tests.map((test) => ({ status: test })),
});

test.each([
  ['a green run', [suite('passed', 'passed', 'passed')], true, [2, 0, 0]],
  ['each failed test', [suite('failed', 'failed', 'passed', 'failed')], false, [1, 2, 0]],
  ['a skipped test as neither', [suite('focused', 'passed', 'pending')], true, [1, 0, 1]],
  ['a suite that does not load', [suite('failed'), suite('failed', 'failed')], false, [0, 2, 0]],
  ['a run that fails after its tests passed', [suite('passed', 'passed')], false, [1, 1, 0]],
  ['a run without tests', [], true, [0, 1, 0]],
  ['a run that left no report', undefined, false, [0, 1, 0]],
])('counts %s', (_name, testResults, exitedWell, [passed, failed, skipped]) => {
  expect(tallyJest(testResults && { testResults }, exitedWell)).toEqual({ passed, failed, skipped });
});
