/*
 * Checks the sentences of `ruleTexts` directly, and then the sheet as a guest reads it. The sheet
 * tests render it within the app, open it through the ref a parent would hold, and let its
 * animation settle before they look. Fake timers are on throughout, so `open` has to be awaited
 * before any query.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { HostRulesSheet } from './HostRulesSheet';
import { childrenRules, isPetFriendly, type ListingRules } from './ruleTexts';

async function open(pool: ListingRules) {
  const sheet = createRef<SheetHandle>();
  await renderWithApp(<HostRulesSheet forwardRef={sheet} pool={pool} />);
  // The sheet is presented only after rendering, because the ref is empty until then.
  act(() => sheet.current?.present());
  await settleSheets();
}

// Microtasks and `nextTick` stay real, so that awaited promises can still resolve while the timers
// stand still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test.each([
  [false, false, 'Children and infants are not allowed.'],
  [false, true, 'Children are not allowed.'],
  [true, false, 'Infants are not allowed.'],
  [true, true, 'Children and infant friendly'],
])('children %s, infants %s', (guests_children_allowed, guests_infants_allowed, label) => {
  expect(childrenRules({ guests_children_allowed, guests_infants_allowed }).label).toBe(label);
});

// Without `guests_pets_allowed` the pets rule is not looked at, as the first row shows. A listing
// without a type name is spoken of as a pool.
test.each([
  [false, 'NotInSpace', 'pool', 'Pets are not allowed'],
  [true, 'NotInSpace', 'pool', 'Pets are allowed in the property, but not in pool'],
  [true, 'NotInSpace', 'pickleball', 'Pets are allowed in the property, but not on court'],
  [true, 'NotInSpace', undefined, 'Pets are allowed in the property, but not in pool'],
  [true, 'InSpace', 'pickleball', 'Pets are allowed '],
] as const)('pets %s, %s at a %s', (guests_pets_allowed, pets_rule, name, text) => {
  expect(isPetFriendly({ guests_pets_allowed, pets_rule, listingType: { name } })).toBe(text);
});

test("shows the host's rules as plain text whose words stay apart", async () => {
  // The markup covers tags, entities and a paragraph break, while `<12` and `>60` only look like
  // tags and must survive.
  await open({
    rules: [{ name: 'No glass' }, { name: 'No diving' }],
    additional_rules:
      '<p>Shower&nbsp;<b>first</b> &amp; don&#39;t run</p><p>Kids <12 or >60 in. with an adult</p>',
  });
  expect(screen.getByText('No glass. No diving.')).toBeOnTheScreen();
  expect(screen.getByText('ADDITIONAL RULES')).toBeOnTheScreen();
  // The paragraphs stand on lines of their own; the query folds whitespace, so the break matches
  // as one space between "run" and "Kids".
  expect(screen.getByText("Shower first & don't run Kids <12 or >60 in. with an adult")).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('Close'));
  await settleSheets();
  expect(screen.queryByText('Host Rules')).toBeNull();
});

test('has no heading over additional rules that are only markup', async () => {
  // A non-breaking space is trimmed like any other, which leaves no line to show.
  await open({ rules: [], additional_rules: '<p>&nbsp;</p>' });
  // Proves that the sheet is open, without which the missing heading would mean nothing.
  expect(screen.getByText('Pets are not allowed')).toBeOnTheScreen();
  expect(screen.queryByText('ADDITIONAL RULES')).toBeNull();
});
