/*
 * Turns a refusal into an alert whose button opens the step that the message speaks of. The
 * message is tested against a list of patterns, and the match gives the button's label and the
 * route for the generation in use. What matches none is told as a plain refusal.
 */
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { appStore } from '@/core/stores/appStore';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { systemAlert } from '@/platform/systemAlert';

/** The steps that the server's reasons speak of, in the first generation and in the second. */
const WAYS = [
  {
    about: /photo|picture/i,
    label: 'Add photos',
    steps: ['Onboarding_Photos', 'Onboarding_V2_AddPhotos'],
  },
  { about: /title/i, label: 'Add a title', steps: ['Onboarding_Title', 'Onboarding_V2_ListingTitle'] },
  { about: /price/i, label: 'Set a price', steps: ['Onboarding_Price', 'Onboarding_V2_BasePrice'] },
  {
    about: /guests/i,
    label: 'Set the guests',
    steps: ['Onboarding_GuestCount', 'Onboarding_V2_GuestCapacity'],
  },
  {
    about: /where|address|location/i,
    label: 'Add the address',
    steps: ['Onboarding_Location', 'Onboarding_V2_LocationInput'],
  },
] as const;

/** Why a listing can't go live yet, with the way to what it lacks. */
export function tellObstacle(answer: Parameters<typeof tellRefusal>[0]) {
  const { message = '' } = readMutationAnswer(answer);
  // The first match wins, so a message that names both a price and photos leads to the photos. An
  // empty message matches nothing.
  const way = WAYS.find(({ about }) => about.test(message));
  // An error that is not the server's refusal is told plainly, even if its words happen to match.
  if (!way || (answer.error && !isServerRefusal(answer.error))) {
    tellRefusal(answer);
    return;
  }
  const [first, second] = way.steps;
  const step = appStore.getState().onboardingV2 ? second : first;
  systemAlert.show(
    'Almost there',
    message,
    [
      { text: 'Not now', style: 'cancel' },
      { text: way.label, onPress: () => RootNavigation.navigate(step) },
    ],
    { cancelable: true },
  );
}
