import { GraphQLError } from 'graphql';
import type { User, World } from './data/types';

/** The endpoint that was asked. Canada is served by "us". */
export type Region = 'us' | 'au';

/** What every resolver is given. */
export interface Context {
  world: World;
  region: Region;
  /** Goes in front of the world's paths to make addresses; no trailing slash. */
  origin: string;
  now(): Date;
  /** The signed-in user, if any. */
  viewer: User | undefined;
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

/** A refusal meant for the user. Any other error that a resolver throws counts as a fault of the sandbox. */
export function refuse(message: string): never {
  throw new GraphQLError(message);
}

export function requireUser(context: Context): User {
  return context.viewer ?? refuse(UNAUTHENTICATED);
}
