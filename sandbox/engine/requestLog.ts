import type { Region } from '../context';
import { isRecord, type RequestHeaders } from './Reply';

const MAX_ENTRIES = 1000;
const SECRET_NAME = /password|token|secret|verification_?code$/i;
const MASK = '***';

export interface LoggedRequest {
  operationName: string | undefined;
  region: Region;
  /** Secrets are masked. */
  variables: Record<string, unknown>;
  /** Lower-case names; `authorization` shows only that it was sent. */
  headers: RequestHeaders;
  /** Why the sandbox could not answer: a bad request or document, a missing or crashed resolver. */
  unanswerable?: string;
}

/** Returns the entry, so that the caller can add how it went. */
export function logRequest(log: LoggedRequest[], request: LoggedRequest): LoggedRequest {
  const { authorization, cookie: _cookie, ...headers } = request.headers;
  const entry = {
    ...request,
    variables: maskSecrets(request.variables),
    headers: authorization === undefined ? headers : { ...headers, authorization: `Bearer ${MASK}` },
  };
  // The evidence of a gap in the sandbox is the last to make room.
  if (log.length >= MAX_ENTRIES) {
    const oldestAnswered = log.findIndex((each) => !each.unanswerable);
    log.splice(Math.max(oldestAnswered, 0), 1);
  }
  log.push(entry);
  return entry;
}

/** What the sandbox could not answer, and why. */
export const findGaps = (log: LoggedRequest[]): string[] =>
  log.flatMap(({ operationName, unanswerable }) =>
    unanswerable ? `The sandbox could not answer ${operationName}: ${unanswerable}` : [],
  );

/** A message about a variable that does not fit quotes its whole value, passwords included. */
export function withoutQuotedValue(message: string): string {
  return message.replace(/got invalid value .*(?=; )/s, 'got an invalid value');
}

function maskSecrets(record: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(record).map(([name, value]) => [
      name,
      value && SECRET_NAME.test(name) ? MASK : mask(value),
    ]),
  );
}

function mask(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(mask);
  return isRecord(value) ? maskSecrets(value) : value;
}
