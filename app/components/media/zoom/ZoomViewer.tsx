import { colors, Text, Touchable } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ModalView, type ModalViewProps } from '@/components/modal/ModalView';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { LightboxItem } from './ZoomPage';
import { ZoomPager } from './ZoomPager';

export type ZoomViewerProps = Pick<ModalViewProps, 'animation' | 'duration' | 'backdropColor'> & {
  isVisible: boolean;
  images: LightboxItem[];
  /** Each opening, like each new `initialIndex`, starts there. */
  initialIndex?: number;
  onChange?(page: number): void;
  /** With the page that was showing. */
  onClose(page: number): void;
  /** Off for pictures that the image service does not hold. */
  isResponsiveImage?: boolean;
  /** "2 / 5" by default. */
  formatCounter?(position: number, count: number): string;
  /** Takes the place of the bar with "Close" and the counter. */
  renderBar?(counter: string, close: () => void): ReactNode;
};

/** Photos and videos over the whole screen, to swipe, pinch and throw away. */
export function ZoomViewer({
  isVisible,
  images,
  initialIndex = 0,
  onChange,
  onClose,
  isResponsiveImage = true,
  formatCounter = (position, count) => `${position} / ${count}`,
  renderBar = (counter, close) => <ZoomBar counter={counter} onClose={close} />,
  backdropColor = colors['blackAlpha-full'],
  ...motion
}: ZoomViewerProps) {
  const [chosenPage, setChosenPage] = useState(initialIndex);
  const page = Math.max(0, Math.min(chosenPage, images.length - 1));

  // A viewer that is closing keeps its page.
  const wanted = isVisible ? initialIndex : undefined;
  const [opening, setOpening] = useState({ wanted, key: 0 });
  if (wanted !== opening.wanted) {
    setOpening({ wanted, key: isVisible ? opening.key + 1 : opening.key });
    if (isVisible) setChosenPage(initialIndex);
  }

  function turnTo(next: number) {
    setChosenPage(next);
    onChange?.(next);
  }
  const close = () => onClose(page);

  return (
    <ModalView
      {...motion}
      isVisible={isVisible}
      onRequestClose={close}
      // The pager draws the backdrop, which clears as a picture is dragged away.
      backdropColor={colors.transparent}
      accessibilityLabel="Photos"
    >
      <StatusBar hidden />
      <ZoomPager
        // A list that starts empty would never find its first page.
        key={`${opening.key}_${images.length > 0}`}
        items={images}
        page={page}
        isOpen={isVisible}
        isResponsiveImage={isResponsiveImage}
        backdropColor={backdropColor}
        onChange={turnTo}
        onDrop={close}
        bar={renderBar(formatCounter(page + 1, images.length), close)}
      />
    </ModalView>
  );
}

const BAR_HEIGHT = 56;

type ZoomBarProps = { counter: string; onClose(): void };

/** The whole bar closes the viewer, not only its cross. */
function ZoomBar({ counter, onClose }: ZoomBarProps) {
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.shade, { paddingTop: top }]}>
      <Touchable aria-label="Close" style={styles.row} onPress={onClose}>
        <LagunexSvg icon="Close" width={24} height={24} color={colors.white} />
      </Touchable>
      <View style={[styles.counter, { top }]}>
        <Text aria-live="polite" color="white" weight="semibold" style={styles.digits}>
          {counter}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A zoomed photo may be as white as the words.
  shade: { backgroundColor: `${colors['blackAlpha-full']}66` },
  row: { height: BAR_HEIGHT, justifyContent: 'center', paddingHorizontal: horizontalSpacing.midLarge },
  counter: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  digits: { fontVariant: ['tabular-nums'] },
});
