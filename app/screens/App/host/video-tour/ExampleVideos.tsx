import { presets, Text, videoTour } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { config } from '@/core/config';
import { VideoCard } from './VideoCard';

const address = (file: string) => `${config.LAGUNEX_STATIC_BASE_URL}video-tour/${file}`;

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

const styles = StyleSheet.create({ examples: { gap: presets[2] }, or: { textAlign: 'center' } });
