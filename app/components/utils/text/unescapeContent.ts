// What editors write. Anything else behind a "<" is the user's own: "kids <12", "ring <Maya>".
const ELEMENT =
  'a|b|big|blockquote|body|br|center|code|del|div|em|font|h[1-6]|head|hr|html|i|iframe|img|ins|li|mark|meta|o:p|ol|p|pre|s|script|section|small|span|strike|strong|style|sub|sup|table|tbody|td|tfoot|th|thead|tr|u|ul';
const TAG = new RegExp(`</?(?:${ELEMENT})(?:\\s[^<>=]*=[^<>]*|\\s*/?)>|<![^<>]*>`, 'gi');
const ENTITY = /&[a-z\d#]+;/gi;

/** These begin or end a line. */
const LINE_TAG = /^<\/?(blockquote|br|div|h[r\d]|li|ol|p|pre|section|t[dhr]|table|ul)\b/i;
/** Stands for the break that such a tag makes, until it is known whether the text breaks there already. */
const LINE_BREAK = '\u2028';
const BREAK_WITH_BLANKS = /(?<!\s)\s*\u2028\s*/g;

const CHARACTERS = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
  ['nbsp', ' '],
]);
const HARD_SPACE = 0xa0;
const LAST_CHARACTER = 0x10ffff;

/**
 * What a user wrote, without its tags, in the same lines, and with the characters that its entities stand for. An
 * unknown entity is left out. Not for a text that has been through it: "&amp;lt;" is how somebody writes "&lt;".
 */
export function unescapeContent(text?: string | null) {
  return (text ?? '')
    .replace(TAG, (tag) => (LINE_TAG.test(tag) ? LINE_BREAK : ''))
    .replace(ENTITY, decode)
    .trim()
    .replace(BREAK_WITH_BLANKS, (gap) => gap.replace(/[^\n]/g, '') || '\n');
}

function decode(entity: string) {
  const name = entity.slice(1, -1).toLowerCase();
  if (!name.startsWith('#')) return CHARACTERS.get(name) ?? '';
  const code = Number(name.startsWith('#x') ? `0${name.slice(1)}` : name.slice(1));
  if (code === HARD_SPACE) return ' ';
  return code > 0 && code <= LAST_CHARACTER ? String.fromCodePoint(code) : '';
}

/** Where to cut a text instead, if a cut here would break a tag or an entity. */
export function beforeMarkup(text: string, cut: number) {
  const pieces = [...text.matchAll(TAG), ...text.matchAll(ENTITY)];
  const broken = pieces.find(({ 0: piece, index }) => index < cut && index + piece.length > cut);
  return broken?.index ?? cut;
}
