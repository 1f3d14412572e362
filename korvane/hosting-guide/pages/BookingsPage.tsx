import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import calendar from '../../assets/hosting-guide/bookings-01.png';
import lightning from '../../assets/hosting-guide/bookings-02.png';
import quickYes from '../../assets/hosting-guide/bookings-03.png';
import bell from '../../assets/hosting-guide/bookings-04.png';
import cancelledDay from '../../assets/hosting-guide/bookings-05.png';
import declinedRequest from '../../assets/hosting-guide/bookings-06.png';
import hourglass from '../../assets/hosting-guide/bookings-07.png';
import { hostingGuideBookings as copy } from '../../copy/hosting-guide/hostingGuideBookings';
import { Icon } from '../../icons/Icon';
import { Disc } from '../../layout/Disc';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import type { GuidePageProps } from '../GuideLayout';
import { GuideCta } from '../pieces/GuideCta';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuideObject } from '../pieces/GuideObject';
import { GuidePage } from '../pieces/GuidePage';
import { InstantBookAdvice } from '../pieces/InstantBookAdvice';
import { ObjectRow } from '../pieces/ObjectRow';

export type BookingsActions = {
  onManageCalendar?(): void;
  onTryInstantBook?(): void;
  onManageNotifications?(): void;
};

export function BookingsPage({
  onManageCalendar,
  onTryInstantBook,
  onManageNotifications,
  ...page
}: GuidePageProps & BookingsActions) {
  return (
    <GuidePage {...page} title={copy.bookingsTitle} intro={copy.bookingsIntro}>
      <View style={styles.list}>
        <GuideHeading>{copy.bookingsDoTitle}</GuideHeading>
        <AdviceCard
          kind="do"
          object={calendar}
          title={copy.bookingsCalendarTitle}
          body={copy.bookingsCalendarBody}
        >
          <GuideCta onPress={onManageCalendar}>{copy.bookingsCalendarCta}</GuideCta>
        </AdviceCard>
        <AdviceCard
          kind="do"
          object={lightning}
          title={copy.bookingsInstantTitle}
          body={copy.bookingsInstantBody}
        >
          <InstantBookAdvice onTryInstantBook={onTryInstantBook} />
        </AdviceCard>
        <AdviceCard
          kind="do"
          object={quickYes}
          title={copy.bookingsAcceptTitle}
          body={copy.bookingsAcceptBody}
        />
        <AdviceCard kind="do" object={bell} title={copy.bookingsNotifyTitle} body={copy.bookingsNotifyBody}>
          <GuideCta onPress={onManageNotifications}>{copy.bookingsNotifyCta}</GuideCta>
        </AdviceCard>
      </View>

      <View style={styles.list}>
        <GuideHeading>{copy.bookingsDontTitle}</GuideHeading>
        <AdviceCard
          kind="dont"
          object={cancelledDay}
          title={copy.bookingsCancelTitle}
          body={copy.bookingsCancelBody}
        />
        <AdviceCard
          kind="dont"
          object={declinedRequest}
          title={copy.bookingsDeclineTitle}
          body={copy.bookingsDeclineBody}
        />
        <AdviceCard
          kind="dont"
          object={hourglass}
          title={copy.bookingsExpireTitle}
          body={copy.bookingsExpireBody}
        />
      </View>

      <View style={styles.warning}>
        <Icon name="circle-warning" width={24} color="text-warning" />
        <Typography weight="semibold" style={styles.warningText}>
          {copy.bookingsWarning}
        </Typography>
      </View>
    </GuidePage>
  );
}

const KINDS = {
  do: {
    card: { borderColor: colors['border-secondary'] },
    ground: colors['green-100'],
    mark: colors['green-500'],
    icon: 'check',
  },
  dont: {
    card: { borderColor: colors['red-100'], backgroundColor: colors['red-100'] },
    ground: colors['background-elevated'],
    mark: colors['red-500'],
    icon: 'x',
  },
} as const;

type AdviceCardProps = {
  kind: keyof typeof KINDS;
  object: number;
  title: string;
  body: string;
  children?: ReactNode;
};

/** One thing to do or to leave, with a little model of it. */
function AdviceCard({ kind, object, title, body, children }: AdviceCardProps) {
  const { card, ground, mark, icon } = KINDS[kind];

  return (
    <View style={[styles.card, card]}>
      <ObjectRow title={title} body={body}>
        <View style={[styles.ground, { backgroundColor: ground }]}>
          <GuideObject source={object} size={60} />
          <Disc side={24} style={[styles.mark, { backgroundColor: mark }]}>
            <Icon name={icon} width={12} color="white" />
          </Disc>
        </View>
      </ObjectRow>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: presets[3] },
  warning: {
    flexDirection: 'row',
    gap: 12,
    padding: presets[3],
    borderRadius: radius.lg,
    backgroundColor: colors['yellow-100'],
  },
  warningText: { flex: 1 },
  card: {
    gap: presets[3],
    padding: presets[3],
    borderRadius: radius.lg,
    borderWidth: 1,
  },
  ground: {
    width: 76,
    height: 76,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
  },
  mark: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    borderWidth: 2,
    borderColor: colors['background-primary'],
  },
});
