/*
 * Asks the host for the listing's title as one step of the onboarding. The title shown comes from
 * the first of three sources that has one: what was typed since the last save, the draft held by
 * useTextDraft, and the title loaded through getListingTitle. Each edit goes to both the typed
 * state and the draft, and a save sends the shown title through the draft's own save. The host
 * can't continue until the listing has loaded and the field holds more than whitespace.
 */
import { presets, radius } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextInput } from '@/components/form/text/TextInput';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { useSaveTextStep } from '@/domain/listing-texts/useSaveTextStep';
import { useTextDraft } from '@/domain/listing-texts/useTextDraft';
import { FirstStepFrame } from '@/screens/App/host/onboarding/FirstStepFrame';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { useStepTitle } from '@/screens/App/host/onboarding/useStepTitle';
import { getListingTitle } from './getListingTitle';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_Title: OnboardingStepParams | undefined;
  }
}

/**
 * The usual limit. The field raises it to the longest of this, the stored title and the current
 * one, so a stored title of 120 characters gives a limit of 120.
 */
const MAX_LENGTH = 100;

function TitleStep({ listingId }: ListingStepProps) {
  const question = useStepTitle(OnboardingScreenName.Title, 'Give your space a name');
  // The query takes an Int, hence the conversion. Without an id it is skipped, as Number would
  // turn an empty one into 0 and a missing one into NaN.
  const { data, loading, reload } = useFormQuery(getListingTitle, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const stored = data?.myPool;
  const textDraft = useTextDraft({
    listingId,
    part: 'title',
    storedText: stored?.title,
    hasLoaded: !!stored,
  });
  const [typed, setTyped] = useState<string>();
  // The ?? lets an emptied field stay empty: with '' typed and "Blue Lagoon" stored, the title is
  // '' and the step can't be continued, whereas || would bring the stored title back.
  const title = typed ?? textDraft.draft ?? stored?.title ?? '';
  const hasTitle = !!stored && title.trim() !== '';

  const saveTexts = useSaveTextStep(listingId, 'title');
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.Title,
    // If the save fails, the typed words stay in place, so the host can try again with what the
    // field shows.
    async save() {
      const isSaved = await textDraft.save(title, () => saveTexts({ name: title }));
      // From now on, it is the listing's own, which can be changed elsewhere.
      if (isSaved) setTyped(undefined);
      return isSaved;
    },
    hasAnswer: hasTitle,
  });

  function write(written: string) {
    setTyped(written);
    textDraft.keep(written);
  }

  return (
    <FirstStepFrame
      title={question}
      subtitle="Have fun with it! Short and sweet is best. And no pressure - you can always change it."
      loading={loading}
      skeleton={<TitleSkeleton />}
      failure={stored ? undefined : { message: 'We couldn’t load your title.', onRetry: reload }}
      continueDisabled={!hasTitle}
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
    >
      <TextInput
        autoFocus
        accessibilityLabel="Title"
        placeholder="Lakeside Aquatic Paradise"
        // A long title wraps, but can't contain line breaks.
        multiline
        blurOnSubmit
        returnKeyType="done"
        // A title from elsewhere may be longer, and Android would cut it off.
        maxLength={Math.max(MAX_LENGTH, stored?.title?.length ?? 0, title.length)}
        editable={!saving}
        value={title}
        onChangeText={(written) => write(written.replaceAll('\n', ' '))}
      />
    </FirstStepFrame>
  );
}

export const OnboardingTitle = forListing(TitleStep);

/**
 * Being accessible as a whole, it is announced once by its label, not block by block.
 */
const TitleSkeleton = () => (
  <View accessible aria-busy aria-label="Loading your title" style={styles.title}>
    <SkeletonLoader height={56} style={styles.field} />
    <SkeletonLoader width="50%" height={16} style={styles.counter} />
  </View>
);

const styles = StyleSheet.create({
  title: { gap: presets[3] },
  field: { borderRadius: moderateScale(14) },
  counter: { borderRadius: radius.sm },
});
