import { colors } from 'korvane';
import { StyleSheet } from 'react-native';
import { DotsLoader } from '@/components';

export const ToDoLoader = () => <DotsLoader dotColor={colors.white} style={styles.dots} />;

const styles = StyleSheet.create({ dots: { alignSelf: 'center' } });
