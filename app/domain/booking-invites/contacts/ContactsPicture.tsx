/*
 * Draws an address book icon of 56 points, centred in a tinted circle of 112, as a still picture
 * without props or state.
 */
import AddressBook from '@phosphor-icons/core/assets/duotone/address-book-duotone.svg';
import { colors, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** Where there are no contacts to show. */
export const ContactsPicture = () => (
  <View style={styles.picture}>
    <AddressBook width={56} height={56} fill={colors['accent-500']} />
  </View>
);

const styles = StyleSheet.create({
  picture: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
});
