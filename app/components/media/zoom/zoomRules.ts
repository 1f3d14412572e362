import { clamp } from 'react-native-reanimated';

export type Size = { width: number; height: number };
/** From the middle of the room. */
export type Point = { x: number; y: number };
export type Zoom = Point & { scale: number };

const MAX_SCALE = 5;
/** Less would hardly be worth the tap. */
const LEAST_TAP_SCALE = 2;
const MOST_TAP_SCALE = 3.5;

/** The size at which a picture just fits into the room. Until its shape is known, it may fill it. */
export function fitInto(room: Size, aspectRatio = room.width / room.height): Size {
  'worklet';
  const width = Math.min(room.width, room.height * aspectRatio);
  return { width, height: width / aspectRatio };
}

/** How far a zoomed picture moves off the middle before its edge comes into sight. */
export function getReach(picture: Size, room: Size, scale: number): Point {
  'worklet';
  return {
    x: Math.max(0, (picture.width * scale - room.width) / 2),
    y: Math.max(0, (picture.height * scale - room.height) / 2),
  };
}

/** Zooms by `factor` around `focus`, which stays under the finger as far as the picture's edges allow. */
export function zoomAround(
  focus: Point,
  { scale, x, y }: Zoom,
  factor: number,
  picture: Size,
  room: Size,
): Zoom {
  'worklet';
  const next = clamp(scale * factor, 1, MAX_SCALE);
  const growth = next / scale;
  const reach = getReach(picture, room, next);
  return {
    scale: next,
    x: clamp(focus.x - (focus.x - x) * growth, -reach.x, reach.x),
    y: clamp(focus.y - (focus.y - y) * growth, -reach.y, reach.y),
  };
}

/** A double tap fills the room with the picture. */
export function getTapScale(picture: Size, room: Size) {
  'worklet';
  const filling = Math.max(room.width / picture.width, room.height / picture.height);
  return clamp(filling, LEAST_TAP_SCALE, MOST_TAP_SCALE);
}

/** A short flick is enough. */
const FLING_SECONDS = 0.35;

/** Which page a swipe ends on, from how far it has come, in pages, and how fast it was. */
export function getNextPage(page: number, moved: number, pagesPerSecond: number, count: number) {
  'worklet';
  const step = clamp(Math.round(moved + pagesPerSecond * FLING_SECONDS), -1, 1);
  // A flick back ends where the swipe began, not a page beyond.
  return step * moved > 0 ? clamp(page + step, 0, count - 1) : page;
}
