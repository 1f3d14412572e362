// Runs in Chromium, which alone can draw the pool's filters, and has an encoder.

/**
 * A filter's noise has four independent channels, of which two bend the picture. Turning the other two into them
 * keeps the water equally lively at every angle, and a whole turn ends where it began.
 */
function turnNoise(angle) {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const centre = (1 - cos - sin) / 2;
  return [cos, 0, sin, 0, centre, 0, cos, 0, sin, centre, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1].join(' ');
}

const orbit = (angle, x, y) => `translate(${x * Math.sin(angle)} ${y * (1 - Math.cos(angle))})`;

/** By class in the drawing. The angle goes round once a loop, and at 0 nothing has moved. */
const MOTIONS = {
  swell: (angle) => ['values', turnNoise(angle)],
  ripples: (angle) => ['values', turnNoise(2 * angle)],
  undertow: (angle) => ['transform', orbit(-angle, 5, 4)],
  ball: (angle) => ['transform', orbit(angle, 2.5, 1.5)],
  rings: (angle) => ['transform', `scale(${1 + 0.05 * Math.sin(2 * angle)})`],
};

function turn(drawing, angle) {
  for (const [name, move] of Object.entries(MOTIONS)) {
    drawing.querySelector(`.${name}`).setAttribute(...move(angle));
  }
  return new XMLSerializer().serializeToString(drawing);
}

/** Fills the frame, and loses what stands over. */
async function drawFrame(source, { width, height }) {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(source)}`;
  await image.decode();
  const scale = Math.max(width / image.width, height / image.height);
  const [across, down] = [image.width * scale, image.height * scale];
  const context = new OffscreenCanvas(width, height).getContext('2d', { willReadFrequently: true });
  context.drawImage(image, (width - across) / 2, (height - down) / 2, across, down);
  return context.getImageData(0, 0, width, height).data;
}

/** To BT.709, which players assume at this size. Left to itself, the encoder would choose BT.601. */
function toPlanes(pixels, { width, height }) {
  const area = width * height;
  const planes = new Float32Array(area * 1.5).fill(128, area);
  for (let at = 0; at < area; at++) {
    const [red, green, blue] = [pixels[4 * at], pixels[4 * at + 1], pixels[4 * at + 2]];
    const luma = 0.2126 * red + 0.7152 * green + 0.0722 * blue;
    // Four pixels share one colour.
    const shared = area + ((at / width) >> 1) * (width / 2) + ((at % width) >> 1);
    planes[at] = 16 + (luma * 219) / 255;
    planes[shared] += ((blue - luma) * 224) / 255 / 1.8556 / 4;
    planes[shared + area / 4] += ((red - luma) * 224) / 255 / 1.5748 / 4;
  }
  return new Uint8ClampedArray(planes);
}

async function encode(pictures, format) {
  const samples = [];
  let description;
  const encoder = new VideoEncoder({
    output(chunk, { decoderConfig }) {
      if (decoderConfig) description = new Uint8Array(decoderConfig.description).toBase64();
      const bytes = new Uint8Array(chunk.byteLength);
      chunk.copyTo(bytes);
      samples.push(bytes.toBase64());
    },
    error: console.error,
  });

  for (const [index, planes] of pictures.entries()) {
    // On its plain share the key frame would be coarse, and the film would blink at every seam.
    if (index === 0) encoder.configure({ ...format, bitrate: 10 * format.bitrate });
    if (index === 1) encoder.configure(format);
    const frame = new VideoFrame(planes, {
      format: 'I420',
      codedWidth: format.width,
      codedHeight: format.height,
      colorSpace: { primaries: 'bt709', transfer: 'iec61966-2-1', matrix: 'bt709', fullRange: false },
      timestamp: (index * 1e6) / format.framerate,
    });
    encoder.encode(frame, { keyFrame: index === 0 });
    frame.close();
  }
  await encoder.flush();
  if (samples.length !== pictures.length) throw new Error('The encoder dropped frames: raise the bitrate.');
  return { description, samples };
}

globalThis.shootFilm = async (source, format, seconds) => {
  const drawing = new DOMParser().parseFromString(source, 'image/svg+xml');
  const count = seconds * format.framerate;
  const drawings = Array.from({ length: count }, (_, index) => turn(drawing, (2 * Math.PI * index) / count));
  return shootFrames(drawings, format);
};

globalThis.shootFrames = async (drawings, format) => {
  const pictures = [];
  for (const source of drawings) pictures.push(toPlanes(await drawFrame(source, format), format));
  return encode(pictures, format);
};
