/*
 * Draws a circle of the given size that holds either the photo at an address or, on a grey ground,
 * the icon of a person.
 */
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, ResponsiveImage } from '@/components';

/**
 * The same for each circle, whatever its size prop.
 */
const ICON_SIZE = moderateScale(20);

/** A round photo, or a figure for somebody without one. */
export function InviteePhoto({ address, size }: { address?: string | null; size: number }) {
  const circle = [styles.circle, { width: size, height: size }];
  // An empty address counts as none and gets the icon.
  if (address) return <ResponsiveImage source={address} containerStyle={circle} />;

  return (
    <View style={[circle, styles.standIn]}>
      <LagunexSvg
        icon="PassesOwnedPerson"
        width={ICON_SIZE}
        height={ICON_SIZE}
        color={colors['neutralLight-500']}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { borderRadius: radius.full, overflow: 'hidden' },
  standIn: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors['gray-3'] },
});
