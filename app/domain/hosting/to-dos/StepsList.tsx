import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { PendingSteps } from './PendingSteps';
import { PostOnboardingSteps } from './PostOnboardingSteps';
import { StepsHeader } from './StepsHeader';
import type { PostOnboardingStep } from './toDoDocuments';
import { useToDoStore, type WakeupChecklistItem } from './toDoStore';
import { useStepPager } from './useStepPager';
import { WakeUpSteps } from './WakeUpSteps';

type Shared = {
  allStepsCompleted?: boolean;
  /** The steps are on their way. */
  isLoading?: boolean;
  listingName?: string;
  /** The cards alone, for a light page. */
  singleListingMode?: boolean;
};

type StepsListProps = Shared &
  (
    | { isWakeUp?: false; steps?: readonly PostOnboardingStep[]; listingId?: string }
    | { isWakeUp: true; steps?: readonly WakeupChecklistItem[]; listingId: string }
  );

/** What a host has to do for a listing, as a row of cards. Without `singleListingMode`, it stands on deep water. */
export function StepsList(props: StepsListProps) {
  // The pager goes with its row.
  return props.allStepsCompleted ? null : <OpenSteps key={`${!!props.isLoading}`} {...props} />;
}

function OpenSteps(props: StepsListProps) {
  const { isLoading, listingName = '', singleListingMode } = props;
  const pager = useStepPager(props.steps?.length ?? 0);
  const nextTitle = useToDoStore((state) => state.getNextListing()?.title);
  const headline = props.isWakeUp
    ? `Make sure your listing "${listingName}" settings are up to date`
    : 'Your next steps';

  function drawCards() {
    if (isLoading) return <PendingSteps pager={pager} singleListingMode={singleListingMode} />;
    return props.isWakeUp ? (
      <WakeUpSteps steps={props.steps ?? []} pager={pager} listingId={props.listingId} />
    ) : (
      <PostOnboardingSteps steps={props.steps ?? []} pager={pager} singleListingMode={singleListingMode} />
    );
  }

  return (
    <View>
      {!singleListingMode && <StepsHeader headline={headline} pager={pager} />}
      {!singleListingMode && !props.isWakeUp && (
        <Text color="white" style={styles.intro}>
          {`We made a checklist to help you optimize your listing${nextTitle ? `, ${nextTitle}` : ''}!`}
        </Text>
      )}
      {drawCards()}
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[1] },
});
