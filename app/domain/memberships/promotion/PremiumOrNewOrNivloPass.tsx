/*
 * Draws a promotion card from a `PromotionContent`: texts with an optional picture on either side
 * and a chevron, on a gradient that is a single button. While `isLoading` is set, a spinner takes
 * the card's place and the close control is left out as well. Otherwise a press on the card calls
 * `onSelect`, and a press on the close control writes a snooze to the shared sheets store without
 * calling `onSelect`. The card does not read that store, so closing it changes nothing here until
 * its parent stops rendering it.
 */
import {
  colors,
  evenLines,
  LinearGradient,
  presets,
  radius,
  shadows,
  Text,
  Touchable,
  Typography,
} from 'korvane';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LagunexSvg } from '@/components';
import { PromotionGraphic } from './PromotionGraphic';
import { SnoozeButton } from './SnoozeButton';

export type PromotionContent = {
  /** The card's key: the close control snoozes it under this name. */
  action: string;
  /**
   * A small line above the title, left out when empty. It is blue and in capitals unless
   * `whiteText` is set.
   */
  label?: string;
  title: string;
  description: string;
  /** An icon's name, or "KorvaneSummerPassCardAlternate" for the pass's picture. */
  graphicLeft?: string;
  /**
   * Drawn between the texts and the chevron. It takes the same names as `graphicLeft`.
   */
  graphicRight?: string;
  /** The gradient, from left to right. */
  backgroundColor: readonly [string, string, ...string[]];
  /**
   * Turns the label, title, description and chevron white, and leaves the label's letters in their
   * own case.
   */
  whiteText?: boolean;
  /**
   * The ribbon stands outside the choice between spinner and card, so it shows during loading too.
   */
  showNewTag?: boolean;
};

type Props = {
  content: PromotionContent;
  /**
   * Affects the description alone, which it turns white. The label, title and chevron go by
   * `whiteText`.
   */
  showSummerPass?: boolean;
  hideClose?: boolean;
  isLoading?: boolean;
  /**
   * Called without the press event, and not called by the close control.
   */
  onSelect(): void;
  /** Of the box around the card, which fills it. */
  style?: StyleProp<ViewStyle>;
};

/** A gradient promotion card. Hiding one that is snoozed is up to the screen that lists it. */
export function PremiumOrNewOrNivloPass({
  content,
  showSummerPass = false,
  hideClose = false,
  isLoading,
  onSelect,
  style,
}: Props) {
  const { action, label, title, description, graphicLeft, graphicRight, backgroundColor, whiteText } =
    content;

  return (
    <View style={[styles.box, style]}>
      {isLoading ? (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="large"
          color={colors['accent-500']}
          style={styles.loading}
        />
      ) : (
        <Touchable pressedOpacity={0.9} onPress={() => onSelect()} style={styles.card}>
          <LinearGradient colors={backgroundColor} start={LEFT} end={RIGHT} style={styles.row}>
            {!!graphicLeft && <PromotionGraphic name={graphicLeft} />}
            <View style={styles.texts}>
              {!!label && (
                <Text
                  preset="subheadline-small"
                  weight="bold"
                  color={whiteText ? 'white' : 'blue'}
                  style={!whiteText && styles.capitals}
                >
                  {label}
                </Text>
              )}
              <Text
                preset="headline"
                weight="bold"
                color={whiteText ? 'white' : undefined}
                textBreakStrategy="balanced"
                style={evenLines}
              >
                {title}
              </Text>
              <Text
                preset="caption"
                weight="semibold"
                color={whiteText || showSummerPass ? 'white' : 'tertiary'}
                textBreakStrategy="balanced"
                style={evenLines}
              >
                {description}
              </Text>
            </View>
            {!!graphicRight && <PromotionGraphic name={graphicRight} />}
            <LagunexSvg icon="ChevronRight" color={whiteText ? colors.white : colors['blackAlpha-full']} />
          </LinearGradient>
        </Touchable>
      )}
      {/* Beside the card, not in it: a screen reader cannot reach a button within a button. */}
      {!isLoading && !hideClose && <SnoozeButton name={action} title={title} />}
      {content.showNewTag && <NewRibbon />}
    </View>
  );
}

/**
 * Gradient points are fractions of the card's size, so a y of 0.5 at both ends keeps the gradient
 * level. Both constants are read when a card renders, by which time the module has run, so they
 * can stand below the component.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

/** Lies over its parent's top-left corner. */
function NewRibbon() {
  return (
    <View style={styles.ribbon}>
      <Typography size="xs" weight="extrabold" color="white" letterSpacing={0.5}>
        NEW!
      </Typography>
    </View>
  );
}

/**
 * The least height is on the box, so the spinner and the card start from the same room and fill it
 * through `flexGrow`. The row repeats the card's radius because the card does not clip its
 * content: without it, the gradient would paint square corners over the rounded ones.
 */
const styles = StyleSheet.create({
  box: { minHeight: 96 },
  loading: { flexGrow: 1, borderRadius: radius.lg, backgroundColor: colors['whiteAlpha-80'] },
  card: {
    flexGrow: 1,
    borderRadius: radius.lg,
    backgroundColor: colors['blue-50'],
    boxShadow: shadows.card,
  },
  row: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: presets[3],
    borderRadius: radius.lg,
  },
  texts: { flex: 1 },
  capitals: { textTransform: 'uppercase' },
  ribbon: {
    position: 'absolute',
    top: -presets[2],
    left: -presets[2],
    paddingHorizontal: 10,
    paddingVertical: presets[1],
    borderRadius: radius.sm,
    backgroundColor: colors['pass-promotion-ribbon'],
    boxShadow: shadows.control,
    transform: [{ rotate: '-15deg' }],
    pointerEvents: 'none',
  },
});
