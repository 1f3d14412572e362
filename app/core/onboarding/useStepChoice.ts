import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { createUserStore } from '@/core/stores/createUserStore';
import { useOwnOnboarding } from './onboardingStore';

type Id = string | number | undefined;
type Choice<Value> = {
  value: Value;
  /** What was stored at that moment, where it is known. */
  stored: unknown;
};

/** What was chosen and is not saved yet, by listing and name. It outlives the flow. */
export const stepChoices = createUserStore<Record<string, Choice<unknown> | undefined>>(() => ({}));

const keyOf = (listingId: Id, name: string) => `${listingId} ${name}`;

/** For every save of what was chosen, from whichever screen: an older choice must not return over it. */
export const dropStepChoice = (listingId: Id, name: string) =>
  stepChoices.setState({ [keyOf(listingId, name)]: undefined });

/**
 * What a host chooses for a listing. Whoever goes back from a step of the onboarding finds it there again when they
 * return; an editor forgets it with its screen, also where it is a step that the manage hub has opened. Given what is
 * `stored`, a choice ends as soon as that changes. With `endsBySave`, that is so only for one that was found again: what
 * was chosen on the open screen stays until `end`, whatever answer is late.
 */
export function useStepChoice<Value>(
  listingId: Id,
  name: string,
  stored?: string | number | boolean | null,
  { endsBySave = false } = {},
) {
  const isStep = use(NavigationRouteContext)?.name.startsWith('Onboarding_');
  const onboarding = useOwnOnboarding();
  const key = keyOf(listingId, name);
  // Without a listing yet, the next new one would find it.
  const isKept = () =>
    isStep &&
    !!listingId &&
    onboarding.getState().enteredFrom !== EnteredFrom.HostExistingListingManagementV2;

  const [found] = useState(() =>
    isKept() ? (stepChoices.getState()[key] as Choice<Value> | undefined) : undefined,
  );
  const [choice, setChoice] = useState(found);
  const isCompared = !endsBySave || choice === found;
  const isOutdated =
    isCompared && choice?.stored !== undefined && stored !== undefined && choice.stored !== stored;

  function choose(value: Value) {
    const next = { value, stored };
    setChoice(next);
    if (isKept()) stepChoices.setState({ [key]: next });
  }

  /**
   * For a step after its save, as it stays beneath the next one and would return over what is changed elsewhere. Until
   * what is stored is `renewed`, the choice stays, and so does another one that has been made since.
   */
  async function end(renewed: Promise<unknown>) {
    if (await renewed) setChoice((now) => (now?.value === choice?.value ? undefined : now));
  }

  return [isOutdated ? undefined : choice?.value, choose, end] as const;
}
