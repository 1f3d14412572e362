export type ListOptions = {
  style?: 'long' | 'short' | 'narrow';
  type?: 'conjunction' | 'disjunction' | 'unit';
};

/** Hermes has no `Intl.ListFormat`. Every region speaks English; only the American kind has a comma before "and". */
export function formatList(
  texts: readonly string[],
  language: string,
  { style = 'long', type = 'conjunction' }: ListOptions = {},
) {
  if (type === 'unit') return texts.join(style === 'narrow' ? ' ' : ', ');
  if (texts.length < 2 || (type === 'conjunction' && style === 'narrow')) return texts.join(', ');

  const american = language === 'en-US';
  const and = american && style === 'short' ? '&' : 'and';
  const comma = american && texts.length > 2 ? ',' : '';
  return `${texts.slice(0, -1).join(', ')}${comma} ${type === 'disjunction' ? 'or' : and} ${texts.at(-1)}`;
}
