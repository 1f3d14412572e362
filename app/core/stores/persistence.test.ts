/*
 * Runs the two persistence helpers against one storage key and a small device store. Calling
 * newStore again stands for another app start: memory begins at the defaults, while storage keeps
 * what the last store wrote. Each test awaits the restore before it judges the state.
 */
import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';
import { createDeviceStore } from './createDeviceStore';
import { createStorageWithTTL } from './createStorageWithTTL';
import { persistSnapshot } from './persistSnapshot';
import { persistVersioned } from './persistVersioned';

const key = 'sheets-store';
const defaults = { seen: [] as string[], isOpen: false };
const newStore = () => createDeviceStore(() => defaults);

afterEach(() => jest.restoreAllMocks());

describe('a versioned store', () => {
  // The first text makes JSON.parse throw, which persistVersioned swallows; the second parses, but
  // its version 1 is not the 0 that a restore asks for.
  test.each(['not JSON', '{"state":{"seen":["intro"]},"version":1}'])(
    'restores nothing from %s',
    async (text) => {
      await storage.setItem(key, text);
      const store = newStore();
      await persistVersioned(store, { key });
      expect(store.getState()).toEqual(defaults);
    },
  );

  test('does not lose its stored copy to a change made before the restore', async () => {
    await storage.setItem(key, '{"state":{"seen":["intro"]},"version":0}');
    const store = newStore();
    const restored = persistVersioned(store, { key });
    // This lands while the read is under way. The restore then takes seen from the copy, keeps the
    // changed isOpen, and writes the two together.
    store.setState({ isOpen: true });
    await restored;

    const nextStart = newStore();
    await persistVersioned(nextStart, { key });
    expect(nextStart.getState()).toEqual({ seen: ['intro'], isOpen: true });
  });

  test('does not renew an expiring copy by restoring it', async () => {
    const startAt = async (now: number) => {
      jest.spyOn(Date, 'now').mockReturnValue(now);
      const store = newStore();
      await persistVersioned(store, { key, storage: createStorageWithTTL(100) });
      return store;
    };
    await storage.removeItem(key);
    // Written at 0 with a lifetime of 100, the copy expires after 100. A restore at 100 that wrote
    // it back would move that to 200, and the read at 101 would still find it.
    (await startAt(0)).setState({ isOpen: true });

    expect((await startAt(100)).getState().isOpen).toBe(true);
    expect((await startAt(101)).getState().isOpen).toBe(false);
    expect(await storage.getItem(key)).toBeNull();
  });
});

test('a snapshot store reports a failed read and a failed write, and goes on from memory', async () => {
  const report = jest.spyOn(Logger, 'ddReport').mockImplementation();
  const readFailure = { name: 'Test store', message: 'Not read' };
  const writeFailure = { name: 'Test store', message: 'Not written' };
  const full = new Error('No space left');
  await storage.setItem(key, 'not JSON');
  // Comes after the seeding above, which needs the real setItem.
  jest.spyOn(storage, 'setItem').mockRejectedValue(full);

  const store = newStore();
  await persistSnapshot(store, { key, fields: ['isOpen'], readFailure, writeFailure }).restored;
  store.setState({ isOpen: true });
  await new Promise(setImmediate);

  expect(store.getState()).toEqual({ seen: [], isOpen: true });
  expect(report.mock.calls).toEqual([
    [{ ...readFailure, stacktrace: expect.objectContaining({ name: 'SyntaxError' }) }],
    [{ ...writeFailure, stacktrace: full }],
  ]);
});
