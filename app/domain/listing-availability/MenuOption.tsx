/*
 * Draws a pressable row with an optional icon, a headline, an optional second line and a chevron,
 * and ties it to the to-dos of a listing. The listing and the two step names go to
 * `useReviewBadges`, which says whether a review is due and gives the function that completes it.
 * The badge needs both that answer and the caller's consent, while a press completes the review
 * either way.
 */
import { colors, iconColor, presets, radius, Text, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { DotsLoader } from '@/components/loader/DotsLoader';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { WakeupChecklistItemName } from '@/core/enums/manage';
import type { PostOnboardingStepName } from '@/core/enums/onboarding';
import { RowTag } from '@/domain/hosting/menu/RowTag';
import { useReviewBadges } from '@/domain/hosting/to-dos/useReviewBadges';

type MenuOptionProps = {
  headline: string;
  subheadline?: string;
  icon?: IconName;
  onPress(): void;
  /** Style of the row's frame. `optionStyle` is that of its content. */
  style?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  /**
   * Puts dots in the chevron's place and marks the row as busy. It does not set `disabled`, so a
   * caller who wants no presses meanwhile passes both.
   */
  loading?: boolean;
  disabled?: boolean;
  /** The listing whose to-dos a press completes. */
  listingId?: string | number | null;
  showReviewBadge?: boolean;
  /**
   * The to-do that this row stands for, named in either of two lists. Both names may be left out.
   */
  postOnboardingStepName?: PostOnboardingStepName;
  wakeUpStepName?: WakeupChecklistItemName;
};

/** A row that leads to one part of a listing's availability. Its host may have been asked to look at it again. */
export function MenuOption({
  headline,
  subheadline,
  icon,
  onPress,
  style,
  optionStyle,
  loading = false,
  disabled = false,
  listingId,
  showReviewBadge = false,
  postOnboardingStepName,
  wakeUpStepName,
}: MenuOptionProps) {
  const { needsReview, completeReview } = useReviewBadges(listingId, {
    postOnboardingStep: postOnboardingStepName,
    wakeUpItem: wakeUpStepName,
  });
  // A review may be due and yet stay unmarked: with `showReviewBadge` at its default of false,
  // neither the dot nor the tag is drawn.
  const isMarked = showReviewBadge && needsReview;

  function press() {
    // Goes first, so an `onPress` that throws leaves the review open. One that works
    // asynchronously is not waited for.
    onPress();
    completeReview();
  }

  // While loading, the headline alone names the row to screen readers. At other times no label is
  // set, and the name is left to the texts inside.
  return (
    <Touchable
      aria-label={loading ? headline : undefined}
      aria-busy={loading}
      disabled={disabled}
      onPress={press}
      style={[styles.frame, style, disabled && styles.disabled]}
    >
      <View style={[styles.option, optionStyle]}>
        {icon && (
          <View style={styles.disc}>
            <LagunexSvg icon={icon} width={22} height={22} color={colors['text-accent']} />
          </View>
        )}
        <View style={styles.words}>
          <Text preset="headline">{headline}</Text>
          {!!subheadline && (
            <Text preset="subheadline" color="secondary">
              {subheadline}
            </Text>
          )}
        </View>
        {isMarked && (
          <>
            <View style={styles.dot} />
            <RowTag label="REVIEW" />
          </>
        )}
        {loading ? (
          <DotsLoader size={6} height={6} />
        ) : (
          <StrokeGlyphIcon name="chevron-right" size={18} color={iconColor.tertiary} />
        )}
      </View>
    </Touchable>
  );
}

/**
 * Used for width and height alike, so that the full radius gives a circle. The icon of 22 has 11
 * free on each side.
 */
const DISC = 44;

/**
 * A minimum height lets the frame grow with a long or enlarged text. `words` takes up the spare
 * width, which keeps the tag and the chevron at the end of the row.
 */
const styles = StyleSheet.create({
  frame: {
    minHeight: moderateScale(90),
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  disabled: { opacity: 0.5 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
  },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  words: { flex: 1, gap: 2 },
  dot: { width: 8, height: 8, borderRadius: radius.full, backgroundColor: colors['background-accent'] },
});
