/*
 * Lists Instagram photos one below the other, starting at the one that was pressed, and opens them
 * in a lightbox. The route's parameters supply everything, as nothing is fetched here. Fixed row
 * heights let the list jump to any position, both at the start and when the lightbox closes and
 * hands back its page.
 */
import { Image } from 'expo-image';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { horizontalSpacing, ImageLightbox, ScreenLayout, scale } from '@/components';
import { underBottomBar } from '@/components/frames/header-scaffold/underBottomBar';
import type { ScreenProps } from '@/core/navigation/routes';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';
import { getInstagramTitle } from './getInstagramTitle';

type InstagramImage = { id: string | number; url: string };

/**
 * Adds the route to the app's table of routes, which types navigate() and the screen's props. The
 * parameters may be missing altogether, so the screen has to cope with none.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ListingInstagramPhotosListScreen:
      | {
          listing?: Pick<ListingRecord, 'user' | 'listingType'>;
          instagramImages?: InstagramImage[];
          index?: number;
        }
      | undefined;
  }
}

const HEIGHT = scale(275);
const GAP = presets[3];
/**
 * The height of a whole row. getItemLayout relies on it to reach rows that aren't drawn yet: with
 * a pitch of 290, photo 2 starts at 580.
 */
const PITCH = HEIGHT + GAP;

/** The host's own feed, as pictures alone. */
export function ListingInstagramPhotosListScreen({ route }: ScreenProps<'ListingInstagramPhotosListScreen'>) {
  // Without parameters the list is empty and the index 0. Since 0 < 0 is false, no initial index
  // is passed then, and an index past the end is dropped in the same way.
  const { listing, instagramImages = [], index = 0 } = route.params ?? {};
  const width = useWindowDimensions().width - 2 * horizontalSpacing.midLarge;
  const list = useRef<FlatList<InstagramImage>>(null);
  // The page is kept when the lightbox is hidden, because setVisible changes the flag alone.
  const [lightbox, setLightbox] = useState({ isVisible: false, page: 0 });

  return (
    <ScreenLayout headerPreset="largeBold" preset="fixed" safeAreaProps={underBottomBar}>
      <Text role="heading" preset="title-4" style={styles.title}>
        {getInstagramTitle(listing)}
      </Text>
      <FlatList
        ref={list}
        data={instagramImages}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_, position) => ({ index: position, length: PITCH, offset: PITCH * position })}
        initialScrollIndex={index < instagramImages.length ? index : undefined}
        renderItem={({ item, index: position }) => (
          <Touchable
            aria-label={`Photo ${position + 1}`}
            style={[styles.photo, { width }]}
            onPress={() => setLightbox({ isVisible: true, page: position })}
          >
            <Image source={item.url} style={StyleSheet.absoluteFill} />
          </Touchable>
        )}
      />
      <ImageLightbox
        visible={lightbox.isVisible}
        setVisible={(isVisible) => setLightbox({ ...lightbox, isVisible })}
        images={instagramImages}
        initialIndex={lightbox.page}
        isResponsiveImage={false}
        onClose={(page) => list.current?.scrollToIndex({ index: page, animated: false })}
      />
    </ScreenLayout>
  );
}

/**
 * The gap is a margin of the photo rather than a separator, so the last row has it too and each
 * row measures exactly HEIGHT + GAP, as getItemLayout claims.
 */
const styles = StyleSheet.create({
  title: { textAlign: 'center', marginHorizontal: horizontalSpacing.midLarge, marginBottom: presets[3] },
  photo: {
    height: HEIGHT,
    marginBottom: GAP,
    alignSelf: 'center',
    borderRadius: radius.md,
    overflow: 'hidden',
    backgroundColor: colors['accent-100'],
  },
});
