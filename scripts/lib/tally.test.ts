/*
 * Checks how Jest's file results and its exit add up to passed, failed and skipped counts, above
 * all where something failed without a failed test.
 */
import { tallyJest } from './tally';

/**
 * A failed file has an account, which makes it count as one failure even with no tests.
 */
const file = (status: string, ...tests: string[]) => ({ tests, account: status === 'failed' ? 'FAIL' : '' });

test.each([
  ['a green run', [file('passed', 'passed', 'passed')], true, [2, 0, 0]],
  ['each failed test', [file('failed', 'failed', 'passed', 'failed')], false, [1, 2, 0]],
  ['a skipped test as neither', [file('passed', 'passed', 'pending')], true, [1, 0, 1]],
  ['a file that does not load', [file('failed'), file('failed', 'failed')], false, [0, 2, 0]],
  ['a run that fails after its tests passed', [file('passed', 'passed')], false, [1, 1, 0]],
  ['a run without tests', [], true, [0, 1, 0]],
  ['a run that broke down before them', [], false, [0, 1, 0]],
])('counts %s', (_name, files, exitedWell, [passed, failed, skipped]) => {
  expect(tallyJest(files, exitedWell)).toEqual({ passed, failed, skipped });
});
