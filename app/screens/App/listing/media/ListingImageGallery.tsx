import type { SharedValue } from 'react-native-reanimated';

type Props = { imageHeight: number; scrollY: SharedValue<number> };

export function ListingImageGallery(_props: Props) {
  return null;
}
