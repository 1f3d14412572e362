import type { ComponentType } from 'react';

export type MenuAction = { title: string; titleColor?: string };

export type MenuProps = {
  actions: readonly MenuAction[];
  /** The edge of the parent at which it opens. */
  side: 'left' | 'right';
  /** Gets the title. `onClose` follows. */
  onChoose(title: string): void;
  /** Take the menu out of the tree then. */
  onClose(): void;
};

export type ContextMenu = {
  /** The system's own menu, which opens as soon as it is drawn, beside the parent that it fills. */
  Menu: ComponentType<MenuProps>;
  /** For the pressable that opens it on a long press: what else the system's users open a menu with. */
  getOpenerProps(open: () => void): object;
};
