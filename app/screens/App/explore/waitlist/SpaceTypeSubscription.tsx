/*
 * Offers the guest a place on a waitlist for a kind of space near the searched place, and sends
 * the subscription when the card is pressed. A press leads to `joinWaitlist`, straight away for a
 * signed-in user and otherwise by way of the sign-in gate. The card and the request meet in a
 * store, under a key made of the space type, the use case and the rough place. The request is
 * noted there before it goes out and again when it is answered, and the card reads its loading and
 * joined states back from the same entry.
 */
import { moderateScale } from '@/components';
import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { clientRef } from '@/core/graphql/clientRef';
import type {
  AddWaitlistSubscriptionMutation,
  AddWaitlistSubscriptionMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import { FAVES_BELL_DEFAULT_REQUIRED_FIELDS } from '@/core/session/authStore';
import { createUserStore } from '@/core/stores/createUserStore';
import { type User, userStore } from '@/core/stores/userStore';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import { getAddressQuery } from '@/domain/places/getAddressQuery';
import type { SpaceType, UseCase } from '@/domain/search/categories/categories';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { EmptySpaceTypeSubscription } from './EmptySpaceTypeSubscription';
import { getWaitlistColor } from './getWaitlistColor';
import { ListFooterSpaceTypeSubscription } from './ListFooterSpaceTypeSubscription';
import { mapCategoryToTrack } from './mapCategoryToTrack';
import { useSubscriptionInfo } from './useSubscriptionInfo';
import { getFooterTitle } from './waitlistWords';

type Props = {
  /** Fills an empty list, in place of standing among the results. */
  isEmptyList?: boolean;
  /** The searched place. */
  location?: { latitude?: number; longitude?: number; address?: string };
  /**
   * Goes to the analytics event alone; the subscription itself carries no date or times.
   */
  searchInput?: Pick<DynamicSearchInput, 'date' | 'start_time' | 'end_time'>;
};

/** Offers to tell the guest when spaces of the selected kind open near the searched place. */
export function SpaceTypeSubscription({ isEmptyList = false, location, searchInput }: Props) {
  const { spaceType, waitlistedUseCase: useCase } = useSubscriptionInfo();
  // The gate takes over when there is no user yet: it is given the fields a profile must have and
  // the two labels that tell analytics where the guest came from.
  const { onNeedsAuthOrCompletion } = useNeedsAuth({
    requiredKeys: FAVES_BELL_DEFAULT_REQUIRED_FIELDS,
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.JoinWaitlist,
    profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.JoinWaitlist,
  });

  // Zero stands for a missing coordinate. The address query is skipped when both are zero, so a
  // place on the equator, such as 0 and 32.5, is still looked up.
  const lat = location?.latitude ?? 0;
  const lng = location?.longitude ?? 0;
  const { data } = useQuery(getAddressQuery, {
    variables: { data: { lat, lng } },
    skip: !lat && !lng,
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  // The looked-up address wins; until it arrives, or when it is empty, the address of the search
  // stands in. With neither, the subscription goes out without an address.
  const fullAddress = data?.getAddress || location?.address;

  // A tenth of a degree: a nudge of the map is the same place, another town is not.
  const place = lat || lng ? [lat.toFixed(1), lng.toFixed(1)] : location?.address;
  // Latitude 34.0522 and longitude -118.2437 for the slug `pool` give
  // `["pool",null,["34.1","-118.2"]]`, since an undefined use case is written as null. The slug
  // and the use case are part of the key, so joining for pools does not mark the card for tennis
  // as joined.
  const key = JSON.stringify([spaceType.slug, useCase?.id, place]);
  // Undefined until the first request for this key, which the offer below reads as neither joined
  // nor loading.
  const state = useWaitlistStore(({ waitlists }) => waitlists[key]);

  function onAddToWaitlist() {
    // Holds on to the key, space type, use case and address of the moment of the press, so that a
    // sign-in that takes a while still joins the waitlist that was asked for, even if the
    // selection has changed by then.
    const join = (member: User) => void joinWaitlist(member, { key, spaceType, useCase, fullAddress });
    // Read at the press rather than at the last render, so a sign-in since then counts.
    const { user } = userStore.getState();
    if (user?.id) join(user);
    else onNeedsAuthOrCompletion(join);

    // Counts presses, not subscriptions: it is sent even if the guest gives up at the sign-in or
    // the request is refused later.
    SegmentService.client?.userPressedAddMeToWaitlist({
      category: mapCategoryToTrack(spaceType.name),
      // Null for a text that is no date, where `toISOString` would throw.
      date: searchInput?.date ? new Date(searchInput.date).toJSON() : null,
      enteredFromEndOfSearchResult: !isEmptyList,
      enteredFromNoSearchResult: isEmptyList,
      endTime: searchInput?.end_time ?? null,
      startTime: searchInput?.start_time ?? null,
      fullAddress,
    });
  }

  // `joined` and `running` are independent: a card that has joined once stays so while another
  // request for its key is under way.
  const offer = { onAddToWaitlist, successfullyAdded: !!state?.joined, loading: !!state?.running };
  if (isEmptyList) return <EmptySpaceTypeSubscription {...offer} />;
  return <ListFooterSpaceTypeSubscription {...offer} title={getFooterTitle(spaceType, useCase)} />;
}

type Waitlist = { key: string; spaceType: SpaceType; useCase?: UseCase; fullAddress?: string };

/** Not a hook, because after a sign-in the card that was pressed may be gone. */
async function joinWaitlist(user: User, waitlist: Waitlist) {
  // A snapshot, good for the check below. The two functions read the store afresh when they are
  // called, so using them after the wait does not bring back old entries.
  const { waitlists, noteSent, noteAnswered } = useWaitlistStore.getState();
  // A second press while the first request is unanswered ends here, so it sends nothing and shows
  // no second toast.
  if (waitlists[waitlist.key]?.running) return;
  // Has to be taken before the request, because it is asked after the wait whether the session has
  // ended in between.
  const hasSignedOut = watchSession();
  const variables = { data: describe(user, waitlist) };

  // Comes before the wait, or a quick second press would find nothing running and send the same
  // request again.
  noteSent(waitlist.key);
  // A failed request becomes a value with an `error` instead of throwing, so the code below runs
  // and the entry stops loading. Without a client the whole chain gives undefined, which is read
  // as an empty answer.
  const answer = await clientRef.client
    ?.mutate({ mutation: addWaitlistSubscription, variables, context: ownErrors.context })
    .catch((error: unknown) => ({ error }));
  // An answer that outlives its session is dropped: it neither writes to the store nor shows a
  // toast to whoever is there now.
  if (hasSignedOut()) return;

  // Tells the guest about a refusal as it checks for one, so the refused path needs no toast of
  // its own. The entry is settled before returning, which lets the guest press again.
  const isRefused = tellRefusal(answer ?? {}, { words: 'Error adding you to the list' });
  noteAnswered(waitlist.key, !isRefused);
  if (isRefused) return;
  showToast({
    type: ToastTypes.SUBSCRIPTION_SUCCESS,
    text1: "You'll be notified!",
    text2: "We'll email you when this space is available near you.",
    position: 'bottom',
    bottomOffset: moderateScale(100),
    props: { color: getWaitlistColor(waitlist.spaceType), onClose: hideToast },
  });
}

/**
 * Used by the function above, which is no trouble: that runs on a press, long after the module has
 * set this constant.
 */
const addWaitlistSubscription: TypedDocumentNode<
  AddWaitlistSubscriptionMutation,
  AddWaitlistSubscriptionMutationVariables
> = gql`
  mutation addWaitlistSubscription($data: AddWaitlistSubscriptionInput!) {
    addWaitlistSubscription(input: $data) {
      ... on MutationResult {
        succeeded
      }
    }
  }
`;

/**
 * Turns the user and the waitlist into the mutation's input. Empty name parts are left out, so a
 * first name of "Ana" without a last name gives "Ana" with no trailing space. The phone number is
 * formatted with its country code if there is one, and stays undefined when the user has no
 * number.
 */
function describe(user: User, { spaceType, useCase, fullAddress }: Waitlist) {
  const { mobile_number, country_phone_code } = user;
  return {
    email: user.email ?? '',
    fullName: [user.firstname, user.lastname].filter(Boolean).join(' '),
    listingType: spaceType.waitlist_listing_type ?? undefined,
    fullAddress,
    phone: mobile_number
      ? Localization().formatPhoneNumber(mobile_number, country_phone_code || undefined)
      : undefined,
    useCaseId: useCase?.id,
  };
}

/**
 * `running` counts the requests that have no answer yet, and `joined` tells whether one has ever
 * succeeded.
 */
type Entry = { running: number; joined: boolean };

type WaitlistState = {
  waitlists: Record<string, Entry | undefined>;
  noteSent(key: string): void;
  noteAnswered(key: string, joined: boolean): void;
};

/** Kept outside the cards, which go when they are scrolled away or a new search begins. */
const useWaitlistStore = createUserStore<WaitlistState>((set, get) => {
  // Both notes come through here. A first request takes the entry from 0 and false to 1 and false,
  // and its success to 0 and true. A later refusal leads back to 0 and true, because `joined` is
  // never taken back.
  function change(key: string, requests: number, joined: boolean) {
    const { waitlists } = get();
    const before = waitlists[key] ?? { running: 0, joined: false };
    const entry = { running: before.running + requests, joined: before.joined || joined };
    // The record and the entry are replaced, not altered, so a card that selects its entry sees a
    // new object.
    set({ waitlists: { ...waitlists, [key]: entry } });
  }

  return {
    waitlists: {},
    noteSent: (key) => change(key, 1, false),
    noteAnswered: (key, joined) => change(key, -1, joined),
  };
});
