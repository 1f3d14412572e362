import { rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { runJest } from './runJest';
import { cacheFolder } from './workspace';

const FILES = {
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
  const rootDir = cacheFolder(`failing-tests-${process.pid}`);
  for (const [name, source] of Object.entries(FILES)) writeFileSync(path.join(rootDir, name), source);
  const progress = { count: jest.fn(), fail: jest.fn(), end: jest.fn() };
  const config = JSON.stringify({ rootDir, testMatch: ['**/*.js'], transform: {} });
  const result = await runJest([], ['--config', config], progress);
  rmSync(rootDir, { recursive: true });

  expect(result).toMatchObject({ passed: 1, failed: 2, skipped: 1, note: '1 passed, 2 failed, 1 skipped' });
  expect(result.output).toContain('app/Price.test.tsx › a night › costs more');
  expect(result.output).toContain('Test suite failed to run');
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
