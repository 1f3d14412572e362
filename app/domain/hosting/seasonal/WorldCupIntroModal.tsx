/*
 * Shows the invitation card that slides up from the bottom, with artwork, text and one button to
 * go on. The parent opens it through the ref, and visibility is kept here as state. The close
 * button, the backdrop and the main button go through `leaveFor`, which hides the card and then
 * calls the matching callback.
 */
import { Button, colors, IconButton, presets, Typography } from 'korvane';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import watchTheGame from '@/assets/hosting/watch-the-game.webp';
import { ModalView, moderateScale } from '@/components';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import type { ListingTypeName } from '@/core/enums/listing';
import type { SeasonalModalHandle } from './SeasonalModalHandle';

/**
 * Serves both as the visible heading and as the name that a screen reader gives the modal.
 */
const TITLE = 'Score big with the World Cup collection!';
/**
 * Passed through `wordForSpace` with the listing type before it is shown, as is the button's
 * label.
 */
const INVITATION =
  'Guests are booking pools for World Cup watch parties. Confirm your TV/projector amenities to get featured during this cultural moment.';
const MARGIN = moderateScale(12);
const PADDING = moderateScale(16);
/** Kept free on a small phone, which then shows less of the artwork. */
const ROOM_FOR_WORDS = 384;

type Props = {
  ref: Ref<SeasonalModalHandle>;
  listingType: ListingTypeName;
  onAddMyPool(): void;
  onClose?(): void;
};

/** Invites a host to the spaces where guests watch the games together. */
export function WorldCupIntroModal({ ref, listingType, onAddMyPool, onClose }: Props) {
  const [isVisible, setIsVisible] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  // What is left between the card's outer margin and its inner padding, on both sides. If the two
  // came to 12 and 16, a window 390 wide would leave 390 - 2 * 28 = 334.
  const artworkWidth = width - 2 * (MARGIN + PADDING);

  // `dismiss` hides the card without calling `onClose`; a parent that uses it is not told that the
  // card has gone.
  useImperativeHandle(ref, () => ({
    present: () => setIsVisible(true),
    dismiss: () => setIsVisible(false),
  }));

  // Returns a handler instead of acting at once, so it can be called while rendering. Without
  // `next` the handler just hides the card.
  const leaveFor = (next?: () => void) => () => {
    // While the card slides out, a key can still reach its buttons.
    if (!isVisible) return;
    setIsVisible(false);
    next?.();
  };

  // The artwork keeps a height to width ratio of 306 to 343 until the window is too short. At a
  // width of 334 it wants about 298; a window 844 high with insets of 47 and 34 allows 379, so 298
  // is used. At a width of 264 it wants about 236, but a height of 568 with a top inset of 20
  // allows 164, and 164 is used.
  return (
    <ModalView
      isVisible={isVisible}
      animation="slideUp"
      accessibilityLabel={TITLE}
      onBackdropPress={leaveFor(onClose)}
      style={[styles.frame, { paddingTop: top + MARGIN, paddingBottom: bottom + MARGIN }]}
    >
      <View style={styles.card}>
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <IconButton
            icon="x"
            variant="tertiary"
            size="xs"
            accessibilityLabel="Close"
            onPress={leaveFor(onClose)}
          />
          <Image
            source={watchTheGame}
            aria-hidden
            style={[
              styles.artwork,
              {
                width: artworkWidth,
                height: Math.min((artworkWidth * 306) / 343, height - top - bottom - ROOM_FOR_WORDS),
              },
            ]}
          />
          <Typography role="heading" variant="title" size="md" emphasized color="white" style={styles.words}>
            {TITLE}
          </Typography>
          <Typography color="text-on-inverse-secondary" style={styles.words}>
            {wordForSpace(INVITATION, listingType)}
          </Typography>
          <Button
            variant="primary"
            buttonStyle="capsule"
            size="lg"
            fullWidth
            backgroundColor={colors['dark-blue']}
            labelColor="white"
            onPress={leaveFor(onAddMyPool)}
          >
            {wordForSpace('Add my pool', listingType)}
          </Button>
        </ScrollView>
      </View>
    </ModalView>
  );
}

/**
 * The card may shrink below the height of its content, which then scrolls inside it, and the
 * hidden overflow clips that content to the rounded corners.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', paddingHorizontal: MARGIN },
  card: {
    width: '100%',
    flexShrink: 1,
    borderRadius: moderateScale(32),
    overflow: 'hidden',
    backgroundColor: colors['accent-600'],
  },
  content: { gap: presets[3], padding: PADDING },
  artwork: { borderRadius: moderateScale(20) },
  words: { textAlign: 'center' },
});
