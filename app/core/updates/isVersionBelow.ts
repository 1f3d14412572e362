/** Compares dotted numbers; a missing part is 0. What is not a number decides nothing, so a typo blocks nobody. */
export function isVersionBelow(version: string, minimum: string) {
  const parts = version.split('.');
  for (const [index, part] of minimum.split('.').entries()) {
    const difference = Number.parseInt(parts[index] ?? '0', 10) - Number.parseInt(part, 10);
    if (difference !== 0) return difference < 0;
  }
  return false;
}
