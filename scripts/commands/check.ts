/*
 * Awaits the static steps side by side and hands `conclude` their results.
 */
import { conclude, startStaticSteps } from '../lib/steps';

export async function check() {
  conclude(await Promise.all(startStaticSteps().all));
}
