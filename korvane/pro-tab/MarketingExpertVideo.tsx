import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { CoverImage } from '../layout/CoverImage';
import type { ImageInput } from '../styles/normalizeImageSource';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import { MarketingExpertVideoPlayback } from './MarketingExpertVideoPlayback';

type MarketingExpertVideoProps = {
  thumbnail: ImageInput;
  video: { uri: string };
  /** Off while another screen covers this one: its sound would go on there. */
  active?: boolean;
};

/** A short upright film behind its still. A press plays it, another stops it. */
export function MarketingExpertVideo({ thumbnail, video, active = true }: MarketingExpertVideoProps) {
  const [isPlaying, setPlaying] = useState(false);
  if (isPlaying && !active) setPlaying(false);

  return (
    <View style={styles.frame}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <CoverImage image={thumbnail} />
      </View>
      {/* A player holds a decoder, of which a phone has few: there is one only while it plays. */}
      {isPlaying && (
        <MarketingExpertVideoPlayback source={video} onPlaybackFinished={() => setPlaying(false)} />
      )}
      <Touchable
        aria-label={isPlaying ? 'Stop video' : 'Play video'}
        onPress={() => setPlaying(!isPlaying)}
        style={[StyleSheet.absoluteFill, !isPlaying && styles.scrim]}
      >
        {!isPlaying && <Icon name="play-filled" width={17} color="white" style={styles.play} />}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: 160,
    height: 245.105,
    borderRadius: radius.lg,
    backgroundColor: colors['neutralLight-900'],
    overflow: 'hidden',
  },
  scrim: { backgroundColor: `${colors['blackAlpha-full']}33` },
  play: { position: 'absolute', left: 12, bottom: 16 },
});
