/*
 * Shows a picture that is hidden from screen readers and may shrink when its row runs short of
 * width.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { moderateScale } from '@/components';

export const InvitePicture = () => (
  <Image
    aria-hidden
    source={require('@/assets/favorites/invite-friends.webp')}
    contentFit="contain"
    style={styles.picture}
  />
);

const styles = StyleSheet.create({
  picture: { flexShrink: 1, width: moderateScale(130), height: moderateScale(120) },
});
