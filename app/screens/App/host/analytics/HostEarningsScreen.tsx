/*
 * Lays the earnings tabs over a decorative backdrop that fills the top of the window. The layout
 * is transparent and comes after the backdrop, so the drawing shows behind the white title. The
 * route's params go on to the tabs untouched, as their request.
 */
import type { RouteProp } from '@react-navigation/native';
import { colors } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScreenLayout } from '@/components';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import { EarningsInsightsNavigator } from './earnings/EarningsInsightsNavigator';
import { SvgEarningsBackdrop } from './earnings/SvgEarningsBackdrop';

type Props = { route: Pick<RouteProp<HostAnalyticsRoutes, 'Earnings'>, 'params'> };

/** What the host has earned, in figures and booking by booking. */
export function HostEarningsScreen({ route }: Props) {
  // The backdrop follows the window, for instance on rotation: a height of 900 gives 300, while
  // 600 would give 200 and is raised to 220.
  const { width, height } = useWindowDimensions();

  return (
    <View style={styles.screen}>
      <View aria-hidden style={styles.backdrop}>
        <SvgEarningsBackdrop width={width} height={Math.max(height / 3, LOWEST_BACKDROP)} />
      </View>
      <ScreenLayout
        preset="fixed"
        title="Earnings"
        defaultNavTitlePreset="title-3"
        titleColorOverride="white"
        backgroundColor="transparent"
        barStyle="light-content"
      >
        <EarningsInsightsNavigator request={route.params} />
      </ScreenLayout>
    </View>
  );
}

/** Room for the header and the tabs under it. */
const LOWEST_BACKDROP = 220;

/**
 * The backdrop is taken out of the flow, so its height does not push the layout down.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-secondary'] },
  backdrop: { position: 'absolute', top: -10, left: 0, right: 0 },
});
