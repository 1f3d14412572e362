/*
 * Draws a menu in a transparent modal, at the edge of the parent that it fills. The parent is
 * measured after mounting, and `place` turns its frame and the window's size into a position. A
 * choice, the back button, the modal's own request and a new press on the veil all lead to
 * `onClose`; the owner then has to unmount the menu, as nothing in here hides it. `getOpenerProps`
 * adds the right click and the Enter key to the ways of opening it.
 */
import { type KeyboardEvent, type SyntheticEvent, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { backButton } from '@/platform/backButton';
import type { ContextMenu, MenuProps } from './types';

/**
 * `place` works out the menu's height from ROW and GAP without measuring it, so the row's height
 * and the menu's padding have to use the same numbers.
 */
const ROW = 48;
const GAP = 6;
const MARGIN = 12;

type Anchor = { x: number; y: number; width: number; height: number };

/** Drawn in the manner of a phone's own, which knows nothing of the app's colours. */
function Menu({ actions, side, onChoose, onClose }: MenuProps) {
  const parent = useRef<View>(null);
  // Undefined on the first draw, when the menu has no position yet; the measurement sets it and
  // draws the menu again.
  const [anchor, setAnchor] = useState<Anchor>();
  const [hasNewPress, setHasNewPress] = useState(false);
  const window = useWindowDimensions();

  useEffect(() => {
    parent.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }, []);

  // An effect event sees the `onClose` of the latest render, so the back button can be subscribed
  // to once without calling an outdated one.
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });
  useEffect(() => backButton.onPress(() => close()), []);

  const choose = (title: string) => {
    onChoose(title);
    onClose();
  };

  return (
    <View ref={parent} style={styles.parent}>
      <Modal transparent onRequestClose={onClose}>
        <View role="menu" style={[styles.menu, anchor && place(anchor, actions.length, side, window)]}>
          {actions.map(({ title, titleColor }) => (
            <Pressable
              key={title}
              role="menuitem"
              onPress={() => choose(title)}
              style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            >
              <Text style={[styles.title, !!titleColor && { color: titleColor }]}>{title}</Text>
            </Pressable>
          ))}
        </View>
        <Pressable
          role="button"
          aria-label="Close menu"
          tabIndex={-1}
          // The finger that has opened the menu ends on the veil, where a browser turns it into a click.
          onPressIn={() => setHasNewPress(true)}
          onPress={() => hasNewPress && onClose()}
          style={styles.veil}
        />
      </Modal>
    </View>
  );
}

/** Below the parent, or above it where the window ends. */
function place(
  anchor: Anchor,
  rows: number,
  side: MenuProps['side'],
  window: { width: number; height: number },
) {
  // Three rows make 3 * 48 + 2 * 6 = 156. Under a parent at y 600 that is 50 high, the menu would
  // start at 656 and need 656 + 156 + 12 = 824: a window of 844 has room, while in one of 800 it
  // goes above, at 600 - 6 - 156 = 438.
  const height = rows * ROW + 2 * GAP;
  const below = anchor.y + anchor.height + GAP;
  const top = below + height + MARGIN <= window.height ? below : Math.max(MARGIN, anchor.y - GAP - height);
  // `right` is counted from the window's right edge: 390 wide, with a parent at x 200 that is 150
  // wide, gives 40. Either side keeps at least MARGIN.
  return side === 'right'
    ? { top, right: Math.max(MARGIN, window.width - anchor.x - anchor.width) }
    : { top, left: Math.max(MARGIN, anchor.x) };
}

/**
 * Key events bubble, so without this an Enter meant for a control inside the opener would open the
 * menu too.
 */
const isOwn = ({ target, currentTarget }: SyntheticEvent) => target === currentTarget;

export const contextMenu: ContextMenu = {
  Menu,
  getOpenerProps: (open) => ({
    // The right button of a mouse, and a keyboard's menu key.
    onContextMenu(event: SyntheticEvent) {
      event.preventDefault();
      open();
    },
    onKeyDown(event: KeyboardEvent) {
      if (event.key === 'Enter' && isOwn(event)) open();
    },
  }),
};

const styles = StyleSheet.create({
  parent: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  veil: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  menu: {
    position: 'absolute',
    zIndex: 1,
    minWidth: 160,
    paddingVertical: GAP,
    borderRadius: 14,
    backgroundColor: '#fff',
    boxShadow: '0 2px 6px #0b355824, 0 12px 32px #0b35583d',
  },
  row: { height: ROW, justifyContent: 'center', paddingHorizontal: 18 },
  pressed: { backgroundColor: '#eef4f9' },
  title: { fontFamily: 'proxima-regular', fontSize: 16, color: '#12283a' },
});
