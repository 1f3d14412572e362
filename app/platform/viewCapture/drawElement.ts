/*
 * Draws an element of the page by way of a copy, an SVG and a canvas. Styles are read from the
 * originals and written to the copy alone, so the page stays as it is. Addresses in styles, images
 * and font faces pass through `readAsData`, and the SVG is put together only when their contents
 * are in.
 */
import type { CaptureSize } from './types';

/**
 * The group leaves out the quotes: `url("/a.png")` gives `/a.png`. `matchAll` throws without the
 * `g` flag.
 */
const URL_IN_CSS = /url\("?([^")]+)"?\)/g;

/**
 * An element as a PNG in base64. A copy of it, with its styles, fonts and pictures inside, is an SVG picture
 * that the browser draws just as it draws the page.
 */
export async function drawElement(element: HTMLElement, { width, height }: CaptureSize) {
  const copy = element.cloneNode(true) as HTMLElement;
  // Both lists run in document order from the element itself, so an index means the same node in
  // each.
  const copies = [copy, ...copy.querySelectorAll('*')];
  const fonts = new Set<string>();

  await Promise.all(
    [element, ...element.querySelectorAll('*')].map(async (original, index) => {
      const style = getComputedStyle(original);
      fonts.add(withoutQuotes(style.fontFamily));
      const rules = Array.from(style, (name) => `${name}:${style.getPropertyValue(name)}`).join(';');
      copies[index]?.setAttribute('style', await withContents(rules));
      const source = original instanceof HTMLImageElement && original.currentSrc;
      if (source) copies[index]?.setAttribute('src', await readAsData(source));
    }),
  );
  // The element's place in the page could move it out of the picture. This must follow the loop,
  // which overwrites the whole `style` attribute.
  copy.style.position = 'static';

  const { offsetWidth, offsetHeight } = element;
  const page = new XMLSerializer().serializeToString(copy);
  // The view box has the element's own size, so 300 by 200 drawn at 600 by 400 comes out at twice
  // the size.
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${offsetWidth} ${offsetHeight}">
    <style>${await collectFonts(fonts)}</style>
    <foreignObject width="${offsetWidth}" height="${offsetHeight}">${page}</foreignObject></svg>`;

  const picture = new Image();
  // Unencoded, the first `#`, as in a colour, would end the address.
  picture.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.drawImage(picture, 0, 0, width, height);
  // Cuts off everything up to the comma, which leaves the bare base64.
  return canvas.toDataURL('image/png').replace(/^.*,/, '');
}

const withoutQuotes = (family: string) => family.replaceAll('"', '');

/** A picture may load nothing, so whatever it names has to be in it. */
async function withContents(css: string) {
  const addresses = Array.from(css.matchAll(URL_IN_CSS), ([, address = '']) => address);
  const contents = new Map(
    await Promise.all(addresses.map(async (address) => [address, await readAsData(address)] as const)),
  );
  // `replace` cannot wait for a promise, so the contents are read beforehand.
  return css.replace(URL_IN_CSS, (_, address) => `url("${contents.get(address)}")`);
}

/** The app's faces carry the address of their file. */
async function collectFonts(families: Set<string>) {
  const faces = Array.from(document.fonts as Iterable<FontFace & { file?: string }>);
  const rules = faces.map(async ({ family, file }) =>
    file && families.has(withoutQuotes(family))
      ? `@font-face{font-family:${family};src:url("${await readAsData(file)}")}`
      : '',
  );
  return (await Promise.all(rules)).join('');
}

async function readAsData(address: string) {
  // These need no reading: the one holds its contents, the other points into the document itself.
  if (/^(data:|#)/.test(address)) return address;
  const blob = await (await fetch(address)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
}
