import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, type Ref, use, useEffect } from 'react';
import {
  type ColorValue,
  type ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { frameHeights } from '@/components/frames/frameHeights';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { type BarStyle, ScreenStatusBar } from '@/components/frames/ScreenStatusBar';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useEnclosingSheet } from '@/components/frames/useEnclosingSheet';
import { ProgressIndicator } from '@/components/indicators/ProgressIndicator';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { Header, type HeaderPreset, type HeaderProps } from './Header';
import { isNonScrolling, offsets, presets, type ScreenPreset } from './screenPresets';

type PassedToHeader = 'headerText' | 'subheaderText' | 'rightText' | 'titleStyle' | 'customRightComponent';

export type ScreenProps = Pick<HeaderProps, PassedToHeader> & {
  children?: ReactNode;
  /** False blocks every way of leaving the screen. */
  canGoBack?: boolean;
  preset?: ScreenPreset;
  /** No side margins, but for the header's. */
  fullWidth?: boolean;
  /** The body does not keep clear of the safe area. */
  unsafe?: boolean;
  hideHeader?: boolean;
  headerPreset?: HeaderPreset;
  headerLeftType?: 'back' | 'close' | 'none';
  headerLeftPress?(): void;
  headerRightPress?(): void;
  /** Steps done, of `progressTotal`. They show when both are above 0. */
  progress?: number;
  progressTotal?: number;
  statusBar?: BarStyle;
  /** For the content. */
  style?: StyleProp<ViewStyle>;
  /** For the whole frame. */
  statusStyle?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
  /** A scrolling body ends above the keyboard. A fixed one never moves for it. */
  avoidKeyboard?: boolean;
  keyboardOffset?: keyof typeof offsets;
  testID?: string;
  forwardRef?: Ref<ScrollView>;
  bounces?: boolean;
  refreshControl?: ScrollViewProps['refreshControl'];
};

/** The frame of the older screens. A new screen stands in `ScreenLayout`. */
export function Screen({
  children,
  canGoBack = true,
  preset,
  fullWidth = false,
  unsafe = false,
  hideHeader = false,
  headerPreset = 'default',
  headerLeftType = 'back',
  headerLeftPress,
  headerRightPress,
  progress = 0,
  progressTotal = 0,
  statusBar = 'light-content',
  style,
  statusStyle,
  backgroundColor,
  avoidKeyboard = true,
  keyboardOffset = 'none',
  testID,
  forwardRef,
  bounces = true,
  refreshControl,
  ...header
}: ScreenProps) {
  useLeavingGuard(!canGoBack);
  const insets = useSafeAreaInsets();
  const { isInSheet } = useEnclosingSheet();

  const isFixed = isNonScrolling(preset);
  const form = isFixed ? presets.fixed : presets.scroll;
  // Neither in a sheet nor under the connection banner.
  const isUnderStatusBar = !isInSheet && insets.top > 0;
  const bodyInsets = hideHeader && !unsafe && { paddingTop: insets.top, paddingBottom: insets.bottom };
  const background = !!backgroundColor && { backgroundColor };

  return (
    <KeyboardAvoider
      testID={testID}
      enabled={avoidKeyboard && !isFixed && !isInSheet}
      offset={offsets[keyboardOffset]}
      style={[
        fullWidth ? presets.fullWidth : presets.notFullWidth,
        form.outer,
        isUnderStatusBar && !(isFixed && hideHeader) && form.statusBar,
        background,
        statusStyle,
      ]}
    >
      {!isInSheet && <ScreenStatusBar barStyle={statusBar} />}
      {/* Android no longer paints the bar, and light icons would be lost on a white screen. */}
      {isUnderStatusBar && statusBar === 'light-content' && (
        <View style={[styles.acrossTop, styles.statusBar, { height: insets.top }]} />
      )}
      {hideHeader ? (
        <View style={styles.noHeader} />
      ) : (
        <Header
          {...header}
          preset={headerPreset}
          leftIcon={headerLeftType !== 'none'}
          back={headerLeftType === 'back'}
          onLeftPress={headerLeftPress}
          onRightPress={headerRightPress}
          style={{
            marginTop: progress > 0 ? verticalSpacing.small : 0,
            paddingHorizontal: fullWidth ? horizontalSpacing.medium : 0,
          }}
        />
      )}
      {progress > 0 && progressTotal > 0 && (
        <View style={[styles.acrossTop, { paddingTop: insets.top || verticalSpacing.small }]}>
          <ProgressIndicator progress={progress} total={progressTotal} />
        </View>
      )}
      {isFixed ? (
        <View style={[bodyInsets, form.inner, style]}>{children}</View>
      ) : (
        <ScrollBody
          ref={forwardRef}
          keyboardShouldPersistTaps="never"
          keyboardDismissMode="interactive"
          showsVerticalScrollIndicator={false}
          showsHorizontalScrollIndicator={false}
          bounces={bounces}
          refreshControl={refreshControl}
          style={[frameHeights.fill, background]}
          contentContainerStyle={[
            bodyInsets || styles.underHeader,
            form.inner,
            style,
            headerPreset !== 'default' && styles.underLargeHeader,
          ]}
        >
          {children}
        </ScrollBody>
      )}
    </KeyboardAvoider>
  );
}

/** Silently refuses whatever would remove the screen. */
function useLeavingGuard(isOn: boolean) {
  // There is none in a sheet, which is drawn outside its screen.
  const navigation = use(NavigationContext);

  useEffect(() => {
    if (isOn) return navigation?.addListener('beforeRemove', (event) => event.preventDefault());
  }, [isOn, navigation]);
}

const styles = StyleSheet.create({
  // Above the header's bar, which would hide the steps.
  acrossTop: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 11,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  statusBar: { backgroundColor: 'black' },
  noHeader: { height: verticalSpacing.medium },
  underHeader: { paddingTop: verticalSpacing.medium },
  underLargeHeader: { paddingTop: 0, paddingBottom: 0 },
});
