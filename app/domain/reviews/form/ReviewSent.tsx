/*
 * Shows a picture and a line of thanks for a moment, then reports the review as completed. There
 * are two ways out: the timer calls `onClose(true)`, the cross calls `onClose()` with nothing. The
 * caller has to take the screen down in both cases, as nothing here hides it.
 */
import { evenLines, presets, radius, Text } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { moderateScale, ScreenLayout } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { CloseButton } from './CloseButton';
import Picture from './review-sent.svg';

const SHOWN_MS = 1500;
/**
 * Drawn as the heading and also passed on to be announced, so both say the same.
 */
const TITLE = 'Thanks for leaving a review!';

/** Thanks for a review. It closes by itself, with `onClose(true)`. */
export function ReviewSent({ onClose }: { onClose(completed?: boolean): void }) {
  // Calls the `onClose` of the latest render while the effect still runs once. As a dependency, a
  // new callback with each render would start the wait again.
  const finish = useEffectEvent(() => onClose(true));
  useEffect(() => {
    const timer = setTimeout(finish, SHOWN_MS);
    // Leaving by the cross before the time is up unmounts the screen and stops the timer, so
    // `onClose(true)` doesn't follow.
    return () => clearTimeout(timer);
  }, []);
  useAnnouncement(TITLE);

  return (
    <ScreenLayout hideHeader addHorizontalSpacing testID="ReviewSent">
      <View style={styles.close}>
        <CloseButton onClose={() => onClose()} />
      </View>
      <View style={styles.middle}>
        <View style={styles.picture}>
          <Picture aria-hidden width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
        </View>
        <Text role="heading" preset="title-2" style={[styles.title, evenLines]}>
          {TITLE}
        </Text>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  close: { paddingTop: presets[3] },
  middle: { flexGrow: 1, justifyContent: 'center', gap: presets[4], paddingVertical: presets[4] },
  picture: { height: moderateScale(310), borderRadius: radius.xl, overflow: 'hidden' },
  title: { textAlign: 'center' },
});
