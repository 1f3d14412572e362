import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Below this, which the keyboard leaves on a small phone, it would look lost. */
const SMALLEST = 120;

/** Takes the room that the words leave over. */
export function LocationPicture() {
  const [height, setHeight] = useState(0);

  return (
    <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.room}>
      {height >= SMALLEST && (
        <Image
          aria-hidden
          source={require('@/assets/user-location/location-services.webp')}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // At least as much as the close button covers.
  room: { flexGrow: 1, flexBasis: 0, minHeight: 56 },
});
