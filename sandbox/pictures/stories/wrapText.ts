/** The letters of Nunito Bold by their widths, in shares of the type's size. */
const WIDTHS: readonly (readonly [letters: RegExp, width: number])[] = [
  [/^[\s!',.:;Iij|]/, 0.3],
  [/^[()/J[\]`flrt{}]/, 0.4],
  [/^["*\-?_csz]/, 0.5],
  [/^[W%@]/, 1.1],
  [/^[Mmw]/, 0.9],
  [/^[A-Z&]/, 0.75],
  [/^[!-~]/, 0.6],
  [/^[^\u2E80-\uFFFF]/, 0.8],
];
/** Emoji, and the letters of East Asia. */
const WIDEST = 1.3;

const letters = new Intl.Segmenter('en', { granularity: 'grapheme' });
const split = (text: string) => Array.from(letters.segment(text), ({ segment }) => segment);

const widthOf = (letter: string) =>
  /\p{Extended_Pictographic}/u.test(letter)
    ? WIDEST
    : (WIDTHS.find(([some]) => some.test(letter))?.[1] ?? WIDEST);
const measure = (text: string) => split(text).reduce((sum, letter) => sum + widthOf(letter), 0);

/** `width` in shares of the type's size. A word that is longer than a line goes over several. */
export function wrapText(text: string, width: number): string[] {
  const lines: string[] = [];
  for (const paragraph of text.split(/\r\n|\r|\n/)) {
    let line = '';
    let room = width;
    const endLine = () => {
      lines.push(line.trim());
      line = '';
      room = width;
    };
    for (const word of paragraph.split(/(?<=\s)/)) {
      if (line && measure(word.trimEnd()) > room) endLine();
      for (const letter of split(word)) {
        if (line && letter.trim() && widthOf(letter) > room) endLine();
        line += letter;
        room -= widthOf(letter);
      }
    }
    endLine();
  }
  return lines;
}
