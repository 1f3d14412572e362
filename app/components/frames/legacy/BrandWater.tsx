import { colors, LinearGradient } from 'korvane';
import { StyleSheet } from 'react-native';

/** The blue that fills the older screens' buttons and headers. */
export const BrandWater = () => (
  <LinearGradient
    colors={[colors['accent-500'], colors['accent-600']]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.water}
  />
);

const styles = StyleSheet.create({ water: { ...StyleSheet.absoluteFill } });
