/*
 * Leads a host into stealth mode in a sheet with two steps: choosing a reason, then reading what
 * the mode means. The choice and the note live in refs that are read when the host presses "Next".
 * Only a successful change moves on to the confirmation; an incomplete answer or a failure shows a
 * toast and keeps the reasons open.
 */
import { presets, Text } from 'korvane';
import { type Ref, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/plain/ScreenLayout';
import { OTHER_REASON } from '@/components/reasons/Reason';
import { Reasons } from '@/components/reasons/Reasons';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetStep } from '@/components/sheet/parts/useSheetStep';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { settingsConstants } from '@/domain/listing-availability/settingsConstants';
import type { Settle } from './useListingStatus';
import { useSetStealthMode } from './useSetStealthMode';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** The word for the space: "pool" */
  arena: string;
  /**
   * This and `settle` go straight to useSetStealthMode, which makes the change.
   */
  listingId: string;
  /**
   * Used to word the reasons for this kind of space, while `arena` fills the text of the
   * confirmation.
   */
  listingType: ListingTypeName;
  settle: Settle;
};

const WHY = 'Why do you want to go stealth?';
/**
 * The same text that describes stealth mode in the status settings, so the confirmation can't
 * drift from it. Its "{space}" is filled in when drawn.
 */
const { text: hidden } = settingsConstants.listingStatuses.stealth;

/** Asks for a reason, hides the listing from search, and confirms it. */
export function GoStealth({ sheetRef, ...rest }: Props) {
  // The sheet is opened through the caller's ref, but the steps must also close it from here, so
  // both need to reach the same handle.
  const sheet = useSheetHandle(sheetRef);

  return (
    <CustomSheet sheetRef={sheet} backdropPressBehavior="close" accessibilityLabel={WHY}>
      <Steps {...rest} onClose={() => sheet.current?.dismiss()} />
    </CustomSheet>
  );
}

/** Mounted anew each time the sheet opens, so it starts with the reasons. */
function Steps({
  arena,
  listingId,
  listingType,
  settle,
  onClose,
}: Omit<Props, 'sheetRef'> & { onClose(): void }) {
  const [step, setStep] = useState<'confirmation' | 'reasons'>('reasons');
  // Refs are enough, because nothing in this component is drawn from the reason or the note.
  const reasonRef = useRef<string>(undefined);
  const noteRef = useRef('');
  const setStealthMode = useSetStealthMode(listingId, settle);
  useSheetStep(step);

  // The checks run before anything is sent. A note of spaces is trimmed to nothing, so "Other"
  // with such a note is turned down, while any listed reason passes without one.
  const [submit, isSending] = useSubmit(async () => {
    const { current: stealthReason } = reasonRef;
    const note = noteRef.current.trim();
    if (!stealthReason) return complain('Please select a reason');
    if (stealthReason === OTHER_REASON && !note) return complain('Please provide a reason');

    // An empty note is sent as undefined rather than as an empty string.
    const { done, message } = await setStealthMode(true, {
      stealthReason,
      stealthReasonMessage: note || undefined,
    });
    // After a failure the step and both refs stay as they are, so pressing "Next" again repeats
    // the same answer. The fallback text appears if the result carries no message.
    if (done) setStep('confirmation');
    else complain('Error going stealth', message ?? 'There was an error activating stealth mode');
  });

  // There is no way back to the reasons from here, as the change has been made. "Okay" closes the
  // sheet.
  if (step === 'confirmation')
    return (
      <ScreenLayout insideSheet leftIcon="None" title="You're now in stealth mode" addHorizontalSpacing>
        <View style={styles.body}>
          <Text preset="subheadline" color="secondary">
            {hidden.replaceAll('{space}', arena)}
          </Text>
          <Button preset="fullWidthBlue" text="Okay" onPress={onClose} />
        </View>
      </ScreenLayout>
    );

  // Each reason keeps its fixed wording as the value and gets a label that suits the space. For a
  // court, "booking my space pool" is shown as "booking my space", while the server still receives
  // the full words.
  return (
    <ScreenLayout
      insideSheet
      leftIcon="Close"
      onBack={onClose}
      title={WHY}
      addHorizontalSpacing
      loading={isSending}
    >
      <View style={styles.body}>
        <Reasons
          reasons={stealthReasons.map((value) => ({ value, label: wordForSpace(value, listingType) }))}
          reasonRef={reasonRef}
          noteRef={noteRef}
          notePlaceholder="Let us know why you want to go stealth"
          accessibilityLabel={WHY}
        />
        <Button preset="fullWidthBlue" text="Next" onPress={submit} />
      </View>
    </ScreenLayout>
  );
}

/**
 * Its callers return it to end the submit early. The second text is optional.
 */
const complain = (text1: string, text2?: string) => showToast({ type: ToastTypes.API_ERROR, text1, text2 });

/** The server knows them by these words, whatever the space. */
const stealthReasons = [
  'I only want reservations from experienced guests',
  'I only want people who I know personally booking my space pool',
  'I do not want to be visible to certain members of the city or township',
  'Regulatory Concerns',
  'HOA concerns',
  OTHER_REASON,
];

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[3] },
});
