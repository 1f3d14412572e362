/*
 * Draws one row of a single-choice list: a coloured disc with an icon, a title with an optional
 * badge, and an optional description. The row keeps no state of its own. The parent passes
 * `isSelected` in and hears of a press through `setItemSelected`, so the look changes once the
 * parent renders the row again.
 */
import { colors, presets, radius, Text, Touchable, Typography } from 'korvane';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import type { OnboardingTypeOption } from '@/domain/listing-onboarding/onboardingTypes';

/**
 * `onLayout` reports where the row lies within its parent view, which lets the list scroll to it.
 */
type Props = Pick<ViewProps, 'onLayout'> & {
  item: OnboardingTypeOption;
  isSelected: boolean;
  isNew?: boolean;
  /**
   * Gets the whole item, also when the row is selected already, so a handler has to bear the same
   * choice twice.
   */
  setItemSelected(item: OnboardingTypeOption): void;
};

/**
 * The ring adds 3 of padding and 2 of border on either side, so with it the disc takes up 56 + 2 ×
 * (3 + 2) = 66.
 */
const DISC = 56;

export const OptionItem = ({ item, isSelected, isNew, setItemSelected, onLayout }: Props) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    onPress={() => setItemSelected(item)}
    onLayout={onLayout}
    style={[styles.row, isSelected && styles.selectedRow]}
  >
    <View style={[styles.ring, isSelected && { borderColor: item.color }]}>
      <View style={[styles.disc, { backgroundColor: item.color }]}>
        <LagunexSvg icon={item.icon} width={28} height={28} color={colors.white} />
      </View>
    </View>
    <View style={[styles.words, !isSelected && styles.faded]}>
      <View style={styles.title}>
        <Text preset="headline" weight="bold">
          {item.title}
        </Text>
        {isNew && (
          <View style={styles.badge}>
            <Typography size="xxs" weight="bold" color="white">
              NEW
            </Typography>
          </View>
        )}
      </View>
      {!!item.description && (
        // The row fades unless it is selected, which would make the paler colour hard to read.
        <Text preset="subheadline" color={isSelected ? 'secondary' : 'primary'}>
          {item.description.trim()}
        </Text>
      )}
    </View>
  </Touchable>
);

/**
 * An unselected ring has a transparent border rather than none, so selecting a row recolours it
 * without moving its contents.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    padding: presets[2],
    borderRadius: radius.xl,
  },
  selectedRow: { backgroundColor: colors['neutralLight-50'] },
  ring: { padding: 3, borderWidth: 2, borderColor: 'transparent', borderRadius: radius.full },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  words: { flex: 1, gap: 2 },
  faded: { opacity: 0.6 },
  title: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: presets[2] },
  badge: {
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
    backgroundColor: colors['background-accent'],
  },
});
