/*
 * Draws the star row and the text area of a review form and reports each change as a whole new
 * draft. The draft belongs to the caller, who has to pass the changed one back for it to show.
 * `isComplete` tells from the same draft whether it has both parts.
 */
import { colors, presets, Text, type TextProps } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Divider, moderateScale, TextArea } from '@/components';
import { StarRating } from './StarRating';

const MAX_LENGTH = 250;
/** From here on the writer is told how much room is left. */
const COUNTED_FROM = 200;

/**
 * A rating of 0 stands for no star chosen yet.
 */
export type ReviewDraft = { rating: number; comment: string };

/**
 * Spaces alone are no comment: 4 stars with "  " is incomplete, 1 star with "ok" is complete.
 */
export const isComplete = ({ rating, comment }: ReviewDraft) => rating > 0 && comment.trim() !== '';

export type ReviewFieldsProps = {
  draft: ReviewDraft;
  onChange(draft: ReviewDraft): void;
  /** Told of each star that is chosen. */
  onRatingSelected?(rating: number): void;
  /**
   * Drawn above the stars and also read out as the name of their group.
   */
  starsLabel: string;
  wordsLabel: string;
  placeholder: string;
};

/** The stars and the words of a review, whoever writes it. */
export function ReviewFields({
  draft,
  onChange,
  onRatingSelected,
  starsLabel,
  wordsLabel,
  placeholder,
}: ReviewFieldsProps) {
  // Counted as the string counts, so many an emoji takes two. At 199 nothing is shown, at 200 the
  // text area says "200/250".
  const { length } = draft.comment;

  return (
    <View style={styles.fields}>
      <View style={styles.stars}>
        <RequiredLabel weight="bold">{starsLabel}</RequiredLabel>
        <StarRating
          aria-label={starsLabel}
          rating={draft.rating}
          selectedStar={(rating) => {
            // The draft is handed over before the listener hears of the star. The spread keeps the
            // words already written.
            onChange({ ...draft, rating });
            onRatingSelected?.(rating);
          }}
          starSize={moderateScale(50)}
          fullStarColor={colors['accent-500']}
          emptyStarColor={colors['neutralLight-500']}
        />
      </View>
      <Divider />
      <View>
        <RequiredLabel preset="subheadline" weight="semibold">
          {wordsLabel}
        </RequiredLabel>
        <TextArea
          label={wordsLabel}
          hideLabel
          placeholder={placeholder}
          value={draft.comment}
          onChangeText={(comment) => onChange({ ...draft, comment })}
          maxLength={MAX_LENGTH}
          subtext={length < COUNTED_FROM ? undefined : `${length}/${MAX_LENGTH}`}
          inputStyle={styles.input}
        />
      </View>
    </View>
  );
}

/**
 * The asterisk takes the look of its label, and its colour stands after the spread so that the
 * label's own can't replace it.
 */
const RequiredLabel = ({ children, ...look }: TextProps) => (
  <Text {...look}>
    {children}
    <Text {...look} color="text-danger">
      {' *'}
    </Text>
  </Text>
);

const styles = StyleSheet.create({
  fields: { gap: presets[4] },
  stars: { alignItems: 'center', gap: presets[2] },
  input: { height: moderateScale(110) },
});
