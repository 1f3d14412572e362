import type { RefObject } from 'react';
import type { View, ViewProps } from 'react-native';

/** Looks after the focus within a sheet, and returns the props that the sheet's view needs for that. */
export type UseDialogFocus = (
  dialog: RefObject<View | null>,
  state: { isOpen: boolean; isHidden: boolean; isCovered: boolean; onEscape?(): void },
) => Pick<ViewProps, 'tabIndex' | 'aria-hidden' | 'onFocus' | 'onBlur'>;
