import { badge } from './index.android';

const mockPhone = { badge: 2, shade: ['Daniel: See you at the pool'] };

// As the kit does it: without a number it wipes the shade.
jest.mock('expo-notifications', () => ({
  async setBadgeCountAsync(count: number) {
    if (count === 0) mockPhone.shade = [];
    else mockPhone.badge = count;
  },
}));

test('a badge is set, and clearing it leaves the notifications in the shade', async () => {
  await badge.setCount(3);
  expect(mockPhone.badge).toBe(3);

  await badge.setCount(0);
  expect(mockPhone.shade).toHaveLength(1);
});
