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
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import type { GuidePageProps } from '../GuideLayout';
import { AdviceCard } from '../pieces/AdviceCard';
import { GuideCta } from '../pieces/GuideCta';
import { GuideHeading } from '../pieces/GuideHeading';
import { GuidePage } from '../pieces/GuidePage';
import { InstantBookAdvice } from '../pieces/InstantBookAdvice';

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
});
