/*
 * Lays out a heading, an optional subtitle and one wide button for each shortcut, in the order
 * given. What a press does is up to the caller. The picture is hidden from screen readers, which
 * leaves the label to name the button.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Drawing, horizontalSpacing, moderateScale, verticalSpacing } from '@/components';

/**
 * `label` is also the React key, so it must be unique within a section. `Picture` is a component
 * rather than an element, because the section sets its size and colour.
 */
type Shortcut = { label: string; Picture: Drawing; onPress(): void };

type Props = { title: string; subtitle?: ReactNode; shortcuts: readonly Shortcut[] };

/** A section of the host's home: wide buttons with a picture each. */
export const HostShortcuts = ({ title, subtitle, shortcuts }: Props) => (
  <View style={styles.section}>
    <Text role="heading" preset="title-3" weight="bold">
      {title}
    </Text>
    {subtitle}
    {shortcuts.map(({ label, Picture, onPress }) => (
      <Touchable key={label} onPress={onPress} style={styles.button}>
        <View aria-hidden style={styles.disc}>
          <Picture width={PICTURE} height={PICTURE} color={colors['text-accent']} />
        </View>
        <Text weight="semibold" style={styles.label}>
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

const PICTURE = moderateScale(22);
/**
 * With an unchanged scale, 40 plus padding of 7 and a border of 1 on both sides makes 56, just
 * over the button's minimum of 55.
 */
const DISC = moderateScale(40);

const styles = StyleSheet.create({
  section: {
    gap: presets[2],
    paddingVertical: verticalSpacing.large,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  button: {
    minHeight: moderateScale(55),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    padding: moderateScale(7),
    paddingRight: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: colors['accent-100'],
  },
  label: { flex: 1 },
});
