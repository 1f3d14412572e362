/*
 * Shows a bottom sheet that announces a release to hosts, with an animation, a text and one
 * button. The owner opens and closes it through the ref, which goes straight to CustomSheet. The
 * button only calls onSeeAllUpdates, so the owner also decides whether the sheet closes then.
 */
import { Button, colors, presets, Typography } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, type SheetHandle, useScreenHeight } from '@/components';
import { DuckAnimation } from '@/components/motion/DuckAnimation';

/**
 * Shared by the sheet and the tile, so their corners stay alike.
 */
const CORNER = 24;
/**
 * Both the visible heading and the name that a screen reader gives the sheet.
 */
const TITLE = 'The best hosting experience awaits...';

type Props = { ref: Ref<SheetHandle>; onSeeAllUpdates(): void };

/** Tells hosts what the year has brought them. */
export function SpringReleaseIntroBottomSheet({ ref, onSeeAllUpdates }: Props) {
  // The sheet grows with its content up to this height: 736 on a screen 800 high.
  const maxHeight = useScreenHeight() * 0.92;
  return (
    <CustomSheet
      sheetRef={ref}
      isModal
      enableDynamicResize
      useScrollView
      hideSpacing
      name="SpringReleaseIntro"
      accessibilityLabel={TITLE}
      borderRadius={CORNER}
      sheetBackgroundColor={colors['background-secondary']}
      maxDynamicContentSize={maxHeight}
    >
      <View style={styles.content}>
        <Typography size="sm" color="text-accent" weight="semibold">
          2026 Host Release
        </Typography>
        <View style={styles.tile}>
          <DuckAnimation />
        </View>
        <Typography role="heading" variant="title" size="md" emphasized style={styles.centred}>
          {TITLE}
        </Typography>
        <Typography size="sm" color="text-secondary" style={styles.centred}>
          Built with feedback from hundreds of hosts, the new hosting experience brings 18 highly requested
          updates together in one easier, smarter, more powerful way to manage your space.
        </Typography>
        <Button variant="accent" buttonStyle="capsule" size="lg" fullWidth onPress={() => onSeeAllUpdates()}>
          See all updates
        </Button>
      </View>
    </CustomSheet>
  );
}

/**
 * The tile's overflow has to be hidden for its rounded corners to clip the animation.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, padding: presets[4], paddingTop: presets[3] },
  tile: {
    width: 128,
    height: 128,
    borderRadius: CORNER,
    overflow: 'hidden',
    transform: [{ rotate: '-3deg' }],
  },
  centred: { textAlign: 'center' },
});
