/*
 * Gives `ZoomViewer` the look of a dark veil with a close button and a counter on top. Visibility
 * belongs to the parent: closing asks for it through `setVisible` and then reports the page
 * through `onClose`. The bar gets both its words and its way out from the viewer, so a press on
 * its button passes through the viewer before it reaches `close`.
 */
import { colors, IconButton, presets, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import type { LightboxItem } from './zoom/ZoomPage';
import { ZoomViewer, type ZoomViewerProps } from './zoom/ZoomViewer';

export type ImageLightboxProps = Pick<ZoomViewerProps, 'formatCounter'> & {
  visible: boolean;
  setVisible(visible: boolean): void;
  /**
   * Null and undefined both become an empty list, so a parent may pass data that hasn't arrived
   * yet.
   */
  images?: LightboxItem[] | null;
  initialIndex?: number;
  /** After `setVisible`, with the page that was showing. */
  onClose?(page: number): void;
  /** Off for pictures that the image service does not hold. */
  isResponsiveImage?: boolean;
};

/** The zoom viewer as a veil that slides over the app. */
export function ImageLightbox({ visible, setVisible, images, onClose, ...rest }: ImageLightboxProps) {
  function close(page: number) {
    setVisible(false);
    onClose?.(page);
  }

  // The spread stands first, so that nothing in `rest` can replace the props that are set after
  // it.
  return (
    <ZoomViewer
      {...rest}
      isVisible={visible}
      images={images ?? []}
      onClose={close}
      renderBar={(counter, leave) => <TopBar counter={counter} onClose={leave} />}
      animation="slideUp"
      duration={300}
      backdropColor={`${colors['blackAlpha-full']}DD`}
    />
  );
}

function TopBar({ counter, onClose }: { counter: string; onClose(): void }) {
  // This takes the larger of the two, not their sum: if the spacing were 24, an inset of 47 would
  // give 47, and no inset would give 24.
  const marginTop = Math.max(useSafeAreaInsets().top, verticalSpacing.midLarge);

  return (
    <View style={[styles.bar, { marginTop }]}>
      <IconButton icon="x" accessibilityLabel="Close" variant="tertiary" onPress={onClose} />
      <View style={styles.counter}>
        <Text aria-live="polite" color="white" weight="semibold" style={styles.digits}>
          {counter}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    marginHorizontal: horizontalSpacing.midLarge,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  counter: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: presets[3],
    borderRadius: 8,
    backgroundColor: colors['neutralLight-950'],
  },
  digits: { fontVariant: ['tabular-nums'] },
});
