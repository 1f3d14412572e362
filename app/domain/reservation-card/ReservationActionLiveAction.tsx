/*
 * Offers a guest more time or more people on the day of the stay. The outer component decides
 * whether anything shows; the inner one loads the extend options and draws the text and buttons. A
 * press stores a new `asked` object, which mounts the lazily loaded sheets the first time and
 * tells them which one to present. The sheets report a finished edit through
 * `onFinishEditBooking`.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { lazyPiece } from '@/components/lazyPiece';
import { LoadingText } from '@/components/loader/LoadingText';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { joinLastWords } from '@/components/utils/text/joinLastWords';
import { useExtendOptions } from '@/domain/booking-changes/live/useExtendOptions';
import { useMayAddToStay } from '@/domain/booking-changes/live/useMayAddToStay';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { getLiveReservationStatus } from '@/domain/reservations/status/getLiveReservationStatus';
import { ButtonRow } from './ButtonRow';
import { FilledPill } from './FilledPill';
import type { LiveActionSheetsProps } from './LiveActionSheets';

// Sliders and payments come with the first sheet: Home draws a card at the start of the app.
const LiveActionSheets = lazyPiece<LiveActionSheetsProps>(
  () => require('./LiveActionSheets').LiveActionSheets,
);

const ADD_GUESTS = 'Add more guests and keep the good vibes going.';
const EXTEND = {
  now: 'Extend your booking instantly or add more guests and keep the good vibes going.',
  // Until then, its host may have to be asked.
  ahead: 'Extend your booking or add more guests and keep the good vibes going.',
};

type Props = {
  reservation: ReservationForCard;
  /** The booking has been changed: load it anew. */
  onFinishEditBooking(): void;
};

/** On the day of a stay, until it ends: more time, or more people. */
export function ReservationActionLiveAction(props: Props) {
  // The check sits apart from `LiveAction` so that the extend options are requested only for a
  // card that shows the notice. The hook runs before the condition, as hooks must run on every
  // render.
  const { reservation } = props;
  const mayAdd = useMayAddToStay(reservation);
  return mayAdd && getLiveReservationStatus(reservation).isToday ? <LiveAction {...props} /> : null;
}

function LiveAction({ reservation, onFinishEditBooking }: Props) {
  // Undefined until the first press, which keeps the sheets unmounted and their module unloaded.
  // It is never cleared: closing a sheet leaves them mounted, and the next press replaces the
  // object.
  const [asked, setAsked] = useState<LiveActionSheetsProps['asked']>();
  const { options, isLoading, refresh } = useExtendOptions(reservation);
  // No options means the stay can't be extended: the extend button is left out and the text speaks
  // of guests only.
  const canExtend = options.length > 0;
  // Chooses between the two extend texts. A stay later today gets `ahead`, which leaves out
  // "instantly"; one that is running gets `now`.
  const hasBegun = getLiveReservationStatus(reservation).isLive;

  function extend() {
    // The card may have been there for hours.
    refresh();
    // The object must be new on each press, since the sheets react to its identity. A constant
    // shared between presses would open the sheet only once.
    setAsked({ sheet: 'extend' });
  }

  // While options load, the text already assumes that extending is possible, and a skeleton as
  // high as a button holds a place in the row. "Add guests" doesn't wait for the options.
  return (
    <View style={styles.box}>
      <View style={styles.words}>
        <LagunexSvg icon="ExtendClockCard" width={24} height={24} color={colors['blackAlpha-full']} />
        <View style={styles.text}>
          <Text preset="subheadline" weight="semibold">
            Any last minute changes?
          </Text>
          <LoadingText loading={isLoading} preset="subheadline-small" color="secondary">
            {joinLastWords(canExtend || isLoading ? EXTEND[hasBegun ? 'now' : 'ahead'] : ADD_GUESTS)}
          </LoadingText>
        </View>
      </View>
      <ButtonRow>
        {isLoading && <SkeletonLoader height={44} style={styles.pill} />}
        {canExtend && <FilledPill label="Extend booking" color={colors['accent-500']} onPress={extend} />}
        <FilledPill
          label="Add guests"
          color={colors['accent-700']}
          onPress={() => setAsked({ sheet: 'guests' })}
        />
      </ButtonRow>
      {asked && (
        <LiveActionSheets
          asked={asked}
          reservation={reservation}
          extendOptions={options}
          onFinishEditBooking={onFinishEditBooking}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: presets[3],
    marginHorizontal: presets[3],
    padding: presets[3],
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
  words: { flexDirection: 'row', gap: presets[2] },
  text: { flex: 1, gap: presets[1] },
  pill: { borderRadius: radius.full },
});
