/*
 * Turns the refusal of a listing into an alert with a button to the step that can mend it. The
 * step is found by matching the server's message against WAYS; whatever fits no entry goes to
 * tellRefusal.
 */
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { systemAlert } from '@/platform/systemAlert';

/** The steps that the server's reasons speak of. */
const WAYS = [
  { about: /photo|picture/i, step: 'Onboarding_V2_AddPhotos', label: 'Add photos' },
  { about: /title/i, step: 'Onboarding_V2_ListingTitle', label: 'Add a title' },
  { about: /price/i, step: 'Onboarding_V2_BasePrice', label: 'Set a price' },
  { about: /guests/i, step: 'Onboarding_V2_GuestCapacity', label: 'Set the guests' },
  { about: /where|address|location/i, step: 'Onboarding_V2_LocationInput', label: 'Add the address' },
] as const;

/** Why a listing can't go live yet, with the way to what it lacks. */
export function tellObstacle(answer: Parameters<typeof tellRefusal>[0]) {
  const { message = '' } = readMutationAnswer(answer);
  // The first match wins, so the order of WAYS counts: a message that names both a photo and the
  // title leads to the photos.
  const way = WAYS.find(({ about }) => about.test(message));
  // An error that isn't the server's refusal goes to tellRefusal even if its text happens to
  // contain a word such as "location".
  if (!way || (answer.error && !isServerRefusal(answer.error))) {
    tellRefusal(answer);
    return;
  }
  systemAlert.show(
    'Almost there',
    message,
    [
      { text: 'Not now', style: 'cancel' },
      { text: way.label, onPress: () => RootNavigation.navigate(way.step) },
    ],
    { cancelable: true },
  );
}
