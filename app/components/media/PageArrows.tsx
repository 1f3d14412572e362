/*
 * Turns the pages of a pager in a browser, by two buttons or by the arrow keys. Both ways end in
 * `onTurn`, while the page itself belongs to the parent, which hands it back as `page`. The key
 * listener stays on the document for as long as this is mounted, even when no buttons are drawn.
 */
import { IconButton, presets } from 'korvane';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { takeArrowKey } from '@/components/pager/browserPaging';
import type { PageArrowsProps } from './PageArrowsProps';

/** For a pager that fills the window: buttons for a mouse, and the arrow keys wherever the focus is. */
export function PageArrows({ page, count, onTurn }: PageArrowsProps) {
  // The effect event calls the latest `onTurn`, so the listener can be added once without holding
  // on to an old page.
  const turn = useEffectEvent(onTurn);
  useEffect(() => {
    const handleKey = (event: KeyboardEvent) => {
      const step = takeArrowKey(event);
      // The buttons stop at the ends, but `page` isn't checked here, so `onTurn` must cope with a
      // step past either end.
      if (step) turn(step);
    };
    document.addEventListener('keydown', handleKey);
    return () => document.removeEventListener('keydown', handleKey);
  }, []);

  if (count < 2 || matchMedia('(pointer: coarse)').matches) return null;

  return (
    <>
      <IconButton
        icon="caret-left"
        accessibilityLabel="Previous"
        variant="tertiary"
        disabled={page === 0}
        style={[styles.arrow, styles.previous]}
        onPress={() => onTurn(-1)}
      />
      <IconButton
        icon="caret-right"
        accessibilityLabel="Next"
        variant="tertiary"
        disabled={page === count - 1}
        style={[styles.arrow, styles.next]}
        onPress={() => onTurn(1)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  arrow: { position: 'absolute', top: '50%', transform: [{ translateY: '-50%' }] },
  previous: { left: presets[3] },
  next: { right: presets[3] },
});
