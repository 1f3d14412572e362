import { TestEnvironment } from 'jest-environment-node';
import { chromium } from 'playwright-core';

/** Tells `afterEach` whether its test failed, which Jest reveals only to an environment. */
export default class JourneyEnvironment extends TestEnvironment {
  override async setup() {
    await super.setup();
    // Loaded here it serves all files of a worker; a test file would load a Playwright of its own.
    this.global.chromium = chromium;
  }

  handleTestEvent({ name }: { name: string }) {
    if (name === 'test_start') this.global.journeyFailed = false;
    if (name === 'test_fn_failure' || name === 'hook_failure') this.global.journeyFailed = true;
  }
}
