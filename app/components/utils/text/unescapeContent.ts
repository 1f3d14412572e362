// What editors write. Anything else behind a "<" is the user's own: "kids <12", "ring <Maya>".
const ELEMENT =
  'a|b|big|blockquote|body|br|center|code|del|div|em|font|h[1-6]|head|hr|html|i|iframe|img|ins|li|mark|meta|o:p|ol|p|pre|s|script|section|small|span|strike|strong|style|sub|sup|table|tbody|td|tfoot|th|thead|tr|u|ul';
const TAG = new RegExp(`</?(?:${ELEMENT})(?:\\s[^<>=]*=[^<>]*|\\s*/?)>|<![^<>]*>`, 'gi');
const ENTITY = /&[a-z\d#]+;/gi;

export const removeTags = (text: string) => text.replace(TAG, '');

/** Removes tags and character entities from what a user wrote. Entities are dropped, not decoded. */
export const unescapeContent = (text?: string | null) => removeTags(text ?? '').replace(ENTITY, '');

/** Where to cut a text instead, if a cut here would break a tag or an entity. */
export function beforeMarkup(text: string, cut: number) {
  const pieces = [...text.matchAll(TAG), ...text.matchAll(ENTITY)];
  const broken = pieces.find(({ 0: piece, index }) => index < cut && index + piece.length > cut);
  return broken?.index ?? cut;
}
