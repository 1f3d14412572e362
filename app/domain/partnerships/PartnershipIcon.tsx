import { LagunexSvg, moderateScale } from '@/components';
import { PartnershipImage } from './PartnershipImage';

const rounded = { borderRadius: moderateScale(40) };

type Props = {
  iconUrl?: string | null;
  /** The width of a vector drawing. A category's picture is a fifth wider. */
  size?: number;
  isCategoryIcon?: boolean;
  /** For a picture that is neither. */
  incomingImageWidth?: number;
  incomingAspectRatio?: number;
};

/** Any picture of a partner's, whichever format they delivered it in. */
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
