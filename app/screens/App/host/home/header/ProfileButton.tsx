/*
 * Draws the pill with the host's avatar and a menu icon; where a press leads is up to the caller.
 */
import { colors, radius, Touchable, type TouchableProps } from 'korvane';
import { StyleSheet } from 'react-native';
import { moderateScale, SystemGlyphIcon } from '@/components';
import { HostAvatar } from './HostAvatar';

export type ProfileButtonProps = Pick<TouchableProps, 'onPress'>;

/**
 * Neither picture says what the button is for, so the label has to.
 */
export const ProfileButton = ({ onPress }: ProfileButtonProps) => (
  <Touchable aria-label="Your profile" onPress={onPress} style={styles.pill}>
    <HostAvatar />
    <SystemGlyphIcon name="menu-outline" size={32} color={colors.white} />
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    padding: moderateScale(4),
    paddingRight: moderateScale(12),
    borderRadius: radius.full,
    backgroundColor: colors['whiteAlpha-20'],
  },
});
