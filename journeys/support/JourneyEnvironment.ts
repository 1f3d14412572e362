import { TestEnvironment } from 'jest-environment-node';

/** Tells `afterEach` whether its test failed, which Jest reveals only to an environment. */
export default class JourneyEnvironment extends TestEnvironment {
  handleTestEvent({ name }: { name: string }) {
    if (name === 'test_start') this.global.journeyFailed = false;
    if (name === 'test_fn_failure' || name === 'hook_failure') this.global.journeyFailed = true;
  }
}
