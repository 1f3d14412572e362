import type { Endpoint } from './data/countries';
import type { User } from './data/User';
import type { World } from './data/World';
import type { RequestHeaders } from './engine/Reply';

/** The endpoint that was asked. Canada is served by "us". */
export type Region = Endpoint;

/** What every resolver is given. */
export interface Context {
  world: World;
  region: Region;
  /** Goes in front of the world's paths to make addresses; no trailing slash. */
  origin: string;
  /** Of the request, with lower-case names. */
  headers: RequestHeaders;
  now(): Date;
  /** The signed-in user, if any. */
  viewer: User | undefined;
  /** Signs the user in at this endpoint and returns the access token. */
  openSession(user: User): string;
  /** Signs the user out everywhere. */
  closeSessions(user: User): void;
  /** The `auth` with which one realtime connection may subscribe to one channel. */
  signChannel(socketId: string, channel: string, channelData: string): string;
  /** Sends a realtime event, such as "message.created" on "private-chat.7". */
  publish(channel: string, event: string, data: unknown): void;
}

/** Declared as a method so that a resolver may name its own parent and argument types. */
type Resolver = { resolve(parent: unknown, args: unknown, context: Context): unknown }['resolve'];

/**
 * A file in resolvers/ exports one of these as `resolvers`: type name, then field name.
 * A member of a union is returned with its `__typename`.
 */
export type Resolvers = Record<string, Record<string, Resolver>>;

export const UNAUTHENTICATED = 'Unauthenticated.';

/** An error meant for the user. Any other that a resolver throws counts as a gap in the sandbox. */
export class Refusal extends Error {}

export function refuse(message: string): never {
  throw new Refusal(message);
}

/** Turns a refusal into an answer. */
export function attempt<Answer, Refused>(act: () => Answer, describe: (message: string) => Refused) {
  try {
    return act();
  } catch (error) {
    if (error instanceof Refusal) return describe(error.message);
    throw error;
  }
}

/** Turns a refusal into an answer of the mutation's own type. */
export const orRefusal = <Answer extends object>(status: string, act: () => Answer) =>
  attempt(act, (message) => ({ status, message }));

/** Turns a refusal into the other member of the mutation's union. */
export const orBaseError = <Answer extends object>(act: () => Answer) =>
  attempt(act, (message) => ({ __typename: 'BaseError', message }));

/** The same, where the union's other member is a `MutationResult`. */
export const orMutationResult = <Answer extends object>(act: () => Answer) =>
  attempt(act, (message) => ({ __typename: 'MutationResult', succeeded: false, message }));

/** The answer of a mutation that only tells whether it is done. */
export function succeeds(act: () => void): { succeeded: boolean; message?: string } {
  const run = () => {
    act();
    return { succeeded: true };
  };
  return attempt(run, (message) => ({ succeeded: false, message }));
}

export function requireUser(context: Context): User {
  return context.viewer ?? refuse(UNAUTHENTICATED);
}
