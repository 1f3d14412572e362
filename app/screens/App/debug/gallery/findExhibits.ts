import type { Exhibit } from './Exhibit';

/** The exhibits that know every word of the search, those that bear one in their name first. */
export function findExhibits(exhibits: Exhibit[], search: string): Exhibit[] {
  const words = search.toLowerCase().split(/\s+/);
  const hasEveryWord = (text: string) => words.every((word) => text.toLowerCase().includes(word));

  const byName = exhibits.filter(({ name }) => hasEveryWord(name));
  const byUse = exhibits.filter(({ name, use }) => !hasEveryWord(name) && hasEveryWord(`${name} ${use}`));
  return [...byName, ...byUse];
}
