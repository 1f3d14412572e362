import path from 'node:path';
import type { Config } from '@jest/types';
import { Worker } from 'jest-worker';
import { filesAt } from '../../scripts/lib/workspace';

type Compiler = Worker & { compile(config: Config.ProjectConfig, file: string): Promise<string[]> };

/**
 * Fills Jest's cache before the first test. On a fresh clone each worker would otherwise compile nearly all of
 * the app for itself, at the same time as all others.
 */
export default async function compileAhead(
  { maxWorkers }: Config.GlobalConfig,
  config: Config.ProjectConfig,
) {
  if (!process.env.JOINED_TESTS) return;
  const project = config.displayName?.name ?? '';
  const tests = project === 'journeys' ? 'journeys' : path.join('.cache/suites', project);
  const compiler = new Worker(path.join(__dirname, 'compiler.js'), {
    exposedMethods: ['compile'],
    numWorkers: maxWorkers,
  }) as Compiler;

  const seen = new Set<string>();
  async function compile(file: string) {
    if (seen.has(file)) return;
    seen.add(file);
    const needed = await compiler.compile(config, file);
    await Promise.all(needed.map(compile));
  }
  const entries = [
    ...config.setupFiles,
    ...config.setupFilesAfterEnv,
    ...filesAt(path.join(config.rootDir, tests)),
    // Nothing imports these: the sandbox looks into their folder.
    ...filesAt(path.join(config.rootDir, 'sandbox/resolvers')).filter((file) => !file.endsWith('.test.ts')),
  ];
  await Promise.all(entries.map(compile));
  await compiler.end();
}
