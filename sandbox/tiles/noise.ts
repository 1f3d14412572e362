/** From 0 to 1, the same for the same whole numbers. */
export function hash(x: number, y: number, salt: number): number {
  let bits = Math.imul(x, 0x27d4eb2d) ^ Math.imul(y, 0x165667b1) ^ Math.imul(salt + 1, 0x9e3779b9);
  bits = Math.imul(bits ^ (bits >>> 15), 0x85ebca6b);
  bits = Math.imul(bits ^ (bits >>> 13), 0xc2b2ae35);
  return ((bits ^ (bits >>> 16)) >>> 0) / 2 ** 32;
}

const ease = (part: number) => part * part * (3 - 2 * part);

/** From -1 to 1, rolling smoothly with about one hill to a unit. */
export function noise(x: number, y: number, salt: number): number {
  const column = Math.floor(x);
  const row = Math.floor(y);
  const across = ease(x - column);
  const down = ease(y - row);
  const top = hash(column, row, salt) * (1 - across) + hash(column + 1, row, salt) * across;
  const bottom = hash(column, row + 1, salt) * (1 - across) + hash(column + 1, row + 1, salt) * across;
  return (top * (1 - down) + bottom * down) * 2 - 1;
}
