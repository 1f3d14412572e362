/*
 * Shows the steps that follow a listing's onboarding as cards, and opens the place where each is
 * done. A press looks up the step's route by name, marks the step as completed where a visit is
 * enough, and then goes there. The server keeps the state: after it accepts a step, the open
 * queries for the steps are fetched again, and the new `steps` come back through the props.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSubmit } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { postOnboardingNavigatorResolver } from './postOnboardingNavigatorResolver';
import { StepCard } from './StepCard';
import { StepRow } from './StepRow';
import {
  completeListingPostOnboardingStep,
  listingPostOnboardingSteps,
  type PostOnboardingStep,
} from './toDoDocuments';
import type { StepPager } from './useStepPager';

type Props = { steps: readonly PostOnboardingStep[]; pager: StepPager; singleListingMode?: boolean };

export function PostOnboardingSteps({ steps, pager, singleListingMode }: Props) {
  // The tabs' dots go once nothing is left to do.
  const finished = steps.every(({ isCompleted }) => isCompleted) && steps.map(({ id }) => id).join();
  // `finished` is false while a step is open, and otherwise the joined ids, such as '4,7'. As a
  // string it stays equal between renders, yet differs for another listing's steps, so the status
  // is refreshed once for each finished set. An empty list gives '', which counts as finished too.
  const refreshUserStatus = useEffectEvent(useRefreshUserStatus());
  useEffect(() => {
    if (finished !== false) void refreshUserStatus();
  }, [finished]);

  return (
    <StepRow pager={pager}>
      {steps.map((step) => (
        <PostOnboardingCard key={step.id} step={step} singleListingMode={singleListingMode} />
      ))}
    </StepRow>
  );
}

type PostOnboardingCardProps = { step: PostOnboardingStep; singleListingMode?: boolean };

/** Opens the place where a step is done. For most steps, having looked there counts as doing it. */
function PostOnboardingCard({ step, singleListingMode }: PostOnboardingCardProps) {
  const { listingId, isCompleted } = step;
  const { name, title, description, icon } = step.postOnboardingStep;
  const navigation = useAppNavigation();
  const client = useApolloClient();
  const [completeStep] = useRepeatableMutation(completeListingPostOnboardingStep);

  // A refusal is told and ends it there, so the card stays open. Otherwise the steps are fetched
  // again, since nothing here changes `isCompleted` by itself.
  const [complete] = useSubmit(async () => {
    const input = { listingId, postOnboardingStepName: name };
    if (tellRefusal(await completeStep({ variables: { input } }))) return;
    await refetchOpenQueries(client, [listingPostOnboardingSteps]);
  });

  // A step whose name has no route does nothing, and isn't completed either. That check therefore
  // has to come before `complete`. The completion isn't awaited: the screen opens at once,
  // whatever the server answers.
  function open() {
    const entry = postOnboardingNavigatorResolver(listingId, singleListingMode)[name];
    if (!entry) return;
    // How guests book is chosen first, and the screen where it is chosen says when that is done.
    if (name === 'Availability' && !isCompleted) return navigation.navigate('HowLagunexWorks', { listingId });
    // Only a payout account completes the payments.
    if (name !== 'Payments' && !isCompleted) complete();
    openRouteEntry(navigation, entry);
  }

  return (
    <StepCard
      title={title}
      description={description}
      icon={icon}
      isCompleted={isCompleted}
      singleListingMode={singleListingMode}
      onPress={open}
    />
  );
}
