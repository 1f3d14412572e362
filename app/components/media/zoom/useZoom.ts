/*
 * Turns touches on one page into zooming, moving, page turns and drops. Pan, pinch and double tap
 * work on the same shared scale, x and y, while pan also moves the strip's place and drop. A
 * drag's kind is settled when it starts, and its end decides where things come to rest. Callbacks
 * to React are scheduled from the worklets onto the RN thread.
 */
import { useEffect } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  cancelAnimation,
  clamp,
  useSharedValue,
  withDecay,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type Strip, TURN_MS } from './useStrip';
import {
  getNextPage,
  getReach,
  getTapScale,
  type Point,
  type Size,
  type Zoom,
  zoomAround,
} from './zoomRules';

const TAP_ZOOM_MS = 220;
/**
 * In points; the speed below is in points per second.
 */
const DROP_DISTANCE = 110;
const DROP_SPEED = 900;
const LEAVE_MS = 220;
const BACK = { damping: 28, stiffness: 260, overshootClamping: true };

type Options = {
  index: number;
  isShowing: boolean;
  /** A video is paged and dropped, but never zoomed. */
  canZoom: boolean;
  /** Its size before it is zoomed. */
  picture: Size;
  room: Size;
  /** How much of the page's foot takes its drags itself, as the controls of a video do. */
  keptFoot: number;
  strip: Strip;
  onTurn(page: number): void;
  onDrop(): void;
};

/** How a page answers fingers: it zooms, moves while zoomed, and otherwise turns or is dropped. */
export function useZoom({
  index,
  isShowing,
  canZoom,
  picture,
  room,
  keptFoot,
  strip,
  onTurn,
  onDrop,
}: Options) {
  const { place, drop, count, pitch, turnTo } = strip;
  const scale = useSharedValue(1);
  // Offset of the picture's middle from the room's, in points on the screen.
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const touchedAt = useSharedValue<Point>({ x: 0, y: 0 });
  /** What the drag does, and which neighbours it may bring in: from a zoomed picture, only the one at its edge. */
  const drag = useSharedValue({ drops: false, toPrevious: false, toNext: false });

  useEffect(() => {
    if (isShowing) return;
    // Waits until the page is out of sight.
    const resetTo = (rest: number) => withDelay(TURN_MS, withTiming(rest, { duration: 0 }));
    scale.set(resetTo(1));
    x.set(resetTo(0));
    y.set(resetTo(0));
  }, [isShowing, scale, x, y]);

  const zoomBy = (factor: number, { x: fromLeft, y: fromTop }: Point): Zoom => {
    'worklet';
    // Gestures count from the page's corner, zoomAround from its middle: in a room of 400 by 800,
    // (300, 450) becomes (100, 50).
    const focus = { x: fromLeft - room.width / 2, y: fromTop - room.height / 2 };
    return zoomAround(focus, { scale: scale.get(), x: x.get(), y: y.get() }, factor, picture, room);
  };

  const show = (zoom: Zoom) => {
    'worklet';
    scale.set(zoom.scale);
    x.set(zoom.x);
    y.set(zoom.y);
  };

  const halt = () => {
    'worklet';
    cancelAnimation(scale);
    cancelAnimation(x);
    cancelAnimation(y);
  };

  const pan = Gesture.Pan()
    .withTestId(`page-${index}`)
    .hitSlop({ bottom: -keptFoot })
    .onBegin(({ absoluteX, absoluteY }) => {
      'worklet';
      // Kept from the first touch, since the drag starts only after some movement, whose direction
      // onStart needs.
      touchedAt.set({ x: absoluteX, y: absoluteY });
    })
    .onStart(({ absoluteX, absoluteY, numberOfPointers }) => {
      'worklet';
      // A glide from the last drag must stop before x is compared with the edges below.
      halt();
      const start = touchedAt.get();
      const isUpright = Math.abs(absoluteY - start.y) > Math.abs(absoluteX - start.x);
      const reach = getReach(picture, room, scale.get());
      const isSwipe = numberOfPointers < 2;
      // Exactly 1 is a fair test, because zoomAround clamps to it. An upright drag on a zoomed
      // picture moves the picture instead.
      const drops = isSwipe && isUpright && scale.get() === 1;
      // One point of slack absorbs rounding. With a reach of 200, x = 200 lets in the previous
      // page only; at rest, reach and x are 0 and both neighbours may come.
      drag.set({
        drops,
        toPrevious: isSwipe && !drops && x.get() >= reach.x - 1,
        toNext: isSwipe && !drops && x.get() <= 1 - reach.x,
      });
    })
    .onChange(({ changeX, changeY }) => {
      'worklet';
      const { drops, toPrevious, toNext } = drag.get();
      if (drops) {
        drop.set(drop.get() + changeY);
        return;
      }
      const reach = getReach(picture, room, scale.get());
      // Once the picture has reached its edge, the rest of the drag moves the strip of pages.
      const wanted = x.get() - (place.get() - index) * pitch + changeX;
      // The strip's shift was added back into wanted, so a reversed drag returns the strip first.
      // With pitch 400, no reach and place 1.1 on page 1, a change of -40 gives -80 and place 1.2.
      x.set(clamp(wanted, -reach.x, reach.x));
      y.set(clamp(y.get() + changeY, -reach.y, reach.y));
      const excess = wanted - x.get();
      place.set(index - clamp(excess, toNext ? -pitch : 0, toPrevious ? pitch : 0) / pitch);
    })
    .onEnd(({ velocityX, velocityY }, isDone) => {
      'worklet';
      if (drag.get().drops) {
        // Positive when the finger still moves away from the middle. A drop of 120 let go at rest
        // leaves; flicked back at 1000, it returns.
        const speed = Math.sign(drop.get()) * velocityY;
        const isThrown = speed > DROP_SPEED || (Math.abs(drop.get()) > DROP_DISTANCE && speed > -DROP_SPEED);
        if (!isThrown || !isDone) {
          drop.set(withSpring(0, BACK));
          return;
        }
        drop.set(withTiming(Math.sign(drop.get()) * room.height, { duration: LEAVE_MS }));
        // Called as the picture starts to leave, not after LEAVE_MS.
        scheduleOnRN(onDrop);
        return;
      }
      const moved = place.get() - index;
      // A finger moving left has negative velocity but heads for the next page, hence the minus.
      const next = isDone ? getNextPage(index, moved, -velocityX / pitch, count) : index;
      // Also needed when the page stays the same, to bring a half-moved strip back.
      turnTo(next);
      if (next !== index) scheduleOnRN(onTurn, next);
      if (moved !== 0 || scale.get() === 1) return;
      const reach = getReach(picture, room, scale.get());
      x.set(withDecay({ velocity: velocityX, clamp: [-reach.x, reach.x] }));
      y.set(withDecay({ velocity: velocityY, clamp: [-reach.y, reach.y] }));
    });

  const pinch = Gesture.Pinch()
    .enabled(canZoom)
    .onStart(() => {
      'worklet';
      halt();
      const { toPrevious, toNext } = drag.get();
      // The pan goes on during a pinch, so it must stop dropping; the spring below undoes any drop
      // so far.
      drag.set({ drops: false, toPrevious, toNext });
      drop.set(withSpring(0, BACK));
    })
    .onChange(({ scaleChange, focalX, focalY }) => {
      'worklet';
      show(zoomBy(scaleChange, { x: focalX, y: focalY }));
    });

  const doubleTap = Gesture.Tap()
    .enabled(canZoom)
    .numberOfTaps(2)
    .onEnd((tap, isDone) => {
      'worklet';
      if (!isDone) return;
      // Factor 0 is clamped to scale 1, which brings the picture back to rest. From scale 1 the
      // factor is itself the target, 2.67 for 400 by 300 in 400 by 800.
      const zoom = zoomBy(scale.get() > 1 ? 0 : getTapScale(picture, room), tap);
      scale.set(withTiming(zoom.scale, { duration: TAP_ZOOM_MS }));
      x.set(withTiming(zoom.x, { duration: TAP_ZOOM_MS }));
      y.set(withTiming(zoom.y, { duration: TAP_ZOOM_MS }));
    });

  return {
    scale,
    x,
    y,
    gesture: Gesture.Race(doubleTap, Gesture.Simultaneous(pan, pinch)),
    /** For a mouse's wheel. */
    zoomNow: (factor: number, point: Point) => canZoom && show(zoomBy(factor, point)),
  };
}
