/*
 * Fills one metro area with listings, as many of each type as the metro asks for. For each type
 * the themes that find a fitting place are dealt from a deck, and each theme deals its places from
 * a deck of its own. Hosts and titles are shared across the types.
 */
import type { Listing, ListingType } from '../Listing';
import type { Theme } from '../tables/kinds/SpaceKind';
import { spaceKinds } from '../tables/kinds/spaceKinds';
import type { Metro, Neighbourhood, Trait } from '../tables/metros';
import type { User } from '../User';
import type { World } from '../World';
import { addListing } from './addListing';
import { addPerson } from './addPerson';
import type { Dice } from './Dice';
import { titleListing } from './listingWords';

function placesFor(metro: Metro, type: ListingType, theme: Theme): Neighbourhood[] {
  if (theme.warm && !metro.warm) return [];
  // A docked boat needs a marina whatever its theme says. Without a need, marina and downtown
  // places are left out, so they go only to themes that ask for them.
  const needs: Trait | undefined = type === 'dockedBoat' ? 'marina' : theme.needs;
  return metro.neighbourhoods.filter((place) =>
    needs ? place.includes(needs) : !place.includes('marina') && !place.includes('downtown'),
  );
}

/** The listings of one metro area, with their hosts. */
export function seedListings(world: World, dice: Dice, metro: Metro): Listing[] {
  const titles = new Set<string>();
  const latestHosts = new Map<Neighbourhood, User>();
  const listings: Listing[] = [];

  for (const [type, count] of Object.entries(metro.listings) as [ListingType, number][]) {
    const dealTheme = dice.deck(
      spaceKinds[type].themes
        .map((theme) => ({ theme, places: placesFor(metro, type, theme) }))
        .filter(({ places }) => places.length > 0)
        .map(({ theme, places }) => ({ theme, dealPlace: dice.deck(places) })),
    );
    for (let made = 0; made < count; made++) {
      const { theme, dealPlace } = dealTheme();
      const neighbourhood = dealPlace();
      const neighbour = latestHosts.get(neighbourhood);
      // The latest host of a neighbourhood gets about half of the next listings there, even of
      // another type, so some hosts own several.
      const host = neighbour && dice.chance(0.5) ? neighbour : addPerson(world, dice, metro, 'host');
      latestHosts.set(neighbourhood, host);
      const title = titleListing(dice, theme, neighbourhood[0], titles);
      listings.push(addListing(world, dice, { type, theme, title, host, metro, neighbourhood }));
    }
  }
  return listings;
}
