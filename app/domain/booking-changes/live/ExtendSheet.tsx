/*
 * Lets a guest pick a later end on a slider of half-hour steps. At check-in the minutes are only
 * reported to the owner. Otherwise they are turned into a new end, priced, and handed to the
 * payment section. The chosen minutes live in the outer component, above the content that mounts
 * anew with each opening, while the paid mode keeps its reservation inside that content. The
 * slider can stop at lengths that are not on offer, so each mode checks the options again before
 * its button works.
 */
import { colors, presets, radius, Slider, Text } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, LagunexSvg, LoadingText, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { readSql } from '@/components/utils/time/readTime';
import { toIsoTime } from '@/components/utils/time/serverTimes';
import { writeTime } from '@/components/utils/time/writeTime';
import { TIC_OPTIONS } from '@/core/constants';
import { LifeguardWarning } from '@/domain/booking-changes/LifeguardWarning';
import { haptics } from '@/platform/haptics';
import type { ChangedReservation } from './ChangedReservation';
import { ChangeSheet } from './ChangeSheet';
import { PayForChange } from './PayForChange';
import { useChangePrice } from './useChangePrice';

/**
 * The owner works out availableExtendOptions. Without them the sheet still opens, but no extension
 * can be chosen.
 */
export type ExtendSheetProps = {
  sheetRef: Ref<SheetHandle>;
  /** In check-in mode, with the changes that are not sent yet. */
  reservation: ChangedReservation;
  /** By how many minutes the booking can go on. */
  availableExtendOptions?: readonly number[];
  /** The booking has been changed: load it anew. */
  onFinishEditBooking?(): void;
  /** The sheet only reports the choice, and its owner sends it. */
  isCheckIn?: boolean;
  /** In check-in mode. 0 gives all extensions up. */
  onExtend?(minutes: number): void;
};

/**
 * Minutes per step of the slider, and also the choice a sheet starts with.
 */
const STEP = 30;
/**
 * One shared array, so the default keeps its identity from render to render.
 */
const NO_OPTIONS: number[] = [];

/** Lengthens a stay, and has the difference paid. */
export function ExtendSheet({
  sheetRef,
  reservation,
  availableExtendOptions = NO_OPTIONS,
  onFinishEditBooking,
  isCheckIn = false,
  onExtend,
}: ExtendSheetProps) {
  const sheet = useSheetHandle(sheetRef);
  // Kept up here so that the check-in mode remembers it after closing. In the paid mode each
  // dismissal puts it back to 30, because the booking's end may have moved by then.
  const [chosen, setMinutes] = useState(STEP);
  // STEP in the list keeps the slider at least 30 minutes long. With no options at all, Math.max
  // would otherwise give -Infinity. Options of 30 and 90 give 90.
  const longest = Math.max(STEP, ...availableExtendOptions);
  const extension = {
    reservation,
    longest,
    // What was chosen last time may not be free any more.
    minutes: Math.min(chosen, longest),
    setMinutes,
    options: availableExtendOptions,
  };

  // Serves both buttons of the check-in mode. The 0 of "Keep original booking" goes to the owner
  // but does not move the slider's value.
  function choose(minutes: number) {
    onExtend?.(minutes);
    sheet.current?.dismiss();
  }

  return (
    <ChangeSheet
      sheetRef={sheet}
      title="Extend reservation"
      subtitle="Use the slider to select the time you want to extend to."
      onDismiss={() => !isCheckIn && setMinutes(STEP)}
    >
      {isCheckIn ? (
        <ChosenExtension {...extension} onChoose={choose} />
      ) : (
        <PaidExtension
          {...extension}
          onFinished={() => {
            // The owner hears of the change before the sheet starts to close.
            onFinishEditBooking?.();
            sheet.current?.dismiss();
          }}
        />
      )}
    </ChangeSheet>
  );
}

/**
 * The minutes lie between 0 and longest, but need not be one of the options: with 30 and 90 on
 * offer, 60 can be chosen too.
 */
type Extension = {
  reservation: ChangedReservation;
  options: readonly number[];
  longest: number;
  minutes: number;
  setMinutes(minutes: number): void;
};

/**
 * The check-in mode. It neither prices nor pays, so its slider gets no price to show.
 */
function ChosenExtension({ onChoose, ...extension }: Extension & { onChoose(minutes: number): void }) {
  const { minutes, options } = extension;
  return (
    <View style={styles.body}>
      <ExtensionSlider {...extension} />
      <View>
        <Button
          preset="fullWidthPrimary"
          text="Extend reservation"
          disabled={!options.includes(minutes)}
          onPress={() => onChoose(minutes)}
        />
        <Button preset="fullWidthGhost" text="Keep original booking" onPress={() => onChoose(0)} />
      </View>
    </View>
  );
}

/**
 * The paid mode. One end is worked out here and used for the price, the lifeguard warning and the
 * request, so all three speak of the same moment.
 */
function PaidExtension({ onFinished, ...extension }: Extension & { onFinished(): void }) {
  const { minutes, options } = extension;
  // Kept as it was on opening: if an answer gets lost, a second press must ask for the same end.
  const [reservation] = useState(extension.reservation);
  // Counted from the kept reservation. With the current one, a reload after a successful change
  // would add the minutes a second time: 30 minutes would ask for a full hour.
  const end = getEnd(reservation, minutes);
  // At 0 minutes there is no change to price. A length that is not on offer is priced all the
  // same, and only the button is held back.
  const price = useChangePrice(reservation, minutes > 0 ? { end } : undefined);

  return (
    <View style={styles.body}>
      <ExtensionSlider {...extension} reservation={reservation} price={price} />
      <LifeguardWarning booking={reservation} end={end} />
      <PayForChange
        reservation={reservation}
        verb="Extend"
        price={price}
        input={{
          end_datetime: toIsoTime(end, reservation.poolPrivate.time_zone),
        }}
        disabled={!options.includes(minutes)}
        onFinished={onFinished}
      />
    </View>
  );
}

/**
 * Milliseconds since the epoch, read from the UTC end, so an extension has its true length even
 * when the clocks change: 90 minutes add 5,400,000.
 */
const getEnd = ({ end_datetime_utc }: ChangedReservation, minutes: number) =>
  readSql(end_datetime_utc) + minutes * 60_000;

/**
 * Shared by both modes. The price is optional, and its place stays empty when it is missing or has
 * failed to load.
 */
function ExtensionSlider({
  reservation,
  options,
  longest,
  minutes,
  setMinutes,
  price,
}: Extension & { price?: { text: string; isPriced: boolean; hasFailed: boolean } }) {
  // Written on the listing's clock, not the phone's.
  const end = writeTime(getEnd(reservation, minutes), reservation.poolPrivate.time_zone);
  // 0 is the booking as it stands, so it counts as free though it is no option.
  const isFree = minutes === 0 || options.includes(minutes);

  return (
    <View style={styles.choice}>
      <Slider
        value={minutes}
        minimumValue={0}
        maximumValue={longest}
        step={STEP}
        accessibilityLabel="Extend by"
        describeValue={(value) => `${value} minutes`}
        onValueChange={(value) => {
          // A tick for each change of the value that the slider reports.
          haptics.trigger('impactLight', TIC_OPTIONS);
          setMinutes(value);
        }}
        partStyles={parts}
        thumb={{ width: THUMB, render: () => <Clock /> }}
      />
      <View style={styles.row}>
        <View style={styles.words}>
          <Text weight="bold">Extend by {minutes} mins</Text>
          <Text aria-live="polite" preset="subheadline" color={isFree ? 'secondary' : 'red'}>
            {isFree ? `Until ${end}` : `You can't stay until ${end}`}
          </Text>
        </View>
        {price && !price.hasFailed && (
          <LoadingText weight="bold" loading={!price.isPriced}>
            {price.text}
          </LoadingText>
        )}
      </View>
    </View>
  );
}

const Clock = () => (
  <View style={styles.thumb}>
    <LagunexSvg icon="ExtendClock" color={colors.white} width={16} height={16} />
  </View>
);

/**
 * The slider's thumb and the clock's circle must be the same size. It stands above the styles
 * because they read it while the module loads.
 */
const THUMB = 32;

const parts = StyleSheet.create({
  rail: { height: 4, backgroundColor: colors['accent-200'] },
  fill: { height: 4, backgroundColor: colors['background-accent'] },
});

const styles = StyleSheet.create({
  body: { gap: presets[3], marginTop: presets[4] },
  choice: { gap: presets[2] },
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1 },
  thumb: {
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
