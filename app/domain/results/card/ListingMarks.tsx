import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { horizontalSpacing } from '@/components';
import { INSTANT_BOOK_TEXT, type Rated, ratingText } from './cardTexts';
import { ListingMark } from './ListingMark';

type Props = {
  listing: Rated & { default_instant_booking: boolean };
  /** Stands in for the rating of a listing that has none. */
  unratedText?: string;
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The rating and instant booking, which `describeListing` says aloud. Takes no room where a listing has neither. */
export function ListingMarks({ listing, unratedText, isCompact, style }: Props) {
  const rating = ratingText(listing) ?? unratedText;
  if (!rating && !listing.default_instant_booking) return null;

  return (
    <View style={[styles.row, style]}>
      {rating && <ListingMark icon="Rating" text={rating} isCompact={isCompact} />}
      {listing.default_instant_booking && (
        <ListingMark icon="ClockOutlined" text={INSTANT_BOOK_TEXT} isCompact={isCompact} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: horizontalSpacing.small + horizontalSpacing.tiny,
  },
});
