/*
 * Shows a sheet that offers a 20% discount, with a cover photo, a badge and two buttons. The
 * caller owns the ref through which the sheet is closed. Both buttons lead to the same `answer`,
 * so the caller learns that the host has answered, but not which way.
 */
import { colors, presets, radius, Text } from 'korvane';
import type { RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/button/Button';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { CentredText } from '@/components/text/CentredText';
import { horizontalSpacing } from '@/components/theme/spacing';
import { OffSeasonPhoto } from './OffSeasonPhoto';

/**
 * Also the sheet's accessibility label, so a screen reader announces the same words that the
 * heading shows.
 */
const TITLE = 'Maximize your earnings during the off-peak season';

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  coverUrl: string | undefined;
  /** Called after either answer. */
  onSuccess(): void;
};

/** Suggests a discount in place of closing. No screen shows it yet, and its answer saves nothing. */
export function DiscountOffSeason({ sheetRef, coverUrl, onSuccess }: Props) {
  // Added to the padding, to keep the last button clear of the system's bar at the bottom; an
  // inset of 0 leaves `presets[3]`.
  const { bottom } = useSafeAreaInsets();
  // A square of a third of the window: a width of 390 gives 130 by 130.
  const side = useWindowDimensions().width / 3;

  function answer() {
    // If the ref is empty, the dismissal is skipped and `onSuccess` is still called.
    sheetRef.current?.dismiss();
    onSuccess();
  }

  return (
    <CustomSheet sheetRef={sheetRef} hideHandle accessibilityLabel={TITLE}>
      <View style={[styles.content, { paddingBottom: bottom + presets[3] }]}>
        <View>
          <View style={[styles.cover, { width: side, height: side }]}>
            <OffSeasonPhoto url={coverUrl} width={side} context="DiscountOffSeason" />
          </View>
          <Text preset="caption" weight="bold" color="white" style={styles.discount}>
            20% off
          </Text>
        </View>
        <CentredText role="heading" preset="title-3" weight="bold">
          {TITLE}
        </CentredText>
        <CentredText preset="subheadline" color="secondary">
          Staying open during the off-peak season is a smart strategy — maximize this period, when demand is a
          bit lower, with a 20% discount.
        </CentredText>
        <View style={styles.buttons}>
          <Button preset="fullWidthBlack" onPress={answer}>
            <LagunexSvg icon="GreenTag" width={20} height={20} style={styles.tag} />
            Set off-peak discount
          </Button>
          <Button preset="fullWidthGhost" text="Keep my summer rate" onPress={answer} />
        </View>
      </View>
    </CustomSheet>
  );
}

/**
 * The badge hangs over the photo's corner through its negative offsets. It is a sibling of `cover`
 * and not its child, because `cover` hides its overflow to round the photo and would cut the badge
 * off.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: presets[3],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  cover: { borderRadius: radius.lg, overflow: 'hidden' },
  discount: {
    position: 'absolute',
    top: -presets[2],
    right: -presets[3],
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: radius.full,
    backgroundColor: colors['background-success'],
    overflow: 'hidden',
  },
  tag: { marginRight: presets[2] },
  buttons: { alignSelf: 'stretch', gap: presets[1] },
});
