/*
 * Draws a card that sits flush and folded until it is pressed, then draws in from the sides,
 * rounds its lower corners and shows a tip with an optional button. The words are settled first,
 * from the server's properties, the step's fixed words and the props. A press changes the state
 * and starts the motion together; one animated value then drives margins, corners, height and
 * opacity, while a second one moves the whole card up and down.
 */
import {
  colors,
  GradientText,
  HAS_NATIVE_DRIVER,
  Icon,
  LinearGradient,
  presets,
  Touchable,
  Typography,
  useReducedMotion,
} from 'korvane';
import { type RefObject, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { FoldedContent } from '@/components/collapsible/FoldedContent';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { moderateScale } from '@/components/theme/scaling';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { useOnboardingReadPropertiesV2 } from '@/domain/listing-onboarding/useOnboardingReadPropertiesV2';
import { AiGradientButton } from './AiGradientButton';
import { aiGradient } from './aiGradient';
import { resolveTips, type TipsCopy } from './resolveTips';

export type VextaTipsBannerProps = TipsCopy & {
  title?: string;
  /** With `isOnboarding` and a `screenName`, the server's words for that step take the place of the rest. */
  selectedListingId?: string | number;
  isOnboarding?: boolean;
  screenName?: Parameters<typeof useOnboardingReadPropertiesV2>[0]['screenName'];
  /** Scrolled to the top when the card folds or unfolds. */
  scrollViewRef?: RefObject<ScreenScrollHandle | null>;
  /**
   * The button needs this, a label and `onButtonPress`; without one of them it is left out.
   */
  showButton?: boolean;
  onButtonPress?(): void;
  /** Keeps the banner's place while its text loads. */
  loading?: boolean;
};

const INSET = moderateScale(12);
const ROUNDING = moderateScale(24);

/** A tip of the assistant's, folded away until the host asks for it. Stands on top of a step's footer. */
export function VextaTipsBanner({
  title = 'Vexta AI',
  selectedListingId,
  isOnboarding,
  screenName,
  scrollViewRef,
  showButton,
  onButtonPress,
  loading: isWaiting = false,
  ...own
}: VextaTipsBannerProps) {
  // Without `isOnboarding` the id is left out, which makes the hook skip its query and give no
  // properties.
  const copy = useOnboardingReadPropertiesV2({
    screenName,
    listingId: isOnboarding ? selectedListingId : undefined,
  });
  // While this is true, the folded label stays blank, and the banner is drawn even if it has no
  // words yet.
  const loading = isWaiting || copy.loading;
  const listingType = useOnboardingListingType();
  // The fixed words follow `screenName` alone, so they come before the label and tip from the
  // props even without `isOnboarding`.
  const { expandLabel, collapseLabel, description, buttonLabel } = resolveTips(
    screenName,
    own,
    copy.readProperties,
    isOnboarding ? listingType : undefined,
  );

  const [isExpanded, setIsExpanded] = useState(false);
  // Measured on the outer view, which the card's moving margins don't change. At 390 with an INSET
  // of 12, the body is laid out 366 wide, folded or open.
  const [width, setWidth] = useState(0);
  // The content's height as FoldedContent reports it, which is what the body grows to.
  const [bodyHeight, setBodyHeight] = useState(0);
  const { play, between, bodyOpacity, caretTurn, shift } = useTipsMotion();

  // Stands below the hooks, since React needs them called in the same order on every render. A
  // button alone does not bring the banner up.
  if (!expandLabel && !description && !loading) return null;

  const button = showButton && buttonLabel && onButtonPress && (
    <AiGradientButton label={buttonLabel} onPress={onButtonPress} />
  );
  // With no body, the header can't be pressed and shows no caret.
  const hasBody = !!description || !!button;
  const ink = isExpanded ? 'text-secondary' : 'accent-500';

  // Both calls use the value from this render, so state and motion go the same way. The scroll
  // waits for the next frame.
  function toggle() {
    setIsExpanded(!isExpanded);
    play(!isExpanded);
    requestAnimationFrame(() => scrollViewRef?.current?.scrollToPosition(0, 0, true));
  }

  // Shared by the card and its layers, so that their lower corners stay in step while they move;
  // the upper ones are always round.
  const corners = between(0, ROUNDING);
  const shape = { borderBottomLeftRadius: corners, borderBottomRightRadius: corners };

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.place}>
      <Animated.View style={{ transform: [{ translateY: shift }] }}>
        <Animated.View
          style={[
            styles.card,
            shape,
            { marginHorizontal: between(0, INSET), marginBottom: between(0, presets[2]) },
          ]}
        >
          <Animated.View style={[styles.raised, shape, { opacity: between(0, 1) }]} />
          <Animated.View style={[styles.surface, shape]}>
            {/* Visible along the edge, and faintly through the layers above it. */}
            <LinearGradient {...aiGradient} style={styles.cover} />
            <Animated.View style={[styles.sheet, shape]}>
              <View style={[styles.cover, { backgroundColor: `${colors.white}F5` }]} />
              <LinearGradient {...BLUSH} style={styles.cover} />
            </Animated.View>
          </Animated.View>

          <Touchable
            pressedOpacity={0.8}
            aria-expanded={isExpanded}
            disabled={!hasBody}
            onPress={toggle}
            style={styles.header}
          >
            <View style={styles.name}>
              <Icon name="vexta-ai" width={30} height={30} color={colors['accent-500']} />
              <GradientText fontSize={16} lineHeight={22}>
                {title}
              </GradientText>
            </View>
            <View style={styles.ask}>
              <Typography size="sm" weight="medium" color={ink} style={styles.label}>
                {isExpanded ? collapseLabel : !loading && expandLabel}
              </Typography>
              {hasBody && (
                <Animated.View style={{ transform: [{ rotate: caretTurn }] }}>
                  <Icon name="caret-down" width={16} height={16} color={colors[ink]} />
                </Animated.View>
              )}
            </View>
          </Touchable>

          {hasBody && (
            <Animated.View style={{ height: between(0, bodyHeight), opacity: bodyOpacity }}>
              {/* As wide as in the open card from the start, so that no line breaks anew on the way. */}
              <FoldedContent
                isLifted
                isOpen={isExpanded}
                onHeight={setBodyHeight}
                style={[styles.body, { width: width - 2 * INSET }]}
              >
                {!!description && (
                  <Typography size="sm" weight="medium" color="secondary">
                    {description}
                  </Typography>
                )}
                {button}
              </FoldedContent>
            </Animated.View>
          )}
        </Animated.View>
      </Animated.View>
    </View>
  );
}

/** A breath of pink in the lower right corner. */
const BLUSH = {
  colors: ['rgba(32, 177, 255, 0)', 'rgba(255, 172, 249, 0.12)'],
  start: { x: 0.3471, y: 0.4554 },
  end: { x: 1, y: 1 },
} as const;

const UNFOLDING = { duration: 340, easing: Easing.bezier(0.25, 0.46, 0.45, 0.94) };
/**
 * Up, a little past the resting place, and back to it: 130 + 220 + 120 = 470 ms, so the hop ends
 * 130 ms after the unfolding.
 */
const HOP = [
  { toValue: 1, duration: 130, easing: Easing.out(Easing.cubic) },
  { toValue: -0.3, duration: 220, easing: Easing.in(Easing.cubic) },
  { toValue: 0, duration: 120, easing: Easing.out(Easing.quad) },
];

/**
 * The card hops while it unfolds. The hop runs without the script thread, which the unfolding needs, since it
 * moves the layout; so the two never drive the same view. A second press takes over from where the card is.
 */
function useTipsMotion() {
  const reducedMotion = useReducedMotion();
  // Held in state with an initializer, so that the same value lives through all renders.
  const [unfolding] = useState(() => new Animated.Value(0));
  const [hop] = useState(() => new Animated.Value(0));

  function play(isExpanded: boolean) {
    const toValue = isExpanded ? 1 : 0;
    // With reduced motion the card jumps to its end state and does not hop.
    if (reducedMotion) {
      unfolding.setValue(toValue);
      return;
    }
    // The native driver can't animate height or margins, which this value sets.
    Animated.timing(unfolding, { ...UNFOLDING, toValue, useNativeDriver: false }).start();
    Animated.sequence(
      HOP.map((leap) => Animated.timing(hop, { ...leap, useNativeDriver: HAS_NATIVE_DRIVER })),
    ).start();
  }

  // Maps the progress to a range: halfway, at 0.5, `between(0, 24)` gives 12.
  const between = (from: number, to: number) =>
    unfolding.interpolate({ inputRange: [0, 1], outputRange: [from, to] });

  // The body stays invisible for the first half of the way: a progress of 0.75 gives an opacity of
  // 0.5. The caret is upside down while folded. A hop of 1 lifts the card by 22, and one of -0.3
  // puts it 10 below its place.
  return {
    play,
    between,
    bodyOpacity: unfolding.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 0, 1] }),
    caretTurn: unfolding.interpolate({ inputRange: [0, 1], outputRange: ['180deg', '0deg'] }),
    shift: hop.interpolate({ inputRange: [-0.3, 0, 1], outputRange: [10, 0, -22] }),
  };
}

const rounded = { borderTopLeftRadius: ROUNDING, borderTopRightRadius: ROUNDING };

/**
 * `raised` carries the stronger shadow on a layer of its own, so that fading the layer in deepens
 * the shadow. `sheet` starts 1.5 below the top, which leaves a strip of the gradient as the card's
 * upper edge.
 */
const styles = StyleSheet.create({
  // Over its neighbours, which the hop may touch.
  place: { zIndex: 10 },
  card: { ...rounded, boxShadow: '0 8px 32px rgba(0, 0, 0, 0.06)' },
  raised: { ...StyleSheet.absoluteFill, ...rounded, boxShadow: '0 8px 32px rgba(0, 0, 0, 0.12)' },
  surface: {
    ...StyleSheet.absoluteFill,
    ...rounded,
    overflow: 'hidden',
    backgroundColor: colors['vexta-surface'],
  },
  cover: StyleSheet.absoluteFill,
  sheet: { ...StyleSheet.absoluteFill, ...rounded, top: 1.5, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: presets[2],
    minHeight: 54,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ask: { flexDirection: 'row', alignItems: 'center', gap: 6, flexShrink: 1 },
  label: { flexShrink: 1, textAlign: 'right' },
  body: { right: undefined, gap: presets[3], paddingHorizontal: presets[3], paddingBottom: presets[3] },
});
