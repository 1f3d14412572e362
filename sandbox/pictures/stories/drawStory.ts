import type { MediaFile } from '../../data/uploadedFiles';
import { svgDocument, tag } from '../kit/svg';
import { drawText } from './drawText';

const WIDTH = 1080;
const HEIGHT = 1920;
/** What a phone lays its own buttons over. */
const BELOW = 250;
const ABOVE = 150;

const toDataAddress = ({ contentType, body }: MediaFile) =>
  `data:${contentType};base64,${Buffer.from(body).toString('base64')}`;

/** A picture in the shape of a phone's screen, with a text near its foot. */
export function drawStory(picture: MediaFile, text: URLSearchParams): MediaFile {
  const words = drawText(text);
  const scale = Math.min(1, (HEIGHT - ABOVE - BELOW) / words.height, WIDTH / words.width);
  const [width, height] = [words.width * scale, words.height * scale];
  const body = svgDocument(WIDTH, HEIGHT, [
    tag('image', {
      href: toDataAddress(picture),
      width: WIDTH,
      height: HEIGHT,
      preserveAspectRatio: 'xMidYMid slice',
    }),
    tag('image', {
      href: toDataAddress(words),
      x: (WIDTH - width) / 2,
      y: HEIGHT - BELOW - height,
      width,
      height,
    }),
  ]);
  return { contentType: 'image/svg+xml', body };
}
