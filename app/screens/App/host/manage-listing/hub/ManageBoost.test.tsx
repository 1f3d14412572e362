/*
 * Renders the boost card once per row of a table and checks its remaining steps or days and its
 * progress bar. The rows cover the edges of the counting: no steps at all, a start in the future,
 * part days and a boost that has run out.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { screen } from '@testing-library/react-native';
import { BoostStatusEnum, type BoostStatusInfo } from './boostDocuments';
import { ManageBoost } from './ManageBoost';

const HOUR_MS = 60 * 60 * 1000;
/**
 * Cuts an ISO time down to the form `2030-01-02 03:04:05`, in UTC. Negative hours give a time in
 * the future.
 */
const hoursAgo = (hours: number) =>
  new Date(Date.now() - hours * HOUR_MS).toISOString().slice(0, 19).replace('T', ' ');
const steps = (...completed: boolean[]) =>
  completed.map((isDone, index) => ({ name: `${index}`, description: '', completed: isDone }));

// For example, 84 hours are 3.5 days, which leaves 10.5 and rounds up to 11; 330 hours leave 0.25,
// shown as 1.
test.each([
  { status: BoostStatusEnum.NotAvailable, items: steps(true, false, false), says: '2 steps left', done: 1 },
  { status: BoostStatusEnum.NotAvailable, items: steps(true, true), says: '0 steps left', done: 2 },
  { status: BoostStatusEnum.NotAvailable, items: [], says: '0 steps left' },
  { status: BoostStatusEnum.InUse, usedAt: hoursAgo(-1), says: '14 days left' },
  { status: BoostStatusEnum.InUse, usedAt: hoursAgo(1), says: '14 days left' },
  { status: BoostStatusEnum.InUse, usedAt: hoursAgo(84), says: '11 days left' },
  { status: BoostStatusEnum.InUse, usedAt: hoursAgo(330), says: '1 day left' },
  { status: BoostStatusEnum.InUse, usedAt: hoursAgo(480), says: '0 days left' },
])(
  '$status with $items.length steps, used at $usedAt: $says',
  async ({ says, done, items = [], ...info }) => {
    const boost = { ...info, preReqs: { userFacingDescription: '', items } } as BoostStatusInfo;
    await renderWithApp(<ManageBoost listingId={1} boostStatusInfo={boost} />);
    // `getByText` throws if the words are missing. A row without `done` expects no progress bar,
    // as both sides are then `undefined`.
    screen.getByText(says);
    expect(screen.queryByRole('progressbar')?.props['aria-valuenow']).toBe(done);
  },
);
