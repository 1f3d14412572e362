/*
 * Serves two to-do lists for a host's listing: the first steps after onboarding, and a wake-up
 * checklist that opens once those steps are done. Resolvers require a signed-in user and then the
 * caller's own listing before they read or mark anything. isThroughSteps is the gate between the
 * lists, and also answers the MyPool field. Mutations mark first and then describe the listing
 * again, so the reply shows the new state.
 */
import { attempt, type Context, orBaseError, type Resolvers, refuse, requireUser } from '../context';
import { findOwnListing, requireOwnListing } from '../data/access';
import type { Listing } from '../data/Listing';
import { nounOf, speakOf } from '../data/speakOf';
import { isPostOnboardingStepName } from '../hosting/postOnboardingSteps';
import { isMarked, isThroughSteps, mark, stepsOf } from '../hosting/toDos';
import { type WakeupItemName, wakeupItems } from '../hosting/wakeupItems';
import { greatFor } from '../listing-settings/greatFor';

type OfListing = { listingId: string };

const stepsFirst = ({ title }: Listing) => `${title} still has first steps to do.`;

/**
 * Turns a refusal inside act into a ListingNotFoundError that carries its message. The type is the
 * same whatever the reason, so open first steps are reported this way too.
 */
const orListingNotFound = <Answer extends object>(act: () => Answer) =>
  attempt(act, (message) => ({ __typename: 'ListingNotFoundError', message }));

function describeSteps(listing: Listing, { world }: Context) {
  // The words differ from space to space, so each kind has an id of its own.
  const idOf = (name: string) => `${name}-${nounOf(listing.type)}`;
  // The row id belongs to the listing, while the step id is shared by listings with the same noun.
  // The order is the position counted from 1, so the first step has order 1.
  return stepsOf(world, listing).map(({ name, icon, title, description, isCompleted, isHidden }, index) => ({
    id: `${listing.id}-${name}`,
    listingId: listing.id,
    postOnboardingStepId: idOf(name),
    isCompleted,
    postOnboardingStep: {
      id: idOf(name),
      name,
      icon,
      title: speakOf(listing.type, title),
      description: speakOf(listing.type, description),
      isDisplayed: !isHidden,
      order: index + 1,
    },
  }));
}

function describeChecklist(listing: Listing, { world }: Context) {
  // The key order of wakeupItems decides the order shown to the host, so moving an entry there
  // renumbers the list.
  const names = Object.keys(wakeupItems) as WakeupItemName[];
  // In each item the description must come after the spread, because it replaces the raw text with
  // one worded for the kind of space.
  return {
    __typename: 'WakeupChecklist',
    listingId: listing.id,
    listingTitle: listing.title,
    hasStickers: greatFor(world, listing).length > 0,
    items: names.map((name, index) => ({
      name,
      ...wakeupItems[name],
      description: speakOf(listing.type, wakeupItems[name].description),
      order: index + 1,
      isCompleted: isMarked(world, listing, name),
    })),
  };
}

export const resolvers: Resolvers = {
  Query: {
    myPool: (_root, { id }: { id: number }, context) => findOwnListing(context, id),

    listingPostOnboardingSteps(_root, { input }: { input: OfListing }, context) {
      requireUser(context);
      return orListingNotFound(() => ({
        __typename: 'GetListingPostOnboardingStepsResponse',
        listingPostOnboardingSteps: describeSteps(requireOwnListing(context, input.listingId), context),
      }));
    },

    listingWakeupChecklist(_root, { input }: { input: { listingIds: string[] } }, context) {
      requireUser(context);
      // Ownership is settled for all ids before any checklist is built. One listing that isn't the
      // caller's turns the whole answer into an error, whereas one with open steps only gets an
      // error entry in its own place.
      return orBaseError(() => ({
        __typename: 'WakeupChecklistResults',
        checklist: input.listingIds
          .map((id) => requireOwnListing(context, id))
          .map((listing) =>
            isThroughSteps(context.world, listing)
              ? describeChecklist(listing, context)
              : {
                  __typename: 'PostOnboardingCompletedError',
                  message: stepsFirst(listing),
                  listingId: listing.id,
                },
          ),
      }));
    },
  },

  Mutation: {
    completeListingPostOnboardingStep(
      _root,
      { input }: { input: OfListing & { postOnboardingStepName: string } },
      context,
    ) {
      // Stays outside orListingNotFound, so a signed-out caller gets a plain error instead of a
      // ListingNotFoundError.
      requireUser(context);
      const name = input.postOnboardingStepName;
      // Also narrows the free string to a known step name, which mark relies on below.
      if (!isPostOnboardingStepName(name)) refuse("We couldn't find this step.");
      return orListingNotFound(() => {
        const listing = requireOwnListing(context, input.listingId);
        mark(context.world, listing, name);
        return {
          __typename: 'CompleteListingPostOnboardingStepResponse',
          listingPostOnboardingSteps: describeSteps(listing, context),
        };
      });
    },

    updateListingWakeupChecklist(
      _root,
      { input }: { input: OfListing & { items: { name: WakeupItemName; isCompleted: boolean }[] } },
      context,
    ) {
      requireUser(context);
      return orListingNotFound(() => {
        const listing = requireOwnListing(context, input.listingId);
        // Checked before the loop, so a refused update marks none of its items.
        if (!isThroughSteps(context.world, listing)) refuse(stepsFirst(listing));
        // Passing isCompleted on lets a host clear an item as well as complete it.
        for (const { name, isCompleted } of input.items) mark(context.world, listing, name, isCompleted);
        return describeChecklist(listing, context);
      });
    },
  },

  MyPool: {
    are_post_onboarding_steps_completed: (listing: Listing, _args, { world }) =>
      isThroughSteps(world, listing),
  },
};
