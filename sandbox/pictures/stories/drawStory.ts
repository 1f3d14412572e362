import type { MediaFile } from '../../data/uploadedFiles';
import { type Attributes, svgDocument, tag } from '../kit/svg';
import { drawText } from './drawText';

const WIDTH = 1080;
const HEIGHT = 1920;
/** What a phone lays its own buttons over. */
const BELOW = 250;
const ABOVE = 150;

/** A picture within a picture. A drawing is taken in whole: as an image, browsers crop it wrongly. */
function place({ contentType, body }: MediaFile, frame: Attributes): string {
  if (typeof body !== 'string') {
    return tag('image', { ...frame, href: `data:${contentType};base64,${body.toString('base64')}` });
  }
  const opening = tag('svg', frame).slice(0, -'/>'.length);
  return body.replace(/^<svg xmlns="[^"]+" width="[\d.]+" height="[\d.]+"/, opening);
}

/** A picture in the shape of a phone's screen, with a text near its foot. */
export function drawStory(picture: MediaFile, text: URLSearchParams): MediaFile {
  const words = drawText(text);
  const scale = Math.min(1, (HEIGHT - ABOVE - BELOW) / words.height, WIDTH / words.width);
  const [width, height] = [words.width * scale, words.height * scale];
  const body = svgDocument(WIDTH, HEIGHT, [
    place(picture, { width: WIDTH, height: HEIGHT, preserveAspectRatio: 'xMidYMid slice' }),
    place(words, { x: (WIDTH - width) / 2, y: HEIGHT - BELOW - height, width, height }),
  ]);
  return { contentType: 'image/svg+xml', body };
}
