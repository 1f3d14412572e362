/**
 * Compares two lists by their ids, sorted and joined, so a repeated id counts.
 */
type Records = readonly { id: string }[];

/** Whatever their order. */
export function haveSameIds(some: Records, others: Records) {
  // The map makes a new array, so sort leaves the caller's list in its own order.
  const write = (records: Records) =>
    records
      .map(({ id }) => id)
      .sort()
      .join();
  return write(some) === write(others);
}
