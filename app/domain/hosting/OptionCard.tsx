/*
 * Draws a selectable card with an icon, a title and a description in which some segments can be
 * pressed. The card acts as a radio button but holds no choice: the caller passes `selected` and
 * changes it in `onPress`. The links in the description are offered a second time as accessibility
 * actions, because the card is read as one element.
 */
import { colors, GradientText, Icon, type IconName, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { SegmentedText, type TextSegment } from './SegmentedText';

export type OptionCardProps = {
  title: string;
  /**
   * Adds a badge beside the title; it does not affect whether the card is selected.
   */
  recommended?: boolean;
  icon: IconName;
  description: readonly TextSegment[];
  selected: boolean;
  /**
   * Without it the border is still there, but white. Selection colours it either way.
   */
  isBorder?: boolean;
  onPress(): void;
};

/** One of a few ways to do something, each with what it means. */
export function OptionCard({
  title,
  recommended,
  icon,
  description,
  selected,
  isBorder = true,
  onPress,
}: OptionCardProps) {
  // A segment with `onPress` is a link. Its untrimmed text names the action and is matched again
  // when that is called, so two links with equal text would both run the first; only the label is
  // trimmed, as ' price ' becomes 'Change price'.
  const links = description.filter((segment) => segment.onPress);

  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      // A screen reader takes the card as one, and would not reach the links in it.
      accessibilityActions={links.map(({ text }) => ({ name: text, label: `Change ${text.trim()}` }))}
      onAccessibilityAction={({ nativeEvent }) =>
        links.find(({ text }) => text === nativeEvent.actionName)?.onPress?.()
      }
      onPress={() => onPress()}
      style={[styles.card, isBorder && styles.bordered, selected && styles.selected]}
    >
      <Icon name={icon} width={32} color="blackAlpha-full" />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Typography size="lg" weight="medium">
            {title}
          </Typography>
          {recommended && (
            <View style={styles.recommended}>
              <Icon name="vexta-ai" width={18} color="accent-400" />
              <GradientText>Recommended</GradientText>
            </View>
          )}
        </View>
        <SegmentedText segments={description} />
      </View>
    </Touchable>
  );
}

/**
 * The base card has a border of the same width as the others, so selecting it changes colours and
 * never shifts the content. `selected` is applied after `bordered`, and its border colour wins.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: presets[3],
    marginBottom: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: moderateScale(24),
    borderColor: colors.white,
    backgroundColor: colors.white,
  },
  bordered: { borderColor: colors['border-primary'] },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  words: { flex: 1, gap: presets[1] },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: presets[2] },
  recommended: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
