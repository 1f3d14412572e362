import { LagunexSvg, moderateScale } from '@/components';
import { PartnershipImage } from './PartnershipImage';

const rounded = { borderRadius: moderateScale(40) };

type Props = {
  iconUrl?: string | null;
  /** The width of a vector drawing. A category's icon that is a photo is drawn a fifth wider. */
  size?: number;
  isCategoryIcon?: boolean;
  /** The width of a photo that is no category's icon. */
  incomingImageWidth?: number;
  incomingAspectRatio?: number;
};

/** A partner's picture, whether it was delivered as a vector drawing or as a photo. */
export function PartnershipIcon({
  iconUrl,
  size,
  isCategoryIcon = false,
  incomingImageWidth,
  incomingAspectRatio,
}: Props) {
  if (iconUrl?.endsWith('.svg')) {
    return <LagunexSvg url={iconUrl} width={size} height={size} calculateAspectRatio />;
  }
  if (isCategoryIcon) {
    return (
      <PartnershipImage
        url={iconUrl}
        incomingWidth={size && size * 1.2}
        incomingAspectRatio={1}
        incomingStyle={rounded}
        skipAspectRatioCalculation
      />
    );
  }
  return (
    <PartnershipImage
      url={iconUrl}
      incomingWidth={incomingImageWidth}
      incomingAspectRatio={incomingAspectRatio}
    />
  );
}
