import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';

/** Closes a section of the checkout. */
export const SectionBand = () => <View style={styles.band} />;

const styles = StyleSheet.create({ band: { height: 10, backgroundColor: colors['background-secondary'] } });
