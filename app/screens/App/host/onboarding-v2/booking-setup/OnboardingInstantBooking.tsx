/*
 * Lets a host choose between instant, hybrid and request-only booking, with a limit of guests and
 * a notice. useInstantBooking lays the host's unsaved choices over the stored booking. The cards
 * and sheets all draw from that merged booking and send their changes back through choose. Saving
 * stores the custom listing type first and the booking terms second, and succeeds only if both
 * went through.
 */
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';
import { OptionCard } from '@/domain/hosting/OptionCard';
import { dropInstantChoices } from '@/domain/listing-availability/dropInstantChoices';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { StepFrame } from '@/domain/listing-onboarding/frame/StepFrame';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { NumberSelectorSheet } from '@/domain/listing-settings/controls/sheets/NumberSelectorSheet';
import { useCustomListingType } from '@/domain/listing-settings/useCustomListingType';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { describeOptions, type EditedNumber } from './instant-booking/describeOptions';
import { OnboardingRequestOnlySheet } from './instant-booking/OnboardingRequestOnlySheet';
import type { BookingMode, InstantLimits } from './instant-booking/readInstantBooking';
import { useStoredBooking } from './instant-booking/useStoredBooking';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_InstantBookingOptIn: OnboardingStepParams | undefined;
  }
}

/**
 * The upper end of the notice slider, which is three days.
 */
const LONGEST_NOTICE_HOURS = 72;

function InstantBooking({ listingId }: ListingStepProps) {
  const { booking, choose, save, loading, retry } = useInstantBooking(listingId);
  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName: OnboardingScreenName.V2_InstantBookingOptIn,
    save,
    hasAnswer: !!booking,
  });
  const requestSheet = useRef<SheetHandle>(null);
  const numberSheet = useRef<SheetHandle>(null);
  // One sheet serves both numbers, and this tells which of them it edits. The first value hardly
  // matters, since editNumber sets it whenever it opens the sheet.
  const [edited, setEdited] = useState<EditedNumber>('MAX_GUESTS');

  function editNumber(number: EditedNumber) {
    setEdited(number);
    numberSheet.current?.present();
  }

  // The mode is chosen at once, before the sheet opens. Closing the sheet therefore leaves
  // "request" in place, and only an answer there can turn it into "hybrid".
  function chooseMode(mode: BookingMode) {
    choose({ mode });
    if (mode === 'request') requestSheet.current?.present();
  }

  // Guests run from 1 to the most the space takes, and notice from 1 to 72 hours. An unknown
  // notice starts the slider at the suggested one, which isn't a choice until the host saves the
  // sheet.
  const editsGuests = edited === 'MAX_GUESTS';

  // There is no flag for a failed load: having no booking while nothing is loading is what counts
  // as failed.
  return (
    <StepFrame
      screenName={OnboardingScreenName.V2_InstantBookingOptIn}
      title="How would you like to be booked?"
      subtitle="You can change this at any time."
      tips={{}}
      currentStep={9}
      loading={loading}
      skeleton={<CardsSkeleton count={3} />}
      failure={
        booking || loading
          ? undefined
          : { message: 'We could not load how your space is booked.', onRetry: retry }
      }
      saving={saving}
      onContinue={saveAndContinue}
      onSaveAndExit={saveAndExit}
    >
      {booking && (
        <>
          <View role="radiogroup" aria-label="How guests book" style={styles.options}>
            {describeOptions(booking, editNumber).map(({ id, ...option }) => (
              <OptionCard
                key={id}
                {...option}
                selected={id === booking.mode}
                onPress={() => chooseMode(id)}
              />
            ))}
          </View>
          <OnboardingRequestOnlySheet
            forwardRef={requestSheet}
            verifiedValues={booking}
            onEditNumber={editNumber}
            onClose={() => requestSheet.current?.dismiss()}
            instantBookingForVerifiedUsers={booking.mode === 'hybrid'}
            onVerifiedUsersChange={(allowed) => choose({ mode: allowed ? 'hybrid' : 'request' })}
          />
          <NumberSelectorSheet
            forwardRef={numberSheet}
            isSlider
            icon={editsGuests ? 'users' : 'timer'}
            title={editsGuests ? 'How many guests can book instantly?' : 'How much notice do you need?'}
            numberLabel={editsGuests ? 'guests' : 'hours'}
            min={1}
            max={editsGuests ? booking.guestMaximum : LONGEST_NOTICE_HOURS}
            defaultVal={editsGuests ? booking.maxGuests : (booking.noticeHours ?? booking.suggestedNotice)}
            onSave={(value) => choose(editsGuests ? { maxGuests: value } : { noticeHours: value })}
            closeBottomSheet={() => numberSheet.current?.dismiss()}
          />
        </>
      )}
    </StepFrame>
  );
}

export const OnboardingInstantBooking = forListing(InstantBooking);

const REPORT_NAME = 'Onboarding instant booking';
const FAILED = 'Error saving settings, please try again';

/**
 * Holds only what the host has changed. A field that is missing here falls back to the stored
 * booking.
 */
type Choice = Partial<InstantLimits & { mode: BookingMode }>;

/** The stored booking mode and limits, with the host's choices on top. */
function useInstantBooking(listingId: string | number | undefined) {
  const { stored, loading, reload, renew } = useStoredBooking(listingId);
  const customType = useCustomListingType(listingId, REPORT_NAME);
  const [send] = useRepeatableMutation(setGeneralListingAvailability);
  // Kept per listing and outside this component, so the choice is still there when the host leaves
  // the step and returns.
  const [choice, setChoice, endChoice] = useStepChoice<Choice | undefined>(listingId, 'instantTerms');
  const { isFromManageV2Listing } = useBackButtonProps();

  // The later spread wins, so a choice covers the stored value, and the limit is settled last.
  // With 13 chosen, a space for 20 gives 13 and a space for 10 gives 10.
  const booking = stored && {
    ...stored,
    ...choice,
    // The host may have gone back and lowered the guest limit.
    maxGuests: Math.min(choice?.maxGuests ?? stored.maxGuests, stored.guestMaximum),
  };

  /** Resolves to whether everything was saved. If not, the host has been told. */
  async function save() {
    if (!booking || !listingId) return false;
    // Started before the first wait, so that signing out during it is noticed and the booking
    // terms aren't sent afterwards.
    const hasSignedOut = watchSession();
    // A failure here doesn't stop the booking terms from being sent. It is kept and judged at the
    // very end.
    const typeAnswer = await customType.saveCustomListingType();
    if (hasSignedOut()) return false;
    // Nobody has set one yet, and nor does a host who changes nothing for a live listing.
    const keepsNotice = isFromManageV2Listing && !choice && !booking.isNoticeKnown;
    // "request" sends false for both flags, "hybrid" sends true for both, and instant booking
    // sends true and then false. An undefined notice is left out of the request, so the server
    // isn't told any number.
    const input = {
      listingId: `${listingId}`,
      isInstantBook: booking.mode !== 'request',
      instantBookingRequireVerified: booking.mode === 'hybrid',
      instantBookingMinHoursInAdvance: keepsNotice ? undefined : booking.noticeHours,
      maxInstantGuestCount: booking.maxGuests,
    };
    const answer = await send({ variables: { input } });

    // An error means that the request itself went wrong. Without one the server did answer, and
    // its data is what gets reported.
    if (tellRefusal(answer, { doneType: 'SetGeneralListingAvailabilityResponse', words: FAILED })) {
      Logger.ddReport({
        name: REPORT_NAME,
        message: answer.error
          ? 'There was an issue saving instant booking settings'
          : 'Availability settings save returned error or failed',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    // Reached only once the server has accepted the terms, so a refused save keeps the host's
    // choices.
    dropInstantChoices(listingId);
    // Not awaited: the choice is ended with the promise of the renewed booking, and the step can
    // move on meanwhile.
    void endChoice(renew());
    // The booking terms are stored by now. The result is still false if the custom listing type
    // wasn't, so the host stays informed and can save again.
    return !tellUndone(typeAnswer, FAILED);
  }

  return {
    booking,
    // Adds to the earlier choices instead of replacing them: a limit of 13 followed by "hybrid"
    // keeps both.
    choose: (changes: Choice) => setChoice({ ...choice, ...changes }),
    save,
    loading: loading || customType.loading,
    retry: reload,
  };
}

const styles = StyleSheet.create({ options: { paddingTop: presets[3] } });
