/*
 * Shows a listing's photo at the width given, under a spinner that goes when loading ends or after
 * three seconds. An address that `isValidImageUri` refuses is treated like none, and brings no
 * spinner.
 */
import { colors } from 'korvane';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { isValidImageUri } from '@/components';
import type { ListingType } from '@/core/enums/listing';
import { ListingPhoto } from './ListingPhoto';

/** An image view does not always say that it has finished. */
const PATIENCE_MS = 3000;

type Props = { url?: string | null; width: number; listingType?: ListingType; context: string };

export function MapCardPhoto({ url, width, listingType, context }: Props) {
  const validUrl = isValidImageUri(url, context) ? url : undefined;
  // Keeps the address rather than a flag, so a changed address counts as unsettled from its first
  // render.
  const [settledUrl, setSettledUrl] = useState<string>();

  useEffect(() => {
    const timer = setTimeout(() => setSettledUrl(validUrl), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [validUrl]);

  return (
    <>
      {validUrl && validUrl !== settledUrl && (
        <ActivityIndicator
          testID="photo-spinner"
          aria-hidden
          color={colors['accent-500']}
          style={StyleSheet.absoluteFill}
        />
      )}
      <ListingPhoto
        url={validUrl}
        width={width}
        listingType={listingType}
        onLoadEnd={() => setSettledUrl(validUrl)}
      />
    </>
  );
}
