/**
 * Describes HTTP answers before they become text, with helpers to build one and to tell plain JSON
 * objects from other values.
 */
export type RequestHeaders = Record<string, string | undefined>;

/** An HTTP answer whose body is still a JSON value. */
export interface Reply {
  status: number;
  headers: Record<string, string>;
  body: unknown;
}

export function reply(status: number, body: unknown, headers: Record<string, string> = {}): Reply {
  // The caller's headers come last and can replace the content type.
  return { status, headers: { 'content-type': 'application/json', ...headers }, body };
}

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
