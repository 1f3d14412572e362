import { Image, StyleSheet } from 'react-native';
import { poolDefaultImage } from '@/components/image/poolDefaultImage';
import { ResponsiveImageV2 } from '@/components/image/ResponsiveImageV2';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { moderateScale } from '@/components/theme/scaling';
import { isSmallScreen } from '@/components/utils/device/screenSizes';

type Props = { url: string | null | undefined; isLoading: boolean };

/** The picture that guests will see above the title. */
export function CoverPhoto({ url, isLoading }: Props) {
  if (url) return <ResponsiveImageV2 source={url} containerStyle={styles.photo} />;
  if (isLoading) return <SkeletonLoader style={styles.photo} />;
  return <Image source={poolDefaultImage} style={styles.photo} />;
}

// On a small phone, the title has to be in sight beneath it.
const HEIGHT = isSmallScreen() ? 120 : 246;

const styles = StyleSheet.create({
  photo: { width: '100%', height: HEIGHT, borderRadius: moderateScale(14) },
});
