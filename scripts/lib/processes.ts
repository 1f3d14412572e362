/*
 * Starts child processes from the workspace root and turns how they end into a plain result. A
 * started child stays in a shared set until its streams close, and whatever is left there gets
 * killed when this program exits. Waiting is separate from starting, so a caller can attach its
 * own listeners to the child before it asks for the outcome.
 */
import { type ChildProcess, type ChildProcessByStdio, spawn } from 'node:child_process';
import path from 'node:path';
import type { Readable } from 'node:stream';
import { stripVTControlCharacters } from 'node:util';
import { root } from './workspace';

/** Laid over our own environment; `undefined` removes a variable. */
export type Environment = Record<string, string | undefined>;
export type Outcome = { ok: boolean; output: string };

const running = new Set<ChildProcess>();

function endAll() {
  for (const child of running) child.kill();
}

/** With `reports`, the child can `process.send` to its 'message' event. */
export function startProcess(command: string, args: string[], env: Environment = {}, reports = false) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'pipe', 'pipe', ...(reports ? (['ipc'] as const) : [])],
  }) as ChildProcessByStdio<null, Readable, Readable>;
  // The listener is looked up by identity, so many children share one and the exit kills them all
  // in one pass.
  if (!process.listeners('exit').includes(endAll)) process.on('exit', endAll);
  running.add(child);
  child.on('close', () => running.delete(child));
  return child;
}

export function outcomeOf(child: ChildProcess) {
  return new Promise<Outcome>((resolve) => {
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.setEncoding('utf8').on('data', (text) => {
        output += text;
      });
    }
    // A command that cannot be started gives a failed outcome, not a rejection. A 'close' after it
    // changes nothing, as a promise settles once.
    child.on('error', (error) => resolve({ ok: false, output: error.message }));
    child.on('close', (code, signal) => {
      // A child ended by a signal has a null code, so it counts as failed, and this line tells
      // why.
      if (signal) output += `\nEnded by ${signal}.`;
      resolve({ ok: code === 0, output: stripVTControlCharacters(output).trim() });
    });
  });
}

const TOOL_PACKAGES = {
  biome: '@biomejs/biome',
  expo: 'expo',
  'graphql-codegen': '@graphql-codegen/cli',
  jest: 'jest',
  tsc: 'typescript',
};
type Tool = keyof typeof TOOL_PACKAGES;

/** Starts an installed tool on this very Node, with no shell or npx in between to swallow a signal. */
export function startTool(tool: Tool, args: string[], env?: Environment, reports?: boolean) {
  const folder = path.join(root, 'node_modules', TOOL_PACKAGES[tool]);
  const { bin } = require(path.join(folder, 'package.json'));
  // A package's `bin` is either one path or a map from command names to paths.
  const script = path.join(folder, typeof bin === 'string' ? bin : bin[tool]);
  return startProcess(process.execPath, [script, ...args], env, reports);
}

export const runTool = (tool: Tool, args: string[], env?: Environment) =>
  outcomeOf(startTool(tool, args, env));
