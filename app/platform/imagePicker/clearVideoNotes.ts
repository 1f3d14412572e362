import { BLOCK_SIZE, findParts, type OpenFile, type Part, readParts, type Stretch } from './videoParts';
import { readTracks } from './videoTracks';

/** What a film is played from. Some cameras put parts of their own beside these, or behind the last one. */
const FILM = ['ftyp', 'styp', 'moov', 'mdat', 'moof', 'mfra', 'sidx', 'ssix', 'pdin', 'wide'];
/** Free space can hold what an editor has left there. */
const NOTES = ['udta', 'meta', 'uuid', 'free', 'skip'];
const PICTURE_AND_SOUND = ['vide', 'soun'];

const ZEROS = new Uint8Array(BLOCK_SIZE);
const FREE = Uint8Array.from('free', (letter) => letter.charCodeAt(0));

/**
 * Empties what an MP4 tells beside picture and sound, such as where it was recorded, or a drone's whole path. In its
 * own file, since a video is too large to be copied, and without moving anything: its parts find each other by their
 * places.
 */
export function clearVideoNotes(file: OpenFile) {
  const size = file.size ?? 0;
  const [first] = readParts(file, { start: 0, end: Math.min(size, 8) });
  // Anything else has other parts.
  if (!first || !FILM.includes(first.name)) return;

  const film = readParts(file, { start: 0, end: size });
  clearTracks(file, film, size);
  for (const path of [['moov'], ['moov', 'trak'], ['moov', 'trak', 'mdia']]) {
    const parts = findParts(file, film, ...path).flatMap((part) => readParts(file, part));
    for (const part of parts) if (NOTES.includes(part.name)) empty(file, part);
  }
}

function clearTracks(file: OpenFile, film: Part[], size: number) {
  const tracks = readTracks(file, film);
  const others = tracks.filter(({ kind }) => kind !== undefined && !PICTURE_AND_SOUND.includes(kind));
  const kept = tracks.filter((track) => !others.includes(track)).flatMap(({ samples }) => samples);
  const parts = film.filter(({ name }) => FILM.includes(name));
  const outside = { start: size, end: Number.POSITIVE_INFINITY };

  // A damaged file may name any place: only what belongs to nothing else is overwritten.
  const fixed = parts.map(({ name, at, start, end }) => ({ start: at, end: name === 'mdat' ? start : end }));
  const samples = others.flatMap((track) => track.samples);
  for (const stretch of without(samples, [...kept, ...fixed, outside])) overwrite(file, stretch);
  for (const { part } of others) empty(file, part);

  // Where picture or sound lie elsewhere, the parts are not what they seem.
  const media = parts.filter(({ name }) => name === 'mdat');
  if (without(kept, [...media, outside]).length) return;
  for (const part of film) if (!parts.includes(part)) empty(file, part);
}

/** What is left of some stretches beside others. */
function without(stretches: Stretch[], others: Stretch[]) {
  const left: Stretch[] = [];
  const walls = inOrder(others);
  let next = 0;
  for (const { start, end } of inOrder(stretches)) {
    let at = start;
    while (at < end) {
      const wall = walls[next];
      if (wall && wall.end <= at) next++;
      else if (wall && wall.start <= at) at = wall.end;
      else {
        const stop = Math.min(end, wall?.start ?? end);
        left.push({ start: at, end: stop });
        at = stop;
      }
    }
  }
  return left;
}

/** The same stretches from the first to the last, joined where they meet. */
function inOrder(stretches: Stretch[]) {
  const joined: Stretch[] = [];
  for (const { start, end } of [...stretches].sort((a, b) => a.start - b.start)) {
    const last = joined.at(-1);
    if (last && start <= last.end) last.end = Math.max(last.end, end);
    else joined.push({ start, end });
  }
  return joined;
}

/** Players pass over what is free. */
function empty(file: OpenFile, part: Part) {
  overwrite(file, part);
  file.offset = part.at + 4;
  file.writeBytes(FREE);
}

function overwrite(file: OpenFile, { start, end }: Stretch) {
  for (let at = start; at < end; at += BLOCK_SIZE) {
    file.offset = at;
    file.writeBytes(ZEROS.subarray(0, end - at));
  }
}
