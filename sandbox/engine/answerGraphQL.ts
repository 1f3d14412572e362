/*
 * Answers one GraphQL request, a single operation or a batch, with an HTTP reply. The body and
 * headers are checked first, then faults are met, the caller is authenticated, and the operations
 * run; last, a fault may still lose the finished answer. Bad input gives status 400 and a
 * whole-request fault its own status, while a refusal of one operation becomes an error within a
 * 200. Each operation is logged before it runs, and its entry is completed afterwards.
 */
import type { GraphQLSchema } from 'graphql';
import { type Context, type Region, UNAUTHENTICATED } from '../context';
import type { Faults } from './Faults';
import { type Reply, type RequestHeaders, reply } from './Reply';
import { type LoggedRequest, logRequest } from './requestLog';
import { type Operation, readOperation, runOperation } from './runOperation';
import type { Answers } from './withAnswers';

const MAX_BATCH = 10;

export interface Caller {
  region: Region;
  headers: RequestHeaders;
  /** How the caller reaches the sandbox, when not by the marketplace's own origin. */
  origin?: string;
}

export interface GraphQLRequest extends Caller {
  /** One operation or a list of them, parsed or as JSON text. */
  body: unknown;
}

interface Endpoint {
  faults: Faults;
  requests: LoggedRequest[];
  answers: Answers;
  schema: GraphQLSchema;
  authenticate(caller: Caller): { context: Context; renewedToken?: string };
}

export async function answerGraphQL(endpoint: Endpoint, request: GraphQLRequest): Promise<Reply> {
  const { region } = request;
  const headers = lowerCaseNames(request.headers);
  const log = ({ operationName, variables = {} }: Partial<Operation>, unanswerable?: string) =>
    logRequest(endpoint.requests, { operationName, variables, region, headers, unanswerable });
  const badRequest = (message: string, operation: Partial<Operation> = {}) => {
    log(operation, message);
    return reply(400, errorResult(message));
  };

  const body = parseIfText(request.body);
  const operations = (Array.isArray(body) ? body : [body]).map(readOperation);
  // `every` holds for an empty list, so that case needs its own check. One unreadable operation
  // refuses the whole batch.
  if (operations.length === 0 || !operations.every((operation) => operation !== undefined)) {
    return badRequest('The body must be JSON with a "query", or a list of such.');
  }
  if (operations.length > MAX_BATCH) return badRequest(`A batch holds at most ${MAX_BATCH} operations.`);
  const problem = findHeaderProblem(headers);
  if (problem) return badRequest(problem, operations[0]);

  // Logged before the faults, so that a request which is then stalled, cut or failed still shows
  // in the log.
  const logged = operations.map((operation) => ({ operation, entry: log(operation) }));
  // Stalls of a batch are waited out side by side. A cut rejects here, before anything has run.
  const failures = await Promise.all(
    operations.map(({ operationName }) => endpoint.faults.meet(operationName)),
  );
  // An HTTP failure of one operation answers for the whole batch, and none of it is carried out.
  const httpFailure = failures.find((failure) => failure?.status);
  if (httpFailure?.status)
    return reply(httpFailure.status, httpFailure.body ?? { message: httpFailure.message });

  const { context, renewedToken } = endpoint.authenticate({ ...request, headers });
  // Without the header the caller goes on as a guest; a header that leads to no viewer refuses
  // every operation.
  const tokenRefused = headers.authorization !== undefined && !context.viewer;
  const results: unknown[] = [];
  // One after the other, so that a later operation sees what an earlier one changed.
  for (const [index, { operation, entry }] of logged.entries()) {
    // An injected failure goes before the refused token. Either way the operation does not run,
    // but keeps its place among the results.
    const refusal = failures[index]?.message ?? (tokenRefused ? UNAUTHENTICATED : undefined);
    if (refusal !== undefined) {
      results.push(errorResult(refusal));
      continue;
    }
    const { result, unanswerable } = await runOperation(operation, { ...endpoint, context });
    // The entry is the very object in the log, so the reason shows up there.
    entry.unanswerable = unanswerable;
    // Through JSON, so that a caller in process gets just what one on the wire would.
    results.push(JSON.parse(JSON.stringify(result)));
  }
  // Asked only after everything has run: the caller loses the answer, but the changes stay made.
  const losses = await Promise.all(
    operations.map(({ operationName }) => endpoint.faults.losesAnswer(operationName)),
  );
  if (losses.includes(true)) return reply(504, { message: 'The answer was lost.' });
  return reply(
    200,
    Array.isArray(body) ? results : results[0],
    renewedToken ? { 'x-upgraded-auth-token': renewedToken } : {},
  );
}

function errorResult(message: string) {
  return { errors: [{ message }] };
}

function lowerCaseNames(headers: RequestHeaders): RequestHeaders {
  // Of two names that differ only in case, the later one wins.
  return Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]));
}

function parseIfText(body: unknown): unknown {
  try {
    return typeof body === 'string' ? JSON.parse(body) : body;
  } catch {
    return undefined;
  }
}

const REQUIRED = [
  { name: 'platform', pattern: /^(android|ios)$/, expected: '"android" or "ios"' },
  { name: 'app-version', pattern: /^\d+(\.\d+)+\S*$/, expected: 'a version such as 2.1.0' },
  { name: 'build-number', pattern: /^\d+$/, expected: 'a whole number' },
  { name: 'mode', pattern: /^(simple|ghost)$/, expected: '"simple" or "ghost"' },
];

const POSITION = [
  { name: 'x-geo-lat', limit: 90 },
  { name: 'x-geo-long', limit: 180 },
];

function findHeaderProblem(headers: RequestHeaders): string | undefined {
  for (const { name, pattern, expected } of REQUIRED) {
    // A missing header is tested as empty text, which none of the patterns accepts.
    if (!pattern.test(headers[name] ?? '')) return `The header "${name}" must be ${expected}.`;
  }
  for (const { name, limit } of POSITION) {
    const value = headers[name];
    if (value === undefined) continue;
    // Number('') is 0 and would pass, so empty text is ruled out first. Text that is no number
    // gives NaN, which fails the comparison.
    const inRange = value !== '' && Math.abs(Number(value)) <= limit;
    if (!inRange) return `The header "${name}" must be a number from -${limit} to ${limit}, or be left out.`;
  }
  return undefined;
}
