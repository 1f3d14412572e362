/*
 * Animates a clipping container between the height of its content and a thin remnant, fading it on
 * the way. FoldedContent reports the height at each layout; from the first report on, the content
 * is lifted out of the flow and the container's height comes from that state alone.
 */
import { useReducedMotion } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { FoldedContent } from './FoldedContent';

const FOLD_MS = 200;
const HIDDEN_HEIGHT = 1;

type CollapseProps = { isVisible: boolean; children?: ReactNode };

/** Folds and fades its content. Until that is measured, it shows at its natural size. */
export function Collapse({ isVisible, children }: CollapseProps) {
  const [openHeight, setOpenHeight] = useState<number>();
  const reducedMotion = useReducedMotion();
  // Compared with undefined, because a measured height of 0 counts as measured too.
  const isMeasured = openHeight !== undefined;

  return (
    <Animated.View
      style={[
        styles.clip,
        isMeasured && {
          height: isVisible ? openHeight : HIDDEN_HEIGHT,
          opacity: isVisible ? 1 : 0,
          transitionProperty: ['height', 'opacity'],
          transitionDuration: reducedMotion ? 0 : FOLD_MS,
          transitionTimingFunction: 'ease-in',
        },
      ]}
    >
      <FoldedContent isOpen={isVisible} isLifted={isMeasured} onHeight={setOpenHeight}>
        {children}
      </FoldedContent>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  clip: { alignSelf: 'stretch', overflow: 'hidden' },
});
