type Track = {
  width: number;
  height: number;
  framerate: number;
  /** The H.264 decoder's configuration record. */
  description: Buffer;
  /** One a frame, in the order shown. Only the first is a key frame. */
  samples: Buffer[];
};

const zeros = (length: number) => Buffer.alloc(length);
const text = (letters: string) => Buffer.from(letters, 'latin1');
const bigEndian =
  (size: number) =>
  (...values: number[]) => {
    const bytes = zeros(size * values.length);
    for (const [index, value] of values.entries()) bytes.writeUIntBE(value, size * index, size);
    return bytes;
  };
const u16 = bigEndian(2);
const u32 = bigEndian(4);

function box(type: string, ...parts: Buffer[]) {
  const body = Buffer.concat(parts);
  return Buffer.concat([u32(8 + body.length), text(type), body]);
}

/** In 16.16 fixed point. */
const ONE = 0x10000;
const UPRIGHT = u32(ONE, 0, 0, 0, ONE, 0, 0, 0, 0x40000000);
const NO_LANGUAGE = 0x55c4;
/** BT.709 primaries, the sRGB curve, the BT.709 matrix, limited range. */
const COLOURS = box('colr', text('nclx'), u16(1, 13, 1), zeros(1));

/** A silent movie file (ISO 14496-12), its index first, so that it plays while it loads. A tick is a frame. */
export function packMovie(track: Track) {
  const kind = box('ftyp', text('isom'), u32(0), text('isomavc1mp41'));
  const firstSampleAt = kind.length + movieBox(track, 0).length + 8;
  return Buffer.concat([kind, movieBox(track, firstSampleAt), box('mdat', ...track.samples)]);
}

function movieBox(track: Track, firstSampleAt: number) {
  const { width, height, framerate, samples } = track;
  const clock = u32(0, 0, 0, framerate, samples.length);
  const size = u32(width * ONE, height * ONE);
  const inThisFile = box('dinf', box('dref', u32(0, 1), box('url ', u32(1))));

  return box(
    'moov',
    box('mvhd', clock, u32(ONE), u16(0x100), zeros(10), UPRIGHT, zeros(24), u32(2)),
    box(
      'trak',
      box('tkhd', u32(3, 0, 0, 1, 0, samples.length), zeros(16), UPRIGHT, size),
      box(
        'mdia',
        box('mdhd', clock, u16(NO_LANGUAGE, 0)),
        box('hdlr', zeros(8), text('vide'), zeros(13)),
        box('minf', box('vmhd', u32(1), zeros(8)), inThisFile, sampleTable(track, firstSampleAt)),
      ),
    ),
  );
}

function sampleTable({ width, height, description, samples }: Track, firstSampleAt: number) {
  const picture = [u16(width, height), u32(72 * ONE, 72 * ONE, 0), u16(1), zeros(32), u16(24, 0xffff)];
  const coding = box('avc1', zeros(6), u16(1), zeros(16), ...picture, box('avcC', description), COLOURS);

  return box(
    'stbl',
    box('stsd', u32(0, 1), coding),
    box('stts', u32(0, 1, samples.length, 1)),
    box('stss', u32(0, 1, 1)),
    box('stsc', u32(0, 1, 1, samples.length, 1)),
    box('stsz', u32(0, 0, samples.length, ...samples.map(({ length }) => length))),
    box('stco', u32(0, 1, firstSampleAt)),
  );
}
