/*
 * Draws one review as a bordered card of fixed width: the writer's photo and name, the stars with
 * an optional reason, the text and the time. It is all drawn as given; the card neither formats
 * the time nor limits the length of the text.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconNames';
import { presets } from '../presets';
import type { ImageInput } from '../styles/normalizeImageSource';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { GuestPhoto } from './GuestPhoto';

export type ManageGuestReviewProps = {
  userProfileImage?: ImageInput;
  /** Who wrote it. */
  name: string;
  /**
   * Not rounded or held to a range: 4.5 is shown as 4.5 and read out as 'Rated 4.5 out of 5'.
   */
  stars: number;
  /** What the booking was for. */
  reason?: { icon?: IconName; label: string };
  description: string;
  timeString: string;
};

/** A card of a scrolling row. It brings the gap to the next one. */
export function ManageGuestReview({
  userProfileImage,
  name,
  stars,
  reason,
  description,
  timeString,
}: ManageGuestReviewProps) {
  // The star and its figure form one accessible element, so a screen reader speaks the label in
  // place of the bare number. A reason without an icon still shows its label.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <GuestPhoto image={userProfileImage} size="sm" />
        <Typography weight="bold" numberOfLines={1} style={styles.cut}>
          {name}
        </Typography>
      </View>
      <View style={styles.meta}>
        <View accessible role="img" aria-label={`Rated ${stars} out of 5`} style={styles.group}>
          <Icon name="star-filled" width={16} color="text-accent" />
          <Typography size="sm" weight="semibold">
            {stars}
          </Typography>
        </View>
        {reason && (
          <View style={styles.group}>
            {reason.icon && <Icon name={reason.icon} width={16} color="text-accent" />}
            <Typography size="sm" weight="semibold" numberOfLines={1} style={styles.cut}>
              {reason.label}
            </Typography>
          </View>
        )}
      </View>
      <Typography size="sm" weight="medium" color="text-secondary" lineHeight={18}>
        {description}
      </Typography>
      <Typography size="xs" weight="medium" color="text-tertiary" lineHeight={16}>
        {timeString}
      </Typography>
    </View>
  );
}

/**
 * React Native doesn't shrink flex children by default, so cut lets a long name or reason give way
 * and end in an ellipsis. meta wraps when stars and reason don't fit on one line.
 */
const styles = StyleSheet.create({
  card: {
    width: 267,
    gap: presets[2],
    marginRight: presets[3],
    padding: presets[3],
    borderWidth: 1,
    borderColor: colors['gray-2'],
    borderRadius: radius.md,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  meta: { flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[3], rowGap: presets[1] },
  group: { flexDirection: 'row', alignItems: 'center', gap: 6, maxWidth: '100%' },
  cut: { flexShrink: 1 },
});
