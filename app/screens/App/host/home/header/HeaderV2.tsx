/*
 * Adds a row to `HeaderBand`, above its greeting: the profile button on the left and the caller's
 * actions on the right. The avatar in the button reads the user store itself, so only the press
 * handler and the actions come in as props.
 */
import { colors, radius, Text, Touchable, type TouchableProps } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, moderateScale, ResponsiveImage, SystemGlyphIcon } from '@/components';
import { useUserStore } from '@/core/stores/userStore';
import { HeaderBand } from './HeaderBand';

type Props = {
  onProfilePress?: ProfileButtonProps['onPress'];
  /** At the right end of the top row. */
  headerActions?: ReactNode;
};

/** The top of the host's Today. */
export const HeaderV2 = ({ onProfilePress, headerActions }: Props) => (
  <HeaderBand>
    <View style={styles.row}>
      <ProfileButton onPress={onProfilePress} />
      {headerActions}
    </View>
  </HeaderBand>
);

type ProfileButtonProps = Pick<TouchableProps, 'onPress'>;

const ProfileButton = ({ onPress }: ProfileButtonProps) => (
  <Touchable aria-label="Your profile" onPress={onPress} style={styles.pill}>
    <HostAvatar />
    <SystemGlyphIcon name="menu-outline" size={32} color={colors.white} />
  </Touchable>
);

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
const SIZE = moderateScale(40);

/** The signed-in host's photo, or their initial. */
function HostAvatar() {
  const photo = useUserStore(({ user }) => user?.img_url);
  // Takes the first character of the name: " anna " is trimmed to "anna" and gives "a", shown as
  // "A". The empty string stands in for a missing name, since undefined cannot be destructured
  // like this; it leaves `initial` undefined, and the person icon is drawn.
  const [initial] = useUserStore(({ user }) => user?.firstname?.trim() ?? '');

  if (photo) return <ResponsiveImage source={photo} containerStyle={styles.circle} />;
  // The circle has a fixed size, so the letter does not grow with the phone's font setting.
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
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: horizontalSpacing.small,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(4),
    paddingRight: moderateScale(12),
    borderRadius: radius.full,
    backgroundColor: colors['whiteAlpha-20'],
  },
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
