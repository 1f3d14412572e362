import type { AnalyticsEvent, EventPlugin } from './types';

/** Hands the event from one plug-in to the next, until one drops it. */
export async function runPlugins(plugins: EventPlugin[], event: AnalyticsEvent) {
  let passed: AnalyticsEvent | undefined = event;
  for (const plugin of plugins) passed = passed && (await plugin.execute(passed));
  return passed;
}
