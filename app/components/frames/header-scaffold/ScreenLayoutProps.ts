import type { ColorToken, FontWeight, TextColor, TextPreset } from 'korvane';
import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { Edge } from 'react-native-safe-area-context';
import type { BarStyle } from '@/components/frames/ScreenStatusBar';
import type { KeyboardAwareScrollViewProps, ScreenScrollHandle } from '@/components/frames/ScrollBody';
import type { IconName } from '@/components/icon/findDrawing';
import type { LoaderType } from '@/components/loader/LoaderType';

/** A glyph, nothing, or any other text as a caption. */
type NavItemType = 'left' | 'close' | 'none' | (string & {});

/** Bare words, a filled pill or a pale one. */
export type CaptionPreset = 'default' | 'primary' | 'secondary';

export type ScaffoldHeaderProps = {
  /** "largeBold" sets the title under the navigation row, where it scrolls away with the body. */
  headerPreset?: 'default' | 'largeBold';
  title?: string | null;
  subtitle?: ReactNode;

  /** Bold form: a small line above the title. */
  breadcrumbTitle?: string;
  /** Bold form: drawn after the title. */
  icon?: IconName;
  /** Bold form; "title-2" by default. */
  titlePresetOverride?: TextPreset;
  /** Bold form: "down" draws `right` beside the title, and no left caption. */
  rightButtonPositionOnBold?: 'up' | 'down';

  /** These four are for the title in the navigation row. */
  defaultNavTitlePreset?: TextPreset;
  defaultNavTitleStyle?: StyleProp<TextStyle>;
  titleWeightOverride?: FontWeight;
  titleColorOverride?: TextColor;

  /** "left" by default. */
  leftType?: NavItemType;
  leftPreset?: CaptionPreset;
  /** Takes the place of going back, or of leaving the onboarding. */
  onLeftPress?(): void;
  /** Runs before the left action, whichever that is. */
  additionalOnLeftPress?(): void;
  /** Glyphs stand on a disc, unless this is false. */
  buttonContained?: boolean;
  leftContainedButtonStyle?: StyleProp<ViewStyle>;
  leftContainedIconSize?: number;

  /** An element that takes its own presses, or the caption where `rightType` gives none. */
  right?: ReactNode;
  rightType?: NavItemType;
  rightPreset?: CaptionPreset;
  onRightPress?(): void;

  showDivider?: boolean;
  navHeaderStyle?: StyleProp<ViewStyle>;
  headerRowStyle?: StyleProp<ViewStyle>;

  /** Shows a loader, and holds the right action back meanwhile. */
  loading?: boolean;
};

export type FrameInsetProps = {
  /** A body that is itself a list wants "fixed". */
  preset?: 'scroll' | 'fixed';
  /** By default all edges, though a scrolling body runs on under the bottom one. None in a sheet. */
  safeAreaProps?: { edges?: readonly Edge[] };
  /** Stays under the body, clear of the bottom safe area whatever the edges, and rises with the keyboard. */
  footer?: ReactNode;
  /** No breathing room after the end of a scrolling body. */
  ignorePaddingBottom?: boolean;
  /** Keeps clear of the bottom safe area by plain padding, whatever the edges. */
  paddingBottomInstead?: boolean;
};

export type ScreenLayoutProps = ScaffoldHeaderProps &
  FrameInsetProps & {
    children?: ReactNode;
    hideHeader?: boolean;
    addHorizontalSpacing?: boolean;
    scrollViewRef?: Ref<ScreenScrollHandle>;
    keyboardAwareScrollViewProps?: KeyboardAwareScrollViewProps;
    keyboardAvoidingEnabled?: boolean;

    overrideStyle?: StyleProp<ViewStyle>;
    /** A colour, or a token's name. */
    backgroundColor?: ColorToken | (string & {});
    /** By default, the one that shows on `backgroundColor`. */
    barStyle?: BarStyle;
    /** For the strip along the bottom edge, to give it the footer's colour. */
    androidBottomSpacerStyle?: StyleProp<ViewStyle>;

    /**
     * `LoadingNoContent` unmounts the body. By default it waits for the first load and then stays mounted,
     * so that a form keeps what was typed while it saves.
     */
    loaderType?: LoaderType;
    /** A mounted body shows through a veil. */
    loadingTransparent?: boolean;
    /** While set, `errorComponent` takes the place of the body, the footer and the loader. */
    error?: unknown;
    errorComponent?: ReactNode;
    testID?: string;
  };
