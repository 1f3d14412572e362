/*
 * Draws one row for each block it is given, with the hours as text and a round "x" that hands the
 * block back through `onRemove`. It holds no state, so a row goes away only once the caller passes
 * a list without it.
 */
import { colors, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { formatSliderTime } from '@/domain/listing-availability/formatSliderTime';
import type { Block } from './formatBlock';

export const ROW_HEIGHT = 44;

type Props = { blocks: readonly Block[]; onRemove(block: Block): void };

/** The hours that the next save blocks, too. */
export const StagedBlocks = ({ blocks, onRemove }: Props) =>
  blocks.map((block) => {
    // This text is the row's key as well, so two blocks with the same hours in one list would
    // clash.
    const hours = `${formatSliderTime(block.from)} - ${formatSliderTime(block.to)}`;
    return (
      <View key={hours} style={styles.row}>
        <StrokeGlyphIcon
          name="x"
          size={14}
          color={colors.white}
          aria-label={`Remove ${hours}`}
          onPress={() => onRemove(block)}
          style={styles.disc}
        />
        <Text weight="semibold">{hours}</Text>
      </View>
    );
  });

const DISC = 28;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ROW_HEIGHT,
  },
  disc: { width: DISC, height: DISC, borderRadius: radius.full, backgroundColor: colors['blackAlpha-full'] },
});
