/*
 * A modal bottom sheet that explains the badge kinds it is given, in the order given. Titles,
 * icons and texts come from the shared badge table, and the host's name is put into the texts on
 * render. The sheet holds no open or closed state of its own: the parent presents it through
 * forwardRef.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet, horizontalSpacing, LagunexSvg, type SheetHandle, template } from '@/components';
import { type ListingBadgeKind, listingBadges } from './listingBadges';

const TITLE = 'Guests love this listing';
/**
 * Heights it can rest at, as shares of the space it has, lowest first. Longer content scrolls
 * inside.
 */
const SNAP_POINTS = ['40%', '80%'];

/**
 * The kinds also serve as React keys, so each should appear once in the list.
 */
type Props = { kinds: readonly ListingBadgeKind[]; hostName?: string | null; forwardRef: Ref<SheetHandle> };

/** What a listing's badges mean. */
export function ListingBadgesSheet({ kinds, hostName, forwardRef }: Props) {
  // The bottom inset changes with the device, which is why this padding is set on render and not
  // in the static styles.
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomSheet
      isModal
      dismissPreset="leftX"
      snapPoints={SNAP_POINTS}
      accessibilityLabel={TITLE}
      forwardRef={forwardRef}
    >
      <BottomSheetScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      >
        <Text role="heading" preset="title-3" weight="bold">
          {TITLE}
        </Text>
        {kinds.map((kind) => {
          // The name falls back with ||, not ??, so that an empty string also becomes "This user".
          const { title, icon, text } = listingBadges[kind];
          return (
            <View key={kind} style={styles.row}>
              <LagunexSvg icon={icon} width={24} height={24} color={colors['accent-500']} />
              <View style={styles.words}>
                <Text preset="subheadline" weight="bold">
                  {title}
                </Text>
                <Text preset="subheadline-small" weight="medium" color="secondary">
                  {template(text, { name: hostName || 'This user' })}
                </Text>
              </View>
            </View>
          );
        })}
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  row: { flexDirection: 'row', gap: presets[3] },
  words: { flex: 1, gap: presets[1] },
});
