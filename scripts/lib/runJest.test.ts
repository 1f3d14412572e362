/*
 * Runs real Jest processes on small throwaway test files and checks what comes back, both in the
 * result and through the progress calls made on the way. Each run gets its own configuration, so
 * the project's tests stay out of it.
 */
import { rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { runJest } from './runJest';
import { cacheFolder } from './workspace';

/**
 * Both tests share these mocks.
 */
const progress = { count: jest.fn(), fail: jest.fn(), end: jest.fn() };

/** Runs these files in place of the project's. */
async function run(folders: string[], files: Record<string, string>) {
  // The process id keeps test processes that run side by side out of each other's folder.
  const rootDir = cacheFolder(`other-tests-${process.pid}`);
  for (const [name, source] of Object.entries(files)) writeFileSync(path.join(rootDir, name), source);
  const config = JSON.stringify({ rootDir, testMatch: ['**/*.js'], transform: {} });
  const result = await runJest(folders, ['--config', config], progress);
  rmSync(rootDir, { recursive: true });
  return result;
}

const FAILING = {
  'joined.js': `
    describe('app/Greeting.test.tsx', () => {
      test('is kind', () => {});
      test.skip('is short', () => {});
    });
    describe('app/Price.test.tsx', () => {
      describe('a night', () => test('costs more', () => expect(2).toBe(3)));
    });`,
  'broken.js': `require('./missing');`,
};

test('a run tells each failure as it happens, and counts files that were joined', async () => {
  const result = await run([], FAILING);
  // One failure is the test that expects 3, the other is broken.js, which fails before it has any
  // test.
  expect(result).toMatchObject({ passed: 1, failed: 2, skipped: 1, note: '1 passed, 2 failed, 1 skipped' });
  expect(result.output).toContain('app/Price.test.tsx › a night › costs more');
  expect(result.output).toContain('Test suite failed to run');
  // Three are done though two were written, as joined.js stands for two. The total is 0 because no
  // folders were given.
  expect(progress.count).toHaveBeenLastCalledWith(3, 0, 2);
  expect(progress.fail).toHaveBeenCalledWith(
    expect.stringContaining('Expected: 3\nReceived: 2'),
    'app/Price.test.tsx a night › costs more',
  );
  expect(progress.fail).toHaveBeenCalledWith(
    expect.stringContaining("Cannot find module './missing'"),
    expect.stringMatching(/broken\.js:1$/),
  );
});

test('a run that leaves out test files has failed', async () => {
  // The total comes from the test files under scripts, but only good.js runs. The rest are
  // missing, which fails a run whose one test passed.
  const result = await run(['scripts'], { 'good.js': `test('is good', () => {});` });
  expect(result).toMatchObject({ passed: 1, failed: 1, output: expect.stringMatching(/never ran/) });
});
