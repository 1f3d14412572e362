type NamedPass = { title?: string | null } | { name?: string | null };

/** A listing's row has a title; the pass itself has a name. */
export const listingPassTitle = (pass: NamedPass): string =>
  ('title' in pass ? pass.title : (pass as { name?: string | null }).name) ?? '';
