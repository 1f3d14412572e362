/** One picture, then two side by side, and so on. A pair without its second picture is a row of one. */
export function createImageRows<Item>(items: readonly Item[]) {
  const rows: Item[][] = [];
  for (let position = 0; position < items.length; position += rows.at(-1)?.length ?? 1) {
    rows.push(items.slice(position, position + (position % 3 === 0 ? 1 : 2)));
  }
  return rows;
}
