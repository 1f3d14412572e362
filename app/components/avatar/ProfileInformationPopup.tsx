/*
 * Shows a person's profile and reviews on a card that slides in over the screen, and tells the
 * caller when it has slid out again. `usePublicProfile` supplies the person, the ids that really
 * apply and, after a failure, a `retry` that swaps the details for a failure message. Closing
 * takes two steps: the cross or the backdrop calls `leave`, which starts the slide down, and only
 * the end of that slide calls `close`. The caller must keep the popup mounted until then, or the
 * card vanishes without its exit.
 */
import { colors, HAS_NATIVE_DRIVER, presets, shadows, Text, useReducedMotion } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { LoadFailure } from '@/components/loader/LoadFailure';
import { LoadingText } from '@/components/loader/LoadingText';
import { ModalView } from '@/components/modal/ModalView';
import { moderateScale } from '@/components/theme/scaling';
import { unescapeContent } from '@/components/utils/text/unescapeContent';
import { writeInstant } from '@/components/utils/time/writeTime';
import type { BasicUserFragment } from '@/core/graphql/generated';
import { AvatarCircle } from './AvatarCircle';
import { ProfileReviewsSlot } from './ProfileReviewsSlot';
import { type ProfileIds, usePublicProfile } from './usePublicProfile';

/** Keeps an empty line as high as a full one. */
const BLANK = '\u00A0';

/**
 * How far below its resting place the card starts and ends, in points. The fade is tied to the
 * same distance.
 */
const TRAVEL = 150;
/**
 * Shared by the card's slide and the modal's own duration, so that both leave together.
 */
const TRAVEL_MS = 150;

type ProfileInformationPopupProps = ProfileIds & {
  /** Called when the card has left: time to stop drawing the popup. */
  close(): void;
  /**
   * Runs again on a second opening, even when the cache answers and nothing is requested.
   */
  onProfileLoaded?(profile: BasicUserFragment): void;
};

/** A card over the screen with a person's public profile and their reviews. */
export function ProfileInformationPopup({ close, onProfileLoaded, ...ids }: ProfileInformationPopupProps) {
  // Use `shownIds` below, not `ids`: the listing is dropped from it when it can no longer be
  // found, and the "since" line and the reviews must follow the person actually shown.
  const { person, shownIds, loading, retry } = usePublicProfile(ids, onProfileLoaded);
  const biography = unescapeContent(person?.description);
  const { motion, isLeaving, leave } = useSlide(close);

  return (
    <ModalView
      isVisible={!isLeaving}
      animation="none"
      duration={TRAVEL_MS}
      accessibilityLabel="Profile"
      onBackdropPress={leave}
    >
      <Animated.View aria-busy={loading} style={[styles.card, motion]}>
        <View style={styles.details}>
          <OutlineGlyphIcon
            name="close"
            size={20}
            color={colors['text-secondary']}
            onPress={leave}
            style={styles.close}
          />
          {retry ? (
            <LoadFailure message="This profile did not load." onRetry={retry} />
          ) : (
            <>
              <View style={styles.header}>
                <AvatarCircle user={person} size="m" />
                <View style={styles.name}>
                  <LoadingText
                    role="heading"
                    preset="title-3"
                    weight="bold"
                    numberOfLines={3}
                    loading={loading}
                    loaderWidth={loading ? 130 : undefined}
                  >
                    {person?.formatted_name}
                  </LoadingText>
                </View>
              </View>
              {loading && <DetailsLoading isHost={!!shownIds.listingId} />}
              {!!shownIds.listingId && !!person?.created_at && (
                <Text preset="subheadline" color="secondary">
                  On Lagunex since {writeInstant(person.created_at, 'Jul 2024', 'UTC')}
                </Text>
              )}
              {!!biography && (
                <ScrollView style={styles.description}>
                  <Text color="secondary">{biography}</Text>
                </ScrollView>
              )}
            </>
          )}
        </View>
        {!retry && <ProfileReviewsSlot {...shownIds} user={person} loadingDetails={loading} />}
      </Animated.View>
    </ModalView>
  );
}

/** As high as most people's details: a card that grew would move its cross away from under the finger. */
const DetailsLoading = ({ isHost }: { isHost: boolean }) => (
  <>
    {isHost && <LineLoading loaderWidth={130} preset="subheadline" />}
    <View>
      <LineLoading loaderWidth={260} />
      <LineLoading loaderWidth={280} />
      <LineLoading loaderWidth={120} />
    </View>
  </>
);

/**
 * The blank gives the loader a line of text to take its height from, in the same preset as the
 * text that replaces it.
 */
const LineLoading = (line: { loaderWidth: number; preset?: 'subheadline' }) => (
  <LoadingText loading {...line}>
    {BLANK}
  </LoadingText>
);

/** Slides the card up as it fades in, and back down after `leave`. */
function useSlide(onGone: () => void) {
  // With reduced motion the duration is 0, but the animation still runs, because its callback is
  // what reports that the card has gone.
  const duration = useReducedMotion() ? 0 : TRAVEL_MS;
  // Kept in state with an initialiser so that one value lasts through all renders; a new one each
  // time would put the card back at the start.
  const [offset] = useState(() => new Animated.Value(TRAVEL));
  const [isLeaving, setLeaving] = useState(false);
  // Lets the callback reach the latest `onGone` without making it a dependency. The caller passes
  // a new function on each render, which would otherwise restart the slide.
  const reportGone = useEffectEvent(onGone);

  useEffect(() => {
    // The first run, on mounting, slides from 150 to 0. Setting `isLeaving` runs the effect again,
    // back to 150.
    const toValue = isLeaving ? TRAVEL : 0;
    Animated.timing(offset, { toValue, duration, useNativeDriver: HAS_NATIVE_DRIVER }).start(() => {
      // Finished or not: the overlay may take the card away a frame early.
      if (isLeaving) reportGone();
    });
  }, [offset, isLeaving, duration]);

  // Halfway, at an offset of 75, the card is half transparent. Deriving opacity from the offset
  // keeps fade and slide in step.
  const opacity = offset.interpolate({ inputRange: [0, TRAVEL], outputRange: [1, 0] });
  return {
    motion: { opacity, transform: [{ translateY: offset }] },
    isLeaving,
    // Pressing twice does no harm: the state is already true, so the effect does not run again.
    leave: () => setLeaving(true),
  };
}

/**
 * The details may shrink and the biography scrolls, so a long text does not push the card past 90%
 * of the screen. The header's negative top margin lifts it level with the cross, and its right
 * margin keeps the name clear of it.
 */
const styles = StyleSheet.create({
  card: {
    width: '90%',
    maxHeight: '90%',
    borderRadius: 8,
    backgroundColor: colors['background-primary'],
    boxShadow: shadows.floating,
  },
  details: { flexShrink: 1, gap: presets[2], padding: presets[3] },
  close: { alignSelf: 'flex-end' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    marginTop: -presets[3],
    marginBottom: presets[2],
    marginRight: presets[5],
  },
  name: { flex: 1 },
  description: { flexGrow: 0, maxHeight: moderateScale(125) },
});
