import { AppState } from 'react-native';

/**
 * A kit's answer or, where none comes, another one some time after the return. What the kit has opened lies over the
 * app, so whoever is back in the app is done with it. If Android has built the app's activity anew meanwhile, the kit
 * never hears of that.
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
