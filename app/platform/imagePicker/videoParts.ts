/** An open file, as the phone's kit gives it. */
export type OpenFile = {
  offset: number | null;
  size: number | null;
  readBytes(length: number): Uint8Array;
  writeBytes(bytes: Uint8Array): void;
};

/** From here up to there, in bytes of the file. */
export type Stretch = { start: number; end: number };

/** What an MP4 or QuickTime film is made of. Its content is a stretch, and its header begins at `at`. */
export type Part = Stretch & { name: string; at: number };

/** Read or written at once. A film is too large for the memory. */
export const BLOCK_SIZE = 65_536;

/** Reads one number after another. They are NaN from the end on. */
export function readerOf(file: OpenFile, { start, end }: Stretch) {
  let block: Uint8Array = new Uint8Array();
  let place = 0;
  let blockEnd = start;

  function nextByte() {
    if (place === block.length && blockEnd < end) {
      file.offset = blockEnd;
      block = file.readBytes(Math.min(BLOCK_SIZE, end - blockEnd));
      blockEnd = block.length ? blockEnd + block.length : end;
      place = 0;
    }
    return block[place++] ?? Number.NaN;
  }

  function next(bytes: number) {
    let number = 0;
    for (let count = 0; count < bytes; count++) number = number * 256 + nextByte();
    return number;
  }

  return { next, nextName: () => String.fromCharCode(next(1), next(1), next(1), next(1)) };
}

export function readParts(file: OpenFile, { start: from, end: to }: Stretch) {
  const parts: Part[] = [];
  let at = from;
  while (at + 8 <= to) {
    const header = readerOf(file, { start: at, end: Math.min(at + 16, to) });
    const shortSize = header.next(4);
    const name = header.nextName();
    // A part that is too long for its first number has a second one, and one that says 0 goes on to the end.
    const size = shortSize === 1 ? header.next(8) : shortSize || to - at;
    const start = at + (shortSize === 1 ? 16 : 8);
    const end = at + size >= start ? Math.min(at + size, to) : to;
    parts.push({ name, at, start, end });
    at = end;
  }
  return parts;
}

/** The parts of these names, within those of the names before. */
export function findParts(file: OpenFile, parts: Part[], ...[name, ...path]: string[]): Part[] {
  const found = parts.filter((part) => part.name === name);
  return path.length ? found.flatMap((part) => findParts(file, readParts(file, part), ...path)) : found;
}
