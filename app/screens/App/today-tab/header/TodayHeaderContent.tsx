import { Spacer } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { TodayHeaderAction } from './TodayHeaderAction';
import { TodayHeaderCredits } from './TodayHeaderCredits';
import { TodayHeaderLocation } from './TodayHeaderLocation';
import { TodayHeaderNotifications } from './TodayHeaderNotifications';
import { useHeroSize } from './useHeroSize';

export function TodayHeaderContent() {
  const paddingTop = useSafeAreaInsets().top + verticalSpacing.small;
  const paddingBottom = useHeroSize().waveHeight + verticalSpacing.large;

  return (
    <View style={[styles.content, { paddingTop, paddingBottom }]}>
      <View style={styles.top}>
        <View style={styles.place}>
          <TodayHeaderLocation />
        </View>
        <TodayHeaderCredits />
        <Spacer width={1} />
        <TodayHeaderNotifications />
      </View>
      <TodayHeaderAction />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  top: { flexDirection: 'row', alignItems: 'center' },
  place: { flex: 1, alignItems: 'flex-start', marginRight: horizontalSpacing.small },
});
