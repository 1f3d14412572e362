/*
 * Renders both responsive images and reads the props that reach the `expo-image` views, so
 * addresses, fallbacks and callbacks are checked without loading a picture. Layout, load and
 * failure are played by hand through those props. Log entries are read back from the simulator,
 * which is reset before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { PixelRatio, View } from 'react-native';
import { simulator } from '@/platform/simulator';
import { placeholderImage } from './placeholderImage';
import { ResponsiveImage } from './ResponsiveImage';
import type { ResponsiveImageProps } from './ResponsiveImageProps';
import { ResponsiveImageV2 } from './ResponsiveImageV2';

const CDN = 'https://lagunex.imgix.net/pool.jpg';
/**
 * At 223 characters it is well over the 50 that a log entry keeps of an address.
 */
const PHOTO = `data:image/jpeg;base64,${'A'.repeat(200)}`;

/**
 * In drawing order: the preview first, if it shows, then the main image.
 */
const layers = () => screen.UNSAFE_queryAllByType(Image).map(({ props }) => props);
const sources = () => layers().map(({ source }) => source);
const logged = () => simulator.calls('monitoring', 'log').map(({ details }) => details);
const layOut = (width: number) =>
  fireEvent(screen.UNSAFE_getByType(View), 'layout', { nativeEvent: { layout: { width } } });

beforeEach(() => {
  simulator.reset();
  // With the density fixed at 2, the addresses below expect `dpr=3`.
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2);
});

// An empty `fit` and a focal point of 0 leave no trace in the address, and a given focal point
// turns `max` into a crop. Files and inline photos pass unchanged.
test.each<[Partial<ResponsiveImageProps>, string]>([
  [{}, `${CDN}?w=300&h=0&auto=format,compress&fit=min&dpr=3`],
  [{ fit: '', useDpr: false, fpx: 0, fpz: 0 }, `${CDN}?w=300&h=0&auto=format,compress`],
  [
    { height: 200, fit: 'max', fpz: 2, fpy: 0.4, fpx: 0.5, flip: 'h', ar: '3:2', fill: 'blur' },
    `${CDN}?w=300&h=200&auto=format,compress&fill=blur&ar=3:2&flip=h&fp-x=0.5&fp-y=0.4&fp-z=2&fit=crop&crop=focalpoint&dpr=3`,
  ],
  [{ source: 'https://a.test/b?s=1' }, 'https://a.test/b?s=1&w=300&h=0&auto=format,compress&fit=min&dpr=3'],
  [{ source: 'file:///photo.jpg' }, 'file:///photo.jpg'],
  [{ source: PHOTO }, PHOTO],
])('asks for the right rendition, case %#', (props, url) => {
  // The transparent background removes the preview, and the given width spares the layout, so one
  // address remains.
  render(<ResponsiveImage source={CDN} width={300} transparentBackground {...props} />);
  expect(sources()).toEqual([url]);
});

test('shows the blurred preview until the measured rendition has loaded, and never again', () => {
  const preview = `${CDN}?w=10&h=0&auto=format,compress&blur=10`;
  const onLoad = jest.fn();
  render(<ResponsiveImage source={CDN} onLoad={onLoad} />);
  expect(sources()).toEqual([preview]);

  layOut(120);
  expect(sources()).toEqual([preview, expect.stringContaining('?w=120&')]);

  // The handler is called directly and sets state, so `act` is needed for the preview to be gone
  // before the next check.
  act(() => layers()[1]?.onLoad({}));
  layOut(240);
  // A width of 0 is ignored, so the rendition for 240 stays.
  layOut(0);
  expect(sources()).toEqual([expect.stringContaining('?w=240&')]);
  expect(onLoad).toHaveBeenCalledTimes(1);
});

test('hands its options to the image view, which is told when its cell is reused', () => {
  const props = { width: 300, transparentBackground: true, resizeMode: 'stretch', defaultSource: 7 } as const;
  render(<ResponsiveImage {...props} source={CDN} />);
  const first = layers()[0];
  expect(first).toMatchObject({ contentFit: 'fill', placeholder: 7 });

  // The new `source` changes the recycling key, and the explicit `contentFit` beats the `fill`
  // that came from `stretch`.
  screen.rerender(<ResponsiveImage {...props} source={`${CDN}2`} imageOptions={{ contentFit: 'contain' }} />);
  expect(layers()[0]?.contentFit).toBe('contain');
  expect(layers()[0]?.recyclingKey).not.toBe(first?.recyclingKey);
});

test('draws nothing for a source that it refuses, and says so', () => {
  render(<ResponsiveImage source="" />);
  expect(screen.toJSON()).toBeNull();
  expect(logged()).toMatchObject([{ level: 'warn', attributes: { context: 'ResponsiveImage' } }]);
});

test.each([
  [`${CDN}?s=secret`, CDN, true],
  [PHOTO, PHOTO.slice(0, 50), false],
])('logs each failed layer without signature or photo, case %#', (source, imageUri, isImgix) => {
  render(<ResponsiveImage source={source} width={300} />);
  const [preview, main] = layers();
  // No error text is given here, which the log records as `unknown`.
  preview?.onError({});
  // The message repeats the full address, so the cut must reach into the text as well.
  main?.onError({ error: `Failed to load ${main?.source}` });

  const entry = (context: string, error: string) => ({
    level: 'error',
    message: 'ResponsiveImage load failed',
    attributes: { imageUri, context, error, isImgix },
  });
  expect(logged()).toEqual([entry('background', 'unknown'), entry('main', `Failed to load ${imageUri}`)]);
});

// Without a width the remote picture has only its preview, whereas an inline photo is drawn at
// once because it needs no rendition.
test.each([
  [CDN, [{ source: `${CDN}?w=10&auto=format,compress&blur=10`, placeholder: undefined }]],
  [PHOTO, [{ source: undefined, placeholder: placeholderImage }, { source: PHOTO }]],
  [null, [{ source: undefined, placeholder: placeholderImage }]],
])('the second version before any layout, logging nothing, case %#', (source, expected) => {
  render(<ResponsiveImageV2 source={source} />);
  expect(layers()).toMatchObject(expected);
  for (const layer of layers()) layer.onError({ error: 'Offline' });
  expect(logged()).toEqual([]);
});
