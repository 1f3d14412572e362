/*
 * Checks that stored copies reach stores that load late, and that copies being removed do not come
 * back through a read already begun. Each test seeds the device and gets a run whose two stores
 * load when first asked for. What varies is how far reading has come when the user signs out or
 * the device is wiped.
 */
import { restartApp } from '@testing/restartApp';
import { storage } from '@/platform/storage';

const settle = () => new Promise(setImmediate);
const listing = (id: string) => ({ id, title: `Pool ${id}`, status: 1 });

/** A run in which neither store has loaded yet, on a device that holds a copy of each. */
async function start() {
  // The version must be the one that persistVersioned writes, or the restore passes the copy over.
  const copyOf = (state: object) => JSON.stringify({ state, version: 0 });
  await storage.setItem('host-to-do-store', copyOf({ boardedListings: [listing('1')] }));
  await storage.setItem('sheets-store', copyOf({ firstTimeSheets: [{ name: 'old', isDismissed: true }] }));

  return restartApp(() => ({
    readAhead: (require('./storedCopies') as typeof import('./storedCopies')).readStoredCopiesAhead,
    signOut: (require('./createUserStore') as typeof import('./createUserStore')).emptyUserStores,
    wipe: require('@/core/session/clearWithoutRegion').clearWithoutRegion as () => Promise<void>,
    // The require sits inside the function, so the first call loads the module and thereby starts
    // its restore.
    toDo: () =>
      (
        require('@/domain/hosting/to-dos/toDoStore') as typeof import('@/domain/hosting/to-dos/toDoStore')
      ).useToDoStore.getState(),
    sheets: () => (require('./sheetsStore') as typeof import('./sheetsStore')).sheetsStore.getState(),
  }));
}

type Run = Awaited<ReturnType<typeof start>>;

test('a store that loads after the start is whole at once, so its first change adds to its copy', async () => {
  const run = await start();
  run.readAhead();
  await settle();

  // The text has arrived, so the restore finishes while the module loads and the push finds 'old'
  // in the list. With the read still pending, the changed list would win over the stored one as a
  // whole.
  run.sheets().pushFirstTimeSheet({ name: 'new', isDismissed: true });
  await settle();

  expect(run.sheets().firstTimeSheets.map(({ name }) => name)).toEqual(['old', 'new']);
});

test('a copy that is still on its way does not undo a change', async () => {
  const run = await start();
  run.sheets().pushFirstTimeSheet({ name: 'new', isDismissed: true });
  await settle();
  expect(run.sheets().isSheetDismissed('new')).toBe(true);
});

// The four rows take a copy from no read at all, through a pending and a finished one, to a store
// waiting for its text.
describe.each<[string, (run: Run) => unknown]>([
  ['were never loaded', () => {}],
  ['are being read ahead', (run) => run.readAhead()],
  ['have been read ahead', (run) => Promise.all([run.readAhead(), settle()])],
  ['are being restored', (run) => [run.toDo(), run.sheets()]],
])('of stores that %s', (_when, prepare) => {
  test.each([
    ['signOut', 1],
    ['wipe', 0],
  ] as const)("%s takes the user's copy and leaves %i of the device's", async (end, sheetsLeft) => {
    const run = await start();
    const preparing = prepare(run);
    // Just the row that waits for its reads returns a promise. The others go straight on, so that
    // their reads are still pending when the end comes.
    if (preparing instanceof Promise) await preparing;

    const ending = run[end]();
    // Loaded, if need be, before the device has finished removing.
    run.toDo();
    run.sheets();
    await ending;
    await settle();

    expect(run.toDo().boardedListings).toEqual([]);
    expect(await storage.getItem('host-to-do-store')).toBeNull();
    expect(run.sheets().firstTimeSheets).toHaveLength(sheetsLeft);
  });
});
