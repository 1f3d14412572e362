/*
 * Asks how guests get the address, check in and enter, with optional instructions and photos, as
 * step 2 of the arrival steps. `useAccessForm` loads the stored answers and lays the host's
 * unsaved changes over them, and the fields show that merged result and report each edit back
 * through `change`. On saving, the whole set of answers is sent, not just the edited ones, and the
 * changes are dropped only after a successful save.
 */
import { Button, colors, presets, radius, TextInput, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StatInfoBanner } from '@/components/banners/StatInfoBanner';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import type {
  EntryMethod,
  GetOnboardingAccessDetailsQuery,
  HostInteractionSettings,
  ShareAccessTiming,
} from '@/core/graphql/generated';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { AccessPhotoGrid } from '@/domain/listing-access/AccessPhotoGrid';
import { getOnboardingAccessDetails } from '@/domain/listing-access/accessDocuments';
import { useChanges } from '@/domain/listing-editors/useChanges';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { ArrivalFrame } from './ArrivalFrame';
import { type PillOption, PillSelector } from './PillSelector';
import { useArrivalSave } from './useArrivalSave';
import { useSaveArrival } from './useSaveArrival';

/**
 * Adds this screen's route to the app's shared route types. Its params may be missing, so the
 * listing can't be assumed to come with them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_GuestAccess: OnboardingStepParams | undefined;
  }
}

const INSTRUCTIONS = 'Add detailed access instructions';

/**
 * `value` is what is stored and sent, and `label` only what the host reads, so labels can be
 * reworded freely.
 */
const addressTimings: PillOption<ShareAccessTiming>[] = [
  { value: 'Immediately', label: 'Upon booking confirmation', icon: 'calendar-check' },
  { value: 'TwentyFourHoursBefore', label: '24 hours before', icon: 'clock-countdown' },
];

/** Offered only where it is stored. */
const formerTiming: PillOption<ShareAccessTiming> = {
  value: 'FortyEightHoursBefore',
  label: '48 hours before',
  icon: 'clock-countdown',
};

const checkInOptions: PillOption<HostInteractionSettings>[] = [
  { value: 'WillGreet', label: 'Someone will check them in', icon: 'hand-waving' },
  { value: 'WillNotGreet', label: 'Follow self serve instructions', icon: 'key' },
  { value: 'MayGreet', label: 'Available upon request', icon: 'call-bell' },
];

const entryMethods: PillOption<EntryMethod>[] = [
  { value: 'SideGate', label: 'Side entrance', icon: 'door-open' },
  { value: 'FrontDoor', label: 'Front Door', icon: 'house-line' },
];

function GuestAccess({ listingId }: ListingStepProps) {
  const { answers, change, ...form } = useAccessForm(listingId);
  // Null and undefined become an empty string, which keeps the field controlled. It also means
  // that a host who wrote nothing saves an empty string.
  const instructions = answers.special_access_instruction ?? '';

  const saveArrival = useSaveArrival(listingId);
  const step = useArrivalSave({
    listingId,
    next: 'Onboarding_V2_WelcomeKit',
    hasAnswer: form.hasLoaded,
    async save(pressedSaveExit) {
      const arrival = {
        share_access_timing: answers.share_access_timing,
        host_interaction_setting: answers.host_interaction_setting,
        entry_method: answers.entry_method,
        special_access_instruction: instructions,
        access_photos: answers.photos,
        skip_instructions_validation: true,
      };
      // A falsy result leaves the changes in place, so the host's input is still on screen for
      // another try.
      const isSaved = await saveArrival(arrival, pressedSaveExit);
      // Not awaited: the step can move on while the form is being brought up to date.
      if (isSaved) void form.endChanges();
      return isSaved;
    },
  });

  // `step` is spread first, so the props written out after it win over any of the same name.
  // `failure` is set as long as no stored details are there, which includes the time of loading,
  // when it is passed along with `loading`.
  return (
    <ArrivalFrame
      {...step}
      screen="GuestAccess"
      title="How will guests access your pool?"
      currentStep={2}
      loading={form.loading}
      skeleton={<PillsSkeleton />}
      failure={
        form.hasLoaded ? undefined : { message: 'We could not load how guests get in.', onRetry: form.retry }
      }
    >
      <View style={styles.body}>
        <View>
          <PillSelector
            label="When should guest receive your address?"
            options={form.hasFormerTiming ? [...addressTimings, formerTiming] : addressTimings}
            value={answers.share_access_timing}
            onChange={(timing) => change({ share_access_timing: timing })}
          />
          {answers.share_access_timing === 'TwentyFourHoursBefore' && (
            <StatInfoBanner
              iconName="vexta-ai"
              text="Guests are prompted to “Check in” via the app 24 hours before their Booking"
            />
          )}
        </View>
        <PillSelector
          label="How should guest check in?"
          options={checkInOptions}
          value={answers.host_interaction_setting}
          onChange={(greeting) => change({ host_interaction_setting: greeting })}
        />
        <PillSelector
          label="How will guests enter the property?"
          options={entryMethods}
          value={answers.entry_method}
          onChange={(entry) => change({ entry_method: entry })}
        />
        <View style={styles.part}>
          <View style={styles.heading}>
            <Typography weight="semibold" style={styles.question}>
              {INSTRUCTIONS}
            </Typography>
            <Typography size="sm" color="text-secondary">
              Optional
            </Typography>
          </View>
          <TextInput
            variant="textarea"
            numberOfLines={4}
            containerStyle={styles.field}
            style={styles.text}
            aria-label={INSTRUCTIONS}
            placeholder="Door codes, ring the bell upon arrival, etc."
            value={instructions}
            onChangeText={(text) => change({ special_access_instruction: text })}
          />
        </View>
        <View style={styles.part}>
          <AccessPhotoGrid
            photos={answers.photos}
            onAdd={form.addPhoto}
            onRemove={form.removePhoto}
            drawAddButton={(openCamera) => (
              <Button
                fullWidth
                size="lg"
                variant="secondary"
                buttonStyle="squircle"
                leftIcon="plus"
                onPress={openCamera}
              >
                Add photos
              </Button>
            )}
          />
        </View>
      </View>
    </ArrivalFrame>
  );
}

export const OnboardingGuestAccess = forListing(GuestAccess);

/**
 * The listing as the query returns it, without the null for a listing that was not found.
 */
type Stored = NonNullable<GetOnboardingAccessDetailsQuery['myPool']>;

/**
 * Photos are plain addresses here, unlike the stored `access_photos`, which are objects with an
 * `image_url`. Everything is optional, because the same type describes a set of changes with only
 * the edited fields.
 */
type Answers = Partial<
  Pick<
    Stored,
    'entry_method' | 'host_interaction_setting' | 'share_access_timing' | 'special_access_instruction'
  >
> & { photos?: string[] };

/** The stored answers with the host's changes on top. They may hold door codes, so nothing is kept on the phone. */
function useAccessForm(listingId: string | number | undefined) {
  // Without a listing the id is NaN, which is never sent, since the query is skipped then.
  const variables = { id: Number(listingId) };
  const { data, loading, reload } = useFormQuery(getOnboardingAccessDetails, { variables, skip: !listingId });
  const stored = data?.myPool;
  const { changes, change, end } = useChanges<Answers>();
  // Used until the first change to the photos. From then on the changed list replaces it as a
  // whole.
  const storedPhotos = stored?.access_photos.map(({ image_url }) => image_url) ?? [];

  // An updater function, since several photos can be added at once.
  const changePhotos = (update: (photos: string[]) => string[]) =>
    change((before) => ({ photos: update(before.photos ?? storedPhotos) }));

  // Later spreads win in `answers`: a field the host has edited hides the stored one, and an
  // unedited field shows what is stored. `hasFormerTiming` looks at the stored value and not at
  // the merged one, so the 48-hour option stays on offer after the host has tried another.
  return {
    loading,
    hasLoaded: !!stored,
    hasFormerTiming: stored?.share_access_timing === formerTiming.value,
    retry: reload,
    answers: { photos: storedPhotos, ...stored, ...changes },
    change,
    // Uses the same query and variables as the form, so that it concerns the data shown here.
    endChanges: () => end(getOnboardingAccessDetails, variables),
    // With A stored, adding B and C in one go gives first A, B and then A, B, C, since the second
    // update starts from the first one's result.
    addPhoto: (photo: string) => changePhotos((photos) => [...photos, photo]),
    // Compares by address, so a photo listed twice goes both times. Removing the last one leaves
    // an empty list, which is not nullish, so the stored photos do not come back.
    removePhoto: (photo: string) => changePhotos((photos) => photos.filter((other) => other !== photo)),
  };
}

/**
 * One entry for each of the three pill questions. The names serve only as keys.
 */
const SKELETON_QUESTIONS = ['timing', 'greeting', 'entrance'];

/**
 * One accessible element, so a screen reader announces "Loading" once and not every grey bar.
 */
const PillsSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.questions}>
    {SKELETON_QUESTIONS.map((name) => (
      <View key={name} style={styles.part}>
        <SkeletonLoader width="75%" height={20} style={styles.words} />
        <View style={styles.pills}>
          <SkeletonLoader height={58} style={styles.pill} />
          <SkeletonLoader height={58} style={styles.pill} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * `question` takes the free width of its row, which pushes "Optional" to the far edge. `questions`
 * repeats the gap and top padding of `body`, so the skeleton starts where the form will.
 */
const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[3], paddingBottom: presets[4] },
  part: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: presets[2] },
  question: { flex: 1 },
  field: { backgroundColor: colors.white },
  text: { color: colors['text-primary'] },
  questions: { gap: presets[4], paddingTop: presets[3] },
  words: { borderRadius: radius.sm },
  pills: { flexDirection: 'row', gap: presets[2] },
  pill: { flex: 1, borderRadius: 16 },
});
