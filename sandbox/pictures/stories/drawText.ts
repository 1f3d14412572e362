/*
 * Turns query parameters into an SVG of centred, wrapped text, returned with its size so that a
 * caller can scale it. Sizes are clamped first, then the text is wrapped by estimated letter
 * widths, and the number of lines sets the height. Wrapping comes before escaping, so an escaped
 * "&" still counts as one letter.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { MediaFile } from '../../data/uploadedFiles';
import { rect, svgDocument, tag } from '../kit/svg';

const FONT = join(__dirname, '../../../node_modules/@expo-google-fonts/nunito/700Bold/Nunito_700Bold.ttf');
const MAX_LETTERS = 2000;

type TextPicture = MediaFile & { body: string; width: number; height: number };

/** A text on a coloured ground, as the image service draws it. */
export function drawText(query: URLSearchParams): TextPicture {
  // Missing, zero and non-numeric values take the usual one before clamping: a txt-size of 0 gives
  // 44, 500 gives 200.
  const length = (name: string, usual: number, [least, most]: readonly [number, number]) =>
    Math.min(Math.max(Number(query.get(name)) || usual, least), most);
  const colour = (name: string, usual: string) =>
    `#${/^[\da-f]{6}$/i.exec(query.get(name) ?? '')?.[0] ?? usual}`;

  const size = length('txt-size', 44, [8, 200]);
  const width = length('w', 920, [200, 2000]);
  const pad = length('txt-pad', 32, [1, 90]);
  const lineHeight = size * 1.15 + length('txt-lead', 12, [1, 100]);

  const text = Buffer.from(query.get('txt64') ?? '', 'base64')
    .toString()
    .slice(0, MAX_LETTERS);
  // Widths are counted in type sizes: by default (920 - 64) / 44, about 19.5.
  const lines = wrapText(text, (width - 2 * pad) / size);
  // Empty text still makes one line, so the defaults give 62.6 + 64, rounded to 127.
  const height = Math.round(lines.length * lineHeight + 2 * pad);

  const words = lines.map((line, index) =>
    tag('tspan', { x: width / 2, y: pad + (index + 0.5) * lineHeight + size * 0.34 }, escapeXml(line)),
  );
  const body = svgDocument(width, height, [
    tag('style', {}, fontFace()),
    rect(0, 0, width, height, colour('bg', '0A72C9'), pad),
    tag(
      'text',
      {
        'text-anchor': 'middle',
        'font-family': 'Nunito, system-ui, sans-serif',
        'font-weight': 700,
        'font-size': size,
        fill: colour('txt-color', 'ffffff'),
      },
      words,
    ),
  ]);
  return { contentType: 'image/svg+xml', body, width, height };
}

/** A picture loads nothing, so it brings its letters along. */
const fontFace = () =>
  `@font-face{font-family:Nunito;font-weight:700;src:url(data:font/ttf;base64,${readFileSync(FONT, 'base64')})}`;

/**
 * One pass escapes all three signs, so the "&" of a fresh escape isn't escaped again.
 */
const escapeXml = (text: string) =>
  text
    // No XML may hold these, not even escaped.
    .replace(/[^\P{Cc}\t]|[\p{Cs}\uFFFE\uFFFF]/gu, '')
    .replace(/[<&>]/g, (letter) => `&#${letter.charCodeAt(0)};`);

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

/**
 * The first match wins: "W" takes 1.1 before the capitals' 0.75 is reached.
 */
const widthOf = (letter: string) =>
  /\p{Extended_Pictographic}/u.test(letter)
    ? WIDEST
    : (WIDTHS.find(([some]) => some.test(letter))?.[1] ?? WIDEST);
const measure = (text: string) => split(text).reduce((sum, letter) => sum + widthOf(letter), 0);

/** `width` in shares of the type's size. A word that is longer than a line goes over several. */
function wrapText(text: string, width: number): string[] {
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
      // The space after a word doesn't count here, so it can't push a fitting word down.
      if (line && measure(word.trimEnd()) > room) endLine();
      for (const letter of split(word)) {
        // An empty line takes any letter, however wide, so wrapping moves on even with a room of
        // 0.1.
        if (line && letter.trim() && widthOf(letter) > room) endLine();
        line += letter;
        room -= widthOf(letter);
      }
    }
    // Runs for an empty paragraph too, which keeps blank lines.
    endLine();
  }
  return lines;
}
