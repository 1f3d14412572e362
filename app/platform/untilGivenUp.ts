import { AppState } from 'react-native';

/**
 * Waits for a kit that has opened something over the app. Whoever is back in the app is done with that, but if
 * Android has rebuilt the app's activity meanwhile, the kit never hears of it and does not answer. So some time after
 * the return, `otherwise` answers in its place.
 */
export function untilGivenUp<Answer>(
  answer: Promise<Answer>,
  patienceMs: number,
  otherwise: () => Promise<Answer>,
): Promise<Answer> {
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const listening = AppState.addEventListener('change', (state) => {
      clearTimeout(timer);
      if (state === 'active') timer = setTimeout(() => end(() => resolve(otherwise())), patienceMs);
    });

    function end(tell: () => void) {
      clearTimeout(timer);
      listening.remove();
      tell();
    }
    answer.then(
      (value) => end(() => resolve(value)),
      (error) => end(() => reject(error)),
    );
  });
}
