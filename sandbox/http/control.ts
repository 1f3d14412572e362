import type { IncomingMessage } from 'node:http';
import { passwordResetsOf } from '../accounts/passwordResets';
import { releasesOf } from '../data/releases';
import { demoAccounts } from '../demoAccounts';
import type { FaultScope } from '../engine/Faults';
import { type Reply, reply } from '../engine/Reply';
import type { Marketplace } from '../marketplace';
import { MEGABYTE, parseRecord, readJsonText, requireMethod } from './exchange';
import { HttpError } from './HttpError';

export interface Controlled {
  marketplace: Marketplace;
  setDown(down: boolean): void;
  reset(): void;
}

type Body = Record<string, unknown>;

const LONGEST_TIMER = 2 ** 31 - 1;

const readings = new Map<string, (sandbox: Controlled) => unknown>([
  ['/demo', () => demoAccounts],
  ['/password-resets', ({ marketplace }) => [...passwordResetsOf(marketplace.world).values()]],
  ['/requests', ({ marketplace }) => marketplace.requests],
]);

const commands = new Map<string, (sandbox: Controlled, body: Body) => void>([
  [
    '/fail',
    ({ marketplace }, body) =>
      marketplace.faults.fail({
        ...scope(body),
        message: text(body, 'message'),
        status: wholeNumber(body, 'status', 300, 599),
        body: body.body,
      }),
  ],
  [
    '/stall',
    ({ marketplace }, body) =>
      marketplace.faults.stall({ ...scope(body), ms: wholeNumber(body, 'ms', 0, LONGEST_TIMER) }),
  ],
  ['/unauthenticated', ({ marketplace }, body) => marketplace.faults.unauthenticated(scope(body))],
  ['/clear', ({ marketplace }) => marketplace.faults.clear()],
  ['/update', publishUpdate],
  ['/app-version', setAppVersion],
  ['/down', (sandbox) => sandbox.setDown(true)],
  ['/up', (sandbox) => sandbox.setDown(false)],
  ['/reset', (sandbox) => sandbox.reset()],
]);

export async function answerControl(
  sandbox: Controlled,
  request: IncomingMessage,
  path: string,
): Promise<Reply> {
  const read = readings.get(path);
  if (read) {
    requireMethod(request, 'GET');
    return reply(200, read(sandbox));
  }
  const command = commands.get(path);
  if (!command) {
    throw new HttpError(404, `The switches are ${[...readings.keys(), ...commands.keys()].join(', ')}.`);
  }
  requireMethod(request, 'POST');
  const body = parseRecord((await readJsonText(request, MEGABYTE)) || '{}');
  if (!body) throw new HttpError(400, 'The body must be a JSON object.');
  command(sandbox, body);
  return reply(200, { done: true });
}

/** Without a label, the update on offer is withdrawn. */
function publishUpdate({ marketplace }: Controlled, body: Body): void {
  const label = text(body, 'label');
  const details = {
    description: text(body, 'description'),
    mandatory: flag(body, 'mandatory'),
    damaged: flag(body, 'damaged'),
  };
  releasesOf(marketplace.world).update = label ? { label, ...details } : undefined;
}

function setAppVersion({ marketplace }: Controlled, body: Body): void {
  const releases = releasesOf(marketplace.world);
  Object.assign(releases, {
    minimumVersion: text(body, 'minimumVersion') ?? releases.minimumVersion,
    daysDelay: wholeNumber(body, 'daysDelay', 0, 365) ?? releases.daysDelay,
  });
}

function scope(body: Body): FaultScope {
  return { operation: text(body, 'operation'), times: wholeNumber(body, 'times', 1, 1_000_000) };
}

function text(body: Body, name: string): string | undefined {
  const value = body[name];
  if (value === undefined || typeof value === 'string') return value;
  throw new HttpError(400, `"${name}" must be text.`);
}

function flag(body: Body, name: string): boolean | undefined {
  const value = body[name];
  if (value === undefined || typeof value === 'boolean') return value;
  throw new HttpError(400, `"${name}" must be true or false.`);
}

function wholeNumber(body: Body, name: string, min: number, max: number): number | undefined {
  const value = body[name];
  if (value === undefined) return undefined;
  if (typeof value === 'number' && Number.isInteger(value) && value >= min && value <= max) return value;
  throw new HttpError(400, `"${name}" must be a whole number from ${min} to ${max}.`);
}
