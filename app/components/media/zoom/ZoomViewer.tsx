import { colors } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StatusBar } from 'react-native';
import { ModalView, type ModalViewProps } from '@/components/modal/ModalView';
import { ZoomBar } from './ZoomBar';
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

  // One that is leaving keeps its page.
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
      // The pager has its own, which clears as a picture is dragged away.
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
