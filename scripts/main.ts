import { constants } from 'node:os';
import { explain, Problem } from './lib/Problem';

/** Each is a file in commands/ that exports a function of its name. Only the one asked for is loaded. */
const COMMANDS = ['start', 'dev', 'test', 'check', 'bench', 'codegen', 'pictures', 'simulate'];

export async function main(name = '') {
  // Leaving through exit() lets the 'exit' listeners end whatever we started.
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.on(signal, () => process.exit(128 + constants.signals[signal]));
  }
  process.on('uncaughtException', giveUp);

  try {
    if (!COMMANDS.includes(name)) throw new Problem(`Choose one of these commands: ${COMMANDS.join(', ')}.`);
    await require(`./commands/${name}`)[name]();
  } catch (error) {
    giveUp(error);
  }
}

function giveUp(error: unknown) {
  console.error(`\n${explain(error)}`);
  process.exit(1);
}
