/*
 * Draws a bell in a header pill that opens the Notifications screen, with a badge for the number
 * of notifications in the today tab store. The same count decides whether the badge exists and
 * whether the spoken label mentions new ones, so the two agree.
 */
import { colors, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { HeaderPill } from './HeaderPill';

export function TodayHeaderNotifications() {
  const navigation = useAppNavigation();
  // An empty list gives 0, which has to be compared with > 0 below: a bare 0 before && would
  // itself be rendered inside a View, and React Native allows text only within Text.
  const count = useTodayTabStore((state) => state.notifications.length);

  return (
    <HeaderPill
      onPress={() => navigation.navigate('Notifications')}
      aria-label={count > 0 ? `Notifications, ${count} new` : 'Notifications'}
      style={styles.pill}
    >
      <View>
        <LagunexSvg icon="NotificationBell" width={20} height={20} color={colors['gray-dark']} />
        {count > 0 && (
          <View style={styles.badge}>
            <Text
              preset="subheadline-small"
              weight="bold"
              color="white"
              allowFontScaling={false}
              style={styles.count}
            >
              {count}
            </Text>
          </View>
        )}
      </View>
    </HeaderPill>
  );
}

/**
 * Serves as both height and minimum width, so a single digit sits in a circle and a longer count
 * widens it into a pill.
 */
const BADGE = moderateScale(16);

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 0 },
  badge: {
    position: 'absolute',
    top: -moderateScale(8),
    left: '50%',
    minWidth: BADGE,
    height: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
  count: { fontSize: 11, lineHeight: 14 },
});
