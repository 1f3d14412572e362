/*
 * Builds the demo host's four listings, all in one Los Angeles neighbourhood, and returns them by
 * key so that other seeding can reach them directly. Each starts as an ordinary listing from
 * addListing, then has its drawn values overwritten with settled ones. The demo host must already
 * be in the world. The lawn is paused last, once its availability has been settled.
 */
import { type Listing, ListingStatus } from '../Listing';
import { demoUser } from '../lookups';
import { type DemoListingKey, demoListings } from '../tables/demoListings';
import { losAngeles } from '../tables/metros';
import { cancellationPolicies } from '../tables/policies';
import { DAY, dayIn, dayText, shifted } from '../time';
import { nextId, type World } from '../World';
import { addListing, photographWayIn } from './addListing';
import type { Dice } from './Dice';

export type DemoGarden = Record<DemoListingKey, Listing>;

function addDemoListing(world: World, dice: Dice, key: DemoListingKey): Listing {
  const { type, theme } = demoListings[key];
  // Values from here win over the shared ones below, because they are spread last into settled.
  // The merge is shallow: a nested object such as availability would replace the shared one whole,
  // not field by field.
  const fixed = demoListings[key].fixed();
  const neighbourhood = dice.pick(losAngeles.neighbourhoods.filter(([name]) => name === 'Los Feliz'));
  const host = demoUser(world, 'host');
  const listing = addListing(world, dice, {
    type,
    theme,
    title: fixed.title,
    host,
    metro: losAngeles,
    neighbourhood,
  });
  // This can only be built after addListing, since it reuses the listing's address, id and photos.
  // Taking the photo with slice rather than by index yields nothing, instead of an undefined
  // entry, when there are fewer than two photos.
  const settled: Partial<Listing> = {
    address: { ...listing.address, street: '2418 Larkmere Drive', latitude: 34.1102, longitude: -118.2884 },
    arrival: {
      instructions: 'Take the gravel path to the left of the house. The blue gate opens with 2418.',
      photos: [
        ...photographWayIn(world, ['driveway', 'path', 'gate', 'keypad'], { type, theme }, listing.id),
        // The last photo of the way shows the pool, where it ends.
        ...listing.photos.slice(1, 2).map(({ path }) => ({ id: nextId(world, 'accessPhoto'), path })),
      ],
      greeting: 'MayGreet',
      restroom: 'PrivateRestroom',
      parkingSpaces: 3,
      parkingOptions: ['Street parking'],
      parkingNote: 'Three cars fit in the driveway, and the street is free.',
    },
    availability: {
      days: [1, 2, 3, 4, 5, 6, 7],
      opens: 8,
      closes: 22,
      minHours: 1,
      bufferMinutes: 30,
      noticeHours: 0,
      windowDays: 180,
      pause: null,
      season: null,
      blocks: [],
    },
    cancellationPolicy: cancellationPolicies.standard,
    dayDiscounts: {},
    promotions: {},
    deposit: null,
    featuredPromo: null,
    responseMinutes: 15,
    createdAt: shifted(world.createdAt, -700 * DAY),
    ...fixed,
  };
  // Changes the object that addListing returned and hands back that same object, so no second
  // listing arises.
  return Object.assign(listing, settled);
}

export function seedDemoListings(world: World, dice: Dice): DemoGarden {
  const garden = {
    pool: addDemoListing(world, dice, 'pool'),
    court: addDemoListing(world, dice, 'court'),
    hotTub: addDemoListing(world, dice, 'hotTub'),
    lawn: addDemoListing(world, dice, 'lawn'),
  };
  // The pause is counted in the lawn's own calendar days and is already running: it began 6 days
  // ago and ends 30 days from now.
  const today = dayIn(garden.lawn.timeZone, world.createdAt);
  garden.lawn.status = ListingStatus.Paused;
  garden.lawn.availability.pause = { from: dayText(today - 6), to: dayText(today + 30) };
  return garden;
}
