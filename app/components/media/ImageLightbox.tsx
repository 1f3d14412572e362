import { IconButton, presets, Text } from 'korvane';
import { useState } from 'react';
import { Animated, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ModalView } from '@/components/modal/ModalView';
import { usePager } from '@/components/pager/usePager';
import { palette } from '@/components/theme/palette';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { type LightboxItem, LightboxPage } from './LightboxPage';
import { PageArrows } from './PageArrows';

export type ImageLightboxProps = {
  visible: boolean;
  setVisible(visible: boolean): void;
  images?: LightboxItem[] | null;
  initialIndex?: number;
  /** After `setVisible`, with the page that was showing. */
  onClose?(page: number): void;
  /** Off for pictures that the image service does not hold. */
  isResponsiveImage?: boolean;
};

/** Photos and videos over the whole screen, a page each. */
export function ImageLightbox({
  visible,
  setVisible,
  images,
  initialIndex = 0,
  onClose,
  isResponsiveImage = true,
}: ImageLightboxProps) {
  const { width } = useWindowDimensions();
  const items = images ?? [];
  const keepInside = (index: number) => Math.max(0, Math.min(index, items.length - 1));
  const [chosenPage, setChosenPage] = useState(initialIndex);
  const page = keepInside(chosenPage);

  // Each opening, like each new `initialIndex`, starts a fresh pager. One that is leaving keeps its page.
  const wanted = visible ? initialIndex : undefined;
  const [opening, setOpening] = useState({ wanted, key: 0 });
  if (wanted !== opening.wanted) {
    setOpening({ wanted, key: visible ? opening.key + 1 : opening.key });
    if (visible) setChosenPage(initialIndex);
  }

  function close() {
    setVisible(false);
    onClose?.(page);
  }

  return (
    <ModalView
      isVisible={visible}
      onRequestClose={close}
      animation="slideUp"
      duration={300}
      backdropColor={`${palette.black}DD`}
      accessibilityLabel="Photos"
    >
      <StatusBar hidden />
      <TopBar counter={`${page + 1} / ${items.length}`} onClose={close} />
      <Pages
        // A list that starts empty would never find its first page, and one that is resized loses its page.
        key={`${opening.key}_${items.length > 0}_${width}`}
        items={items}
        page={page}
        width={width}
        isOpen={visible}
        isResponsiveImage={isResponsiveImage}
        onChange={setChosenPage}
      />
    </ModalView>
  );
}

function TopBar({ counter, onClose }: { counter: string; onClose(): void }) {
  const top = Math.max(useSafeAreaInsets().top, verticalSpacing.midLarge);

  return (
    <View style={[styles.bar, { top }]}>
      <IconButton icon="x" accessibilityLabel="Close" variant="tertiary" onPress={onClose} />
      <View style={styles.counter}>
        <Text aria-live="polite" color="white" weight="semibold" style={styles.digits}>
          {counter}
        </Text>
      </View>
    </View>
  );
}

type PagesProps = {
  items: LightboxItem[];
  page: number;
  width: number;
  isOpen: boolean;
  isResponsiveImage: boolean;
  onChange(page: number): void;
};

function Pages({ items, page, width, isOpen, isResponsiveImage, onChange }: PagesProps) {
  const [firstPage] = useState(page);
  const { list, listProps } = usePager<LightboxItem>({
    interval: width,
    initialOffset: firstPage * width,
    onRest: (offset) => onChange(Math.round(offset / width)),
  });

  return (
    <>
      <Animated.FlatList
        {...listProps}
        ref={list}
        testID="lightbox-pages"
        tabIndex={-1}
        style={[styles.pages, { width }]}
        data={items}
        keyExtractor={({ url }, index) => `${url}_${index}`}
        renderItem={({ item, index }) => (
          <LightboxPage
            item={item}
            number={index + 1}
            width={width}
            isShowing={isOpen && index === page}
            isResponsiveImage={isResponsiveImage}
          />
        )}
        getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
        initialScrollIndex={firstPage}
        initialNumToRender={2}
        maxToRenderPerBatch={2}
        windowSize={2}
        scrollEventThrottle={16}
      />
      <PageArrows list={list} pageWidth={width} page={page} count={items.length} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: horizontalSpacing.midLarge,
    right: horizontalSpacing.midLarge,
    zIndex: 1,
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
    backgroundColor: palette.mineShaft,
  },
  digits: { fontVariant: ['tabular-nums'] },
  pages: { flex: 1 },
});
