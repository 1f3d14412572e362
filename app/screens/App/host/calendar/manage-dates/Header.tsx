import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { colors, presets } from 'korvane';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '@/components/decor/Gradient';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { CalendarRoutes } from '@/screens/App/host/calendar/CalendarRoutes';
import { useCalendarStore } from '@/screens/App/host/calendar/calendarStore';
import { MultiDateHeader } from './MultiDateHeader';
import { SingleDateHeader } from './SingleDateHeader';

type Props = { overrideTitle?: string; onGoBack?(): void };

/** Names the selected days, on water, and closes the screen. */
export function Header({ overrideTitle, onGoBack }: Props) {
  const navigation = useNavigation<NavigationProp<CalendarRoutes>>();
  const { top } = useSafeAreaInsets();
  const selectedDays = useCalendarStore((calendar) => calendar.selectedDays);

  function close() {
    onGoBack?.();
    navigation.goBack();
  }

  return (
    <>
      <ScreenStatusBar barStyle="light-content" />
      <Gradient
        colors={[colors['accent-500'], colors['accent-700']]}
        angle={45}
        overrideStyle={{ paddingTop: top, maxHeight: top + MAX_HEIGHT }}
      >
        <StrokeGlyphIcon
          name="x"
          size={moderateScale(20)}
          color={colors.white}
          onPress={close}
          style={styles.close}
        />
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {selectedDays.length < 2 ? (
            <SingleDateHeader title={overrideTitle} day={selectedDays[0]} />
          ) : (
            <MultiDateHeader title={overrideTitle} days={selectedDays} />
          )}
        </ScrollView>
      </Gradient>
    </>
  );
}

const MAX_HEIGHT = moderateScale(235);

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginTop: presets[3], marginLeft: horizontalSpacing.midLarge },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: {
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
