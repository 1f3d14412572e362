/*
 * Lays out a suggested task as a card, with icon and badges on top, the texts in the middle and a
 * button below. The badge row needs a tag or points, and the button needs a handler and a label
 * that isn't blank. The card holds no state of its own, and a press only calls `onAction`. Its
 * width limit follows the window, so it is worked out again when the window is resized.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Button } from '../controls/button/Button';
import { Icon } from '../icons/Icon';
import { type IconName, isIconName } from '../icons/iconNames';
import { presets } from '../presets';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';

type ListingTaskTag = {
  name: string;
  /**
   * Any string is accepted here; `isIconName` checks it before drawing, so an unknown name leaves
   * the tag with its text alone.
   */
  icon?: string;
  /** Colour values, not tokens. */
  backgroundColor: string;
  textColor: string;
};

export type ListingTaskCardProps = {
  icon: IconName;
  title: string;
  description: string;
  /** The button needs both. */
  actionLabel?: string;
  /**
   * Called without the press event. A label made only of spaces counts as missing, so no button is
   * drawn for it.
   */
  onAction?(): void;
  points?: number;
  tagLabel?: ListingTaskTag;
  /** In a row of cards, it lines their buttons up. */
  fillVerticalSpace?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** One thing that would make a listing better, and what it is worth. */
export function ListingTaskCard({
  icon,
  title,
  description,
  actionLabel,
  onAction,
  points,
  tagLabel,
  fillVerticalSpace = false,
  style,
  testID,
}: ListingTaskCardProps) {
  const { width } = useWindowDimensions();
  // A plain truth test would hide the badge of a task worth 0. Null is checked too, although the
  // type doesn't name it, so that it can't show as "+ null pts".
  const hasPoints = points !== undefined && points !== null;

  // The limit leaves 32 points of the window's width free, so a 390-point window allows a card of
  // 358. The caller's `style` comes last and may replace it.
  return (
    <View
      testID={testID}
      style={[styles.card, { maxWidth: width - 32 }, fillVerticalSpace && styles.filling, style]}
    >
      <View style={styles.top}>
        <Icon name={icon} width={40} color="secondary" />
        {(tagLabel || hasPoints) && (
          <View style={styles.badges}>
            {tagLabel && (
              <View style={[styles.pill, { backgroundColor: tagLabel.backgroundColor }]}>
                {isIconName(tagLabel.icon) && (
                  <Icon name={tagLabel.icon} width={14} color={tagLabel.textColor} />
                )}
                <Typography size="sm" weight="semibold" color={tagLabel.textColor}>
                  {tagLabel.name}
                </Typography>
              </View>
            )}
            {hasPoints && (
              <View style={[styles.pill, styles.points]}>
                <Typography size="sm" weight="semibold" color="text-accent">{`+ ${points} pts`}</Typography>
              </View>
            )}
          </View>
        )}
      </View>
      <View style={[styles.body, fillVerticalSpace && styles.growing]}>
        <Typography weight="medium" color="text-primary">
          {title}
        </Typography>
        <Typography size="sm" weight="medium" color="text-secondary">
          {description}
        </Typography>
      </View>
      {onAction && !!actionLabel?.trim() && (
        <Button
          variant="secondary"
          buttonStyle="capsule"
          size="sm"
          onPress={() => onAction()}
          style={styles.action}
        >
          {actionLabel}
        </Button>
      )}
    </View>
  );
}

/**
 * `filling` and `growing` work as a pair: the first stretches the card to its parent's height, and
 * the second gives the spare height to the body, which pushes the button to the bottom edge.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: presets[3],
    borderRadius: 20,
    backgroundColor: colors['whiteAlpha-full'],
    boxShadow: `0 2px 8px ${colors['blackAlpha-8']}`,
  },
  filling: { width: '100%', height: '100%' },
  // On a narrow card, the badges begin a line of their own.
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    columnGap: presets[1],
    rowGap: presets[2],
  },
  badges: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 0, gap: presets[2], maxWidth: '100%' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    paddingHorizontal: presets[2],
    paddingVertical: presets[1],
    borderRadius: radius.full,
  },
  points: { backgroundColor: colors['accent-100'] },
  body: { gap: presets[1] },
  growing: { flexGrow: 1 },
  action: { alignSelf: 'center', width: '75%', maxWidth: 300, marginTop: presets[2] },
});
