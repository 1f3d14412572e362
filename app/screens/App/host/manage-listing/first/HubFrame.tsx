import { colors } from 'korvane';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components';
import { Hero } from './Hero';

type Props = Omit<ComponentProps<typeof Hero>, 'isAwaited'> & { isLoaded?: boolean; children: ReactNode };

/** What stands in it never moves, whether the listing has arrived, is on its way or did not load. */
export const HubFrame = ({ isLoaded = false, children, ...hero }: Props) => (
  <View style={styles.page}>
    <Hero {...hero} isAwaited={!isLoaded} />
    <ScreenLayout
      hideHeader
      preset="fixed"
      barStyle="light-content"
      safeAreaProps={{ edges: ['bottom'] }}
      // The menu reaches from edge to edge, and has margins of its own.
      addHorizontalSpacing={!isLoaded}
    >
      {children}
    </ScreenLayout>
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
