/*
 * Tells whether the party is confirmed at once or the host is asked first. The last finished
 * answer is kept in state, so a running check dims the old sentence instead of swapping it. Until
 * there is a first answer, the note is transparent but takes up its room.
 */
import { colors, presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { BookingNotice } from '@/domain/price-breakdown/BookingNotice';

type Props = { isInstant: boolean; isChecking: boolean };

/** Whether this party is confirmed at once. While that is asked anew, the last answer fades but keeps its place. */
export function InstantNote({ isInstant, isChecking }: Props) {
  const [answer, setAnswer] = useState<boolean>();
  // Done while rendering, so that no frame shows the outdated answer at full strength. The
  // comparison keeps it from looping.
  if (!isChecking && answer !== isInstant) setAnswer(isInstant);

  return (
    <View
      aria-live="polite"
      style={[styles.note, isChecking && (answer === undefined ? styles.unseen : styles.old)]}
    >
      {answer === false ? (
        <BookingNotice icon="ClockOutlined" color={colors['accent-500']}>
          The host is asked first
        </BookingNotice>
      ) : (
        <BookingNotice icon="InstantBook" color={colors['accent-500']}>
          Confirmed right away
        </BookingNotice>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[2] },
  old: { opacity: 0.4 },
  unseen: { opacity: 0 },
});
