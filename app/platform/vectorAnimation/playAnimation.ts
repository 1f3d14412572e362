import lottie from 'lottie-web/build/player/lottie_light';
import type { Animation } from './types';

/** Plays while the element is in sight, and returns what ends it. */
export function playAnimation(container: Element, animation: Animation, stillAt?: number) {
  const player = lottie.loadAnimation({
    container,
    // The player writes into what it is given.
    animationData: structuredClone(animation),
    renderer: 'svg',
    loop: true,
    autoplay: false,
  });
  if (stillAt !== undefined) {
    player.goToAndStop(stillAt, true);
    return () => player.destroy();
  }

  const sight = new IntersectionObserver((changes) => {
    if (changes.at(-1)?.isIntersecting) player.play();
    else player.pause();
  });
  sight.observe(container);
  return () => {
    sight.disconnect();
    player.destroy();
  };
}
