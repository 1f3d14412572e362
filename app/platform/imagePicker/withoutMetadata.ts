const EXIF = 'Exif\0\0';
const ORIENTATION_TAG = 0x0112;

const PNG_NOTES = ['eXIf', 'iTXt', 'tEXt', 'zTXt', 'tIME'];

/**
 * The same JPEG or PNG, to the last pixel, without the notes in it: where and when it was taken, and by which phone.
 * Undefined for anything else, and for a file that is damaged.
 */
export function withoutMetadata(file: Uint8Array): Uint8Array<ArrayBuffer> | undefined {
  if (readText(file, 1, 3) === 'PNG') return join(keepOfPng(file));
  return file[0] === 0xff && file[1] === 0xd8 ? join(keepOfJpeg(file)) : undefined;
}

/** What follows the end goes too: phones keep a short film there, or a second picture, with notes of its own. */
function keepOfJpeg(file: Uint8Array) {
  const kept = [file.subarray(0, 2)];
  let at = 2;
  while (file[at] === 0xff) {
    const marker = file[at + 1] ?? 0;
    if (marker === 0xd9) return [...kept, file.subarray(at, at + 2)];
    if (marker === 0xff) {
      at += 1;
      continue;
    }
    const end = at + 2 + readShort(file, at + 2);
    const next = marker === 0xda ? findMarker(file, end) : end;
    if (isPicture(marker) || readText(file, at + 4, 11) === 'ICC_PROFILE') kept.push(file.subarray(at, next));
    else if (readText(file, at + 4, EXIF.length) === EXIF)
      kept.push(noteOrientation(file.subarray(at + 10, end)));
    at = next;
  }
  return undefined;
}

/** Notes are in the application's segments, of which 0xEE tells how colours are coded, and in comments. */
const isPicture = (marker: number) =>
  marker === 0xee || !(marker === 0xfe || (marker > 0xe0 && marker < 0xf0));

function findMarker(file: Uint8Array, from: number) {
  let at = file.indexOf(0xff, from);
  // Within the picture's data, a 0 or a restart's number follows.
  while (at >= 0 && (file[at + 1] === 0 || ((file[at + 1] ?? 0) & 0xf8) === 0xd0))
    at = file.indexOf(0xff, at + 2);
  return at < 0 ? file.length : at;
}

/** Phones store a photo as its sensor lay, and note which side is up: the one entry that is needed to show it. */
function noteOrientation(exif: Uint8Array) {
  const head = `\xff\xe1\0\x22${EXIF}MM\0\x2a\0\0\0\x08`;
  const entry = `\x01\x12\0\x03\0\0\0\x01\0${String.fromCharCode(readOrientation(exif))}\0\0`;
  return Uint8Array.from(`${head}\0\x01${entry}\0\0\0\0`, (letter) => letter.charCodeAt(0));
}

function readOrientation(exif: Uint8Array) {
  const view = new DataView(exif.buffer, exif.byteOffset, exif.byteLength);
  const isLittle = exif[0] === 0x49;
  try {
    const table = view.getUint32(4, isLittle);
    for (let entry = 0; entry < view.getUint16(table, isLittle); entry++) {
      const at = table + 2 + 12 * entry;
      if (view.getUint16(at, isLittle) === ORIENTATION_TAG) return view.getUint16(at + 8, isLittle);
    }
  } catch {
    // The table is cut off.
  }
  return 1;
}

function keepOfPng(file: Uint8Array) {
  const kept = [file.subarray(0, 8)];
  const view = new DataView(file.buffer, file.byteOffset, file.byteLength);
  let at = 8;
  while (at + 12 <= file.length) {
    const end = at + 12 + view.getUint32(at);
    const name = readText(file, at + 4, 4);
    if (!PNG_NOTES.includes(name)) kept.push(file.subarray(at, end));
    if (name === 'IEND') return kept;
    at = end;
  }
  return undefined;
}

const readShort = (file: Uint8Array, at: number) => ((file[at] ?? 0) << 8) | (file[at + 1] ?? 0);

const readText = (file: Uint8Array, at: number, length: number) =>
  String.fromCharCode(...file.subarray(at, at + length));

function join(parts: Uint8Array[] | undefined) {
  if (!parts) return undefined;
  const whole = new Uint8Array(parts.reduce((size, part) => size + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}
