import { AppState } from 'react-native';

/** The kit may still ask its server how the payment ended. */
const PATIENCE_MS = 30_000;

/**
 * The kit's answer, or a rejection where none will come. A wallet lies over the app, so whoever is back in the app
 * is done with it. If Android has built the app's activity anew meanwhile, the kit never hears of that.
 */
export function untilGivenUp<Answer>(answer: Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const listening = AppState.addEventListener('change', (state) => {
      clearTimeout(timer);
      if (state !== 'active') return;
      timer = setTimeout(() => end(() => reject(new Error('The payment kit did not answer.'))), PATIENCE_MS);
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
