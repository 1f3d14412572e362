/*
 * Shows what a host has to do for a listing, either the steps after onboarding or the wake-up
 * checklist, told apart by `isWakeUp`. `OpenSteps` makes one pager and hands it to both the header
 * and the row of cards, so that the arrows and the row agree. While the steps load, placeholders
 * stand in the same row. The steps after onboarding look after themselves in
 * `PostOnboardingSteps`; wake-up steps are ticked here, and reach the screen again through the
 * to-do store.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, SkeletonLoader } from '@/components';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { hostWakeUpNavigatorResolver } from './hostWakeUpNavigatorResolver';
import { PostOnboardingSteps } from './PostOnboardingSteps';
import { CARD_HEIGHT, StepCard } from './StepCard';
import { StepRow } from './StepRow';
import { type PostOnboardingStep, updateListingWakeupChecklist } from './toDoDocuments';
import { useToDoStore, type WakeupChecklistItem } from './toDoStore';
import { type StepPager, useStepPager } from './useStepPager';

type Shared = {
  /**
   * Hides the whole list, header included, even if `steps` still holds some.
   */
  allStepsCompleted?: boolean;
  /** The steps are on their way. */
  isLoading?: boolean;
  listingName?: string;
  /** The cards alone, for a light page. */
  singleListingMode?: boolean;
};

/**
 * `isWakeUp` decides the type of the steps. The wake-up list can't do without a listing's id,
 * because its routes and its mutation need one; the other steps carry their own.
 */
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

/**
 * Its key changes from "true" to "false" when loading ends, so it is mounted anew then, and the
 * pager starts at the first card with the real number of steps.
 */
function OpenSteps(props: StepsListProps) {
  // `steps` and `listingId` stay on `props`, because checking `props.isWakeUp` narrows their types
  // only there.
  const { isLoading, listingName = '', singleListingMode } = props;
  const pager = useStepPager(props.steps?.length ?? 0);
  // Comes from the store and not from `listingName`, and may be undefined. The intro then ends in
  // "your listing!", while a title such as "Olive Grove" makes it "your listing, Olive Grove!".
  const nextTitle = useToDoStore((state) => state.getNextListing()?.title);
  const headline = props.isWakeUp
    ? `Make sure your listing "${listingName}" settings are up to date`
    : 'Your next steps';

  // Called as a plain function, not used as a component. As a component it would be a new type on
  // each render, and the row would be mounted again and lose its place.
  function drawCards() {
    if (isLoading) return <PendingSteps pager={pager} singleListingMode={singleListingMode} />;
    return props.isWakeUp ? (
      <WakeUpSteps steps={props.steps ?? []} pager={pager} listingId={props.listingId} />
    ) : (
      <PostOnboardingSteps steps={props.steps ?? []} pager={pager} singleListingMode={singleListingMode} />
    );
  }

  // On a light page only the cards remain, so there the row is moved without arrows. The intro
  // belongs to the steps after onboarding; the wake-up list has its explanation in the headline.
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

type PendingStepsProps = { pager: StepPager; singleListingMode?: boolean };

/** Cards that are on their way, in the place where they will be. */
function PendingSteps({ pager, singleListingMode }: PendingStepsProps) {
  const card = [styles.card, singleListingMode ? styles.onPage : styles.onWater];

  // Two cards are drawn, whatever number of steps will come, and only the first has lines and is
  // announced.
  return (
    <StepRow pager={pager}>
      <View accessible role="progressbar" aria-label="Loading" style={card}>
        <SkeletonLoader style={styles.disc} />
        <SkeletonLoader width="70%" height={18} style={styles.line} />
        <SkeletonLoader width="100%" height={14} style={styles.line} />
        <SkeletonLoader width="85%" height={14} style={styles.line} />
      </View>
      <View style={card} />
    </StepRow>
  );
}

type WakeUpStepsProps = { steps: readonly WakeupChecklistItem[]; pager: StepPager; listingId: string };

/** A press opens what is to be looked at again, and ticks it. */
function WakeUpSteps({ steps, pager, listingId }: WakeUpStepsProps) {
  const navigation = useAppNavigation();
  const [updateChecklist] = useRepeatableMutation(updateListingWakeupChecklist);

  // Sends only the item that was pressed. The card changes when the server's checklist is in the
  // store, not before, so a refused tick leaves it open.
  async function tick(name: WakeupChecklistItem['name']) {
    const input = { listingId, items: [{ name, isCompleted: true }] };
    // Has to start before the request, so that signing out during the wait is noticed.
    const hasSignedOut = watchSession();
    const answer = await updateChecklist({ variables: { input } });
    // The session is checked first: after signing out, neither a refusal is told nor the former
    // user's checklist written to the store.
    if (hasSignedOut() || tellRefusal(answer, { doneType: 'WakeupChecklist' })) return;
    const checklist = answer.data?.updateListingWakeupChecklist;
    // The answer can also be of another type, without a checklist, and then the store stays as it
    // is.
    if (checklist?.__typename === 'WakeupChecklist') {
      useToDoStore.getState().updateSingleCheckList(checklist);
    }
  }

  // A name without a route is neither ticked nor opened. Otherwise the screen opens without
  // waiting for the tick. A completed step can be pressed again, and is then sent as completed
  // once more.
  function open(name: WakeupChecklistItem['name']) {
    const entry = hostWakeUpNavigatorResolver(listingId)[name];
    if (!entry) return;
    void tick(name);
    openRouteEntry(navigation, entry);
  }

  // The name serves as the key and also finds the route and the item to tick, so it has to be
  // unique within a checklist.
  return (
    <StepRow pager={pager}>
      {steps.map(({ name, title, description, icon, isCompleted }) => (
        <StepCard
          key={name}
          title={title}
          description={description}
          icon={icon}
          isCompleted={isCompleted}
          onPress={() => open(name)}
        />
      ))}
    </StepRow>
  );
}

type StepsHeaderProps = { headline: string; pager: StepPager };

/**
 * Takes only the ends and `turn` from the pager; the row gets the whole of it.
 */
function StepsHeader({ headline, pager: { isFirst, isLast, turn } }: StepsHeaderProps) {
  return (
    <View style={styles.header}>
      <Text role="heading" preset="title-4" color="white" style={styles.headline}>
        {headline}
      </Text>
      <View style={styles.arrows}>
        <Arrow icon="ChevronLeft" label="Previous" disabled={isFirst} onPress={() => turn(-1)} />
        <Arrow icon="ChevronRight" label="Next" disabled={isLast} onPress={() => turn(1)} />
      </View>
    </View>
  );
}

type ArrowProps = {
  icon: 'ChevronLeft' | 'ChevronRight';
  label: string;
  disabled: boolean;
  onPress(): void;
};

/**
 * At an end the arrow is dimmed and can't be pressed, but keeps its place, so the other one
 * doesn't move under the finger.
 */
function Arrow({ icon, label, disabled, onPress }: ArrowProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.arrow, disabled && styles.idle]}
    >
      <LagunexSvg icon={icon} width={20} height={20} color={colors.white} />
    </Touchable>
  );
}

const DISC = moderateScale(52);

/**
 * The placeholders have the cards' minimum height, padding and corners, so little moves when the
 * real ones take their place.
 */
const styles = StyleSheet.create({
  intro: { paddingHorizontal: horizontalSpacing.midLarge, paddingTop: presets[1] },
  card: { minHeight: CARD_HEIGHT, gap: presets[2], padding: presets[4], borderRadius: radius.xl },
  onPage: { backgroundColor: colors['background-tertiary'] },
  onWater: { backgroundColor: colors['whiteAlpha-12'] },
  disc: { width: DISC, height: DISC, marginBottom: presets[2], borderRadius: radius.full },
  line: { borderRadius: radius.full },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: horizontalSpacing.midLarge,
    // The arrows' targets reach beyond what is seen of them.
    paddingRight: horizontalSpacing.midLarge - presets[2],
  },
  headline: { maxWidth: '70%' },
  arrows: { flexDirection: 'row' },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  idle: { opacity: 0.5 },
});
