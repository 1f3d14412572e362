/*
 * Answers the search queries by choosing what to search and handing it, with a survey taken from
 * the request's context, to the search functions. `dynamicSearch` may be narrowed to one
 * favourites list, while `discovery` starts from every searchable listing around a position. The
 * filters query searches nothing and only picks a ready-made set by country.
 */
import { hasNewerSearch } from '../accounts/experiments';
import { type Context, type Resolvers, refuse } from '../context';
import { favoriteListsOf } from '../favorites/favoriteLists';
import { discover } from '../search/discover';
import { filterSets } from '../search/filterSets';
import { type Position, readPosition } from '../search/positions';
import { runSearch, searchableListings } from '../search/runSearch';
import { readSearch, type SearchInput } from '../search/Search';
import { takeSurvey } from '../search/Survey';

/** A list's listings are open to anybody who has its id, as they are through its share link. */
function listingsToSearch(context: Context, { favorite_collection_id: listId }: SearchInput) {
  const listings = searchableListings(context);
  // The loose comparison catches both null and undefined, so a search that leaves out the list id
  // covers everything searchable.
  if (listId == null) return listings;
  const list =
    favoriteListsOf(context.world).find(({ id }) => id === listId) ?? refuse('This list no longer exists.');
  // Filtering the searchable listings, not looking up the list's ids, keeps out a saved listing
  // that is no longer searchable.
  return listings.filter(({ id }) => list.listingIds.includes(id));
}

export const resolvers: Resolvers = {
  Query: {
    dynamicSearch: (_root, { data }: { data: SearchInput }, context) =>
      runSearch(listingsToSearch(context, data), readSearch(data), takeSurvey(context)),

    discovery(_root, { data }: { data: Position & Pick<SearchInput, 'space_type_slug'> }, context) {
      const centre = readPosition(data.latitude, data.longitude);
      return discover(searchableListings(context), centre, readSearch(data).spaceType, takeSurvey(context));
    },

    spaceTypeSearchFilters(_root, { country }: { country?: string | null }, { region, world, viewer }) {
      const sets = hasNewerSearch(world, viewer?.id) ? filterSets.newer : filterSets.older;
      // Without a country the request's region decides, and upper-casing lets "nz" find a set
      // stored under "NZ".
      return sets.get((country ?? region).toUpperCase()) ?? refuse('We are not in that country yet.');
    },
  },
};
