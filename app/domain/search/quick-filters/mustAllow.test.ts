/*
 * Checks how the pets and children's choices are recognised, and how they are switched without
 * disturbing the other must-allow values.
 */
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import {
  hasMustAllowPetsChoice,
  syncMustAllowCheckboxesToSelectedFilters,
  togglePetFriendlyInSelectedFilters,
} from './mustAllow';

/**
 * "dogs" is recognised by its icon, "kids" by its label and "infants_ok" by its key.
 */
const filters = [
  {
    filter_key: 'must_allow',
    default_value: 'music',
    choices: [
      { key: 'music', label: 'Music' },
      { key: 'dogs', label: 'Dogs', icon: 'pet_park' },
      { key: 'kids', label: 'Children' },
      { key: 'infants_ok', label: 'Little ones' },
    ],
  },
] as SearchFilter[];

// The first press starts from the default music and adds dogs; the second returns to the default,
// so nothing is stored. In the last case "kids" alone counts as allowing children, and both
// children's keys are written back.
test.each([
  [undefined, ['music', 'dogs']],
  [['music', 'dogs'], undefined],
  [
    ['dogs', 'smoking', 'kids'],
    ['smoking', 'kids', 'infants_ok'],
  ],
])('pressing "Pet friendly" turns %j into %j', (must_allow, after) => {
  const before = { deal: true, ...(must_allow && { must_allow }) };
  const expected = { deal: true, ...(after && { must_allow: after }) };
  expect(togglePetFriendlyInSelectedFilters(before, filters)).toEqual(expected);
});

test('the checkboxes of a large party leave what else must be allowed', () => {
  const boxes = { mustAllowPets: false, mustAllowChildren: true };
  expect(
    syncMustAllowCheckboxesToSelectedFilters({ must_allow: ['dogs', 'smoking'] }, boxes, filters),
  ).toEqual({ must_allow: ['smoking', 'kids', 'infants_ok'] });
});

// An empty key rules a choice out even with a pets icon.
test.each([
  [{ key: 'small_pet', icon: null }, true],
  [{ key: 'red_carpet', icon: null }, false],
  [{ key: '', icon: 'PETS' }, false],
])('%j can be asked for as pet friendly: %s', (choice, expected) => {
  expect(hasMustAllowPetsChoice([{ filter_key: 'must_allow', choices: [choice] } as SearchFilter])).toBe(
    expected,
  );
});
