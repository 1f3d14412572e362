/*
 * Lets tests and developers steer the sandbox over HTTP. `answerControl` looks the path up among
 * the `readings`, which answer a GET with state, and then among the `commands`, which take a POST
 * with a JSON object and change something. The small readers at the end check one field of the
 * body each and throw an `HttpError` with status 400 if it does not fit. Commands read their
 * fields through them before they change anything, so a refused request leaves the sandbox as it
 * was.
 */
import type { IncomingMessage } from 'node:http';
import { experiments, groupOf } from '../accounts/experiments';
import { featureFlags, flagDefault, flagNames, flagSetFor } from '../accounts/featureFlags';
import { passwordResetsOf } from '../accounts/passwordResets';
import { offerPopups, popupNames } from '../accounts/popups';
import { ledgerOf } from '../booking/ledger';
import { settleDue } from '../booking/settleDue';
import { demoUser } from '../data/lookups';
import { releasesOf } from '../data/releases';
import { type DemoRole, demoAccounts } from '../demoAccounts';
import type { FaultScope } from '../engine/Faults';
import { type Reply, reply } from '../engine/Reply';
import { cartMailsOf } from '../marketing/abandonedCarts';
import type { Marketplace } from '../marketplace';
import { MEGABYTE, parseRecord, readJsonText, requireMethod } from './exchange';
import { HttpError } from './HttpError';

interface Controlled {
  marketplace: Marketplace;
  setDown(down: boolean): void;
  reset(): void;
}

type Body = Record<string, unknown>;

/**
 * The longest delay that Node's timers take. Anything above it would fire almost at once.
 */
const LONGEST_TIMER = 2 ** 31 - 1;
const ROLES: DemoRole[] = ['guest', 'host'];
const GROUPS = experiments.flatMap(({ groups }) => groups);

const readings = new Map<string, (sandbox: Controlled) => unknown>([
  [
    '/cart-mails',
    ({ marketplace: { world, now } }) => {
      // What has fallen due by now is settled first, so that the list is up to date although
      // nothing else may have triggered it.
      settleDue(world, now());
      return cartMailsOf(world);
    },
  ],
  ['/demo', () => demoAccounts],
  ['/flags', readFlags],
  ['/groups', readGroups],
  [
    '/ledger',
    ({ marketplace: { world, now } }) => {
      settleDue(world, now());
      return ledgerOf(world);
    },
  ],
  ['/password-resets', ({ marketplace }) => [...passwordResetsOf(marketplace.world).values()]],
  ['/requests', ({ marketplace }) => marketplace.requests],
]);

/**
 * Optional fields reach the marketplace as undefined when they are left out. Paths must not repeat
 * one of the `readings`, since those are looked up first.
 */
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
  ['/cut', ({ marketplace }, body) => marketplace.faults.cut(scope(body))],
  [
    '/delay',
    ({ marketplace }, body) =>
      marketplace.faults.delay({ ...scope(body), ms: wholeNumber(body, 'ms', 0, LONGEST_TIMER) }),
  ],
  [
    '/lose',
    ({ marketplace }, body) => marketplace.faults.lose({ ...scope(body), hangUp: flag(body, 'hangUp') }),
  ],
  ['/unauthenticated', ({ marketplace }, body) => marketplace.faults.unauthenticated(scope(body))],
  ['/clear', ({ marketplace }) => marketplace.faults.clear()],
  ['/flag', setFlag],
  ['/group', ({ marketplace }, body) => marketplace.setGroup(oneOf(body, 'group', GROUPS), role(body))],
  ['/popups', setPopups],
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
  // The body is read only once the path and the method fit.
  const command = commands.get(path);
  if (!command) {
    throw new HttpError(404, `The switches are ${[...readings.keys(), ...commands.keys()].join(', ')}.`);
  }
  requireMethod(request, 'POST');
  // An empty body stands for `{}`, so that commands without fields, such as `/reset`, can be
  // posted bare.
  const body = parseRecord((await readJsonText(request, MEGABYTE)) || '{}');
  if (!body) throw new HttpError(400, 'The body must be a JSON object.');
  command(sandbox, body);
  return reply(200, { done: true });
}

function readFlags({ marketplace: { world } }: Controlled) {
  return flagNames.map((name) => {
    const everybody = flagDefault(world, name);
    // `??` and not `||`: a flag set to false for one user must win over a default of true.
    const valueFor = (role: DemoRole) => flagSetFor(world, name, demoUser(world, role).id) ?? everybody;
    const { description } = featureFlags[name];
    return { name, description, everybody, guest: valueFor('guest'), host: valueFor('host') };
  });
}

function readGroups({ marketplace: { world } }: Controlled) {
  return experiments.map((experiment) => {
    // Without a role, undefined takes the place of the user id, which gives the group for
    // everybody.
    const groupFor = (role?: DemoRole) => groupOf(world, experiment.groups, role && demoUser(world, role).id);
    return { ...experiment, everybody: groupFor(), guest: groupFor('guest'), host: groupFor('host') };
  });
}

function setFlag({ marketplace }: Controlled, body: Body): void {
  // `value` has to be a real boolean; the text "true" is refused.
  marketplace.setFlag(oneOf(body, 'name', flagNames), oneOf(body, 'value', [true, false]), role(body));
}

/** Makes exactly these due, as if they had never been seen. */
function setPopups({ marketplace: { world } }: Controlled, body: Body): void {
  const { names } = body;
  if (!Array.isArray(names)) throw new HttpError(400, '"names" must be a list.');
  // `oneOf` reads a field by its name, so each entry is wrapped in a small object, and an error
  // then speaks of "names". The whole list is checked before any popup is offered.
  const due = names.map((names) => oneOf({ names }, 'names', popupNames));
  const only = role(body);
  // Without a role, both demo users get the popups.
  for (const each of only ? [only] : ROLES) offerPopups(world, demoUser(world, each).id, due);
}

/** Without a label, the update on offer is withdrawn. */
function publishUpdate({ marketplace }: Controlled, body: Body): void {
  const label = text(body, 'label');
  // Read even if there is no label, so a field of the wrong type is refused then too.
  const details = {
    description: text(body, 'description'),
    mandatory: flag(body, 'mandatory'),
    damaged: flag(body, 'damaged'),
  };
  releasesOf(marketplace.world).update = label ? { label, ...details } : undefined;
}

function setAppVersion({ marketplace }: Controlled, body: Body): void {
  const releases = releasesOf(marketplace.world);
  // A field left out keeps its present value. Both are read before anything is assigned, so a bad
  // `daysDelay` does not leave a new `minimumVersion` behind.
  Object.assign(releases, {
    minimumVersion: text(body, 'minimumVersion') ?? releases.minimumVersion,
    daysDelay: wholeNumber(body, 'daysDelay', 0, 365) ?? releases.daysDelay,
  });
}

/**
 * `skip` may be 0 but `times` starts at 1. What is left out stays undefined.
 */
function scope(body: Body): FaultScope {
  return {
    operation: text(body, 'operation'),
    skip: wholeNumber(body, 'skip', 0, 1_000_000),
    times: wholeNumber(body, 'times', 1, 1_000_000),
  };
}

function role(body: Body): DemoRole | undefined {
  // Only a missing role is let through; null is refused like any unknown name.
  return body.role === undefined ? undefined : oneOf(body, 'role', ROLES);
}

function oneOf<Choice>(body: Body, name: string, choices: readonly Choice[]): Choice {
  const choice = choices.find((each) => each === body[name]);
  // Compared with undefined, as false is a valid choice for a flag's value.
  if (choice !== undefined) return choice;
  throw new HttpError(400, `"${name}" must be one of ${choices.join(', ')}.`);
}

function text(body: Body, name: string): string | undefined {
  const value = body[name];
  // Missing is allowed and null is not. The same goes for `flag` and `wholeNumber`.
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
  // Both ends are included: with 300 to 599, 599 passes, while 600, 404.5 and the text "404" are
  // refused.
  if (typeof value === 'number' && Number.isInteger(value) && value >= min && value <= max) return value;
  throw new HttpError(400, `"${name}" must be a whole number from ${min} to ${max}.`);
}
