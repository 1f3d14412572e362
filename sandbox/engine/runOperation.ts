/*
 * Reads an operation from a request, runs it against a schema, and sorts its errors into intended
 * ones and gaps. Parsing and validation come before execution, and their errors are returned as a
 * result, not thrown. The result keeps all errors; `unanswerable` joins the messages of the gaps
 * alone.
 */
import {
  type DocumentNode,
  type ExecutionResult,
  execute,
  GraphQLError,
  type GraphQLSchema,
  Kind,
  parse,
  validate,
} from 'graphql';
import { type Context, Refusal } from '../context';
import { isRecord } from './Reply';
import { withoutQuotedValue } from './requestLog';
import type { Answers } from './withAnswers';

export interface Operation {
  query: string;
  operationName: string | undefined;
  variables: Record<string, unknown>;
}

export function readOperation(value: unknown): Operation | undefined {
  if (!isRecord(value) || typeof value.query !== 'string') return undefined;
  // Without a name of its own, the operation takes the first one in its text: `query Home { ... }`
  // gives Home. Variables that are not an object count as none.
  const { query, operationName, variables } = value;
  return {
    query,
    operationName:
      typeof operationName === 'string' ? operationName : /^\s*(?:query|mutation)\s+(\w+)/m.exec(query)?.[1],
    variables: isRecord(variables) ? variables : {},
  };
}

interface Run {
  schema: GraphQLSchema;
  context: Context;
  answers: Answers;
}

export async function runOperation(
  operation: Operation,
  run: Run,
): Promise<{ result: ExecutionResult; unanswerable?: string }> {
  const result = await resultOf(operation, run);
  const gaps = result.errors?.filter((error) => !isMeant(error, run.answers)) ?? [];
  return {
    result,
    unanswerable: gaps.map(({ message }) => withoutQuotedValue(message)).join(' ') || undefined,
  };
}

async function resultOf(operation: Operation, { schema, context, answers }: Run): Promise<ExecutionResult> {
  const document = readDocument(operation.query, schema);
  if ('errors' in document) return document;
  return execute({
    schema,
    document,
    operationName: operation.operationName,
    variableValues: operation.variables,
    rootValue: answers,
    contextValue: context,
  });
}

/** The app sends the same few hundred texts again and again. */
const soundDocuments = new WeakMap<GraphQLSchema, Map<string, DocumentNode>>();

function readDocument(
  query: string,
  schema: GraphQLSchema,
): DocumentNode | { errors: readonly GraphQLError[] } {
  // Kept per schema, because a text that is valid for one may name types that another lacks.
  const sound = soundDocuments.get(schema) ?? new Map<string, DocumentNode>();
  soundDocuments.set(schema, sound);
  const known = sound.get(query);
  if (known) return known;
  let document: DocumentNode;
  try {
    document = parse(query);
  } catch (error) {
    // Bad syntax is the caller's error and becomes part of the result; anything else is passed on.
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
  const errors = validate(schema, document);
  if (errors.length > 0) return { errors };
  // Only documents that passed validation are kept, so a faulty one is checked again each time.
  sound.set(query, document);
  return document;
}

/** A resolver's refusal, or an error that a test's own answer threw. */
function isMeant({ path, nodes, originalError }: GraphQLError, answers: Answers): boolean {
  // Errors of syntax, validation or variables arise before any field is resolved and have no path,
  // so they count as gaps.
  if (!path) return false;
  if (originalError instanceof Refusal) return true;
  const node = nodes?.[0];
  // The field's real name is compared, since the path holds the alias: `mine: listing` has the
  // path `mine` but is answered under `listing`. Only root fields qualify.
  return path.length === 1 && node?.kind === Kind.FIELD && Object.hasOwn(answers, node.name.value);
}
