/** Reads a stored or edited setting as yes or no; undefined when it answers neither. */
export function valueAsBoolean(value: unknown): boolean | undefined {
  if (typeof value === 'boolean') return value;
  if (typeof value === 'string') return value === 'true';
  return typeof value === 'number' ? value > 0 : undefined;
}
