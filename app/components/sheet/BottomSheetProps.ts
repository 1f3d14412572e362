import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SheetHandle } from './SheetHandle';

export type BackdropBehavior = 'collapse' | 'close' | 'none';

/** What stands around the children. */
export type SheetFrameProps = {
  children?: ReactNode;
  /** Draws the close row, with its cross at this side. */
  dismissPreset?: 'leftX' | 'rightX';
  renderHeaderContent?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /** The body scrolls when the system's font is enlarged. */
  fixFontScaling?: boolean;
};

/** Only a modal sheet hands the library's other props on. */
export type BottomSheetProps = SheetFrameProps &
  Omit<BottomSheetModalProps, 'children' | 'snapPoints' | 'animateOnMount'> & {
    forwardRef: Ref<SheetHandle>;
    isModal?: boolean;
    /** Lowest first: "50%", or a height in points. A modal sheet without any is as high as its content. */
    snapPoints?: (string | number)[];
    /** "collapse", the default, lowers the sheet to its first snap point and never closes it. */
    backdropBehavior?: BackdropBehavior;
    /** May be called twice for one closing of a modal sheet: as it begins, and when the sheet has gone. */
    onDismiss?(): void;
    /** Modal: called when the sheet has gone. */
    onClose?(): void;
    /** Modal: whether the back button and Escape close the sheet. */
    interceptHardwareBack?: boolean;
    /** Modal: replaces closing as what the back button and Escape do, such as going back a step. */
    onRequestClose?(): void;
    /** Modal: "waveOnly" draws a wave above the top edge. */
    wavePreset?: 'default' | 'waveOnly';
    /** Modal: no header and no body frame. With `enableDynamicSizing` the children then measure themselves. */
    rawContent?: boolean;
    /** Inline: the sheet rests as a dark strip with this caption. */
    waveText?: string;
  };
