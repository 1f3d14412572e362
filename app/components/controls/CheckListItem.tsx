/*
 * Draws a pressable row with a title, an optional subtitle and banner, and either a checkbox or a
 * chevron at its end. The row keeps no state: `selected` decides the checkbox, what a screen
 * reader hears and which extra content is drawn, and a press is only passed on to the owner.
 */
import { colors, presets, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { Bullet } from '@/components/indicators/Bullet';
import { Text } from '@/components/text/Text';
import { moderateScale } from '@/components/theme/scaling';
import { Checkbox } from './Checkbox';

type CheckListItemProps = {
  title: string;
  subtitle?: string;
  /** A hint in a box under the row. */
  banner?: string;
  selected: boolean;
  /**
   * Leaves the checkbox out until the row is selected. The line has a minimum height, so the row
   * doesn't jump when it appears.
   */
  hideUnselectedCheckbox?: boolean;
  /**
   * Shows a button of its own beside the title, which reports to `onInfoPress`.
   */
  hasInfo?: boolean;
  onPress?(): void;
  onInfoPress?(): void;
  /**
   * Called as a plain function while the row renders, not mounted as a component. It must not use
   * hooks itself: they would count as the row's own, and their order would change with `selected`.
   * The same holds for the one below.
   */
  extraContentOnSelect?(): ReactNode;
  extraContentOnUnselect?(): ReactNode;
  /**
   * Title and subtitle show placeholders meanwhile, and the title is given to screen readers as
   * the row's label. Presses are still passed on.
   */
  isLoading?: boolean;
  /** For a row that opens something: a chevron takes the place of the checkbox. */
  hasChevron?: boolean;
  hasBullet?: boolean;
  /**
   * The opacity of the row while it is pressed; 0.2 by default.
   */
  activeOpacityOverride?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Used both for the button's style and for the `drawnHeight` it declares, so the two must stay
 * equal.
 */
const INFO_HEIGHT = 24;

/** One row of a list in which one choice holds. The list around it needs the role `radiogroup`. */
export function CheckListItem({
  title,
  subtitle,
  banner,
  selected,
  hideUnselectedCheckbox = false,
  hasInfo = false,
  onPress,
  onInfoPress,
  extraContentOnSelect,
  extraContentOnUnselect,
  isLoading = false,
  hasChevron = false,
  hasBullet = false,
  activeOpacityOverride = 0.2,
  style,
}: CheckListItemProps) {
  // Follows `selected` even in a row with a chevron, where no checkbox shows that state.
  const drawExtra = selected ? extraContentOnSelect : extraContentOnUnselect;
  // A row that opens something is no choice, so with a chevron it gets neither the radio role nor
  // a checked state.
  const meaning = hasChevron ? undefined : ({ role: 'radio', 'aria-checked': selected } as const);

  return (
    <Touchable
      {...meaning}
      aria-label={isLoading ? title : undefined}
      aria-busy={isLoading}
      pressedOpacity={activeOpacityOverride}
      onPress={onPress}
      style={[styles.row, style]}
    >
      <View style={styles.line}>
        <View style={styles.name}>
          <Text preset="p" weight="regular" isLoading={isLoading} placeholderWidth={60} style={styles.title}>
            {title}
          </Text>
          {hasBullet && <Bullet color={colors['accent-500']} />}
          {hasInfo && (
            <Touchable aria-label={`About ${title}`} drawnHeight={INFO_HEIGHT} onPress={onInfoPress}>
              <Icon icon="information" containerStyle={styles.info} />
            </Touchable>
          )}
        </View>
        {hasChevron && (
          <StrokeGlyphIcon name="chevron-right" size={moderateScale(20)} color={colors['neutralLight-500']} />
        )}
        {!hasChevron && (selected || !hideUnselectedCheckbox) && <Checkbox selected={selected} />}
      </View>
      {!!subtitle && (
        <Text
          preset="h5"
          weight="regular"
          color={colors['text-secondary']}
          isLoading={isLoading}
          placeholderWidth={80}
          style={styles.subtitle}
        >
          {subtitle}
        </Text>
      )}
      {!!banner && (
        <View style={styles.banner}>
          <Icon icon="accessLightbulb" />
          <Text preset="h5" weight="medium" color={colors['accent-500']} style={styles.hint}>
            {banner}
          </Text>
        </View>
      )}
      {drawExtra?.()}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'stretch',
    gap: presets[1],
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  // As high as the checkbox, so that a row keeps its height without one.
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: moderateScale(28) },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flexShrink: 1 },
  info: { width: 44, height: INFO_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  subtitle: { marginRight: '22.5%' },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    marginTop: presets[2],
    padding: presets[3],
    borderRadius: 16,
    backgroundColor: colors['accent-50'],
  },
  hint: { flex: 1 },
});
