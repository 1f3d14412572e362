import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Grip } from './Grip';
import { SheetBackground } from './SheetBackground';

/** What every sheet of the library starts from. */
export function useSheetDefaults() {
  return {
    topInset: useSafeAreaInsets().top,
    enableDynamicSizing: false,
    keyboardBlurBehavior: 'restore',
    backgroundComponent: SheetBackground,
    handleComponent: Grip,
    // Else a screen reader takes the whole content for one control.
    accessible: false,
    accessibilityRole: null,
    accessibilityLabel: null,
  } as const;
}
