import { colors } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale } from '@/components';

/** The icon of a pass, as large as those of the bank cards beside it. */
export function PassIcon({ isGray = false }: { isGray?: boolean }) {
  return (
    <View style={styles.box}>
      <LagunexSvg icon={isGray ? 'PassesGray' : 'PassesColored'} width={18} height={16} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: moderateScale(40),
    height: moderateScale(26),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
});
