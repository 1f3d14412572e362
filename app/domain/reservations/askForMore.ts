type Ask<Answer> = (rows: { count: number; skip: number }) => Promise<Answer | undefined>;

type Shown<Answer extends { data: { id: string }[] }> = {
  rows: Answer['data'];
  /** How many a page adds. */
  pageSize: number;
  /** Newer rows were asked for, and have not come. */
  isOutdated: boolean;
};

/**
 * All rows of a list up to the end of its next page. Rows move up when one above them goes, and the next page would
 * begin too far down. So it begins with the last shown row, and if another one comes there, all are asked for anew.
 */
export async function askForMore<Answer extends { data: { id: string }[] }>(
  ask: Ask<Answer>,
  { rows, pageSize, isOutdated }: Shown<Answer>,
): Promise<Answer | undefined> {
  const last = rows.at(-1);
  if (last && !isOutdated) {
    const next = await ask({ count: pageSize + 1, skip: rows.length - 1 });
    if (!next) return undefined;
    const ids = new Set(rows.map(({ id }) => id));
    if (next.data[0]?.id === last.id)
      return { ...next, data: [...rows, ...next.data.filter(({ id }) => !ids.has(id))] };
  }
  return ask({ count: rows.length + pageSize, skip: 0 });
}

/** How many rows to ask for to renew all that are shown. Whole pages, so that what is added shows at a list's end. */
export const countAnew = (shown: number, pageSize: number) =>
  Math.max(1, Math.ceil(shown / pageSize)) * pageSize;
