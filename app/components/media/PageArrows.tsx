import { IconButton, presets } from 'korvane';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { turnPage, turnPageByKey } from '@/components/pager/browserPaging';
import type { PageArrowsProps } from './PageArrowsProps';

/** For a pager that fills the window: buttons for a mouse, and the arrow keys wherever the focus is. */
export function PageArrows({ list, pageWidth, page, count }: PageArrowsProps) {
  useEffect(() => {
    const handleKey = (event: KeyboardEvent) =>
      turnPageByKey(list.current?.getScrollableNode(), pageWidth, event);
    document.addEventListener('keydown', handleKey);
    return () => document.removeEventListener('keydown', handleKey);
  }, [list, pageWidth]);

  if (count < 2 || matchMedia('(pointer: coarse)').matches) return null;

  const turn = (step: number) => turnPage(list.current?.getScrollableNode(), pageWidth, step);

  return (
    <>
      <IconButton
        icon="caret-left"
        accessibilityLabel="Previous"
        variant="tertiary"
        disabled={page === 0}
        style={[styles.arrow, styles.previous]}
        onPress={() => turn(-1)}
      />
      <IconButton
        icon="caret-right"
        accessibilityLabel="Next"
        variant="tertiary"
        disabled={page === count - 1}
        style={[styles.arrow, styles.next]}
        onPress={() => turn(1)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', bottom: presets[6] },
  previous: { right: '50%', marginRight: presets[2] },
  next: { left: '50%', marginLeft: presets[2] },
});
