/*
 * Gives a test up to ten minutes, then runs closeApps after each one and disconnect once a file's
 * last has ended.
 */
import { closeApps, disconnect } from './openApp';

jest.setTimeout(600_000);
afterEach(closeApps);
afterAll(disconnect);
