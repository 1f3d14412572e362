import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type ComponentProps, use } from 'react';
import { SheetStartContext } from './useSheetStep';

/** For a sheet that scrolls as a whole. */
export const SheetScroll = (props: ComponentProps<typeof BottomSheetScrollView>) => (
  <BottomSheetScrollView
    keyboardShouldPersistTaps="handled"
    {...props}
    ref={use(SheetStartContext)?.scroll}
  />
);
