/*
 * Sends a tour as one self-contained HTML page. Four drawn pictures become the walls of a CSS room
 * around the visitor, each cut into strips, and a script turns the room by yaw and pitch.
 * Pictures, style and script lie inline, and the content security policy admits the script by its
 * hash.
 */
import { createHash } from 'node:crypto';
import type { ServerResponse } from 'node:http';
import type { World } from '../data/World';
import { drawTour, tourColours } from '../pictures/tours/drawTour';
import { TOURS_PATH } from '../pictures/urls';
import { HttpError } from './HttpError';
import { escapeHtml } from './webPage';

/**
 * The numbers belong together: a wall is 1200px wide, in four strips that start 300px apart. At
 * 301px, a strip overlaps the next by a pixel, which leaves no gap between them. --eye is both the
 * perspective and the script's translateZ, which puts the visitor in the middle of the room.
 */
const STYLE = `
  * { box-sizing: border-box; margin: 0; }
  body { height: 100dvh; overflow: hidden; touch-action: none; user-select: none; cursor: grab;
    font: 700 16px/1.3 Nunito, ui-rounded, system-ui, sans-serif; color: #12283A;
    --eye: max(68vh, 52vw); perspective: var(--eye); }
  body:active { cursor: grabbing; }
  #room { position: absolute; left: 50%; top: 50%; transform-style: preserve-3d; }
  #room i { position: absolute; top: -330px; width: 301px; height: 800px; background-size: 1200px 800px;
    backface-visibility: hidden; }
  header { position: absolute; inset: auto 0 24px; display: grid; justify-items: center; gap: 8px; }
  h1, p { padding: 10px 18px; border-radius: 99px; background: #fff; font-size: inherit; }
  p { background: #12283Acc; color: #fff; font-size: 14px; transition: opacity .5s; }
  .moved p { opacity: 0; }`;

/**
 * yaw and pitch are in degrees, and draw holds pitch between -22 and 16. Dragging 10px to the
 * right adds 1.2 to yaw. Until the first turn the room drifts by 0.06 a frame; moved ends that for
 * good, and a preference for reduced motion keeps it from starting.
 */
const SCRIPT = `
  const room = document.getElementById('room');
  const calm = matchMedia('(prefers-reduced-motion: reduce)').matches;
  let [yaw, pitch, last, moved] = [0, innerHeight > innerWidth ? 5 : 0, null, false];
  const draw = () => {
    pitch = Math.max(-22, Math.min(16, pitch));
    room.style.transform = 'translateZ(var(--eye)) rotateX(' + pitch + 'deg) rotateY(' + yaw + 'deg)';
  };
  const turn = (x, y) => { moved = true; document.body.className = 'moved'; yaw += x; pitch += y; draw(); };
  addEventListener('pointerdown', (event) => { last = event; });
  addEventListener('pointerup', () => { last = null; });
  addEventListener('pointercancel', () => { last = null; });
  addEventListener('pointermove', (event) => {
    if (!last) return;
    turn((last.clientX - event.clientX) * -0.12, (event.clientY - last.clientY) * 0.12);
    last = event;
  });
  addEventListener('keydown', ({ key }) => {
    const [x, y] = { ArrowLeft: [6, 0], ArrowRight: [-6, 0], ArrowUp: [0, 4], ArrowDown: [0, -4] }[key] || [0, 0];
    if (x || y) turn(x, y);
  });
  const drift = () => { if (moved || calm) return; yaw -= 0.06; draw(); requestAnimationFrame(drift); };
  draw();
  drift();`;

const QUARTERS = [0, 1, 2, 3];

/**
 * Taken from the very string that goes between the script tags. Even a space added around it in
 * the page would change the hash, and the browser would refuse to run the script.
 */
const SCRIPT_HASH = createHash('sha256').update(SCRIPT).digest('base64');

/** The place all around, to be turned with a finger, the mouse or the arrow keys. */
export function sendTourPage(response: ServerResponse, world: World, pathname: string): void {
  const listing = world.listings.find(({ tourPath }) => tourPath === pathname);
  if (!listing) throw new HttpError(404, 'There is no such tour.');
  const title = escapeHtml(listing.title);
  const { sky, ground } = tourColours(listing.id);
  // Inside the page, since the app shows it in a frame of no origin, which may load nothing from here.
  const pictures = QUARTERS.map((quarter) => {
    const picture = Buffer.from(drawTour(listing.id, quarter)).toString('base64');
    // Quarter 1 is turned by -90 degrees, quarter 2 by -180. Pushed out by 600px, half a wall's
    // width, the walls meet at the corners. The strips turn about the room's centre: the one that
    // begins at 300 sits at -300px with its origin 300px further on, so the four strips move as
    // one wall.
    return `.wall${quarter} { background-image: url(data:image/svg+xml;base64,${picture});
      transform: rotateY(${-90 * quarter}deg) translateZ(-600px); }`;
  });
  // In strips, since Chromium leaves out parts of a wall that reaches behind the visitor.
  const walls = QUARTERS.flatMap((quarter) =>
    [0, 300, 600, 900].map(
      (left) => `<i class="wall${quarter}" style="left: ${left - 600}px; transform-origin: ${600 - left}px;
        background-position: -${left}px 0"></i>`,
    ),
  );
  response.writeHead(200, {
    'content-type': 'text/html; charset=utf-8',
    'content-security-policy': `default-src 'none'; img-src data:; style-src 'unsafe-inline'; script-src 'sha256-${SCRIPT_HASH}'`,
  });
  response.end(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}
  body { background: linear-gradient(${sky} 50%, ${ground} 50%); }
  ${pictures.join('\n')}</style>
<div id="room">${walls.join('')}</div>
<header><p>Drag to look around</p><h1>${title}</h1></header>
<script>${SCRIPT}</script>
</html>`);
}

/**
 * The slash keeps out paths that merely begin with the same letters.
 */
export const isTour = (pathname: string) => pathname.startsWith(`${TOURS_PATH}/`);
