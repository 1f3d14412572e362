/*
 * Draws a fixed bar with a gradient behind a centred logo and, if asked, a back button on the
 * left. The second header is the first with the button always on and a larger arrow.
 */
import { colors, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { BrandWater } from './BrandWater';

type CommonHeaderProps = {
  hasBack?: boolean;
  onBackPress?(): void;
  /** In place of the arrow. */
  backIcon?: ReactNode;
};

/** The brand's bar on top of an older screen. */
export function CommonHeader({ hasBack = false, onBackPress, backIcon }: CommonHeaderProps) {
  // The gradient fills the bar absolutely, so it has to come before the button and the logo or it
  // would paint over them.
  return (
    <View style={styles.bar}>
      <ScreenStatusBar barStyle="light-content" />
      <BrandWater />
      {hasBack && (
        <Touchable aria-label="Go back" onPress={() => onBackPress?.()} style={styles.back}>
          {backIcon ?? <Arrow size={22} />}
        </Touchable>
      )}
      <LagunexSvg icon="LagunexLogo" width={130} height={29} />
    </View>
  );
}

const Arrow = ({ size }: { size: number }) => (
  <LagunexSvg icon="ArrowLeft" width={size} height={size} color={colors.white} />
);

/** The same bar where there is always a way back. */
export const TermsandConditionsHeader = ({ onBackPress }: { onBackPress(): void }) => (
  <CommonHeader hasBack backIcon={<Arrow size={24} />} onBackPress={onBackPress} />
);

/**
 * The button is out of the layout, which keeps the logo centred. Its top of 13 centres it too: (70
 * - 44) / 2 = 13.
 */
const styles = StyleSheet.create({
  bar: { height: 70, alignItems: 'center', justifyContent: 'center' },
  back: {
    position: 'absolute',
    left: 8,
    top: 13,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
