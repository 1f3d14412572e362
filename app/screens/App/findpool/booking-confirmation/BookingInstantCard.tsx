/*
 * Draws a card with the picture, title, day and hours of a booking. The picture's height follows
 * the window, and a default image stands in where the address is unusable or loading fails. The
 * parent hears through `onImageLoaded` when it need not wait any longer, and `formatVisit` puts
 * the day and hours into one line of text.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, shadows, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { isValidImageUri, poolDefaultImage, safeAddImgixParams } from '@/components';
import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';

const LOWEST_PICTURE = 200;
/**
 * The card's padding is the difference of the two corners, 32 - 25 = 7, so the curves of card and
 * picture run parallel. Change them together.
 */
const CARD_CORNER = 32;
const PICTURE_CORNER = 25;

type Props = Visit & {
  poolTitle: string;
  imageURL?: string | null;
  /** How much of the window's height the picture takes. */
  pictureShare?: number;
  /** The picture is there, or will not come. */
  onImageLoaded?(): void;
};

/** What was booked, and when. */
export function BookingInstantCard({
  poolTitle,
  imageURL,
  pictureShare = 0.36,
  onImageLoaded,
  ...visit
}: Props) {
  const { height } = useWindowDimensions();
  const [hasFailed, setHasFailed] = useState(false);
  const isUsable = !hasFailed && isValidImageUri(imageURL, 'BookingInstantCard');
  // A window 800 high gives 288 at the usual share; at 0.24 it would be 192, so the lowest height
  // of 200 applies.
  const pictureHeight = Math.max(LOWEST_PICTURE, Math.round(height * pictureShare));

  return (
    <View style={styles.card}>
      <Image
        aria-hidden
        source={
          isUsable ? safeAddImgixParams(imageURL, 'w=700&fit=max&auto=format,compress') : poolDefaultImage
        }
        placeholder={poolDefaultImage}
        placeholderContentFit="cover"
        contentFit="cover"
        style={[styles.picture, { height: pictureHeight }]}
        onLoad={onImageLoaded}
        onError={() => {
          // From here on the card keeps to the default image, even if it is given another address.
          setHasFailed(true);
          // A failure ends the waiting too. The default image may then report its own loading, so
          // the callback has to bear more than one call.
          onImageLoaded?.();
        }}
      />
      <View style={styles.words}>
        <Text preset="title-4" weight="bold" style={styles.centred}>
          {poolTitle}
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {formatVisit(visit)}
        </Text>
      </View>
    </View>
  );
}

type Visit = {
  /** yyyy-MM-dd */
  date: string;
  /** Decimal hours; 0 is midnight. */
  startTime?: number | null;
  endTime?: number | null;
};

/**
 * Compared with null, so that 0 stays and reads as midnight: 0 and 1.5 give "12:00 AM to 1:30 AM".
 * A missing end leaves the start alone, and without both the text is empty.
 */
function formatHours({ startTime, endTime }: Omit<Visit, 'date'>) {
  const times = [startTime, endTime].flatMap((hours) => (hours == null ? [] : convertDecimalToTime(hours)));
  return times.join(' to ');
}

/**
 * Keeps the hours together, so that a line cannot break inside "1:30 PM to 3:30 PM". An empty part
 * is filtered out along with its bullet.
 */
const NON_BREAKING_SPACE = '\u00a0';

/** "Saturday, July 4 • 1:30 PM to 3:30 PM", on two lines where it does not fit on one. */
const formatVisit = ({ date, ...hours }: Visit) =>
  [writeTranslatedDay(date, 'Thursday, July 4'), formatHours(hours).replaceAll(' ', NON_BREAKING_SPACE)]
    .filter(Boolean)
    .join(' • ');

const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: CARD_CORNER - PICTURE_CORNER,
    borderWidth: 1,
    borderColor: colors['border-tertiary'],
    borderRadius: CARD_CORNER,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  picture: {
    width: '100%',
    borderTopLeftRadius: PICTURE_CORNER,
    borderTopRightRadius: PICTURE_CORNER,
    borderBottomLeftRadius: radius.md,
    borderBottomRightRadius: radius.md,
    overflow: 'hidden',
  },
  words: { gap: presets[1], padding: presets[3] },
  centred: { textAlign: 'center' },
});
