import { Image } from 'expo-image';
import { View } from 'react-native';

/** The picture of a little model, with a transparent ground. */
export function GuideObject({ source, size }: { source: number; size: number }) {
  return (
    <View aria-hidden>
      <Image source={source} contentFit="contain" style={{ width: size, height: size }} />
    </View>
  );
}
