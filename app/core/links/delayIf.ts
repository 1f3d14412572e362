/**
 * Runs `action` before returning, or, if `condition` holds, from a timer `delay` milliseconds
 * later.
 */
export function delayIf(condition: boolean, action: () => void, delay = 300) {
  if (condition) setTimeout(action, delay);
  else action();
}
