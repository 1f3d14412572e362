import { defaultFieldResolver, type GraphQLFieldResolver, type ResponsePath } from 'graphql';
import type { Context } from '../context';

/** Root fields by name: the value in the shape of the schema, or a function of the field's arguments. */
export type Answers = Record<string, unknown>;

type FieldResolver = GraphQLFieldResolver<unknown, Context>;

const answeredRoots = new WeakSet<ResponsePath>();

/**
 * Lets a test's own answer stand in for a resolver. The schema is shared, so the answers come with each
 * operation as its root value. Below an answer no resolver runs: it holds fields, not the world's records.
 */
export function withAnswers(resolve: FieldResolver): FieldResolver {
  return (parent, args, context, info) => {
    const { path, fieldName, rootValue } = info;
    if (!path.prev && Object.hasOwn(rootValue as Answers, fieldName)) answeredRoots.add(path);
    return (answeredRoots.has(rootOf(path)) ? defaultFieldResolver : resolve)(parent, args, context, info);
  };
}

function rootOf(path: ResponsePath): ResponsePath {
  return path.prev ? rootOf(path.prev) : path;
}
