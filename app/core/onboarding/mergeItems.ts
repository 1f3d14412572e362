/** "Lounge chairs(2)" and "Lounge chairs(4)" are one item, counted anew. */
export const normalizeTag = (item: string) => item.replace(/\s*\(\d+\)\s*$/, '');

/**
 * What somebody has added to a list, counted anew or taken away, done to the list as it is now. An item that is gone
 * by now is not brought back by a new count.
 */
export function mergeItems(former: readonly string[], edited: readonly string[], now: readonly string[]) {
  const added = edited.filter((item) => !former.includes(item));
  const gone = former.filter((item) => !edited.includes(item));
  const find = (items: readonly string[], item: string) =>
    items.find((each) => normalizeTag(each) === normalizeTag(item));

  const kept = now.flatMap((item) => {
    // An option's own name may end in a number, too: what the edited list has stays as it is.
    if (edited.includes(item)) return item;
    return find(added, item) ?? (find(gone, item) ? [] : item);
  });
  return [...new Set([...kept, ...added.filter((item) => !find(gone, item))])];
}
