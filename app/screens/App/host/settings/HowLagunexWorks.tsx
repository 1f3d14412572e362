/*
 * Connects the explanation to its route and completes the host's availability to-do after it.
 * `HowLagunexWorksScreen` gets `completeStep` as its `afterSave`, and shows the loading state
 * while that runs. The step is completed on the server first, then the to-dos are fetched again,
 * and only then does the screen close.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useSubmit } from '@/components/form/useSubmit';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import { useApolloClient } from '@/core/graphql/hooks';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import {
  completeListingPostOnboardingStep,
  listingPostOnboardingSteps,
} from '@/domain/hosting/to-dos/toDoDocuments';
import { HowLagunexWorksScreen } from './how-lagunex-works/HowLagunexWorksScreen';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    HowLagunexWorks: { listingId: string | number };
  }
}

/** One of the to-dos of a host whose listing has just gone live. */
export function HowLagunexWorks({
  route,
  navigation,
}: StackScreenProps<RootStackParamList, 'HowLagunexWorks'>) {
  const { listingId } = route.params;
  const client = useApolloClient();
  const [complete] = useRepeatableMutation(completeListingPostOnboardingStep);

  const [completeStep, isCompleting] = useSubmit(async () => {
    const input = { listingId: `${listingId}`, postOnboardingStepName: PostOnboardingStepName.Availability };
    // On a refusal the host stays here, and the to-dos are left as they are.
    if (tellRefusal(await complete({ variables: { input } }))) return;
    // Awaited before going back, so that the screen beneath does not still list this to-do.
    await refetchOpenQueries(client, [listingPostOnboardingSteps]);
    navigation.goBack();
  });

  // The key mounts the screen afresh for another listing, so choices made for one are not carried
  // over.
  return (
    <HowLagunexWorksScreen
      key={listingId}
      listingId={listingId}
      afterSave={completeStep}
      screenExtraProps={{ loading: isCompleting }}
    />
  );
}
