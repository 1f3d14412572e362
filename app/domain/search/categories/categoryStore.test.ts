/*
 * Runs the real category and search stores together: which lists of space types replace the one
 * held, and how picked use cases reach the search input and the waitlist. The picks build on each
 * other, so their order matters.
 */
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useCategoryStore } from './categoryStore';

const categories = useCategoryStore.getState;

const spaceTypes = (length: number, listing_count = 1) =>
  Array.from({ length }, (_, id) => ({
    space_type: { id, slug: `type-${id}`, name: 'A type' },
    listing_count,
  }));

test.each([
  ['a shorter list', false, spaceTypes(2)],
  ['an equal list', false, spaceTypes(3)],
  ['other counts', true, spaceTypes(3, 7)],
  ['a longer list', true, spaceTypes(4)],
  ['no list', true, undefined],
])('%s replaces three space types: %s', (_, replaces, incoming) => {
  const held = spaceTypes(3);
  useCategoryStore.setState({ spaceTypes: held });
  categories().setSpaceTypes(incoming);
  // A list that is turned down must leave the very same array in place, hence `toBe`.
  if (replaces) expect(categories().spaceTypes).toEqual(incoming ?? []);
  else expect(categories().spaceTypes).toBe(held);
});

test('picked use cases go into the search, and a waitlist is offered for one alone', () => {
  const sauna = { use_case: { id: 1, slug: 'sauna', name: 'Sauna', waitlistable: true }, listing_count: 0 };
  const party = { use_case: { id: 2, slug: 'party', name: 'Party', waitlistable: false }, listing_count: 4 };
  const pick = (entry: typeof sauna) => {
    // A fresh copy on each pick shows that entries are matched by slug, not by identity.
    categories().selectUseCase({ ...entry });
    return [
      useListingSearchStore.getState().searchInput?.input.use_case_slugs,
      categories().waitlistedUseCase,
    ];
  };

  useListingSearchStore.setState({ searchInput: undefined });
  // With no search yet, the pick stays in the category store; the next one sends both slugs.
  expect(pick(sauna)).toEqual([undefined, sauna]);
  useListingSearchStore.getState().setSearchInput({ input: {} });
  expect(pick(party)).toEqual([['sauna', 'party'], undefined]);
  expect(pick(party)).toEqual([['sauna'], sauna]);

  categories().setSelectedUseCases([party]);
  expect(categories().waitlistedUseCase).toBeUndefined();
});
