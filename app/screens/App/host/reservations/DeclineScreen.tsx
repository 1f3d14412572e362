/*
 * Gives the steps of declining a request one page: a shared header, the step's content, and a
 * footer below it. Callers choose only the header preset and what the back button does.
 */
import { presets } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, Screen, type ScreenProps } from '@/components';

type Props = Pick<ScreenProps, 'preset' | 'headerLeftPress'> & {
  footer: ReactNode;
  children: ReactNode;
};

const LEAST_ROOM_BELOW = 10;

/** What the steps of declining a request have in common. */
export function DeclineScreen({ footer, children, ...screen }: Props) {
  // The inset replaces the least room rather than adding to it: an inset of 34 gives 34, and 0
  // gives 10.
  const { bottom } = useSafeAreaInsets();

  return (
    <Screen
      {...screen}
      fullWidth
      headerText="Decline request"
      statusBar="dark-content"
      style={[styles.page, { paddingBottom: bottom || LEAST_ROOM_BELOW }]}
    >
      <View style={styles.body}>{children}</View>
      {footer}
    </Screen>
  );
}

/**
 * The body takes the free height, which pushes the footer to the bottom of a short page.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: presets[3],
    paddingTop: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  body: { flex: 1, gap: presets[3] },
});
