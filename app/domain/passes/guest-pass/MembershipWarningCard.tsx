/*
 * Draws a tinted card with a bold title, an icon beside it, a line for each string and then
 * whatever children are passed. The mode picks tint, icon and icon colour together from one table,
 * and the caller can replace the icon alone.
 */
import { colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg, moderateScale } from '@/components';

/**
 * The last two hex digits of a background are its opacity: 1F is 31 of 255, about 12%. The keys
 * are also the allowed values of the mode prop.
 */
const LOOKS = {
  warning: { backgroundColor: '#EBA1001F', icon: 'AlertOutlined', iconColor: '#EBA100' },
  error: { backgroundColor: '#E256001F', icon: 'ErrorCircled', iconColor: colors['red-500'] },
  success: { backgroundColor: '#00B2EB1F', icon: 'CheckOutlined', iconColor: colors['accent-500'] },
} as const;

type Props = {
  mode: keyof typeof LOOKS;
  title: string;
  overrideIcon?: IconName;
  /**
   * Each text doubles as its React key, so no two may be the same.
   */
  strings?: readonly string[];
  /** Below the strings. */
  children?: ReactNode;
};

/** What a cancellation means for the guest, in the colour of the news. */
export function MembershipWarningCard({ mode, title, overrideIcon, strings = [], children }: Props) {
  const { backgroundColor, icon, iconColor } = LOOKS[mode];
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <View style={styles.heading}>
        <Text preset="subheadline" weight="bold" style={styles.title}>
          {title}
        </Text>
        <LagunexSvg icon={overrideIcon ?? icon} width={ICON} height={ICON} color={iconColor} />
      </View>
      {strings.map((text) => (
        <Text key={text} preset="subheadline" color="secondary">
          {text}
        </Text>
      ))}
      {children}
    </View>
  );
}

const ICON = moderateScale(24);

const styles = StyleSheet.create({
  card: { gap: presets[2], padding: presets[3], borderRadius: moderateScale(24) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: presets[2] },
  title: { flexShrink: 1 },
});
