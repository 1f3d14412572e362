/*
 * Frames the passes with a heading, for the real cards as well as for what stands in for them
 * while they load or fail.
 */
import { presets, radius, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { horizontalSpacing, LagunexSvg, moderateScale, SkeletonLoader } from '@/components';

type Props = Pick<ViewProps, 'onLayout'> & {
  /**
   * Left out, the content decides the height. A number holds the section at that height.
   */
  height?: number;
  /** False while the guest may turn out to have no passes: the heading is a skeleton then. */
  isNamed?: boolean;
  children: ReactNode;
};

/**
 * `onLayout` sits on the outermost view, so the measured height includes the heading and can be
 * handed back as `height` unchanged.
 */
export const PassesSection = ({ height, isNamed = true, onLayout, children }: Props) => (
  <View onLayout={onLayout} style={[styles.section, { height }]}>
    <View style={styles.heading}>
      {isNamed ? (
        <>
          <Text role="heading" preset="title-4" weight="bold">
            Passes
          </Text>
          <LagunexSvg icon="PassesColored" width={ICON} height={ICON} />
        </>
      ) : (
        <SkeletonLoader width={140} height={18} style={styles.unnamed} />
      )}
    </View>
    {children}
  </View>
);

/**
 * Also the heading's least height, which the lower skeleton line alone might not fill.
 */
const ICON = moderateScale(24);

const styles = StyleSheet.create({
  section: { gap: presets[2] },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[1],
    minHeight: ICON,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  unnamed: { borderRadius: radius.full },
});
