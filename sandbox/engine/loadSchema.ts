/*
 * Builds the executable schemas from the files on disk and keeps them for the life of the process.
 * The usual schema comes first: type files are parsed and joined, then resolver files attach their
 * functions. The terse one is derived from it and takes over its resolvers.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildASTSchema, concatAST, type GraphQLSchema, isObjectType, parse, Source } from 'graphql';
import type { Resolvers } from '../context';
import { buildTerseSchema } from './terse/buildTerseSchema';
import { withAnswers } from './withAnswers';

let schema: GraphQLSchema | undefined;
let terseSchema: GraphQLSchema | undefined;
/**
 * Filled while the usual schema is built, which is why rootFieldsWithoutResolver loads that first.
 */
const unresolved: string[] = [];

/** Every file of schema/ with every file of resolvers/, put together once per process. */
export function loadSchema(): GraphQLSchema {
  schema ??= buildSchema();
  return schema;
}

/** The same as the terse marketplace tells it. */
export function loadTerseSchema(): GraphQLSchema {
  terseSchema ??= buildTerseSchema(readTypes(), loadSchema());
  return terseSchema;
}

export function rootFieldsWithoutResolver(): string[] {
  loadSchema();
  return unresolved;
}

const readTypes = () =>
  concatAST(
    filesOf('schema', /\.graphql$/).map((file) => parse(new Source(readFileSync(file, 'utf8'), file))),
  );

function buildSchema(): GraphQLSchema {
  const built = buildASTSchema(readTypes());
  // The lookbehind leaves out test files, which would otherwise be loaded as resolvers.
  for (const file of filesOf('resolvers', /(?<!\.test)\.ts$/)) {
    const { resolvers } = require(file) as { resolvers?: Resolvers };
    if (!resolvers) throw new Error(`${file} does not export \`resolvers\`.`);
    attach(built, resolvers, file);
  }
  for (const type of [built.getQueryType(), built.getMutationType()]) {
    for (const field of Object.values(type?.getFields() ?? {})) {
      if (field.resolve) continue;
      unresolved.push(field.name);
      // Without this, graphql's default resolver could answer null and hide the gap. Now the field
      // fails by name, but only when asked for.
      field.resolve = withAnswers(() => {
        throw new Error(`No resolver answers ${field.name}.`);
      });
    }
  }
  return built;
}

function attach(built: GraphQLSchema, resolvers: Resolvers, file: string): void {
  for (const [typeName, fields] of Object.entries(resolvers)) {
    const type = built.getType(typeName);
    for (const [fieldName, resolve] of Object.entries(fields)) {
      const field = isObjectType(type) ? type.getFields()[fieldName] : undefined;
      // A misspelt type or field stops the build instead of leaving a resolver that never runs.
      if (!field) throw new Error(`${file} resolves ${typeName}.${fieldName}, which the schema lacks.`);
      // Fields start without a resolver, so one found here came from an earlier entry; neither
      // silently replaces the other.
      if (field.resolve) throw new Error(`${file} resolves ${typeName}.${fieldName} a second time.`);
      field.resolve = withAnswers(resolve);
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
