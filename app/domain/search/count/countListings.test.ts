/*
 * Sends a count to a sandbox and checks that days already past are left out of the request.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { countListings } from './countListings';

test('a search whose days have ended while it was edited is counted for any day', async () => {
  const { client, sent } = await connectToSandbox();
  const search = { date: '2026-01-02', flexibleStartDate: '2026-01-01', flexibleEndDate: '2026-01-03' };

  expect(await countListings(client, search, {}, { useCases: [] })).toBeGreaterThan(0);
  expect(sent('dynamicSearchTotal')).toHaveLength(1);
  // JSON.stringify drops undefined values, so a date key without a value does not count.
  expect(JSON.stringify(sent('dynamicSearchTotal'))).not.toMatch(/date/i);
});
