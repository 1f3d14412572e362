import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildASTSchema,
  concatAST,
  type GraphQLField,
  type GraphQLSchema,
  isObjectType,
  parse,
  Source,
} from 'graphql';
import type { Resolvers } from '../context';

/** Root fields by name: the value to answer, or a function of the field's arguments. */
export type Answers = Record<string, unknown>;

let schema: GraphQLSchema | undefined;
const unresolved: string[] = [];

/** Every file of schema/ with every file of resolvers/, put together once per process. */
export function loadSchema(): GraphQLSchema {
  schema ??= buildSchema();
  return schema;
}

export function rootFieldsWithoutResolver(): string[] {
  loadSchema();
  return unresolved;
}

function buildSchema(): GraphQLSchema {
  const documents = filesOf('schema', /\.graphql$/).map((file) =>
    parse(new Source(readFileSync(file, 'utf8'), file)),
  );
  const built = buildASTSchema(concatAST(documents));
  for (const file of filesOf('resolvers', /(?<!\.test)\.ts$/)) {
    const { resolvers } = require(file) as { resolvers?: Resolvers };
    if (!resolvers) throw new Error(`${file} does not export \`resolvers\`.`);
    attach(built, resolvers, file);
  }
  for (const type of [built.getQueryType(), built.getMutationType()]) {
    for (const field of Object.values(type?.getFields() ?? {})) makeOverridable(field);
  }
  return built;
}

/** The schema is shared, so a test's own answers come in with each operation, as its root value. */
function makeOverridable(field: GraphQLField<Answers, unknown>): void {
  const { name, resolve } = field;
  if (!resolve) unresolved.push(name);
  field.resolve = (answers, args, context, info) => {
    if (Object.hasOwn(answers, name)) {
      const answer = answers[name];
      return typeof answer === 'function' ? answer(args, context) : answer;
    }
    if (!resolve) throw new Error(`No resolver answers ${name}.`);
    return resolve(answers, args, context, info);
  };
}

function attach(built: GraphQLSchema, resolvers: Resolvers, file: string): void {
  for (const [typeName, fields] of Object.entries(resolvers)) {
    const type = built.getType(typeName);
    for (const [fieldName, resolve] of Object.entries(fields)) {
      const field = isObjectType(type) ? type.getFields()[fieldName] : undefined;
      if (!field) throw new Error(`${file} resolves ${typeName}.${fieldName}, which the schema lacks.`);
      if (field.resolve) throw new Error(`${file} resolves ${typeName}.${fieldName} a second time.`);
      field.resolve = resolve;
    }
  }
}

function filesOf(folder: string, pattern: RegExp): string[] {
  const directory = join(__dirname, '..', folder);
  return readdirSync(directory)
    .filter((name) => pattern.test(name))
    .sort()
    .map((name) => join(directory, name));
}
