import type { Browser } from 'playwright-core';
import type { Sandbox } from '../../sandbox/startSandbox';

/** `app` serves the production build. */
export type Bench = { browser: Browser; app: Sandbox };

/** What a file in `measurements/` exports as `measure`: prints its figures, and answers with each limit missed. */
export type Measurement = (bench: Bench) => Promise<string[]>;
