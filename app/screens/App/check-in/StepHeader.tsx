/*
 * Draws the heading of the current check-in step from a fixed table. A step with a badge gets its
 * emoji on a coloured disc, and the rules, which have none, get the host's avatar. It keeps no
 * state, so the heading changes together with the wizard's step.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, UserAvatar } from '@/components';
import type { Reservation } from '@/domain/reservations/reservationDetails';
import type { CheckInStep } from './checkInSteps';

type Heading = {
  title: string;
  subtitle?: string;
  /** Without it the host is shown. */
  badge?: { emoji: string; color: string };
};

/**
 * The Record type asks for an entry per step: a step added to CHECK_IN_STEPS doesn't compile until
 * it has a heading here.
 */
const HEADINGS: Record<CheckInStep, Heading> = {
  rules: {
    title: "Check out your hosts' rules",
    subtitle: "Please review and agree to your Hosts' rules.",
  },
  fun: {
    title: 'Keep Lagunex fun!',
    subtitle: 'Please review and agree our Community Guidelines',
    badge: { emoji: '🏠', color: colors['green-100'] },
  },
  safe: {
    title: 'Keep Lagunex safe!',
    subtitle: "For Everyone's Safety, Please Agree to the Following:",
    badge: { emoji: '❤️', color: colors['red-100'] },
  },
  details: { title: 'Confirm details', badge: { emoji: '✅', color: colors['green-100'] } },
  amenities: {
    title: 'Treat yourself',
    subtitle: "Add a few last minute upgrades to your booking, before it's too late.",
    badge: { emoji: '😎\uFE0F', color: colors['yellow-100'] },
  },
};

export function StepHeader({ step, reservation }: { step: CheckInStep; reservation: Reservation }) {
  const { title, subtitle, badge } = HEADINGS[step];

  // The emoji is decoration and hidden from screen readers, which get the title as a heading.
  // Without a subtitle, as on the details, no empty line is drawn, so no gap is left under the
  // title.
  return (
    <View style={styles.header}>
      {badge ? (
        <View aria-hidden style={[styles.badge, { backgroundColor: badge.color }]}>
          <Text style={styles.emoji}>{badge.emoji}</Text>
        </View>
      ) : (
        <UserAvatar size="m" user={reservation.poolPrivate.user} config={{ hideVerifications: true }} />
      )}
      <View style={styles.words}>
        <Text role="heading" preset="title-4" weight="extrabold" style={styles.centred}>
          {title}
        </Text>
        {!!subtitle && (
          <Text preset="subheadline" color="secondary" style={styles.centred}>
            {subtitle}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * Used for both width and height, so the badge stays square and its full radius makes a circle. It
 * is worked out once, when the module loads.
 */
const BADGE = moderateScale(75);

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: presets[3], paddingTop: presets[2], paddingBottom: presets[4] },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE,
    height: BADGE,
    borderRadius: radius.full,
  },
  emoji: { fontSize: 32, lineHeight: 40 },
  words: { gap: presets[2] },
  centred: { textAlign: 'center' },
});
