/*
 * Lays out one step: a round button at the top left, a scrolling body with heading and content,
 * and a footer. The footer stands outside the scrolling part, so its buttons stay in reach however
 * long the content is. While loading, a full-screen loader replaces all of this.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, LagunexSvg, useAppNavigation } from '@/components';
import { KeyboardAvoider } from '@/components/frames/KeyboardAvoider';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { FullScreenLoader } from '@/components/loader/FullScreenLoader';
import { HostCancelFooter, type HostCancelFooterProps } from './HostCancelFooter';

type Props = {
  title: string;
  graphic?: ReactNode;
  content?: ReactNode;
  footerProps: HostCancelFooterProps;
  /**
   * Chooses the icon and the accessible label, Close or Back, and not what a press does. A step
   * with 'close' therefore has to pass its own handler if it should do more than go back.
   */
  leftButtonType: 'close' | 'left';
  /** Without it, the button goes back in the app. */
  onLeftPress?: () => void;
  /** Nothing else is there meanwhile, so nothing can be pressed. */
  loading?: boolean;
  /** Of the heading. */
  overrideStyle?: StyleProp<ViewStyle>;
};

/** One step in which a host declines or cancels. */
export function HostCancelLayout(props: Props) {
  const { title, graphic, content, footerProps, leftButtonType, onLeftPress, loading, overrideStyle } = props;
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // Stands below the hooks, because React needs them called in the same order whether or not the
  // step is loading.
  if (loading) return <FullScreenLoader />;

  // A heading with its own style also loses the centred title, so a caller who passes one sets the
  // alignment too.
  return (
    <KeyboardAvoider enabled style={[styles.step, { paddingBottom: bottom }]}>
      <Touchable
        aria-label={leftButtonType === 'close' ? 'Close' : 'Back'}
        onPress={onLeftPress ?? (() => navigation.goBack())}
        style={styles.left}
      >
        <View style={styles.disc}>
          <LagunexSvg icon={leftButtonType === 'close' ? 'Close' : 'Back'} width={15} height={15} />
        </View>
      </Touchable>
      <ScrollBody
        showsVerticalScrollIndicator={false}
        style={styles.step}
        contentContainerStyle={styles.body}
      >
        <View style={[styles.heading, overrideStyle]}>
          {graphic}
          <Text role="heading" preset="title-3" weight="bold" style={!overrideStyle && styles.title}>
            {title}
          </Text>
        </View>
        {content}
      </ScrollBody>
      <HostCancelFooter {...footerProps} />
    </KeyboardAvoider>
  );
}

/**
 * The visible circle is smaller than the area that takes the press. The left margin is cut by half
 * the difference, so that the circle and not its invisible rim lines up with the content. If
 * MIN_TARGET were 44, the margin would shrink by (44 - 30) / 2 = 7.
 */
const DISC = 30;

const styles = StyleSheet.create({
  step: { flex: 1 },
  left: {
    alignItems: 'center',
    justifyContent: 'center',
    width: MIN_TARGET,
    height: MIN_TARGET,
    marginTop: presets[2],
    marginLeft: horizontalSpacing.midLarge - (MIN_TARGET - DISC) / 2,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    borderWidth: 2,
    borderColor: colors['border-primary'],
  },
  body: {
    gap: presets[4],
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  heading: { alignItems: 'center', gap: presets[3] },
  title: { textAlign: 'center' },
});
