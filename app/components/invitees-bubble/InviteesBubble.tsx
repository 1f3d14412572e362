/*
 * Draws at most three round pictures, then a badge counting the other invitees, then blank places
 * up to `fillUpTo`. Badge and places are both worked out from the full number of invitees. A
 * missing list draws nothing, while an empty one can still show places.
 */
import { Image } from 'expo-image';
import { colors, radius, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { getAvatar } from '@/components/utils/user/getAvatar';

const SIZE = moderateScale(30);
const OVERLAP = moderateScale(15);
const MAX_PICTURES = 3;
const MAX_COUNT = 99;

/**
 * Each `id` serves as a key, so it must be unique among the invitees.
 */
type InviteesBubbleProps = {
  invitees?: readonly { id: number | string; img_url?: string | null }[] | null;
  /** Empty places follow the invitees, up to this many in all. */
  fillUpTo?: number;
};

/** A few people's pictures, overlapping in a row, and a count of the others. */
export function InviteesBubble({ invitees, fillUpTo = 0 }: InviteesBubbleProps) {
  if (!invitees) return null;

  // 5 invitees give 2, and 200 give 197, cut to 99. With three or fewer the result is 0 or below,
  // and the badge is left out.
  const others = Math.min(invitees.length - MAX_PICTURES, MAX_COUNT);
  // 1 invitee filled up to 4 leaves 3 places; 5 would give -1, which is held at 0.
  const places = Array.from({ length: Math.max(0, fillUpTo - invitees.length) }, (_, place) => place);
  // The row is read as a single image, such as "5 people", with the full count even where the
  // badge stops at 99. An empty list gets no such label.
  const meaning = {
    accessible: true,
    role: 'img',
    'aria-label': pluralize('person', invitees.length, true),
  } as const;

  return (
    <View {...(invitees.length > 0 && meaning)} style={styles.row}>
      {invitees.slice(0, MAX_PICTURES).map(({ id, img_url }) => (
        <Picture key={id} address={img_url} />
      ))}
      {others > 0 && (
        <View style={[styles.circle, styles.others]}>
          <Text preset="caption" weight="bold" color="white" allowFontScaling={false}>
            +{others}
          </Text>
        </View>
      )}
      {places.map((place) => (
        <Picture key={place} />
      ))}
    </View>
  );
}

/**
 * An empty place passes no address, so what it shows is up to `getAvatar`.
 */
function Picture({ address }: { address?: string | null }) {
  return (
    <View style={styles.circle}>
      <Image
        source={getAvatar(address)}
        contentFit="cover"
        accessibilityLabel=""
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * Every circle is pulled left by the overlap, half its width before rounding. The row's equal left
 * padding brings the first one back inside.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', paddingLeft: OVERLAP },
  circle: {
    width: SIZE,
    height: SIZE,
    marginLeft: -OVERLAP,
    overflow: 'hidden',
    borderWidth: 1.5,
    borderColor: colors.white,
    borderRadius: radius.full,
    backgroundColor: colors['gray-2'],
  },
  others: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['dark-blue'] },
});
