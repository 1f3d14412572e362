import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { Greeting } from './Greeting';
import { HeaderBand } from './HeaderBand';
import { ProfileButton, type ProfileButtonProps } from './ProfileButton';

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
    <Greeting />
  </HeaderBand>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: horizontalSpacing.small,
  },
});
