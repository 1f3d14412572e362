/*
 * Shows two example videos as cards with "OR" between them. Each card calls `useNativeFullScreen`
 * for itself, so the cards share no playback state. A press goes to the hook's `handleOpenViewer`;
 * the hook's flags then decide whether the thumbnail shows a spinner and whether a player is
 * mounted. That player reports readiness, dismissal and errors back to the hook through its
 * callbacks.
 */
import { Image } from 'expo-image';
import { Card, colors, presets, radius, Text, Touchable, videoTour } from 'korvane';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { VideoPlayer } from '@/components/media/VideoPlayer';
import { moderateScale } from '@/components/theme/scaling';
import { config } from '@/core/config';
import { useNativeFullScreen } from './useNativeFullScreen';

export const ExampleVideos = () => (
  <View style={styles.examples}>
    <VideoCard
      title={videoTour.spaceWalkthrough.title}
      subtitle={videoTour.spaceWalkthrough.description}
      videoUri={address('pov-tour-example.mp4')}
      posterUri={address('pov-thumbnail.png')}
    />
    <Text weight="bold" color="secondary" style={styles.or}>
      OR
    </Text>
    <VideoCard
      title={videoTour.hostIntro.title}
      subtitle={videoTour.hostIntro.description}
      videoUri={address('host-intro-example.mp4')}
      posterUri={address('host-thumbnail-alternate.png')}
    />
  </View>
);

/**
 * Puts no slash between the base and the folder, so the configured base URL has to end with one:
 * `pov-thumbnail.png` gives the base followed by `video-tour/pov-thumbnail.png`.
 */
const address = (file: string) => `${config.LAGUNEX_STATIC_BASE_URL}video-tour/${file}`;

/**
 * Without `posterUri` the thumbnail keeps its plain dark background. Without `videoUri` the play
 * icon is left out, but the card can still be pressed.
 */
type VideoCardProps = { title: string; subtitle: string; videoUri?: string; posterUri?: string };

/**
 * Shared by the play icon and the spinner, so swapping one for the other doesn't change the space
 * taken. Half of it is the radius that makes the spinner's backdrop a circle.
 */
const ICON_SIZE = moderateScale(40);

/** An example video, which plays in full screen. */
function VideoCard({ title, subtitle, videoUri, posterUri }: VideoCardProps) {
  // The player exists only while `isPlayerMounted` is true. A new `playerKey` makes React discard
  // the old player and mount a fresh one, rather than update it.
  const viewer = useNativeFullScreen({ videoUri });

  return (
    <Card style={styles.card}>
      <Touchable aria-label={title} onPress={viewer.handleOpenViewer} style={styles.row}>
        <View style={styles.thumbnail}>
          {!!posterUri && <Image source={posterUri} contentFit="cover" style={StyleSheet.absoluteFill} />}
          {viewer.isLoading ? (
            <ActivityIndicator color={colors.white} style={styles.loader} />
          ) : (
            !!videoUri && <LagunexSvg icon="Play" width={ICON_SIZE} height={ICON_SIZE} />
          )}
          {viewer.isPlayerMounted && (
            <View aria-hidden style={styles.player}>
              <VideoPlayer
                key={viewer.playerKey}
                autoPlay
                fullscreen
                controls={false}
                videoUri={videoUri}
                posterUri={posterUri}
                incomingRef={viewer.videoRef}
                onReadyForDisplay={viewer.handleReadyForDisplay}
                onFullscreenPlayerDidDismiss={viewer.handleFullscreenDidDismiss}
                onError={viewer.onError}
              />
            </View>
          )}
        </View>
        <View style={styles.words}>
          <Text preset="headline">{title}</Text>
          <Text preset="subheadline" color="secondary">
            {subtitle}
          </Text>
        </View>
      </Touchable>
    </Card>
  );
}

/**
 * `player` is transparent and ignores touches, so the inline player never covers the poster or
 * takes a press from the card. `overflow: 'hidden'` on `thumbnail` clips the poster to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  examples: { gap: presets[2] },
  or: { textAlign: 'center' },
  card: { padding: presets[2] },
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  thumbnail: {
    width: 80,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.md,
    backgroundColor: colors['blackAlpha-full'],
  },
  loader: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
    backgroundColor: colors['blackAlpha-45'],
  },
  player: { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none' },
  words: { flex: 1, gap: presets[1] },
});
