/** Fills every {{name}} that has a value. One pass, so a value is never read as a pattern or a placeholder. */
export function interpolate(text: string, values: Record<string, string | number>): string {
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) => String(values[name] ?? placeholder));
}
