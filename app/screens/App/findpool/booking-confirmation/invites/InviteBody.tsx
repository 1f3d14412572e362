/*
 * Lays out the words of an invite page around a picture that its caller draws. The window's width
 * gives the picture's size through heroSize, and from that come the margin at the right of the
 * heading and the least height of the heading block. Subtitle and children follow below without
 * that margin.
 */
import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getStyles } from '@/screens/App/findpool/booking-confirmation/getStyles';
import { heroSize } from './heroSize';

type Props = { title: string; subtitle?: string; children: ReactNode };

/** The words beside the picture, and below it what the others get. */
export function InviteBody({ title, subtitle, children }: Props) {
  const insets = useSafeAreaInsets();
  const styles = getStyles(insets);
  // At a window width of 400 the picture is 168 by 177, and the heading leaves 118 free.
  const hero = heroSize(useWindowDimensions().width);

  return (
    <View style={styles.inviteFriendsContainer}>
      <View style={{ minHeight: hero.height - presets[6], marginRight: hero.room }}>
        <Text preset="subheadline-small" weight="bold" style={styles.inviteFriendsLastStep}>
          LAST STEP
        </Text>
        <Text role="heading" preset="title-1" weight="extrabold" style={styles.inviteFriendsTitle}>
          {title}
        </Text>
      </View>
      {!!subtitle && (
        <Text color="secondary" style={styles.inviteFriendsSubtitle}>
          {subtitle}
        </Text>
      )}
      <View style={own.cards}>{children}</View>
    </View>
  );
}

const own = StyleSheet.create({ cards: { gap: presets[3], paddingVertical: presets[3] } });
