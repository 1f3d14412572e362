import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '../tokens/colors';
import type { AwardTagType } from './AwardTagType';
import { AWARD_LOOKS, GOLD } from './awardLooks';

const RIM = 1.5;

type Props = {
  type: AwardTagType;
  isFirstRank: boolean;
  /** The size and the corners of the plate, which its rim follows. */
  shape: ViewStyle;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What an award is written on: enamel with a light from the upper left, and a thin rim. */
export function AwardPlate({ type, isFirstRank, shape, style, children }: Props) {
  return (
    <LinearGradient
      colors={type === 'LAGUNEX' && isFirstRank ? GOLD : AWARD_LOOKS[type].shades}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={[shape, style]}
    >
      <View style={[shape, styles.rim]} />
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  rim: { position: 'absolute', top: 0, left: 0, borderWidth: RIM, borderColor: `${colors.white}66` },
});
