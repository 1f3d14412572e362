import { colors, presets } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, type ScreenScrollHandle, ScreenStatusBar, verticalSpacing } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { outOfReach } from '@/components/frames/outOfReach';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { Loader } from '@/components/loader/overlay/Loader';
import { AuthenticationHeader, type AuthenticationHeaderProps } from './AuthenticationHeader';
import { Poolside } from './Poolside';

const MARGIN = horizontalSpacing.midLarge;

/** How much shows between the focused field and the keyboard. */
const CLEARANCE = {
  plain: { extraHeight: verticalSpacing.massive },
  enhanced: { extraHeight: 275, extraScrollHeight: verticalSpacing.large },
};

type LayoutProps = {
  children?: ReactNode;
  /** Hides the step under a white loader. */
  loading?: boolean;
  authSheetHeaderProps?: AuthenticationHeaderProps;
  /** The top safe area is then the step's to keep clear of, as an `AuthenticationHeader` above does. */
  hideAuthHeader?: boolean;
  /** Shows far more of what follows the focused field. */
  enhancedKeyboard?: boolean;
  /** Off, a step stays where it is. One that is taller than its room can still be dragged to its end. */
  scrollEnabled?: boolean;
  enableAutomaticScroll?: boolean;
  scrollRef?: Ref<ScreenScrollHandle>;
};

/** The frame of every sign-in step. It gives the side margins and the gap between its children. */
export function Layout({
  children,
  loading = false,
  authSheetHeaderProps,
  hideAuthHeader = false,
  enhancedKeyboard = false,
  scrollEnabled = true,
  enableAutomaticScroll = true,
  scrollRef,
}: LayoutProps) {
  const insets = useSafeAreaInsets();

  return (
    <View style={[styles.frame, !hideAuthHeader && { paddingTop: insets.top }]}>
      <ScreenStatusBar barStyle="dark-content" />
      <KeyboardAvoider enabled {...outOfReach(loading)} style={styles.fill}>
        <ScrollBody
          handleRef={scrollRef}
          bounces={false}
          enableAutomaticScroll={enableAutomaticScroll}
          {...(scrollEnabled && CLEARANCE[enhancedKeyboard ? 'enhanced' : 'plain'])}
          contentContainerStyle={[styles.growing, { paddingBottom: insets.bottom }]}
        >
          {!hideAuthHeader && (
            <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
              <AuthenticationHeader {...authSheetHeaderProps} />
            </SafeAreaInsetsContext>
          )}
          <View style={[styles.growing, styles.content]}>
            {children}
            {!hideAuthHeader && <Poolside reach={{ sides: MARGIN, bottom: MARGIN + insets.bottom }} />}
          </View>
        </ScrollBody>
      </KeyboardAvoider>
      {loading && <Loader loading />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  fill: { flex: 1 },
  growing: { flexGrow: 1 },
  content: { gap: presets[3], padding: MARGIN },
});
