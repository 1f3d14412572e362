/** An open file, as the phone's kit gives it. */
type OpenFile = {
  offset: number | null;
  size: number | null;
  readBytes(length: number): Uint8Array;
  writeBytes(bytes: Uint8Array): void;
};

const NOTES = ['udta', 'meta', 'uuid'];
const CONTAINERS = ['moov', 'trak'];

/**
 * Empties what an MP4 tells of itself, such as where it was recorded. In its own file, since a video is too large to
 * be copied, and without moving anything: its parts find each other by their places.
 */
export function clearVideoNotes(file: OpenFile, from = 0, to = file.size ?? 0) {
  let at = from;
  while (at + 8 <= to) {
    file.offset = at;
    const head = file.readBytes(16);
    const name = String.fromCharCode(...head.subarray(4, 8));
    // Anything else has other parts.
    if (at === 0 && name !== 'ftyp') return;

    const { start, size } = readSize(head, to - at);
    if (size < start) return;
    const end = Math.min(at + size, to);
    if (CONTAINERS.includes(name)) clearVideoNotes(file, at + start, end);
    else if (NOTES.includes(name)) {
      file.offset = at + 4;
      file.writeBytes(Uint8Array.from('free', (letter) => letter.charCodeAt(0)));
      file.offset = at + start;
      file.writeBytes(new Uint8Array(end - at - start));
    }
    at = end;
  }
}

/** A part that is too long for its first number has a second one, and one that says 0 goes on to the end. */
function readSize(head: Uint8Array, rest: number) {
  const view = new DataView(head.buffer, head.byteOffset, head.byteLength);
  const size = view.getUint32(0);
  if (size === 1 && head.length === 16)
    return { start: 16, size: view.getUint32(8) * 2 ** 32 + view.getUint32(12) };
  return { start: 8, size: size || rest };
}
