import { colors } from 'korvane';
import { LagunexSvg, moderateScale } from '@/components';
import { PartnershipIcon } from '@/domain/partnerships/PartnershipIcon';
import { AllSpacesIcon } from './AllSpacesIcon';

const SIZE = moderateScale(29);

type Props = {
  icon?: string | null;
  /** A partner's own picture. */
  iconUrl?: string | null;
  isAllSpaces: boolean;
  selected: boolean;
};

export function SpaceTypeIcon({ icon, iconUrl, isAllSpaces, selected }: Props) {
  if (iconUrl) return <PartnershipIcon iconUrl={iconUrl} size={SIZE} isCategoryIcon />;
  if (isAllSpaces && !selected) return <AllSpacesIcon />;
  return <LagunexSvg icon={icon} color={colors.white} width={SIZE} height={SIZE} />;
}
