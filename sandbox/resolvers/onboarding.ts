/*
 * Shows a host the onboarding steps of a listing, with their words and whether they are done, and
 * takes in completed steps and the start day. Steps come from stepsFor according to the wish in
 * the input, and describeStep joins them with the listing's own progress. Completing a step
 * changes the listing first and then describes the steps anew, so the app gets the state after the
 * change. Around this, the queries deliver texts for the manage hub, model listings and the scores
 * of photos.
 */
import { type Context, orBaseError, type Resolvers, refuse, requireUser } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import { type Listing, ListingStatus, type ListingType } from '../data/Listing';
import { userById } from '../data/lookups';
import { readInstant } from '../data/readInstant';
import { nounOf, speakOf } from '../data/speakOf';
import { dayIn, dayText } from '../data/time';
import { publicName } from '../data/User';
import { exemplaryListings, groupPhotos } from '../onboarding/exemplaryListings';
import { manageWords } from '../onboarding/manageWords';
import { photoScores } from '../onboarding/photoScores';
import { completeStep, isDone, leastPhotos, type Step, stepsFor, type Wish } from '../onboarding/progress';
import type { Words } from '../onboarding/words';

type OfListing = { listingId: string };
type OfStep = OfListing & { onboardingScreenName: string };

/** A year that has a February 29 in it. */
const LATEST_START_DAYS = 366;

/** The manage hub asks for the words on parking as if it were a step. */
const PARKING: Step = { ...manageWords.GuestParking, name: 'V2GuestParking', order: 1 };

/**
 * Turns a step's words into a list of named fields, as a screen looks them up. The id passed in
 * goes in front of the field names, so the ids differ between steps and kinds of space.
 */
function describeWords(step: Step, type: ListingType, id: string) {
  const { title, subtitle, tip, button } = step;
  const properties = [
    // The settings form takes both from the first, other screens look for each by its name.
    { fieldName: 'title', label: title, sublabel: subtitle },
    { fieldName: 'subtitle', sublabel: subtitle },
    { fieldName: 'vexta_ai_title', sublabel: tip?.[0] },
    { fieldName: 'vexta_ai', sublabel: tip?.[1] },
    { fieldName: 'vexta_ai_button', label: button },
    {
      fieldName: 'validation_min_photos',
      value: step.name === 'V2_AddPhotos' ? String(leastPhotos({ onboardingV2: true })) : undefined,
    },
  ];
  // Fits the words to the kind of space and passes a missing text on as it is.
  const fill = (text?: string) => text && speakOf(type, text);
  // Drops the fields without content, so validation_min_photos appears on V2_AddPhotos alone and
  // the tip fields on steps that have a tip.
  return properties
    .filter(({ label, sublabel, value }) => label || sublabel || value)
    .map(({ fieldName, label, sublabel, value }) => ({
      id: `${id}-${fieldName}`,
      fieldName,
      label: fill(label),
      sublabel: fill(sublabel),
      value,
      screenName: step.name,
    }));
}

function describeStep(step: Step, listing: Listing, { world }: Context) {
  // Its words differ from space to space, so each kind has an id of its own.
  const id = `${step.name}-${nounOf(listing.type)}`;
  // Two ids are in play. The outer one belongs to this listing's progress, such as 7-V2_Basics for
  // listing 7, and the inner one to the screen, which listings with the same noun share.
  return {
    id: `${listing.id}-${step.name}`,
    listingId: listing.id,
    onboardingScreenId: id,
    isCompleted: isDone(world, listing, step),
    onboardingScreen: {
      id,
      name: step.name,
      title: speakOf(listing.type, step.title),
      order: step.order,
      isActive: true,
      readProperties: describeWords(step, listing.type, id),
    },
  };
}

/**
 * The wish decides which steps appear, and with them which generation. Whether they are done is
 * worked out afresh on each call.
 */
const describeSteps = (listing: Listing, wish: Wish, context: Context) => ({
  listingOnboardingScreens: stepsFor(wish).map((step) => describeStep(step, listing, context)),
});

const ALL_STEPS = { requestAvailabilityScreen: true, requestVerificationScreen: true };

export const resolvers: Resolvers = {
  Query: {
    listingOnboardingScreens(_root, { input }: { input: OfListing & Wish }, context) {
      return describeSteps(requireOwnListing(context, input.listingId), input, context);
    },

    listingOnboardingScreen(_root, { input }: { input: OfStep }, context) {
      const listing = findOwnListing(context, input.listingId);
      // Searches the second generation first, then the first with its optional screens, then the
      // words on parking. The caller needn't say which list a name is from, and if two lists had
      // the same name, the earlier would win.
      const step = [...stepsFor({ onboardingV2: true }), ...stepsFor(ALL_STEPS), PARKING].find(
        ({ name }) => name === input.onboardingScreenName,
      );
      // A listing that wasn't found gets the same answer as an unknown step.
      return listing && step
        ? {
            __typename: 'GetListingOnboardingScreenResponse',
            listingOnboardingScreen: describeStep(step, listing, context),
          }
        : { __typename: 'OnboardingScreenNotFoundError', message: "We couldn't find this step." };
    },

    screenProperties(_root, { input }: { input: { screen: keyof typeof manageWords } }) {
      // These words go out as they are written, without speakOf, because no listing is given that
      // could say the kind of space.
      const { title, subtitle, tip, button }: Words = manageWords[input.screen];
      const texts = {
        title,
        sublabel: subtitle,
        'vexta_ai_title.sublabel': tip?.[0],
        'vexta_ai.label': tip?.[1],
        button,
      };
      // Builds keys such as copy.GuestParking.title. A field without a text gives an empty list,
      // which flatMap removes.
      const copy = Object.entries(texts).flatMap(([field, value]) =>
        value ? { key: `copy.${input.screen}.${field}`, value } : [],
      );
      return { copy, properties: [] };
    },

    exemplaryHostsForOnboarding(_root, _args, context) {
      requireUser(context);
      const listings = exemplaryListings(context).map((listing) => {
        const host = userById(context.world, listing.hostId);
        // A host without an avatar path gets no avatar, rather than an address that ends after the
        // origin.
        return {
          title: listing.title,
          hostName: publicName(host),
          avatar: host.avatarPath && context.origin + host.avatarPath,
          ...groupPhotos(listing, context.origin),
        };
      });
      return { __typename: 'GetExemplaryHostsForOnboardingResponse', listings };
    },

    listingPhotoScores(_root, { input }: { input: OfListing }, context) {
      const { world, origin, now } = context;
      const listing = findOwnListing(context, input.listingId);
      if (!listing) return { __typename: 'ListingNotFoundError', message: 'Listing not found.' };
      // The path is taken out of the score and goes out as a full address under url instead.
      const photos = photoScores(world, listing, now()).map(({ path, ...score }) => ({
        ...score,
        url: origin + path,
      }));
      return { __typename: 'GetListingPhotoScoresResponse', photos };
    },
  },

  Mutation: {
    completeOnboardingScreen(_root, { input }: { input: OfStep & Wish }, context) {
      // Checked before orBaseError begins, so a missing sign-in isn't turned into one of the
      // answer's error types.
      requireUser(context);
      return orBaseError(() => {
        const listing = requireOwnListing(context, input.listingId);
        // Has to run before describeSteps reads the listing. If it throws, no list of steps is put
        // together.
        completeStep(context.world, listing, input.onboardingScreenName, input, context.now());
        return {
          __typename: 'CompleteOnboardingScreenResponse',
          ...describeSteps(listing, input, context),
        };
      });
    },

    setStartDate(_root, { input }: { input: OfListing & { startDate: string } }, context) {
      requireUser(context);
      return orBaseError(() => {
        const listing = requireOwnListing(context, input.listingId);
        const opensAt = readInstant(input.startDate);
        // Both days are read by the clock of the listing, so "today" is the day at the space and
        // not where the host or the server is.
        const day = dayIn(listing.timeZone, opensAt);
        const today = dayIn(listing.timeZone, context.now());
        // The last day allowed is today plus 366, and the one after it is refused. The days are
        // plain numbers, so they can be compared and added to.
        if (day < today || day > today + LATEST_START_DAYS)
          refuse('Please choose a day from today up to a year ahead.');
        // With June 2 as today and June 10 chosen, the pause runs between these days and opensAt
        // keeps the exact instant. Choosing today removes a pause that was set before.
        listing.availability.pause = day > today ? { from: dayText(today), to: dayText(day), opensAt } : null;
        // Who had chosen a later day may have gone online since.
        if (day === today && listing.status === ListingStatus.Paused) listing.status = ListingStatus.Live;
        return { __typename: 'SetStartDateResponse', result: { succeeded: true }, listing };
      });
    },
  },
};
