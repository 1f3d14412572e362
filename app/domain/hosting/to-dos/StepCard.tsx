/*
 * Draws one step as a card that can be pressed: an icon in a disc, a title and a description with
 * bold parts. It holds no state; `isCompleted` alone decides the colours, the tick and the word
 * "done" in its label. The card's height is shared with the placeholders, so that the row keeps
 * its height when the steps arrive.
 */
import { colors, presets, radius, shadows, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';
import { splitBold } from './splitBold';

type StepCardProps = {
  title: string;
  /** *Bold* between asterisks. */
  description?: string | null;
  /**
   * The name of a drawing that `LagunexSvg` knows.
   */
  icon: string;
  isCompleted: boolean;
  /** It stands on a light page, not on the deep water of the host's home. */
  singleListingMode?: boolean;
  onPress(): void;
};

export function StepCard({
  title,
  description,
  icon,
  isCompleted,
  singleListingMode = false,
  onPress,
}: StepCardProps) {
  // A step without a description gives an empty text here, which the label below then leaves out.
  const parts = splitBold(description ?? '');
  // Read out as one sentence, such as "Check your calendar, done, ..." for a completed step. An
  // open one has `false` in the middle, which `filter(Boolean)` removes together with empty texts.
  // The tests find cards by this label, so its order matters to them.
  const spoken = [title, isCompleted && 'done', parts.map(({ text }) => text).join('')];

  // The label replaces the texts inside for a screen reader, which would otherwise not learn from
  // the colours that a step is done. Only an open card on a light page gets a shadow; a completed
  // one stands out by its background.
  return (
    <Touchable
      aria-label={spoken.filter(Boolean).join(', ')}
      onPress={onPress}
      style={[
        styles.card,
        isCompleted ? styles.completed : styles.open,
        singleListingMode && !isCompleted && styles.raised,
      ]}
    >
      <View style={styles.top}>
        <View style={[styles.disc, isCompleted && styles.completedDisc]}>
          <LagunexSvg
            icon={icon}
            width={ICON}
            height={ICON}
            color={isCompleted ? colors.white : colors['accent-600']}
          />
        </View>
        {isCompleted && (
          <LagunexSvg
            icon="Check"
            width={TICK}
            height={TICK}
            color={colors.white}
            fill={colors['green-500']}
          />
        )}
      </View>
      <Text preset="headline" color={isCompleted ? 'white' : 'primary'}>
        {title}
      </Text>
      <Text
        preset="subheadline"
        color={isCompleted ? 'white' : 'secondary'}
        numberOfLines={10}
        ellipsizeMode="tail"
      >
        {parts.map(({ text, isBold }, index) => (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text
            key={index}
            preset="subheadline"
            weight={isBold ? 'bold' : undefined}
            color={isCompleted ? 'white' : 'secondary'}
          >
            {text}
          </Text>
        ))}
      </Text>
    </Touchable>
  );
}

/**
 * A minimum, not a fixed height: a long description can make the card higher.
 */
export const CARD_HEIGHT = moderateScale(240);
/**
 * Before scaling, an icon of 30 in a disc of 52 leaves 11 on each side.
 */
const ICON = moderateScale(30);
const TICK = moderateScale(31);
const DISC = moderateScale(52);

/**
 * `flexGrow` lets a card with little text fill the height that a higher neighbour gives the row.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: CARD_HEIGHT,
    gap: presets[1],
    padding: presets[4],
    borderRadius: radius.xl,
  },
  open: { backgroundColor: colors['background-elevated'] },
  raised: { boxShadow: shadows.card },
  completed: { backgroundColor: colors['background-accent'] },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    marginBottom: presets[3],
  },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
  completedDisc: { backgroundColor: colors['whiteAlpha-16'] },
});
