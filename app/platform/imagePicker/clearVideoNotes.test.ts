/*
 * Builds tiny MP4 files by hand, runs `clearVideoNotes` on a copy and compares every byte. The
 * readable text in `MEDIA` plays the samples: frames and tones must survive, and the coordinates
 * of a third track must turn to zeros. Since parts find each other by their offsets, the expected
 * files are as long as the originals.
 */
import { clearVideoNotes } from './clearVideoNotes';

/**
 * Each value takes four bytes, the highest first, as MP4 stores its numbers.
 */
const numbers = (...values: number[]) =>
  Buffer.concat(values.map((value) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex')));

/** A part of an MP4. */
function part(name: string, ...content: (Buffer | string)[]) {
  const inside = Buffer.concat(content.map((piece) => Buffer.from(piece as string)));
  // A part's length counts its own header of 8 bytes, so `START` with its 4 letters is 12 long.
  return Buffer.concat([numbers(inside.length + 8), Buffer.from(name), inside]);
}

const zeros = (length: number) => '\0'.repeat(length);
/**
 * Same length as before, with only the name and the content changed.
 */
const emptied = (was: Buffer) => part('free', zeros(was.length - 8));

const START = part('ftyp', 'mp42');
const MEDIA = 'frame 1|tone 1|34.0901|frame 2|tone 2|34.0902|34.0903|frame 3';
/**
 * The bar between the last two coordinates belongs to a sample and is cleared with them, 7 + 1 + 7
 * = 15 bytes. The other bars belong to no sample and stay.
 */
const CLEARED = MEDIA.replace(/34\.\d+/g, zeros(7)).replace(`${zeros(7)}|${zeros(7)}`, zeros(15));
/**
 * Counted from the start of the file, past `START` and the header of `mdat`: "tone 1" is at 12 + 8
 * + 8 = 28. So `film` must put `mdat` right behind `START`.
 */
const placeOf = (sample: string) => START.length + 8 + MEDIA.indexOf(sample);

const track = (id: number, kind: string, ...tables: Buffer[]) =>
  part(
    'trak',
    part('tkhd', numbers(0, 0, 0, id)),
    part('mdia', part('hdlr', numbers(0, 0), kind), part('minf', part('stbl', ...tables))),
  );

/** Two chunks, the second of which has two samples, a stroke apart. */
const chunks = part('stsc', numbers(0, 2, 1, 1, 1, 2, 2, 1));
const places = part('stco', numbers(0, 2, placeOf('34.0901'), placeOf('34.0902')));
/**
 * The 8 is "34.0902" with the bar behind it, which makes the second chunk's samples adjoin.
 */
const sizes = part('stsz', numbers(0, 0, 3, 7, 8, 7));

const PICTURE = track(
  1,
  'vide',
  part('stsc', numbers(0, 1, 1, 1, 1)),
  part('stco', numbers(0, 3, ...['frame 1', 'frame 2', 'frame 3'].map(placeOf))),
  part('stsz', numbers(0, 7, 3)),
);
const SOUND = track(
  2,
  'soun',
  part('stsc', numbers(0, 1, 1, 1, 1)),
  part('stco', numbers(0, 2, placeOf('tone 1'), placeOf('tone 2'))),
  part('stsz', numbers(0, 6, 2)),
);

const film = (media: string, path: Buffer, ...more: Buffer[]) =>
  Buffer.concat([START, part('mdat', media), part('moov', PICTURE, path, SOUND), ...more]);

function clear(content: Buffer) {
  const cleared = Buffer.from(content);
  clearVideoNotes({
    offset: 0,
    size: cleared.length,
    readBytes(length) {
      return cleared.subarray(this.offset ?? 0, (this.offset ?? 0) + length);
    },
    // Fails outside of the file.
    writeBytes(bytes) {
      cleared.set(bytes, this.offset ?? 0);
    },
  });
  return cleared.toString('latin1');
}

// The three cases describe the same samples in different tables. Long places take two numbers
// each, the upper half being 0, and the half bytes of 0x78 and 0x70 read 7, 8, 7 and a filler.
test.each([
  ['short places', 'meta', [chunks, places, sizes]],
  [
    'long places',
    'text',
    [chunks, part('co64', numbers(0, 2, 0, placeOf('34.0901'), 0, placeOf('34.0902'))), sizes],
  ],
  ['sizes of half a byte', 'camm', [chunks, places, part('stz2', numbers(0, 4, 3), Buffer.of(0x78, 0x70))]],
])('a path in a track with %s is gone, and picture and sound are the same', (_, kind, tables) => {
  const path = track(3, kind, ...tables);
  expect(clear(film(MEDIA, path))).toBe(film(CLEARED, emptied(path)).toString('latin1'));
});

test('a film in pieces loses the path from each of them', () => {
  const header = part(
    'moov',
    track(1, 'vide'),
    track(3, 'meta'),
    part('mvex', part('trex', numbers(0, 3, 1, 0, 7, 0))),
  );
  const piece = (media: string, path: (offset: number) => Buffer) => {
    const around = (offset: number) =>
      part(
        'moof',
        part('traf', part('tfhd', numbers(0x20000, 1)), part('trun', numbers(0x201, 2, offset, 3, 4))),
        path(offset),
      );
    // The offset of the frames counts from the start of `moof`, whose length must be known first.
    // So it is built once with 0 to be measured, then again with the real offset; numbers have a
    // fixed width, so the length stays the same. The 8 skips the header of `mdat`.
    return Buffer.concat([around(around(0).length + 8), part('mdat', media)]);
  };
  // Its place follows from the frames before it, and its size from the film's header.
  const path = () => part('traf', part('tfhd', numbers(0, 3)), part('trun', numbers(0, 1)));

  // The frame's run has 3 + 4 = 7 bytes, "frame 1", so the path's run starts right behind it and
  // takes the 7 bytes that `trex` gives as the default size.
  const before = [START, header, piece('frame 134.0901', path), piece('frame 234.0902', path)];
  const after = [
    START,
    part(
      'moov',
      track(1, 'vide'),
      emptied(track(3, 'meta')),
      part('mvex', part('trex', numbers(0, 3, 1, 0, 7, 0))),
    ),
    piece(`frame 1${zeros(7)}`, () => emptied(path())),
    piece(`frame 2${zeros(7)}`, () => emptied(path())),
  ];
  expect(clear(Buffer.concat(before))).toBe(Buffer.concat(after).toString('latin1'));
});

const one = part('stsc', numbers(0, 1, 1, 1, 1));
/**
 * Claims far more samples, and far larger ones, than the file can hold, so reading and clearing
 * must both stop by themselves.
 */
const endless = part('stsz', numbers(0, 0xffffffff, 0xffffffff));

test.each([
  ['a frame', [one, part('stco', numbers(0, 1, placeOf('frame 2'))), part('stsz', numbers(0, 7, 1))], MEDIA],
  ['the header', [one, part('stco', numbers(0, 1, 0)), part('stsz', numbers(0, START.length + 8, 1))], MEDIA],
  ['no end', [one, part('stco', numbers(0, 0xffffffff, placeOf('34.0902'))), endless], undefined],
])('a damaged path that names %s costs nothing else', (_, tables, media) => {
  const path = track(3, 'meta', ...tables);
  // The endless path starts at "34.0902" and is stopped by "frame 3", so the bar before that frame
  // goes too: 16 bytes instead of 15. "34.0901" stays, since the damaged table doesn't name it.
  const left = media ?? MEDIA.replace('34.0902|34.0903|', zeros(16));
  expect(clear(film(MEDIA, path))).toBe(film(left, emptied(path)).toString('latin1'));
});

test('what a camera hangs on behind the film is emptied', () => {
  // The first four bytes stand where a part's length would be and claim more than the file has.
  // They stay, while the name "GPS " becomes "free" and the 7 characters after it become zeros.
  const trailer = (notes: string) => Buffer.from(`\xff\xff\xff\xff${notes}`, 'latin1');
  const none = part('free');
  expect(clear(film(MEDIA, none, trailer('GPS 34.0904')))).toBe(
    film(MEDIA, none, trailer(`free${zeros(7)}`)).toString('latin1'),
  );
});
