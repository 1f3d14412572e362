/** The value, unless it is missing or an empty text, list or record. */
export function checkNilOrEmpty<Value, Fallback = undefined>(
  value: Value | null | undefined,
  fallback?: Fallback,
): Value | Fallback {
  const isEmpty = value == null || value === '' || (typeof value === 'object' && !Object.keys(value).length);
  return isEmpty ? (fallback as Fallback) : value;
}
