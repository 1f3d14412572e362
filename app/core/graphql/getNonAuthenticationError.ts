type Result = { errors?: readonly { message?: string }[]; data?: Record<string, unknown> | null };

/** The text of the generic error toast for a result, or null when there is nothing to show. */
export function getNonAuthenticationError({ errors, data }: Result, operationName = ''): string | null {
  if (errors?.length) {
    const message = errors[0]?.message;
    return message && !message.includes('Unauthenticated') ? message : null;
  }
  // Older mutations refuse with a status text, in the field that bears their name.
  const { status, message } = (data?.[operationName] ?? {}) as { status?: unknown; message?: string };
  return typeof status === 'string' && /fail|error/i.test(status) ? (message ?? null) : null;
}
