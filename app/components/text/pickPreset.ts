/** The entry of that name, or the fallback's for a name that the table lacks. */
export function pickPreset<Table extends object>(
  table: Table,
  name: string | undefined,
  fallback: keyof Table,
) {
  return table[name !== undefined && Object.hasOwn(table, name) ? (name as keyof Table) : fallback];
}
