import { inspect } from 'node:util';
import { writeLog } from './workspace';

/** A failure that we foresaw: its message says what happened and what to do. */
export class Problem extends Error {
  constructor(
    message: string,
    /** All that the failing tool said, for readers who cannot open a log file. */
    readonly output = '',
  ) {
    super(message);
  }
}

export function explain(error: unknown) {
  if (error instanceof Problem) return error.message;
  const summary = (error instanceof Error ? error.message : String(error)).split('\n')[0];
  try {
    return `Something unexpected went wrong: ${summary} (details in ${writeLog('error', inspect(error))}).`;
  } catch {
    return `Something unexpected went wrong: ${summary}`;
  }
}
