import type { SharedWithTeardown } from './globalSetup';

export default async function globalTeardown() {
  await (globalThis as SharedWithTeardown).journeysBrowser?.close();
  // In watch mode the next run must look at the sources again.
  delete process.env.JOURNEYS_BUILD;
}
