/** The server gives one address, several or none. */
export function toList(value: string | readonly string[] | null | undefined): readonly string[] {
  if (!value) return [];
  return typeof value === 'string' ? [value] : value;
}
