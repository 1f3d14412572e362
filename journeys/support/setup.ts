import { closeApps, disconnect } from './openApp';

jest.setTimeout(60_000);
afterEach(closeApps);
afterAll(disconnect);
