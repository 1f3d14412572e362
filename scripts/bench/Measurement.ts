import type { Browser } from 'playwright-core';
import type { Sandbox } from '../../sandbox/startSandbox';

/** The production build and the app that draws one word, each on a sandbox of its own. */
export type Bench = { browser: Browser; app: Sandbox; word: Sandbox };

/** What a file in `measurements/` exports as `measure`: prints its figures, and answers with each limit missed. */
export type Measurement = (bench: Bench) => Promise<string[]>;
