// A "<" that nothing closes matches too, and is put back: otherwise each would be searched to the end anew.
const TAG = /<[^>]*(>?)/g;
const ENTITY = /&[a-z\d#]+;/gi;

/** Removes tags and character entities from what a user wrote. Entities are dropped, not decoded. */
export function unescapeContent(text?: string | null): string {
  return (text ?? '').replace(TAG, (tag, isClosed) => (isClosed ? '' : tag)).replace(ENTITY, '');
}
