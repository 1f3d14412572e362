import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import type { LagunexSvgProps } from '@/components/icon/LagunexSvg';
import type { BackdropBehavior } from '@/components/sheet/BottomSheetProps';
import type { SheetHandle } from '@/components/sheet/SheetHandle';

/** What stands around the children. */
export type CustomSheetBodyProps = {
  children?: ReactNode;
  /** The body scrolls. Not for children that hold a list. */
  useScrollView?: boolean;
  /** Draws a close button above the children. */
  canClose?: boolean;
  closeIcon?: LagunexSvgProps['icon'];
  /** Leaves out the room above and below the close button's place. */
  hideSpacing?: boolean;
  /** Gives the whole body the side margins of a screen. */
  addHorizontalSpacing?: boolean;
  /** The safe-area edges that the body keeps clear; by default the bottom one. */
  overrideEdges?: readonly Edge[] | null;
  overrideBounces?: boolean;
  /** A body that does not scroll may then outgrow the screen. */
  ignoreMaxHeight?: boolean;
  /** Before scaling; 14 by default. When given, it clips the whole modal sheet. */
  borderRadius?: number;
};

/** The library's other props are handed on, and replace the component's own settings. */
export type CustomSheetProps = CustomSheetBodyProps &
  Omit<BottomSheetModalProps, 'children' | 'snapPoints' | 'animateOnMount' | 'backgroundStyle'> & {
    sheetRef: Ref<SheetHandle>;
    isModal?: boolean;
    /** Lowest first: "75%", or a height in points. */
    snapPoints?: (string | number)[];
    /** As high as its content; so is a sheet without snap points. */
    enableDynamicResize?: boolean;
    /**
     * A bare view in place of the body. In a sheet as high as its content, the children then measure themselves
     * by being a `BottomSheetView`, or one of the library's scroll views or lists.
     */
    customContent?: boolean;
    customStyle?: StyleProp<ViewStyle>;
    backgroundStyle?: StyleProp<ViewStyle>;
    /** Wins over a colour in `backgroundStyle`. */
    sheetBackgroundColor?: string;
    /** Modal: a wave in place of the grip. */
    wavySheet?: boolean;
    /** Modal: "close" by default. */
    backdropBehavior?: BackdropBehavior;
    /** Modal: takes the back button and Escape, for a sheet with steps of its own. */
    onRequestClose?(): void;
  };
