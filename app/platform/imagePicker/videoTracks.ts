import { findParts, type OpenFile, type Part, readerOf, readParts, type Stretch } from './videoParts';

/** A track, or a fragment's share of one. */
export type Track = {
  part: Part;
  /** 'vide', 'soun', or what else the film carries along. */
  kind: string | undefined;
  samples: Stretch[];
};

/** All tracks of a film, and where in the file their samples lie. */
export function readTracks(file: OpenFile, film: Part[]): Track[] {
  const kinds = new Map<number, string | undefined>();
  const tracks = findParts(file, film, 'moov', 'trak').map((part) => {
    const parts = readParts(file, part);
    const kind = readKind(file, parts);
    kinds.set(readId(file, parts), kind);
    return { part, kind, samples: findSamples(file, findParts(file, parts, 'mdia', 'minf', 'stbl')) };
  });

  const usualSizes = new Map<number, number>();
  for (const part of findParts(file, film, 'moov', 'mvex', 'trex')) {
    const { next } = readerOf(file, part);
    next(4);
    const id = next(4);
    next(8);
    usualSizes.set(id, next(4));
  }
  const fragments = film
    .filter(({ name }) => name === 'moof')
    .flatMap((moof) => readFragment(file, moof, usualSizes));
  return [...tracks, ...fragments.map(({ id, ...share }) => ({ ...share, kind: kinds.get(id) }))];
}

function readKind(file: OpenFile, track: Part[]) {
  const [handler] = findParts(file, track, 'mdia', 'hdlr');
  if (!handler) return undefined;
  const { next, nextName } = readerOf(file, handler);
  next(8);
  return nextName();
}

function readId(file: OpenFile, track: Part[]) {
  const [header] = findParts(file, track, 'tkhd');
  if (!header) return Number.NaN;
  const { next } = readerOf(file, header);
  const version = next(1);
  next(version === 1 ? 19 : 11);
  return next(4);
}

/** The tables tell where each chunk begins, how many samples it has, and how long each of them is. */
function findSamples(file: OpenFile, tables: Part[]) {
  const parts = tables.flatMap((table) => readParts(file, table));
  const open = (...names: string[]) => {
    const part = parts.find(({ name }) => names.includes(name));
    if (!part) return undefined;
    const reader = readerOf(file, part);
    reader.next(4);
    return { ...reader, name: part.name };
  };
  const places = open('stco', 'co64');
  const runs = open('stsc');
  const sizes = open('stsz', 'stz2');
  if (!places || !runs || !sizes) return [];

  const samples: Stretch[] = [];
  const measure = sizes.name === 'stsz' ? readSizes(sizes.next) : readShortSizes(sizes.next);
  const chunkCount = places.next(4);
  let runsLeft = runs.next(4);
  let nextRun = runs.next(4);
  let samplesPerChunk = 0;
  for (let chunk = 1; chunk <= chunkCount; chunk++) {
    while (runsLeft > 0 && chunk >= nextRun) {
      samplesPerChunk = runs.next(4);
      runs.next(4);
      nextRun = runs.next(4);
      runsLeft--;
    }
    const start = places.next(places.name === 'co64' ? 8 : 4);
    if (Number.isNaN(start)) break;
    addStretch(samples, start, measure(samplesPerChunk));
  }
  return samples;
}

type Next = (bytes: number) => number;

/** Adds up the sizes of the samples that follow. */
function readSizes(next: Next) {
  const commonSize = next(4);
  next(4);
  return (count: number) => (commonSize ? commonSize * count : sum(count, () => next(4)));
}

/** Here a size can be as short as half a byte. */
function readShortSizes(next: Next) {
  const bits = next(4) % 256;
  next(4);
  let halves: number[] = [];
  const nextHalf = () => {
    if (!halves.length) {
      const byte = next(1);
      halves = [byte % 16, Math.floor(byte / 16)];
    }
    return halves.pop() ?? 0;
  };
  return (count: number) => sum(count, bits === 4 ? nextHalf : () => next(Math.max(1, bits / 8)));
}

/** Ends with the table, whatever count a damaged file claims: each step has to read something. */
function sum(count: number, next: () => number) {
  let total = 0;
  for (let index = 0; index < count && !Number.isNaN(total); index++) total += next();
  return total;
}

/** Chunks that follow each other become one stretch. */
function addStretch(samples: Stretch[], start: number, size: number) {
  const last = samples.at(-1);
  if (!(start >= 0 && size > 0)) return;
  if (last?.end === start) last.end += size;
  else samples.push({ start, end: start + size });
}

/** A film that was written in pieces has its tables in each of them. */
function readFragment(file: OpenFile, moof: Part, usualSizes: Map<number, number>) {
  let end = moof.at;
  return findParts(file, [moof], 'moof', 'traf').map((part) => {
    const parts = readParts(file, part);
    const samples: Stretch[] = [];
    const [header] = parts.filter(({ name }) => name === 'tfhd');
    if (!header) return { part, id: Number.NaN, samples };

    const { next } = readerOf(file, header);
    const flags = next(4);
    const id = next(4);
    const base = flags & 0x1 ? next(8) : flags & 0x20000 ? moof.at : end;
    if (flags & 0x2) next(4);
    if (flags & 0x8) next(4);
    const usualSize = flags & 0x10 ? next(4) : (usualSizes.get(id) ?? 0);

    end = base;
    for (const run of parts.filter(({ name }) => name === 'trun')) {
      const { offset, size } = readRun(file, run, usualSize);
      const start = offset === undefined ? end : base + offset;
      addStretch(samples, start, size);
      end = start + size;
    }
    return { part, id, samples };
  });
}

function readRun(file: OpenFile, run: Part, usualSize: number) {
  const { next } = readerOf(file, run);
  const flags = next(4);
  const count = next(4);
  // It can lie before the base, too.
  const offset = flags & 0x1 ? next(4) | 0 : undefined;
  if (flags & 0x4) next(4);
  if (!(flags & 0x200)) return { offset, size: usualSize * count };

  const size = sum(count, () => {
    if (flags & 0x100) next(4);
    const sampleSize = next(4);
    if (flags & 0x400) next(4);
    if (flags & 0x800) next(4);
    return sampleSize;
  });
  return { offset, size };
}
