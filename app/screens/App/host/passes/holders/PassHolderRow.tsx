/*
 * Draws one pass holder in two settings. In a list it is a pressable row with the pass period,
 * which logs the press and opens the holder's summary. On the holder's own page it cannot be
 * pressed, shows since when they are a member, and adds a box with the period and the days left,
 * unless the payment failed. The avatar, name and state pill are built once and placed in
 * whichever layout applies.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, UserAvatar, useAppNavigation } from '@/components';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { writeDay } from '@/components/utils/time/writeTime';
import { SegmentService } from '@/core/analytics/SegmentService';
import { GuestPassState } from '@/core/enums/passes';
import { describeFailure } from '@/domain/passes/guest-pass/membershipStatusMap';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import type { GuestPass } from '@/domain/passes/passFragments';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { getHolderAttributes } from './getHolderAttributes';

type Props = PassSetupParams & {
  passHolder: PassHolder;
  totalPassHolderCount?: number;
  /** On the holder's own page: with how long the pass lasts. */
  viewOnly?: boolean;
};

/**
 * Whatever is not named here travels on as route parameters when the row is pressed, so a prop
 * added to this component also reaches the summary screen unless it is taken out first.
 */
export function PassHolderRow({ passHolder, viewOnly = false, ...params }: Props) {
  const navigation = useAppNavigation();
  const { fontScale } = useWindowDimensions();
  const { userId, firstName, lastName, imgUrl, memberSince, guestPass } = passHolder;
  // Ends up as false, undefined or the text; the box below draws it only when there is text. A
  // pass that does not run has no time left to tell.
  const timeLeft = viewOnly && guestPass.isActive && describeTimeLeft(guestPass);
  // Start and end go through the same clock reading and format, so the two sides of the dash
  // agree.
  const period = [guestPass.start, guestPass.end]
    .map((day) => writeDay(readDeviceClock(day), 'July 4'))
    .join(' – ');

  // Its second line shows the period in a list, but the membership date on the holder's page,
  // where the period has a box of its own.
  const person = (
    <>
      <UserAvatar user={{ id: userId, firstname: firstName, img_url: imgUrl }} />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text
            weight="bold"
            style={[styles.name, { minWidth: LONG_NAME * fontScale }]}
          >{`${firstName} ${lastName}`}</Text>
          <HolderStatePill guestPass={guestPass} />
        </View>
        <Text preset="subheadline" color="secondary">
          {viewOnly ? `Member since ${writeDay(readDeviceClock(memberSince), 'Jul 4, 2024')}` : period}
        </Text>
      </View>
    </>
  );

  if (!viewOnly) {
    return (
      <Touchable
        onPress={() => {
          // Logged before leaving. The holder goes along whole, so the summary can draw at once
          // from what the list knew.
          SegmentService.client?.hostPressedPassholder(getHolderAttributes(guestPass));
          navigation.navigate('PassHolderSummary', { ...params, passHolder });
        }}
        style={[styles.person, styles.listed]}
      >
        {person}
      </Touchable>
    );
  }

  // A pass that could not be paid for does not run.
  if (describeFailure(guestPass)) return <View style={styles.person}>{person}</View>;

  return (
    <View style={styles.holder}>
      <View style={styles.person}>{person}</View>
      <View style={styles.period}>
        <View style={[styles.words, { minWidth: LONG_DATE * fontScale }]}>
          <Text preset="subheadline" color="secondary">
            Active period
          </Text>
          <Text weight="bold">{period}</Text>
        </View>
        {!!timeLeft && (
          <Text preset="subheadline" weight="bold" color="blue">
            {timeLeft}
          </Text>
        )}
      </View>
    </View>
  );
}

/** The last day counts to its end. */
function describeTimeLeft({ end }: Pick<GuestPass, 'end'>) {
  // Counts calendar days and not spans of 24 hours. A pass that ends today gives 0, raised to "1
  // day left"; one that ends in 5 days gives "5 days left"; one that ended yesterday gives -1 and
  // no text.
  const days = differenceInCalendarDays(readDeviceClock(end), readDeviceClock());
  return days < 0 ? undefined : `${pluralize('day', Math.max(1, days), true)} left`;
}

/**
 * The widths of a name and a date at the usual size of type. In larger type, what stands beside them takes a line of
 * its own.
 */
const LONG_NAME = 80;
/**
 * Multiplied by the font scale: at 1.5 the date asks for at least 150 points, and the time left
 * wraps below it when both no longer fit. The name does the same with its 80 and the pill.
 */
const LONG_DATE = 100;

/**
 * One look for a failed payment and a cancelation, so that both stand out alike.
 */
const ALARM = { color: colors['text-danger'], backgroundColor: colors['red-100'] };

type Standing = Pick<GuestPass, 'state' | 'isActive' | 'isLegacy'>;

/**
 * The first match wins: failed payment, expired, canceled, then legacy. A legacy pass whose
 * payment failed therefore shows the failure, and one that was paid for but no longer runs shows
 * "Expired". A running pass with none of these gets undefined and no pill.
 */
function describe({ state, isActive, isLegacy }: Standing) {
  // The text comes from the state alone, so the pill needs no more of the guest pass than the
  // three picked fields.
  const failure = describeFailure({ state });
  if (failure) return { text: failure, ...ALARM };
  if (state === GuestPassState.PAID && !isActive)
    return {
      text: 'Expired',
      color: colors['text-secondary'],
      backgroundColor: colors['background-tertiary'],
    };
  if (state === GuestPassState.CANCELED) return { text: 'Canceled', ...ALARM };
  if (isLegacy)
    return { text: 'Legacy Pass', color: colors['green-800'], backgroundColor: colors['green-100'] };
  return undefined;
}

/** Beside a holder's name, where there is more to say than that they hold the pass. */
function HolderStatePill({ guestPass }: { guestPass: Standing }) {
  const look = describe(guestPass);
  if (!look) return null;
  const { text, color, backgroundColor } = look;

  return (
    <View style={[styles.pill, { backgroundColor }]}>
      <Text preset="caption" weight="bold" style={{ color }}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  person: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  listed: {
    marginHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1, gap: 2 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2], rowGap: 2 },
  name: { flex: 1 },
  holder: { gap: presets[3] },
  period: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: presets[3],
    rowGap: presets[1],
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['accent-50'],
  },
  pill: {
    paddingHorizontal: presets[2] + presets[1],
    paddingVertical: presets[1],
    borderRadius: radius.full,
  },
});
