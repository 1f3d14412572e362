import { memo, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated from 'react-native-reanimated';
import { timing } from '@/components/theme/timing';
import { FoldedContent } from './FoldedContent';
import { useCollapsible } from './useCollapsible';

export type CollapsiblePanelHandle = {
  /** Measures the content now, without waiting for its next layout. */
  resize(): void;
};

type CollapsiblePanelProps = {
  children?: ReactNode;
  /** The content vanishes at once on closing, instead of being cut off by the shrinking panel. */
  hideOnCollapse?: boolean;
  ref?: Ref<CollapsiblePanelHandle>;
};

export const CollapsiblePanel = memo(function CollapsiblePanel({
  children,
  hideOnCollapse = false,
  ref,
}: CollapsiblePanelProps) {
  const { open } = useCollapsible();
  const [openHeight, setOpenHeight] = useState<number>();
  // A panel that is open from the start shows without an animation.
  const hasNaturalHeight = open && openHeight === undefined;
  const content = useRef<View>(null);

  useImperativeHandle(ref, () => ({
    resize: () =>
      content.current?.measure((_x, _y, _width, height?: number) => {
        // Android has no frame for a view that is off the screen.
        if (height !== undefined) setOpenHeight(height);
      }),
  }));

  return (
    <Animated.View
      style={[
        styles.clip,
        !hasNaturalHeight && {
          height: open ? openHeight : 0,
          transitionProperty: 'height',
          transitionDuration: timing.quick,
          transitionTimingFunction: 'ease-in-out',
        },
      ]}
    >
      <FoldedContent
        ref={content}
        isOpen={open}
        isLifted={!hasNaturalHeight}
        onHeight={setOpenHeight}
        style={hideOnCollapse && !open && styles.invisible}
      >
        {children}
      </FoldedContent>
    </Animated.View>
  );
});
CollapsiblePanel.displayName = 'CollapsiblePanel';

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  invisible: { opacity: 0 },
});
