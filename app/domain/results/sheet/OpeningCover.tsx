import { colors } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HandleBar } from './HandleBar';
import { OPEN } from './ResultsSheet';

/** A sheet that comes to rest a hair's breadth lower must not stay covered. */
const NEARLY_OPEN = OPEN - 0.01;

type Props = {
  /** It must not start as open. */
  sheetPosition: SharedValue<number>;
  /** The shape of the list. */
  children: ReactNode;
};

/** Stands where the results sheet comes, so that nobody sees it rise over the bare map. Draw it after the sheet. */
export function OpeningCover({ sheetPosition, children }: Props) {
  const [isOpening, setIsOpening] = useState(true);

  useAnimatedReaction(
    () => sheetPosition.get() > NEARLY_OPEN,
    (isOpen) => {
      if (isOpen) scheduleOnRN(setIsOpening, false);
    },
  );

  return (
    isOpening && (
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.cover]}>
        <HandleBar />
        {children}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  // As high as the Map pill, which it covers, too.
  cover: {
    zIndex: 100,
    overflow: 'hidden',
    backgroundColor: colors['background-primary'],
    // A finger can take hold of the sheet already.
    pointerEvents: 'none',
  },
});
