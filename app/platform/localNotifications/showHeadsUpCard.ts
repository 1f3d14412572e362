import { element } from '@/platform/element';
import type { LocalNotification } from './types';

const CARD_ID = 'heads-up-card';
const SHOWN_MS = 8000;
const AWAY = { transform: 'translateY(-140%)', opacity: 0 };
const IN_PLACE = { transform: 'none', opacity: 1 };

// The card belongs to the make-believe phone, not to the app, so it does without the app's tokens.
const STYLES = {
  card: `position: fixed; z-index: 2; top: 10px; left: 10px; right: 10px; display: grid;
    grid-template-columns: 40px 1fr; gap: 1px 12px; align-items: center; padding: 14px 16px; border: 0;
    border-radius: 24px; background: #fff; box-shadow: 0 2px 6px #0b355814, 0 12px 32px #0b355833;
    text-align: left; cursor: pointer`,
  icon: 'grid-row: span 2; width: 40px; height: 40px; border-radius: 12px',
  title: 'font: 15px/20px proxima-bold, system-ui; color: #12283a',
  body: 'font: 14px/19px proxima-regular, system-ui; color: #465f74',
};

export const removeHeadsUpCard = () => document.getElementById(CARD_ID)?.remove();

/** Slides in at the top, in the place of an earlier card, and leaves when pressed or after a while. */
export function showHeadsUpCard({ title, body }: LocalNotification, onPress: () => void) {
  const card = element('button', STYLES.card, { id: CARD_ID, ariaLive: 'polite' });
  card.append(
    element('img', STYLES.icon, { src: '/favicon.ico', alt: '' }),
    element('span', STYLES.title, { textContent: title }),
    element('span', STYLES.body, { textContent: body }),
  );

  const duration = matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : 280;
  const slide = (from: Keyframe, to: Keyframe) =>
    card.animate([from, to], { duration, easing: 'cubic-bezier(.2, 0, 0, 1)', fill: 'forwards' });
  const leave = () => {
    clearTimeout(timer);
    card.inert = true;
    slide(IN_PLACE, AWAY).onfinish = () => card.remove();
  };
  const timer = setTimeout(leave, SHOWN_MS);
  card.onclick = () => {
    leave();
    onPress();
  };

  removeHeadsUpCard();
  document.body.append(card);
  slide(AWAY, IN_PLACE);
}
