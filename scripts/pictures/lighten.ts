const { PNG } = require('pngjs');

type Picture = { width: number; height: number; data: Buffer; alpha: boolean };

/** In each channel, of 255. From 2 on, slanting gradients show streaks. */
const TOLERANCE = 1;
const CHANNELS = 4;

/**
 * The same picture in a much smaller file. The browser smooths its gradients with a fine noise, which hardly packs:
 * here each pixel takes the exact colour of the one before it or above it, wherever that is close enough.
 */
export function lighten(png: Buffer): Buffer {
  const { width, height, data, alpha }: Picture = PNG.sync.read(png);
  const pixels = Buffer.from(data);

  const isClose = (from: number, to: number) => {
    if (from < 0) return false;
    for (let channel = 0; channel < CHANNELS; channel++) {
      if (Math.abs((pixels[from + channel] ?? 0) - (data[to + channel] ?? 0)) > TOLERANCE) return false;
    }
    return true;
  };
  for (let at = 0; at < data.length; at += CHANNELS) {
    const neighbour = [at - CHANNELS, at - width * CHANNELS].find((from) => isClose(from, at));
    if (neighbour !== undefined) pixels.copy(pixels, at, neighbour, neighbour + CHANNELS);
  }
  const options = { colorType: alpha ? 6 : 2, filterType: 0, deflateStrategy: 0 };
  return PNG.sync.write({ width, height, data: pixels }, options);
}
