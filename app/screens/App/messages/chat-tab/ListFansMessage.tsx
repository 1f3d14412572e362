/*
 * Draws a pill with the discount, followed by the message on one line. The pill keeps its width
 * and the message takes what is left, so a long text is cut off and the discount stays readable.
 */
import { colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components';
import { describeDiscount, type FansMetadata } from '@/screens/App/messages/records/describeDiscount';

/** A host's promo code for their fans, in a row of the list. */
export function ListFansMessage({ metadata, message }: { metadata?: FansMetadata; message: string }) {
  // Without metadata the message is not drawn either, so a caller must show plain messages itself,
  // as the conversation row does.
  if (!metadata) return null;

  return (
    <View style={styles.line}>
      <View style={styles.pill}>
        <LagunexSvg icon="Heart" width={12} height={12} color={colors['accent-500']} />
        <Text preset="caption" weight="bold" color="text-accent">
          {`${describeDiscount(metadata)} OFF`}
        </Text>
      </View>
      <Text preset="subheadline-small" color="secondary" numberOfLines={1} style={styles.words}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  words: { flex: 1 },
});
