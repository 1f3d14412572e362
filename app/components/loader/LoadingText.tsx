import { Text, type TextPreset, type TextProps } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';
import { SkeletonLoader } from './SkeletonLoader';

const SKELETON_HEIGHTS: Record<TextPreset, number> = {
  'title-1': 32,
  'title-2': 28,
  'title-3': 22,
  'title-4': 20,
  headline: 18,
  body: 16,
  subheadline: 14,
  caption: 12,
  'subheadline-small': 11,
};

type LoadingTextProps = TextProps & {
  loading?: boolean;
  /** Without it the skeleton is as wide as the text, so an empty text shows none. */
  loaderWidth?: number;
};

/** A korvane text that keeps its place under a skeleton, so nothing moves when it arrives. */
export function LoadingText({ loading = false, loaderWidth, style, ...text }: LoadingTextProps) {
  const width = loaderWidth === undefined ? undefined : moderateScale(loaderWidth);
  const height = moderateScale(SKELETON_HEIGHTS[text.preset ?? 'body']);

  return (
    // A browser gives an empty text no line, and the skeleton would lie over what follows.
    <View style={[styles.frame, { width }, loading && { minHeight: height }]}>
      <Text {...text} {...(loading && OUT_OF_REACH)} style={[style, loading && styles.hidden]} />
      <SkeletonLoader visible={loading} width={width ?? '100%'} height={height} style={styles.skeleton} />
    </View>
  );
}

const OUT_OF_REACH: TextProps = { 'aria-hidden': true, role: 'none', onPress: undefined };

const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', maxWidth: '100%' },
  hidden: { opacity: 0 },
  skeleton: { position: 'absolute', top: 0, left: 0, borderRadius: 8 },
});
