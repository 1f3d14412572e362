/**
 * Turns whatever was thrown into one text, preferring the first GraphQL message to the error's
 * own.
 */
type Failure = { graphQLErrors?: readonly { message: string }[]; message?: string };

export function extractError(error: unknown): string {
  const failure = error as Failure | null | undefined;
  // An empty own message falls through to `String(error)`, as does a thrown string, which has no
  // `message`.
  return failure?.graphQLErrors?.[0]?.message ?? (failure?.message || String(error));
}
