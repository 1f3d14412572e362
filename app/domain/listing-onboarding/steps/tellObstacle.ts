/*
 * Turns a refusal to go live into an alert with a button to the step that would help. The reason's
 * wording is searched first, and only if it matches nothing is the server asked for the first open
 * step. Without a way, or when the request itself failed, `tellRefusal` reports the answer
 * instead. Navigation is watched from before that query until the button is pressed, so a host who
 * has moved on is neither interrupted nor carried off.
 */
import { clientRef } from '@/core/graphql/clientRef';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { openStep } from '@/core/onboarding/openStep';
import { stepFor } from '@/core/onboarding/stepFor';
import { appStore } from '@/core/stores/appStore';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';
import { systemAlert } from '@/platform/systemAlert';
import { isKnownStep } from './openNextStep';

const openRoute = () => RootNavigation.openRoutes().at(-1)?.name;

/** Why a listing can't go live yet, with the way to what it lacks. */
export async function tellObstacle(answer: Parameters<typeof tellRefusal>[0]) {
  const { message = '' } = readMutationAnswer(answer);
  // An answer without an error counts as a refusal too. Other failures say nothing about the
  // listing, so no way is looked for.
  const isRefused = !answer.error || isServerRefusal(answer.error);
  // This must start before the `await` below, or moves made during the query would go unnoticed.
  const isElsewhere = whereabouts.watch();
  const way = isRefused ? (findWay(message) ?? (await findOpenStep())) : undefined;
  // A host who has gone elsewhere meanwhile is not called back.
  if (isElsewhere()) return;
  if (!way) {
    tellRefusal(answer);
    return;
  }
  systemAlert.show(
    'Almost there',
    'title' in way ? `${message}\n\n“${way.title}”` : message,
    [
      { text: 'Not now', style: 'cancel' },
      { text: way.label, onPress: () => !isElsewhere() && openStep(way.route) },
    ],
    { cancelable: true },
  );
}

/** What the server's reasons speak of. */
const WAYS = [
  { about: /photo|picture/i, label: 'Add photos', asked: 'photos' },
  { about: /title/i, label: 'Add a title', asked: 'title' },
  { about: /price/i, label: 'Set a price', asked: 'price' },
  { about: /guests/i, label: 'Set the guests', asked: 'guests' },
  { about: /where|address|location/i, label: 'Add the address', asked: 'address' },
] as const;

/**
 * The first match in the order of `WAYS` wins: a reason naming both a title and a price leads to
 * the title.
 */
function findWay(reason: string) {
  const way = WAYS.find(({ about }) => about.test(reason));
  return way && { label: way.label, route: stepFor(way.asked) };
}

/** The first step that is still open, if the host isn't on it. */
async function findOpenStep() {
  const { listingId } = onboardingStore.getState();
  if (!listingId) return undefined;
  const { onboardingV2 } = appStore.getState();
  const input = { listingId, onboardingV2, requestAvailabilityScreen: true, requestVerificationScreen: true };
  // A missing client or a failed query ends as undefined, and `tellObstacle` falls back to
  // `tellRefusal`.
  const answer = await clientRef.client
    ?.query({
      query: getListingOnboardingScreens,
      variables: { input },
      fetchPolicy: 'no-cache',
      context: ownErrors.context,
    })
    .catch(() => undefined);
  const steps = answer?.data?.listingOnboardingScreens.listingOnboardingScreens;
  const open = steps?.find(({ isCompleted }) => !isCompleted)?.onboardingScreen;
  if (!open || !isKnownStep(open.name)) return undefined;
  const route = `Onboarding_${open.name}` as const;
  return route === openRoute() ? undefined : { label: 'Go to it', route, title: open.title };
}
