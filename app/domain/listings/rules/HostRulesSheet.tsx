/*
 * Shows a listing's rules in a modal bottom sheet: children, pets, the rules chosen by name, and
 * the host's own text. The wording comes from `ruleTexts`; here it is only laid out, and the parts
 * without text are left out. A parent opens the sheet through `forwardRef`, while the close button
 * in the heading dismisses it from within.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Image } from 'expo-image';
import { colors, presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { aboutPets, aboutRules } from '@/components/image/artwork';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetHeading } from '@/components/sheet/parts/SheetHeading';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { additionalRules, childrenRules, chosenRules, isPetFriendly, type ListingRules } from './ruleTexts';

const TITLE = 'Host Rules';
/**
 * Kept outside the component so that the sheet gets the same array on each render, not a new one
 * that looks like a change.
 */
const SNAP_POINTS = ['85%'];

/**
 * Despite its name, `pool` may be a listing of another type; its `listingType` decides how the
 * place is called.
 */
type HostRulesSheetProps = { pool: ListingRules; forwardRef: Ref<SheetHandle> };

export function HostRulesSheet({ pool, forwardRef }: HostRulesSheetProps) {
  // The sheet is needed from two sides: the parent presents it through `forwardRef`, and the
  // heading's close button dismisses it through this handle.
  const sheet = useSheetHandle(forwardRef);
  // Undefined without a list of rules and an empty string for an empty list. The `!!` below turns
  // both into false, so that no bare string ends up as a child of a `View`, which React Native
  // does not allow.
  const chosen = chosenRules(pool);
  // Already free of markup and blank lines, so a text that was only markup is empty here and its
  // heading is dropped with it.
  const ownRules = additionalRules(pool);

  return (
    <BottomSheet isModal forwardRef={sheet} snapPoints={SNAP_POINTS} accessibilityLabel={TITLE}>
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SheetHeading title={TITLE} onClose={() => sheet.current?.dismiss()} />
        <View style={styles.rules}>
          <RuleLine {...childrenRules(pool)} />
          <RuleLine icon={aboutPets} label={isPetFriendly(pool)} />
          {!!chosen && <RuleLine icon={aboutRules} label={chosen} />}
          {!!ownRules && (
            <View style={styles.additional}>
              <Text role="heading" preset="h6" weight="bold" text="ADDITIONAL RULES" />
              <Text preset="h5" weight="regular" text={ownRules} style={styles.prose} />
            </View>
          )}
        </View>
      </BottomSheetScrollView>
    </BottomSheet>
  );
}

/**
 * The icon is a number because React Native refers to a bundled image by its module id. The
 * picture is hidden from screen readers, as the label beside it says the same in words.
 */
function RuleLine({ icon, label }: { icon: number; label: string }) {
  return (
    <View style={styles.line}>
      <Image aria-hidden source={icon} contentFit="contain" style={styles.picture} />
      <Text preset="h5" weight="regular" text={label} style={[styles.prose, styles.label]} />
    </View>
  );
}

/**
 * `flex: 1` on `label` gives the text the width left beside the picture, so that a long rule wraps
 * instead of running out of the row. Pictures scale with the screen through `moderateScale`, while
 * the line height of `prose` is fixed.
 */
const styles = StyleSheet.create({
  // So that the last lines can be scrolled well up.
  content: { paddingBottom: moderateScale(300) },
  rules: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  line: { flexDirection: 'row', gap: horizontalSpacing.medium },
  picture: { width: moderateScale(18), height: moderateScale(18) },
  // The preset's lines are too close for running text.
  prose: { lineHeight: 20 },
  label: { flex: 1 },
  additional: {
    gap: presets[2],
    marginTop: presets[2],
    paddingTop: presets[4],
    borderTopWidth: 1,
    borderColor: colors['border-secondary'],
  },
});
