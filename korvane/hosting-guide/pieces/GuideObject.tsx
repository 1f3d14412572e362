import { Image } from 'expo-image';
import { View } from 'react-native';

/** One of the guide's little models, which have no ground of their own. */
export function GuideObject({ source, size }: { source: number; size: number }) {
  return (
    <View aria-hidden>
      <Image source={source} contentFit="contain" style={{ width: size, height: size }} />
    </View>
  );
}
