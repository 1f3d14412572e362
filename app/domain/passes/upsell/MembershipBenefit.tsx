/*
 * Draws a row with an icon beside a title and, if there is one, a description. A named icon wins
 * over the icon that is drawn as text, and only the description shows the loading state.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, LoadingText, moderateScale } from '@/components';
import type { PassBenefit } from './upsellTexts';

/**
 * Also the fixed width of the icon's column, so titles line up from row to row whichever kind of
 * icon they have.
 */
const ICON = moderateScale(34);

/** One thing that a pass brings. */
export function MembershipBenefit({
  icon,
  iconName,
  title,
  description,
  loading,
}: PassBenefit & { loading?: boolean }) {
  return (
    <View style={styles.row}>
      <View aria-hidden style={styles.icon}>
        {iconName ? (
          <LagunexSvg icon={iconName} width={ICON} height={ICON} />
        ) : (
          <Text preset="title-3" maxFontSizeMultiplier={1.2}>
            {icon}
          </Text>
        )}
      </View>
      <View style={styles.words}>
        <Text weight="bold">{title}</Text>
        {!!description && (
          <LoadingText preset="subheadline-small" color="secondary" loading={loading}>
            {description}
          </LoadingText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  icon: { width: ICON, alignItems: 'center' },
  words: { flex: 1, justifyContent: 'center', gap: 2 },
});
