import { Image } from 'expo-image';
import { LagunexSvg } from '@/components';
import type { PassType } from '@/core/enums/passes';
import { getPoolPassSmallCardSrc } from './passKindRules';
import { passTypeConfig } from './passTypeConfig';

/** A pass's card as guests know it: in landscape format for the older types, upright for the newer ones. */
export function PassTypeCard({ type, isLarge = false }: { type: PassType; isLarge?: boolean }) {
  const icon = passTypeConfig[type]?.marketingIcon;
  if (icon) return <LagunexSvg icon={icon} {...(isLarge && { width: 121, height: 71 })} />;
  return (
    <Image
      aria-hidden
      source={getPoolPassSmallCardSrc(type)}
      contentFit="contain"
      style={isLarge ? { width: 56, height: 91 } : { width: 40, height: 65 }}
    />
  );
}
