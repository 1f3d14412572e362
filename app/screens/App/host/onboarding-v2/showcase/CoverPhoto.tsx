import { Image, StyleSheet } from 'react-native';
import { poolDefaultImage } from '@/components/image/poolDefaultImage';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { useIsSmallScreen } from '@/components/utils/device/useIsSmallScreen';

type Props = { url: string | null | undefined; isLoading: boolean };

/** The picture that guests will see above the title. */
export function CoverPhoto({ url, isLoading }: Props) {
  // On a small phone, the title has to be in sight beneath it.
  const look = [styles.photo, { height: useIsSmallScreen() ? 120 : 246 }];
  if (url) return <ResponsiveImageV2 source={url} containerStyle={look} />;
  if (isLoading) return <SkeletonLoader style={look} />;
  return <Image source={poolDefaultImage} style={look} />;
}

const styles = StyleSheet.create({
  photo: { width: '100%', borderRadius: moderateScale(14) },
});
