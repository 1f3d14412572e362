/*
 * Shows the signed-in user in a circle, as a photo, else an upper-case initial, else a person
 * icon. It reads the user store itself and so needs no props.
 */
import { colors, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale, ResponsiveImage, SystemGlyphIcon } from '@/components';
import { useUserStore } from '@/core/stores/userStore';

const SIZE = moderateScale(40);

/** The signed-in host's photo, or their initial. */
export function HostAvatar() {
  const photo = useUserStore(({ user }) => user?.img_url);
  // "ben" gives "b". Without a name, the empty string keeps the destructuring from throwing and
  // yields undefined.
  const [initial] = useUserStore(({ user }) => user?.firstname?.trim() ?? '');

  if (photo) return <ResponsiveImage source={photo} containerStyle={styles.circle} />;
  return (
    <View aria-hidden style={styles.circle}>
      {initial ? (
        <Text weight="bold" color="white" allowFontScaling={false}>
          {initial.toUpperCase()}
        </Text>
      ) : (
        <SystemGlyphIcon name="person" size={SIZE / 2} color={colors.white} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: SIZE / 2,
    backgroundColor: colors['whiteAlpha-20'],
  },
});
