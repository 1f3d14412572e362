import { presets } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, verticalSpacing } from '@/components';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { Logger } from '@/core/logging/Logger';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { useUserStore } from '@/core/stores/userStore';
import { hasToDos } from '@/domain/hosting/to-dos/hasToDos';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { listingWakeupChecklist, myListings } from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { useHasOpenSteps } from '@/domain/hosting/to-dos/useHasOpenSteps';
import { DEEP_WATER, SHORE_HEIGHT } from '@/screens/App/host/home/header/HeaderBand';
import { PostOnboardingList } from './PostOnboardingList';
import { StepsFailure } from './StepsFailure';
import { WakeUpChecklist } from './WakeUpChecklist';

/**
 * What is left to do for the host's listings, one at a time. Until the server has answered, it shows what the device
 * remembers. Its colour continues the header above it.
 */
export function HostToDo() {
  const { status, reload } = useLoadToDos();
  const nextId = useToDoStore((state) => state.getNextListing()?.id);
  const hasChecklist = useToDoStore((state) => !!state.getFirstChecklist());
  const isChecklistAsked = useToDoStore(({ checklist, askedListingId }) =>
    checklist.some(({ listingId }) => listingId === askedListingId),
  );
  // Keeps room for the steps that are about to come, so that what stands below does not jump.
  const isMissing = useHasOpenSteps() && !nextId && status !== 'loaded';
  if (!nextId && !hasChecklist && !isMissing) return null;

  function drawToDos() {
    if (isChecklistAsked) return <WakeUpChecklist />;
    if (isMissing) return status === 'failed' ? <StepsFailure onRetry={reload} /> : <StepsList isLoading />;
    return nextId ? <PostOnboardingList key={nextId} listingId={nextId} /> : <WakeUpChecklist />;
  }

  return (
    <View style={styles.band}>
      <View style={styles.toDos}>{drawToDos()}</View>
      <LagunexSvg icon="TodayWave" width="100%" height={SHORE_HEIGHT} style={styles.shore} />
    </View>
  );
}

/** Brings the to-do store up to date. */
function useLoadToDos() {
  const client = useApolloClient();
  const request = useLatestRequest();
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');

  // Changes when a listing goes live.
  const unfinished = useUserStore(({ user }) => user?.incomplete_post_onboarding_step_listing_ids?.join());

  async function load({ isRenewal = false } = {}) {
    const isLate = request.begin();
    const hasAnswer = await loadToDos(client, isLate);
    if (isLate()) return;
    setStatus((before) => (hasAnswer || (isRenewal && before === 'loaded') ? 'loaded' : 'failed'));
  }
  const loadAnew = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other listings have other to-dos
  useEffect(() => void loadAnew(), [unfinished]);
  useEffect(() => onReconnect(() => void loadAnew()), []);
  useOnReturn(() => load({ isRenewal: true }));

  function reload() {
    setStatus('loading');
    void load();
  }

  return { status, reload };
}

/** Whether the server has told of the host's listings. */
async function loadToDos(client: GraphQLClient, isLate: () => boolean) {
  const context = { skipGenericErrorHandler: true };
  const query = client.query({ query: myListings, fetchPolicy: 'network-only', context });
  const answer = await query.catch((error: unknown) => {
    Logger.ddReport({
      name: 'Host TO-DOs',
      message: 'Error fetching host listings',
      error,
      stacktrace: JSON.stringify(error, null, 4),
    });
  });
  if (!answer || isLate()) return false;

  const { checklist: stored, reset, setListings, setChecklist } = useToDoStore.getState();
  const listings = answer.data?.myPoolsQuery ?? [];
  if (listings.length === 0) {
    reset();
    return true;
  }
  const shown = listings.filter(hasToDos);
  setListings(shown.filter((listing) => !listing.are_post_onboarding_steps_completed));

  const listingIds = shown.filter((each) => each.are_post_onboarding_steps_completed).map(({ id }) => id);
  // Whatever comes of the next question, a listing that was taken offline has none.
  setChecklist(stored.filter(({ listingId }) => listingIds.includes(listingId)));
  if (listingIds.length === 0) return true;
  const result = (await askServer(client, listingWakeupChecklist, { input: { listingIds } }))
    ?.listingWakeupChecklist;
  if (isLate() || result?.__typename !== 'WakeupChecklistResults') return true;
  const checklists = result.checklist.filter((entry) => entry.__typename === 'WakeupChecklist');
  setChecklist(checklists.filter(({ items }) => items.some(({ isCompleted }) => !isCompleted)));
  return true;
}

const styles = StyleSheet.create({
  // Over the wave in which the header ends.
  band: { marginTop: -SHORE_HEIGHT, backgroundColor: DEEP_WATER },
  toDos: { minHeight: moderateScale(300), justifyContent: 'center', paddingTop: verticalSpacing.small },
  shore: { marginTop: presets[2], marginBottom: -1 },
});
