/*
 * Lays out one slide: a picture that ends in a white wave, the given content under it, and a close
 * button in the corner. Picture and content share one scroll view, while the button is its sibling
 * and so does not move with them.
 */
import { Image } from 'expo-image';
import { colors, presets } from 'korvane';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import guestsBecomeMembers from '@/assets/introducing-memberships/how-guest-become-members.webp';
import intro from '@/assets/introducing-memberships/intro.webp';
import memberships from '@/assets/introducing-memberships/memberships.webp';
import { WaveBand } from '@/components/decor/WaveBand';
import { CloseCorner } from '@/components/sheet/parts/SheetCross';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useIsLowWindow } from '@/components/theme/useIsLowWindow';
import type { MembershipScreen } from './membershipScreens';

/**
 * Needs a picture for each value that `layoutGraphic` can take, as the lookup has no fallback.
 */
const PICTURES = { Intro: intro, Memberships: memberships, StartSelling: guestsBecomeMembers };

type Props = { graphic: MembershipScreen['layoutGraphic']; onClose(): void; children: ReactNode };

/** A slide: its words scroll with the picture above them, and the way out stays. */
export function Layout({ graphic, onClose, children }: Props) {
  const { width } = useWindowDimensions();
  // The picture follows the window's width: at 390 it is about 207 high, or 156 in a low window,
  // which leaves more room for the words.
  const height = width * (useIsLowWindow() ? 0.4 : 0.53);

  // The picture is hidden from screen readers as mere decoration. CloseCorner comes after the
  // scroll view, so it is drawn over it.
  return (
    <View style={styles.page}>
      <ScrollView overScrollMode="never" showsVerticalScrollIndicator={false}>
        <View aria-hidden>
          <Image source={PICTURES[graphic]} contentPosition="top" style={[styles.picture, { height }]} />
          <View style={styles.shore}>
            <WaveBand edge="top" color={colors.white} />
          </View>
        </View>
        <View style={styles.content}>{children}</View>
      </ScrollView>
      <CloseCorner onPress={onClose} />
    </View>
  );
}

/**
 * `shore` lies on the picture's lower edge in the page's own white, so the picture seems to end in
 * a wave. The tint behind the picture shows until the image is drawn.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  picture: { width: '100%', backgroundColor: colors['accent-100'] },
  shore: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  content: {
    alignItems: 'center',
    gap: presets[4],
    paddingTop: presets[3],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
});
