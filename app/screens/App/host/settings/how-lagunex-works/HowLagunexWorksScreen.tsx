/*
 * Shows a host how bookings work, with one set of tips for instant booking and another for
 * reviewing requests, and saves the mode and largest instant group that they settle on. The query
 * brings the stored answers, the host's own choices take precedence over them, and the resulting
 * mode and maximum feed the tips, the picker and the save. "Continue" and "Save & exit" share one
 * save, and a ref read after the answer decides which callback follows. Saving needs a loaded
 * listing, and a failed save keeps the host on the screen.
 */
import { presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components/form/useSubmit';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import type { ScreenLayoutProps } from '@/components/frames/header-scaffold/ScreenLayoutProps';
import { outOfReach } from '@/components/frames/outOfReach';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { PickerSheet } from '@/components/picker/PickerSheet';
import { SpacedContainer } from '@/components/primitives/SpacedContainer';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  GetListingAvailabilityDetailsQuery,
  GetListingAvailabilityDetailsQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useRenewedSave } from '@/core/graphql/renewForms';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import { hideToast } from '@/core/toast/showToast';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { dropInstantChoices } from '@/domain/listing-availability/dropInstantChoices';
import { setGeneralListingAvailability } from '@/domain/listing-availability/setGeneralListingAvailability';
import { Footer } from '@/domain/listing-onboarding/frame/Footer';
import { useGoBackAStep } from '@/domain/listing-onboarding/steps/useGoBackAStep';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import { AvailabilitySwitch } from './AvailabilitySwitch';
import { choicesUpTo, startMaximum } from './guestMaximum';
import { TipItem, TipText } from './TipItem';
import { instantTips, reviewTips } from './tips';

type Props = {
  listingId: string | number;
  afterSave?(): void;
  /** Called instead of `afterSave` if the host leaves with "Save & exit". */
  afterSaveAndExit?(): void;
  /** `loading` is true while the next step is being loaded after a save. */
  screenExtraProps?: Pick<ScreenLayoutProps, 'loading' | 'right' | 'rightPreset'>;
};

/**
 * Used both as the drawn height given to Touchable and as the link's minimum height in the styles,
 * so the two stay equal.
 */
const LINK_HEIGHT = 36;

/** Explains how bookings work, and lets the host choose between instant bookings and reviewing each request. */
export function HowLagunexWorksScreen({
  listingId,
  afterSave,
  afterSaveAndExit,
  screenExtraProps: { loading: isGoingOn = false, ...header } = {},
}: Props) {
  const goBack = useGoBackAStep();
  // The id may arrive as a string, but the query declares it as Int!, hence the conversion.
  const { data, loading, reload } = useFormQuery(getListingAvailabilityDetails, {
    variables: { id: Number(listingId) },
  });
  const listing = data?.myPool;
  // Zero stands for an unknown limit. It yields no choices for the picker and puts no cap on the
  // maximum below.
  const maxGuests = listing?.max_guests ?? 0;
  const arena = arenaForListingType(listing?.listingType?.name);

  // Until the host chooses, the listing's stored answers apply. A listing without instant booking has no group size
  // stored.
  const [chosenMode, setChosenMode] = useStepChoice<boolean>(
    listingId,
    'instantBooking',
    listing?.default_instant_booking,
  );
  const [chosenMaximum, setChosenMaximum] = useStepChoice<number>(
    listingId,
    'instantGuests',
    listing?.instant_group_size,
  );
  // The ?? keeps a chosen false from being overruled by a stored true. A stored null counts as
  // reviewing. The true for a listing that hasn't loaded is not saved, since both ways of saving
  // need the listing.
  const isInstant = chosenMode ?? (listing ? !!listing.default_instant_booking : true);
  // With || a stored 0 or null also gives way to the starting size. For a limit of 12 that is 10,
  // the nearest choice to 12; for a limit of 100 it is 30.
  const wanted = chosenMaximum ?? (listing?.instant_group_size || startMaximum(maxGuests));
  // The host may have gone back and lowered the guest limit.
  const maximum = Math.min(wanted, maxGuests || wanted);

  const confirmation = useRef<SheetHandle>(null);
  const picker = useRef<SheetHandle>(null);
  const choices = choicesUpTo(maxGuests);
  // The picker marks the largest choice that does not exceed the maximum. With a limit of 12 the
  // choices are 5, 10 and 12, so a stored 7 marks 5. If even the first choice is too large, or
  // there are none, this is -1 and the picker gets no selection.
  const maximumIndex = choices.findLastIndex((choice) => Number(choice) <= maximum);

  const savePreferences = useSavePreferences(listingId);
  const send = useRenewedSave((pressedSaveExit: boolean) =>
    savePreferences({ isInstantBook: isInstant, maximum, pressedSaveExit }),
  );
  // A ref, because a save that is already running must see a later press of "Save & exit". A state
  // value would stay as it was when that save began.
  const isLeaving = useRef(false);
  // Setting the ref at the start clears what an earlier attempt left. Without that, a failed "Save
  // & exit" followed by "Continue" would still leave by the exit.
  const [save, isSaving] = useSubmit(async (isInFront, pressedSaveExit: boolean) => {
    isLeaving.current = pressedSaveExit;
    const isSaved = await send(pressedSaveExit);
    // Both conditions are checked after the wait: a failed save goes nowhere, and neither does a
    // saved one if the screen is no longer in front by then.
    if (isSaved && isInFront()) (isLeaving.current ? afterSaveAndExit : afterSave)?.();
  });

  // Covers the save and the loading of the next step after it, so the footer stays busy and the
  // tips stay out of reach without a gap between the two.
  const isBusy = isSaving || isGoingOn;

  // While the next step is loading, the preferences have been saved already, so the host leaves at
  // once without a second save.
  function saveAndExit() {
    // If the listing hasn't loaded, there is nothing to save.
    if (isGoingOn || !listing) {
      afterSaveAndExit?.();
      return;
    }
    save(true);
    // The running save may have been started by "Continue".
    isLeaving.current = true;
  }

  // The last argument puts the number in front: "1 guest", "10 guests".
  const guests = pluralize('guest', maximum, true);
  // A function, because TipItem calls it while drawing the paragraph. The number is a link to the
  // picker if there are choices, and plain text if the guest limit is unknown.
  const guestMaximum = () => (
    <TipText>
      Guests who meet your criteria and agree to your rules can book instantly for up to{' '}
      {choices.length > 0 ? (
        <Text
          role="link"
          preset="subheadline"
          weight="semibold"
          color="blue"
          onPress={() => picker.current?.present()}
        >
          {guests}
        </Text>
      ) : (
        guests
      )}
      . You'll have up to 24 hours to approve requests if needed.
    </TipText>
  );
  // Giving up instant booking goes through the confirmation sheet, while turning it on takes
  // effect with the press. Either way the mutation waits until the host continues or leaves.
  const switchMode = () => (
    <Touchable
      role="link"
      drawnHeight={LINK_HEIGHT}
      onPress={() => (isInstant ? confirmation.current?.present() : setChosenMode(true))}
      style={styles.link}
    >
      <Text preset="subheadline" weight="semibold" color="blue">
        {isInstant ? 'I want to review every request' : 'I want to be booked instantly'}
      </Text>
    </Touchable>
  );
  const tips = isInstant ? instantTips({ guestMaximum, switchMode }) : reviewTips({ switchMode });

  return (
    <>
      <ScreenLayout
        headerPreset="largeBold"
        titlePresetOverride="title-2"
        title="How Lagunex works"
        safeAreaProps={{ edges: ['top'] }}
        ignorePaddingBottom
        {...header}
        onLeftPress={goBack}
        onRightPress={saveAndExit}
        footer={<Footer saving={isBusy} continueDisabled={!listing} handleContinue={() => save(false)} />}
      >
        <SpacedContainer>
          {loading && <TipsSkeleton />}
          {!loading && !listing && (
            <FailedPageContext value>
              <LoadFailure message="We could not load your booking preferences." onRetry={reload} />
            </FailedPageContext>
          )}
          {listing && (
            <View collapsable={false} {...outOfReach(isBusy)} style={[styles.tips, isBusy && styles.held]}>
              {tips.map((tip) => (
                <TipItem key={tip.title} {...tip} arena={arena} />
              ))}
            </View>
          )}
        </SpacedContainer>
      </ScreenLayout>
      <PickerSheet
        forwardRef={picker}
        accessibilityLabel="Guests who can book instantly"
        data={choices}
        selectedIndex={maximumIndex < 0 ? undefined : maximumIndex}
        selectedCallback={(choice) => setChosenMaximum(Number(choice))}
      />
      <AvailabilitySwitch sheetRef={confirmation} arena={arena} onConfirmAgree={() => setChosenMode(false)} />
    </>
  );
}

const getListingAvailabilityDetails: TypedDocumentNode<
  GetListingAvailabilityDetailsQuery,
  GetListingAvailabilityDetailsQueryVariables
> = gql`
  query getListingAvailabilityDetails($id: Int!) {
    myPool(id: $id) {
      id
      max_guests
      instant_group_size
      default_instant_booking
      listingType {
        id
        name
      }
    }
  }
`;

/**
 * The first two go to the server. How the host left is reported to analytics alone.
 */
type Preferences = { isInstantBook: boolean; maximum: number; pressedSaveExit: boolean };

/** Saves the booking mode and the group size. Resolves to false, after telling the host, if that failed. */
function useSavePreferences(listingId: string | number) {
  const [send] = useRepeatableMutation(setGeneralListingAvailability);

  // The maximum is sent in both modes, also when the host reviews each request.
  return async ({ isInstantBook, maximum, pressedSaveExit }: Preferences): Promise<boolean> => {
    hideToast();
    const input = { listingId: `${listingId}`, isInstantBook, maxInstantGuestCount: maximum };
    // Has to start before the request goes out, so that a sign-out during the wait is noticed.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { input } });
    // Comes before the refusal check, so a host who has signed out meanwhile gets no message about
    // a listing they have left, and nothing is logged.
    if (hasSignedOut()) return false;
    if (tellRefusal(answer, { words: 'Error saving listing availability, please retry' })) {
      Logger.ddReport({
        name: 'Onboarding availability',
        message: 'Error saving listing availability',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    // Runs after an accepted save alone, so a refusal leaves the host's choices as they are for
    // another try.
    dropInstantChoices(listingId);
    SegmentService.client?.hostHowLagunexWorks({
      isInstantBook,
      maxInstantGuestCount: maximum,
      pressedSaveExit,
      instantGroupSize: maximum,
    });
    return true;
  };
}

const SKELETON_TIPS = ['first', 'second', 'third', 'fourth'];

/**
 * Being accessible as a whole, the group is announced once as "Loading" instead of block by block.
 */
const TipsSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.skeleton}>
    {SKELETON_TIPS.map((name) => (
      <View key={name} style={styles.tip}>
        <SkeletonLoader width="70%" height={24} style={styles.words} />
        <SkeletonLoader height={72} style={styles.words} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tips: { gap: presets[4], paddingTop: presets[2], paddingBottom: presets[4] },
  held: { pointerEvents: 'none' },
  link: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: LINK_HEIGHT },
  skeleton: { gap: presets[5], paddingTop: presets[2] },
  tip: { gap: presets[2] },
  words: { borderRadius: radius.sm },
});
