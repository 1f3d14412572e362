/*
 * Derives a second schema that serves the same data under other type names and with more nulls.
 * The type definitions are rewritten first; then each object field gets the usual schema's
 * resolver, wrapped so that its value is thinned out. The usual schema must therefore have its
 * resolvers attached beforehand.
 */
import {
  buildASTSchema,
  type DocumentNode,
  defaultFieldResolver,
  type GraphQLFieldResolver,
  type GraphQLSchema,
  isCompositeType,
  isObjectType,
  isUnionType,
  Kind,
  visit,
} from 'graphql';
import type { Context } from '../../context';
import { isRecord } from '../Reply';
import { KEPT_NAMES, MAY_BE_MISSING, NOT_READ } from './otherServer';

type Resolver = GraphQLFieldResolver<unknown, Context>;

/** The same marketplace, told by the strictest server there may be: with other names, and no more than it must say. */
export function buildTerseSchema(types: DocumentNode, usual: GraphQLSchema): GraphQLSchema {
  const nameOf = renameTypesOf(usual);
  const terse = buildASTSchema(
    visit(types, {
      leave(node) {
        switch (node.kind) {
          case Kind.NAMED_TYPE:
          case Kind.OBJECT_TYPE_DEFINITION:
          case Kind.OBJECT_TYPE_EXTENSION:
          case Kind.UNION_TYPE_DEFINITION:
            // References and definitions go through the same function, so that they still match.
            return { ...node, name: { ...node.name, value: nameOf(node.name.value) } };
          case Kind.FIELD_DEFINITION:
            // Only the outer mark goes: `[Photo!]!` becomes `[Photo!]`. Arguments keep theirs.
            // Without this, the nulls put in by thinOut would be errors.
            return node.type.kind === Kind.NON_NULL_TYPE ? { ...node, type: node.type.type } : undefined;
        }
      },
    }),
  );
  for (const type of Object.values(usual.getTypeMap())) {
    const other = terse.getType(nameOf(type.name));
    // Types whose names begin with two underscores belong to GraphQL's introspection and keep
    // their own resolvers.
    if (!isObjectType(type) || !isObjectType(other) || type.name.startsWith('__')) continue;
    const fields = type.getFields();
    for (const field of Object.values(other.getFields()))
      field.resolve = thinOut(type.name, field.name, fields[field.name]?.resolve ?? defaultFieldResolver);
  }
  return terse;
}

function renameTypesOf(schema: GraphQLSchema): (name: string) => string {
  const types = Object.values(schema.getTypeMap());
  const members = types.filter(isUnionType).flatMap((union) => union.getTypes());
  // Members of unions keep their names, because queries pick them by name in fragments.
  const kept = new Set([...KEPT_NAMES, ...members.map(({ name }) => name)]);
  // Scalars, enums and inputs are not composite and stay as they are.
  return (name) => (isCompositeType(schema.getType(name)) && !kept.has(name) ? `Another${name}` : name);
}

function thinOut(typeName: string, fieldName: string, resolve: Resolver): Resolver {
  // Looked up under the usual type name, not the changed one.
  const isMissing = MAY_BE_MISSING[`${typeName}.${fieldName}`];
  const isUnread = typeName === 'Mutation' && Object.hasOwn(NOT_READ, fieldName);

  const thin = (value: unknown, parent: unknown) => {
    // A refusal keeps its own words, as the caller has to learn of it.
    if (isUnread && !isRefusal(value)) return sayOtherwise(value, NOT_READ[fieldName]);
    // Empty text and empty lists become null, while 0 and false stay.
    const isEmpty = value === '' || (Array.isArray(value) && value.length === 0);
    return isEmpty || isMissing?.(value, parent as Record<string, unknown>) ? null : value;
  };
  return (parent, args, context, info) => {
    // A promise is thinned once it settles; its rejection, or an error thrown at once, passes
    // through unchanged.
    const value = resolve(parent, args, context, info);
    return value instanceof Promise ? value.then((settled) => thin(settled, parent)) : thin(value, parent);
  };
}

const isRefusal = (answer: unknown) =>
  isRecord(answer) && typeof answer.status === 'string' && /FAILED|NOT_/.test(answer.status);

/**
 * For objects the replacement words are laid over the answer, so fields they don't name survive;
 * otherwise they take its place entirely.
 */
const sayOtherwise = (answer: unknown, words: unknown) =>
  isRecord(answer) && isRecord(words) ? { ...answer, ...words } : words;
