/*
 * Sends a guest's subscription to a waitlist and tells them how it went. The waitlist store is
 * told before the request leaves and after its answer, under the key the caller passes in, so a
 * card that reads the same key can show the progress. The steps depend on their order: check for a
 * running request, start watching the session, note the request, wait, and drop the answer if the
 * session is over.
 */
import { moderateScale } from '@/components';
import { clientRef } from '@/core/graphql/clientRef';
import type {
  AddWaitlistSubscriptionMutation,
  AddWaitlistSubscriptionMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Localization } from '@/core/localization/Localization';
import type { User } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { SpaceType, UseCase } from '@/domain/search/categories';
import { getWaitlistColor } from './getWaitlistColor';
import { useWaitlistStore } from './waitlistStore';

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
 * `key` identifies the entry in the store and is not sent; the rest goes into the mutation's
 * input.
 */
type Waitlist = { key: string; spaceType: SpaceType; useCase?: UseCase; fullAddress?: string };

/**
 * Missing parts are passed over: without a last name the full name is the first name alone, and
 * without a mobile number there is no phone.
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

/** No hook: after a sign-in the card that was pressed may be gone. */
export async function joinWaitlist(user: User, waitlist: Waitlist) {
  const { waitlists, noteSent, noteAnswered } = useWaitlistStore.getState();
  // One request at a time for a key; another press meanwhile does nothing.
  if (waitlists[waitlist.key]?.running) return;
  const hasSignedOut = watchSession();
  const variables = { data: describe(user, waitlist) };

  noteSent(waitlist.key);
  // Failures are caught into a value, so the entry below is settled for them too and its count
  // returns to where it was.
  const answer = await clientRef.client
    ?.mutate({ mutation: addWaitlistSubscription, variables, context: ownErrors.context })
    .catch((error: unknown) => ({ error }));
  if (hasSignedOut()) return;

  const { done } = readMutationAnswer(answer ?? {});
  // Noted for a failure as well, or the key would count as running and block the next try.
  noteAnswered(waitlist.key, done);
  if (!done) return showError('Error adding you to the list');
  showToast({
    type: ToastTypes.SUBSCRIPTION_SUCCESS,
    text1: "You'll be notified!",
    text2: "We'll email you when this space is available near you.",
    position: 'bottom',
    bottomOffset: moderateScale(100),
    props: { color: getWaitlistColor(waitlist.spaceType), onClose: hideToast },
  });
}
