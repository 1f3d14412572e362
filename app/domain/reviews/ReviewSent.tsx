/*
 * Thanks the author of a review, announces the same words to screen readers, and closes after a
 * second and a half. The close button ends it sooner and calls onClose without true, which lets
 * the parent tell the two apart.
 */
import { presets, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenLayout } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { CloseButton } from './CloseButton';
import Picture from './review-sent.svg';

const SHOWN_MS = 1500;
const TITLE = 'Thanks for leaving a review!';

/** The end of a review. It closes by itself, and then says so: `onClose(true)`. */
export function ReviewSent({ onClose }: { onClose(completed?: boolean): void }) {
  // Reads the latest onClose when the timer fires, so a new function from the parent does not
  // restart the wait.
  const finish = useEffectEvent(() => onClose(true));
  useEffect(() => {
    const timer = setTimeout(finish, SHOWN_MS);
    // Without this, leaving early would still call onClose(true) later.
    return () => clearTimeout(timer);
  }, []);
  useAnnouncement(TITLE);

  return (
    <ScreenLayout hideHeader addHorizontalSpacing testID="ReviewSent">
      <View style={styles.close}>
        <CloseButton onClose={() => onClose()} />
      </View>
      <View style={styles.picture}>
        <Picture aria-hidden width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
      </View>
      <Text role="heading" preset="title-2" style={styles.title}>
        {TITLE}
      </Text>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  close: { paddingVertical: presets[3] },
  picture: { height: 320, borderRadius: 28, overflow: 'hidden' },
  title: { marginTop: presets[4], textAlign: 'center' },
});
