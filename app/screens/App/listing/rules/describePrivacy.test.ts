import { describePrivacy } from './describePrivacy';

const TEXT = 'Pool rules: the pool, and all around the pool.';

test.each([
  ['largeBackyard', TEXT, 'Pool rules: the backyard, and all around the pool.'],
  [null, TEXT, TEXT],
  ['largeBackyard', undefined, undefined],
])('%s', (type, text, described) => {
  expect(describePrivacy(text, type)).toBe(described);
});
