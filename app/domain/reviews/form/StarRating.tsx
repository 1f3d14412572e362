/*
 * Draws a row of pressable stars that behaves as a group of radio buttons. A press only reports
 * the star's number, counted from 1, and the row looks the same until the caller passes a new
 * `rating`. Size, colours and number of stars have defaults.
 */
import StarFilled from '@phosphor-icons/core/assets/fill/star-fill.svg';
import Star from '@phosphor-icons/core/assets/regular/star.svg';
import { Touchable } from 'korvane';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  /** The stars from the left that are filled. */
  rating: number;
  /**
   * Called on each press, even of the star that is already chosen.
   */
  selectedStar(star: number): void;
  maxStars?: number;
  starSize?: number;
  fullStarColor?: string;
  emptyStarColor?: string;
  starStyle?: StyleProp<ViewStyle>;
  /**
   * Stops the presses of all stars. The rating stays visible.
   */
  disabled?: boolean;
  'aria-label'?: string;
};

/** A row of stars to choose from. The caller holds the choice. */
export function StarRating({
  rating,
  selectedStar,
  maxStars = 5,
  starSize = 50,
  fullStarColor = '#00C8F0',
  emptyStarColor = '#E0E0E0',
  starStyle,
  disabled = false,
  'aria-label': label = 'Rating',
}: Props) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {Array.from({ length: maxStars }, (_, index) => index + 1).map((star) => {
        // A rating of 3 fills stars 1, 2 and 3, but only star 3 is marked as checked, since a
        // radio group has one choice. A rating of 0 fills and checks none.
        const isFilled = star <= rating;
        const Drawing = isFilled ? StarFilled : Star;
        return (
          <Touchable
            key={star}
            role="radio"
            aria-label={star === 1 ? '1 star' : `${star} stars`}
            aria-checked={star === Math.round(rating)}
            disabled={disabled}
            drawnHeight={starSize}
            pressedOpacity={0.6}
            onPress={() => selectedStar(star)}
            style={starStyle}
          >
            <Drawing
              width={starSize}
              height={starSize}
              color={isFilled ? fullStarColor : emptyStarColor}
              style={styles.star}
            />
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The drawing takes no touches itself, so they land on the button around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { pointerEvents: 'none' },
});
