import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DotsLoader, moderateScale } from '@/components';

/** As high as the cards that it stands for. */
export const ToDoLoader = () => (
  <View style={styles.room}>
    <DotsLoader dotColor={colors.white} />
  </View>
);

const styles = StyleSheet.create({
  room: { height: moderateScale(375), alignItems: 'center', justifyContent: 'center' },
});
