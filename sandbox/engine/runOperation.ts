import {
  type DocumentNode,
  type ExecutionResult,
  execute,
  GraphQLError,
  Kind,
  parse,
  validate,
} from 'graphql';
import { type Context, Refusal } from '../context';
import { loadSchema } from './loadSchema';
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
  const { query, operationName, variables } = value;
  return {
    query,
    operationName:
      typeof operationName === 'string' ? operationName : /^\s*(?:query|mutation)\s+(\w+)/m.exec(query)?.[1],
    variables: isRecord(variables) ? variables : {},
  };
}

export async function runOperation(
  operation: Operation,
  context: Context,
  answers: Answers,
): Promise<{ result: ExecutionResult; unanswerable?: string }> {
  const result = await resultOf(operation, context, answers);
  const gaps = result.errors?.filter((error) => !isMeant(error, answers)) ?? [];
  return {
    result,
    unanswerable: gaps.map(({ message }) => withoutQuotedValue(message)).join(' ') || undefined,
  };
}

async function resultOf(operation: Operation, context: Context, answers: Answers): Promise<ExecutionResult> {
  const document = readDocument(operation.query);
  if ('errors' in document) return document;
  return execute({
    schema: loadSchema(),
    document,
    operationName: operation.operationName,
    variableValues: operation.variables,
    rootValue: answers,
    contextValue: context,
  });
}

/** The app sends the same few hundred texts again and again. */
const soundDocuments = new Map<string, DocumentNode>();

function readDocument(query: string): DocumentNode | { errors: readonly GraphQLError[] } {
  const known = soundDocuments.get(query);
  if (known) return known;
  let document: DocumentNode;
  try {
    document = parse(query);
  } catch (error) {
    if (error instanceof GraphQLError) return { errors: [error] };
    throw error;
  }
  const errors = validate(loadSchema(), document);
  if (errors.length > 0) return { errors };
  soundDocuments.set(query, document);
  return document;
}

/** A resolver's refusal, or an error that a test's own answer threw. */
function isMeant({ path, nodes, originalError }: GraphQLError, answers: Answers): boolean {
  if (!path) return false;
  if (originalError instanceof Refusal) return true;
  const node = nodes?.[0];
  return path.length === 1 && node?.kind === Kind.FIELD && Object.hasOwn(answers, node.name.value);
}
