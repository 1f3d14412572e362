import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, verticalSpacing } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { DEEP_WATER, SHORE_HEIGHT } from '@/screens/App/host/home/header/water';
import { PostOnboardingList } from './PostOnboardingList';
import { useLoadToDos } from './useLoadToDos';
import { WakeUpChecklist } from './WakeUpChecklist';

/**
 * What is left to do for the host's listings, one at a time. It continues the water of the header above it, and
 * begins with what the device remembers.
 */
export function HostToDo() {
  const isLoading = useLoadToDos();
  const nextId = useToDoStore((state) => state.getNextListing()?.id);
  const hasChecklist = useToDoStore((state) => !!state.getFirstChecklist());
  // A host with unfinished listings is about to see them, and what stands below shall not jump then.
  const isDue = useUserStore(({ user }) => !!user?.incomplete_post_onboarding_step_listing_ids?.length);
  const isAwaited = !nextId && isLoading && isDue;
  if (!nextId && !hasChecklist && !isAwaited) return null;

  function drawToDos() {
    if (isAwaited) return <StepsList isLoading />;
    return nextId ? <PostOnboardingList key={nextId} listingId={nextId} /> : <WakeUpChecklist />;
  }

  return (
    <View style={styles.band}>
      <View style={styles.toDos}>{drawToDos()}</View>
      <LagunexSvg icon="TodayWave" width="100%" height={SHORE_HEIGHT} style={styles.shore} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the shore in which the header ends.
  band: { marginTop: -SHORE_HEIGHT, backgroundColor: DEEP_WATER },
  toDos: { minHeight: moderateScale(300), justifyContent: 'center', paddingTop: verticalSpacing.small },
  shore: { marginTop: presets[2], marginBottom: -1 },
});
