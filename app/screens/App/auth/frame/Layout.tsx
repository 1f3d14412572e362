import { colors, presets } from 'korvane';
import { type ReactNode, type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import Duck from '@/assets/duck.svg';
import { horizontalSpacing, type ScreenScrollHandle, ScreenStatusBar, verticalSpacing } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { outOfReach } from '@/components/frames/outOfReach';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { Loader } from '@/components/loader/overlay/Loader';
import { AuthenticationHeader, type AuthenticationHeaderProps } from './AuthenticationHeader';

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
  /** The step then keeps clear of the top safe area itself, for instance by an `AuthenticationHeader`. */
  hideAuthHeader?: boolean;
  /** Shows far more of what follows the focused field. */
  enhancedKeyboard?: boolean;
  /**
   * When off, no extra room is made below the focused field. A step that is too tall can still be dragged.
   */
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

const WATER_HEIGHT = 84;
const DUCK_SIZE = 84;
const ROOM_NEEDED = 170;

const FAR_WAVE = 'M0 16C35 2 65 2 100 12s65 14 100 4 62-16 100-8 60 12 90 4v72H0z';
const NEAR_WAVE = 'M0 40c30 10 62 12 98 2s64-12 100-4 62 12 98 4 62-10 94-4v46H0z';

type PoolsideProps = {
  /** How far the water runs on beyond its room, to the screen's edges. */
  reach: { sides: number; bottom: number };
};

/** Fills the room that a short step leaves over, and goes when the keyboard takes that room. */
function Poolside({ reach }: PoolsideProps) {
  const [hasRoom, setHasRoom] = useState(false);

  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent }) => setHasRoom(nativeEvent.layout.height >= ROOM_NEEDED)}
      style={styles.room}
    >
      {hasRoom && (
        <View style={[styles.water, { left: -reach.sides, right: -reach.sides, bottom: -reach.bottom }]}>
          <Svg width="100%" height="100%" viewBox="0 0 390 84" preserveAspectRatio="none">
            <Path d={FAR_WAVE} fill={colors['accent-100']} />
            <Path d={NEAR_WAVE} fill={colors['accent-200']} opacity={0.6} />
          </Svg>
          <View style={styles.duck}>
            <Duck width={DUCK_SIZE} height={DUCK_SIZE} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  fill: { flex: 1 },
  growing: { flexGrow: 1 },
  content: { gap: presets[3], padding: MARGIN },
  room: { flexGrow: 1, marginTop: -presets[3], pointerEvents: 'none' },
  water: { position: 'absolute', height: WATER_HEIGHT },
  duck: { position: 'absolute', right: presets[6], bottom: WATER_HEIGHT - 40 },
});
