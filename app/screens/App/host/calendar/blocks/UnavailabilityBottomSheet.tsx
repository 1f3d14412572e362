/*
 * Lets the host pick hours on a slider, collect several blocks in a list, and send them for all
 * selected days in one save. The slider's hours and the list are separate state, which `save`
 * joins into one input. The caller sends that input and returns the answer as `modalData`. If the
 * answer is a conflict, a dialog offers to send the same input again with the overlap allowed, or
 * to look at the reservation and come back. Dismissing the sheet clears the list but leaves the
 * slider where it was.
 */
import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { colors, presets, radius, type SliderRange, Text } from 'korvane';
import { type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSnapPoints } from '@/components/sheet/useSnapPoints';
import { horizontalSpacing } from '@/components/theme/spacing';
import { toUtcMidnight } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { ListingAvailabilityOverrideStatus } from '@/core/enums/availability';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { formatSliderTime } from '@/domain/listing-availability/formatSliderTime';
import { HourSlider } from '@/domain/listing-availability/HourSlider';
import { formatHourToTimeString, readServerHours } from '@/domain/listing-availability/serverHours';
import { haptics } from '@/platform/haptics';
import { timeToUTC } from '@/screens/App/host/calendar/constants';
import type { OverrideAnswer, OverrideInput } from '@/screens/App/host/calendar/scheduleDocuments';
import { ReservationConflict } from './ReservationConflict';
import { startingHours } from './startingHours';

const TITLE = 'When are you unavailable?';

/** In points: the content down to the slider, and the buttons. */
const LEAST_HEIGHT = 465;

/**
 * Used for the rows' least height and for the sheet's growth per row, so both change together.
 */
const ROW_HEIGHT = 44;

type UnavailabilityBottomSheetProps = {
  /**
   * The sheet uses this handle itself, to step aside while the host looks at a reservation and to
   * come back afterwards.
   */
  forwardRef: RefObject<SheetHandle | null>;
  selectedListing: HostListing | null;
  /** "yyyy-MM-dd" */
  selectedDays: string[];
  /** Sends the change. The caller reports a failure, and dismisses the sheet once the hours are blocked. */
  onAddUnavailabilityEvent(input: OverrideInput): void;
  /** The server's answer to the latest save. */
  modalData: OverrideAnswer | undefined;
  /** Whether a save is under way. */
  loading: boolean;
  /** Called after the host has changed a reservation that was in the way. */
  onReservationChange(): void;
};

/** Blocks hours of the selected days, several at once if the host wants. */
export function UnavailabilityBottomSheet({ selectedListing, ...props }: UnavailabilityBottomSheetProps) {
  // `Sheet` mounts only once there is a listing, because its first slider hours are worked out
  // from the listing's opening hours.
  return selectedListing && <Sheet listing={selectedListing} {...props} />;
}

type SheetProps = Omit<UnavailabilityBottomSheetProps, 'selectedListing'> & { listing: HostListing };

function Sheet({
  forwardRef,
  listing,
  selectedDays,
  onAddUnavailabilityEvent,
  modalData,
  loading,
  onReservationChange,
}: SheetProps) {
  // Decimal hours, which also bound the slider: a listing open from 8:00 to 22:00 gives 8 and 22.
  const opening = readServerHours(listing.available_from, listing.available_to);
  // The function runs on the first render only, so later renders keep the hours the host has
  // chosen.
  const [range, setRange] = useState<SliderRange>(() => startingHours(opening));
  // In the order they were added and without duplicates, which `stage` turns away. `save` relies
  // on the order when it takes the last one.
  const [staged, setStaged] = useState<Block[]>([]);
  /** The slider's hours, once the host has taken them off the list. Every move makes new ones. */
  const [removedRange, setRemovedRange] = useState<SliderRange>();
  // The latest input, kept so that the dialog can repeat exactly what was refused, even if the
  // slider has moved since. The dialog isn't drawn before something has been sent.
  const [sent, setSent] = useState<OverrideInput>();

  const scroll = useRef<BottomSheetScrollViewMethods>(null);
  // Set by `stage` and read by `showAdded`. It is a ref because changing it needn't draw anything.
  const isAdding = useRef(false);

  // The sheet grows with the list up to a limit: the first value goes 60, 64, 68, 72 and stays
  // there from three blocks on, the second goes 465, 509, 553 and stays there from two. Further
  // rows are reached by scrolling.
  const snapPoints = useSnapPoints(
    60 + 4 * Math.min(staged.length, 3),
    LEAST_HEIGHT + ROW_HEIGHT * Math.min(staged.length, 2),
  );

  function move(next: SliderRange) {
    haptics.trigger('impactLight', TIC_OPTIONS);
    setRange(next);
  }

  // Copies the slider's hours to the list and leaves the slider alone. Until it moves, `save`
  // finds the same hours in both places and sends them once.
  function stage() {
    const block = formatBlock(range, listing);
    if (staged.some((other) => isSameBlock(other, block))) {
      showToast({
        type: ToastTypes.API_ERROR,
        text1: 'You already blocked that time frame',
        text2: 'Please retry using another time frame',
      });
      return;
    }
    // The new row has no height yet, so scrolling has to wait until the content's size changes.
    isAdding.current = true;
    setStaged([...staged, block]);
  }

  function remove(block: Block) {
    setStaged(staged.filter((other) => !isSameBlock(other, block)));
    // Remembers this very array, not just its numbers, since `save` compares by identity. Removing
    // a block the slider doesn't rest on leaves the slider's hours to be saved as usual.
    if (isSameBlock(block, formatBlock(range, listing))) setRemovedRange(range);
  }

  // The content's size also changes on the first layout and when a row is removed. The flag limits
  // scrolling to rows just added, and is cleared so that it works once per addition.
  function showAdded() {
    if (isAdding.current) scroll.current?.scrollToEnd();
    isAdding.current = false;
  }

  // Both the first save and the dialog's repeat go through here, so `sent` always matches what the
  // caller last received.
  function send(input: OverrideInput) {
    setSent(input);
    onAddUnavailabilityEvent(input);
  }

  function save() {
    // Normally the slider's hours. If the host has just removed them, the last listed block takes
    // their place: with 14 to 16 listed and 16.5 to 18 removed, `last` is 14 to 16. With an empty
    // list `at(-1)` is undefined, and the slider's hours are used after all. Moving the slider
    // away and back makes a new array, so those hours count as chosen again.
    const last = (range === removedRange && staged.at(-1)) || formatBlock(range, listing);
    // Adds `last` only if the list lacks it, so there is at least one block and none is sent
    // twice.
    const blocks = staged.some((block) => isSameBlock(block, last)) ? staged : [...staged, last];
    // Reports the hours of `last` alone, even when several blocks are saved. Nothing is reported
    // while there is no client.
    SegmentService.client?.hostCalendarPressedConfirmBlockedHour({
      dates: selectedDays.map(toUtcMidnight),
      startHour: last.unavailableFrom,
      endHour: last.unavailableTo,
      listingId: listing.id,
    });
    // The first attempt never overrides reservations. Only the dialog's repeat sets
    // `ignoreOverlappingBookings` to true, after the host has seen the conflict.
    send({
      listingId: listing.id,
      days: selectedDays,
      listingStatus: ListingAvailabilityOverrideStatus.PARTIALLY_UNAVAILABLE,
      unavailableTimes: blocks.map(({ unavailableFrom, unavailableTo }) => ({
        unavailableFrom,
        unavailableTo,
      })),
      ignoreOverlappingBookings: false,
      responseOffset: getListingTzOffset(listing.time_zone),
    });
  }

  // The dialog is a sibling of the sheet, not its child, so it doesn't depend on the sheet being
  // open while the host visits the reservation.
  return (
    <>
      <BottomSheet
        isModal
        forwardRef={forwardRef}
        accessibilityLabel={TITLE}
        snapPoints={snapPoints}
        dismissPreset="rightX"
        backdropBehavior="none"
        enableContentPanningGesture={false}
        onDismiss={() => setStaged([])}
      >
        <BottomSheetScrollView
          ref={scroll}
          showsVerticalScrollIndicator={false}
          onContentSizeChange={showAdded}
          contentContainerStyle={styles.body}
        >
          <View style={styles.heading}>
            <Text role="heading" preset="title-3" weight="bold">
              {TITLE}
            </Text>
            <Text preset="subheadline" color="secondary">
              You won't receive requests during these times, on the selected dates.
            </Text>
          </View>
          <HourSlider timeRange={range} handleTimeRange={move} min={opening[0]} max={opening[1]} />
          <View>
            <StagedBlocks blocks={staged} onRemove={remove} />
          </View>
        </BottomSheetScrollView>
        <View style={styles.footer}>
          <Button preset="fullWidthInverseBlack" text="Block more time" disabled={loading} onPress={stage} />
          <Button preset="fullWidthBlack" text="Save unavailability" loading={loading} onPress={save} />
        </View>
      </BottomSheet>
      {sent && modalData?.__typename === 'OverlappingBookingError' && (
        <ReservationConflict
          conflict={modalData}
          listing={listing}
          onApply={() => send({ ...sent, ignoreOverlappingBookings: true })}
          onView={() => forwardRef.current?.dismiss()}
          onReturn={() => {
            // Closing the sheet has cleared the hours that the host was about to block.
            setStaged(staged);
            // The `staged` restored above belongs to the render that made this callback. The
            // dialog has to keep the callback it had before the sheet was dismissed, since one
            // from a later render would restore an empty list.
            forwardRef.current?.present();
          }}
          onReservationChange={onReservationChange}
        />
      )}
    </>
  );
}

/** Blocked hours, both as decimals of the listing's day and as the server takes them. */
type Block = { from: number; to: number; unavailableFrom: string; unavailableTo: string };

/**
 * The decimals serve for comparing and display, the texts for the server. 14.5 becomes the time of
 * half past two, followed by the listing's current offset from UTC.
 */
const formatBlock = ([from, to]: SliderRange, { time_zone }: Pick<HostListing, 'time_zone'>): Block => ({
  from,
  to,
  unavailableFrom: timeToUTC(formatHourToTimeString(from), time_zone),
  unavailableTo: timeToUTC(formatHourToTimeString(to), time_zone),
});

/**
 * The decimals are enough: the server's texts follow from them and the listing's time zone.
 */
const isSameBlock = (one: Block, other: Block) => one.from === other.from && one.to === other.to;

type StagedBlocksProps = { blocks: readonly Block[]; onRemove(block: Block): void };

/** The hours that the host has added so far, all of which the next save blocks. */
const StagedBlocks = ({ blocks, onRemove }: StagedBlocksProps) =>
  blocks.map((block) => {
    // Serves as text, as key and in the button's label. The key is unique because the list holds
    // no two equal blocks.
    const hours = `${formatSliderTime(block.from)} - ${formatSliderTime(block.to)}`;
    return (
      <View key={hours} style={styles.row}>
        <StrokeGlyphIcon
          name="x"
          size={14}
          color={colors.white}
          aria-label={`Remove ${hours}`}
          onPress={() => onRemove(block)}
          style={styles.disc}
        />
        <Text weight="semibold">{hours}</Text>
      </View>
    );
  });

/**
 * Width and height are equal, so that the full radius gives a circle.
 */
const DISC = 28;

const styles = StyleSheet.create({
  body: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  heading: { gap: presets[1] },
  footer: { gap: 12, paddingVertical: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ROW_HEIGHT,
  },
  disc: { width: DISC, height: DISC, borderRadius: radius.full, backgroundColor: colors['blackAlpha-full'] },
});
