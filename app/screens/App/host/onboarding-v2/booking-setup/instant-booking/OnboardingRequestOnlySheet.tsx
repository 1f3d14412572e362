/*
 * Shows a modal bottom sheet with two pages: a warning about request-only bookings, then the
 * question whether verified guests may book instantly. The parent owns the stored answer and the
 * limits; the sheet keeps only the current page and a draft of the answer. The draft reaches the
 * parent when the host presses the button on the second page. The layout is keyed by page, so
 * turning the page mounts a fresh one instead of updating the old.
 */
import { HorizontalButtonSelector, Icon, type IconName, presets } from 'korvane';
import pluralize from 'pluralize';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { SegmentedText, type TextSegment } from '@/domain/hosting/SegmentedText';
import { SettingSheetButton } from '@/domain/listing-settings/controls/sheets/SettingSheetButton';
import type { EditedNumber } from './describeOptions';
import { InfoRow } from './InfoRow';
import type { InstantLimits } from './readInstantBooking';

/**
 * The keys double as the type of the `page` state, so a page added here can be set at once. `goOn`
 * and the body below tell only INFO from the rest, so a third page would be treated as VERIFIED
 * until both are extended.
 */
const PAGES = {
  INFO: {
    title: 'Before choosing ‘Request Only’',
    subtitle:
      'Most guests prefer instant booking, and request-only listings appear lower in search results. Here’s what to keep in mind:',
    button: 'I understand',
  },
  VERIFIED: {
    title: 'Allow instant book for verified users only?',
    subtitle: 'Verified guests are those who have uploaded ID.',
    button: 'Continue',
  },
};
/**
 * The selector works with strings while the state is a boolean. Compare against exactly these
 * values when converting, or an answer would turn into `false`.
 */
const ANSWERS = [
  { label: 'Yes', value: 'Yes' },
  { label: 'No', value: 'No' },
] as const;
/**
 * Kept outside the component so that each render passes the same array instead of a new one.
 */
const TALL = ['90%'];

type Props = {
  forwardRef: Ref<SheetHandle>;
  /**
   * Without `noticeHours`, or with 0, the text speaks of "enough notice" instead of a number of
   * hours.
   */
  verifiedValues: InstantLimits;
  /**
   * Called when the host taps one of the linked numbers. The sheet neither changes the number nor
   * calls `onClose`, so the parent has to do what follows.
   */
  onEditNumber(number: EditedNumber): void;
  /** Also called after the host has answered, but not when they drag the sheet away. */
  onClose(): void;
  /**
   * The parent's current answer. The sheet edits a copy, so this changes only if the parent acts
   * on `onVerifiedUsersChange`.
   */
  instantBookingForVerifiedUsers: boolean;
  onVerifiedUsersChange(allowed: boolean): void;
};

/**
 * Warns the host about request-only bookings, and offers instant booking for verified guests as a compromise. After "I
 * understand", the sheet reopens at that question.
 */
export function OnboardingRequestOnlySheet({
  forwardRef,
  verifiedValues: { maxGuests, noticeHours },
  onEditNumber,
  onClose,
  instantBookingForVerifiedUsers: given,
  onVerifiedUsersChange,
}: Props) {
  const listingType = useOnboardingListingType();
  // Dragging the sheet away resets nothing here, so as long as the component stays mounted, it
  // shows the same page when opened again.
  const [page, setPage] = useState<keyof typeof PAGES>('INFO');
  const [isAllowed, setIsAllowed] = useState(given);
  // Remembers which answer the draft was last taken from, since `useState(given)` reads its
  // argument on the first render only.
  const [formerlyGiven, setFormerlyGiven] = useState(given);
  // Takes over a new answer from the parent during render, so React renders again before showing
  // the outdated draft. If `given` turns from false to true, both states become true and the next
  // pass skips this block. Without updating `formerlyGiven`, the condition would stay true and
  // React would stop with a render loop error.
  if (formerlyGiven !== given) {
    setFormerlyGiven(given);
    setIsAllowed(given);
  }
  const { title, subtitle, button } = PAGES[page];
  const link = { bold: true, underline: true };

  // The cross in the header discards the draft and goes back to the warning. Only `onClose` is
  // called, so the parent's answer stays as it was.
  function close() {
    setPage('INFO');
    setIsAllowed(given);
    onClose();
  }

  // On the first page this only turns to the question. On the second, the answer is handed over
  // before `onClose`, so the parent has it by the time it handles the closing. The page is not
  // reset here, unlike in `close`.
  function goOn() {
    if (page === 'INFO') {
      setPage('VERIFIED');
      return;
    }
    onVerifiedUsersChange(isAllowed);
    onClose();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={forwardRef}
      snapPoints={TALL}
      backdropBehavior="close"
      accessibilityLabel={title}
    >
      <ScreenLayout
        key={page}
        headerPreset="largeBold"
        titlePresetOverride="title-3"
        title={title}
        subtitle={subtitle}
        leftType={page === 'INFO' ? 'none' : 'left'}
        onLeftPress={() => setPage('INFO')}
        rightType="close"
        onRightPress={close}
        addHorizontalSpacing
        footer={
          <View style={styles.footer}>
            <SettingSheetButton onPress={goOn}>{button}</SettingSheetButton>
          </View>
        }
      >
        {page === 'INFO' ? (
          <View style={styles.rows}>
            <InfoRow icon="trend-down" title="Your search visibility may be reduced" />
            <InfoRow icon="smiley-sad" title="88% of guests choose instant-book listings first." />
            <InfoRow
              icon="timer"
              title="Manual approvals puts you at risk to let request expire."
              description="Expired or unaccepted requests can severely hurt your Vexta score — and may also lead to a pause on your listing if it happens often."
            />
            <InfoRow
              icon="seal-warning"
              title="Canceling bookings after you've approved them may lead to penalties on your listing."
            />
          </View>
        ) : (
          <View style={styles.rows}>
            <HorizontalButtonSelector
              options={ANSWERS}
              selectedValue={isAllowed ? 'Yes' : 'No'}
              onValueChange={(answer) => setIsAllowed(answer === 'Yes')}
              accessibilityLabel={title}
            />
            {isAllowed && (
              <>
                <VerfiedRow
                  icon="user"
                  description={[
                    { text: wordForSpace('Your pool will auto accept bookings up to ', listingType) },
                    {
                      ...link,
                      text: pluralize('guest', maxGuests, true),
                      // Three guests read as "3 guests" and one as "1 guest"; the count is part of
                      // the link, so the host taps the number itself.
                      onPress: () => onEditNumber('MAX_GUESTS'),
                    },
                    { text: ' at a time.' },
                  ]}
                />
                <VerfiedRow
                  icon="timer"
                  description={[
                    {
                      text: wordForSpace(
                        noticeHours ? 'Your pool requires at least ' : 'Your pool requires ',
                        listingType,
                      ),
                    },
                    {
                      ...link,
                      text: noticeHours ? `${pluralize('hour', noticeHours, true)} notice` : 'enough notice',
                      // The link is there even when no number is known, so the host can still set
                      // one from "enough notice".
                      onPress: () => onEditNumber('NOTICE_HOURS'),
                    },
                    { text: ' for instant bookings.' },
                  ]}
                />
              </>
            )}
          </View>
        )}
      </ScreenLayout>
    </BottomSheet>
  );
}

/**
 * The description comes in segments instead of one string so that a part of the sentence can be
 * pressed.
 */
type VerfiedRowProps = { icon: IconName; description: readonly TextSegment[] };

/** One of the limits for verified guests. */
const VerfiedRow = ({ icon, description }: VerfiedRowProps) => (
  <View style={styles.row}>
    <Icon name={icon} width={20} color="text-primary" />
    <View style={styles.words}>
      <SegmentedText segments={description} boldColor="text-accent" />
    </View>
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: presets[4], paddingTop: presets[3] },
  footer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1 },
});
