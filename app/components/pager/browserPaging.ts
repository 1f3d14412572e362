import { colors } from 'korvane';
import { OFFSET_TOLERANCE, type RestWatcher } from './RestWatcher';

const DRAG_START = 6;
const DRAG_TO_TURN = 40;
const STEPS: Record<string, 1 | -1> = { ArrowLeft: -1, ArrowRight: 1 };

/** Where each pager is gliding to, so that quick presses add up. */
const goals = new WeakMap<HTMLElement, number>();

function snap(scroller: HTMLElement) {
  goals.delete(scroller);
  scroller.style.scrollSnapType = 'x mandatory';
}

function glide(scroller: HTMLElement, offset: number) {
  const left = Math.max(0, Math.min(offset, scroller.scrollWidth - scroller.clientWidth));
  goals.set(scroller, left);
  // Snapping would stop it at the last page that the list has drawn so far.
  scroller.style.scrollSnapType = 'none';
  const isCalm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  // Not `scrollTo`, which React Native has replaced on this element.
  scroller.scroll({ left, behavior: isCalm ? 'instant' : 'smooth' });
}

const pageAhead = (scroller: HTMLElement, interval: number) =>
  Math.round((goals.get(scroller) ?? scroller.scrollLeft) / interval);

function turnPage(scroller: HTMLElement, interval: number, step: number) {
  glide(scroller, (pageAhead(scroller, interval) + step) * interval);
}

/** A video seeks by the arrow keys, and a radio button hands the choice on. */
const usesArrows = (target: EventTarget | null) =>
  target instanceof HTMLVideoElement || (target instanceof HTMLElement && target.role === 'radio');

/** The step that an arrow key asks for, which is then used up. */
export function takeArrowKey(event: KeyboardEvent) {
  const step = STEPS[event.key];
  const isTaken = event.defaultPrevented || event.altKey || event.metaKey;
  if (!step || isTaken || usesArrows(event.target)) return undefined;
  event.preventDefault();
  return step;
}

/** The ring goes around the pager's box: pages would paint over one inside it, and the box clips one outside. */
function showFocus(scroller: HTMLElement) {
  const hasFocus = scroller.matches(':focus-visible, :has(:focus-visible)');
  Object.assign(scroller.parentElement?.style ?? {}, {
    outline: hasFocus ? `2px solid ${colors['accent-500']}` : '',
    outlineOffset: '2px',
  });
}

function liesInCarousel({ parentElement: parent }: HTMLElement): boolean {
  return !!parent && (getComputedStyle(parent).overflowX === 'auto' || liesInCarousel(parent));
}

/** Lets finger, trackpad, mouse and arrow keys page a scroller. Returns the undoing. */
export function attachPaging(scroller: HTMLElement, interval: number, watcher: RestWatcher) {
  const attached = new AbortController();
  const { signal } = attached;
  const passive = { signal, passive: true };
  let grip: { x: number; offset: number; page: number } | undefined;
  let isDragging = false;
  let width = scroller.clientWidth;

  function grab(event: PointerEvent) {
    if (event.pointerType !== 'mouse' || event.button !== 0) return;
    if (event.target instanceof HTMLVideoElement) return;
    grip = { x: event.clientX, offset: scroller.scrollLeft, page: pageAhead(scroller, interval) };
  }

  function drag(event: PointerEvent) {
    if (!event.buttons) grip = undefined;
    if (!grip) return;
    const pull = grip.x - event.clientX;
    if (!isDragging && Math.abs(pull) < DRAG_START) return;
    isDragging = true;
    // The click that ends the drag now goes to the scroller, and presses no page.
    scroller.setPointerCapture(event.pointerId);
    scroller.style.scrollSnapType = 'none';
    scroller.scrollLeft = grip.offset + pull;
    watcher.hold();
  }

  function drop(event: PointerEvent) {
    if (grip && isDragging) {
      const pull = grip.x - event.clientX;
      glide(scroller, (grip.page + (Math.abs(pull) > DRAG_TO_TURN ? Math.sign(pull) : 0)) * interval);
      // That click must not press the card around the pager either.
      scroller.addEventListener('click', (click) => click.stopPropagation(), {
        signal: AbortSignal.timeout(0),
      });
      watcher.release();
    }
    grip = undefined;
    isDragging = false;
  }

  function handleKey(event: KeyboardEvent) {
    const step = takeArrowKey(event);
    if (step) turnPage(scroller, interval, step);
  }

  /** A window that grows pulls the scroller back from its end before the pages have grown too. */
  function wasPulledBack() {
    const hasGrown = scroller.clientWidth > width;
    width = scroller.clientWidth;
    return hasGrown && scroller.scrollWidth - width - scroller.scrollLeft <= OFFSET_TOLERANCE;
  }

  function finish() {
    if (wasPulledBack()) return;
    const goal = goals.get(scroller) ?? scroller.scrollLeft;
    if (isDragging || Math.abs(goal - scroller.scrollLeft) > OFFSET_TOLERANCE) return;
    snap(scroller);
    watcher.settle(scroller.scrollLeft);
  }

  // As on the phone, every page stops where the first one stands.
  scroller.style.scrollPaddingLeft = getComputedStyle(scroller.firstElementChild ?? scroller).paddingLeft;
  // A swipe past the last page moves a carousel on, but never the browser's history.
  scroller.style.overscrollBehaviorX = liesInCarousel(scroller) ? 'auto' : 'contain';
  scroller.style.outline = 'none';
  snap(scroller);

  scroller.addEventListener('pointerdown', grab, { signal });
  scroller.addEventListener('pointermove', drag, { signal });
  scroller.addEventListener('pointerup', drop, { signal });
  scroller.addEventListener('keydown', handleKey, { signal });
  for (const name of ['focusin', 'focusout', 'keyup']) {
    scroller.addEventListener(name, () => showFocus(scroller), { signal });
  }
  scroller.addEventListener('touchstart', () => snap(scroller), passive);
  scroller.addEventListener('wheel', () => snap(scroller), passive);
  // Only this event knows whether fingers are still down. A browser without it waits for quiet.
  if ('onscrollend' in window) {
    scroller.addEventListener('scroll', () => watcher.hold(), passive);
    scroller.addEventListener('scrollend', finish, { signal });
  }

  return () => attached.abort();
}
