/*
 * Draws the avatar of a review's writer, with the name, an optional badge and an optional day on
 * one line, and below it a mark for guests who have stayed before. It keeps no state: name and
 * mark come from the review, day and badge from the caller.
 */
import { colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, UserAvatar } from '@/components';
import type { AnyReview } from '@/domain/reviews/reviewQueries';

type Props = {
  review: AnyReview;
  /**
   * Comes already written out. Undefined and an empty string both leave the day out.
   */
  day?: string;
  /** Stands beside the name. */
  badge?: ReactNode;
};

/** Who wrote a review: the head of every card. */
export function ReviewAuthor({ review: { commentedBy, is_repeated_guest }, day, badge }: Props) {
  return (
    <View style={styles.author}>
      <UserAvatar size="sm" user={commentedBy} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text weight="bold" numberOfLines={2} style={styles.name}>
            {commentedBy?.formatted_name}
          </Text>
          {badge}
          {!!day && (
            <Text preset="caption" color="tertiary" style={styles.day}>
              {day}
            </Text>
          )}
        </View>
        {is_repeated_guest && (
          <View style={styles.repeated}>
            <LagunexSvg icon="ActionRebook" width={13} height={13} color={colors['accent-500']} />
            <Text preset="subheadline-small" weight="semibold" color="blue">
              Repeat Guest
            </Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The name alone gives way when the line is tight, and the automatic margin pushes the day to the
 * far end.
 */
const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: presets[2] + presets[1] },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  name: { flexShrink: 1 },
  day: { marginLeft: 'auto' },
  repeated: { flexDirection: 'row', alignItems: 'center', gap: presets[1] },
});
