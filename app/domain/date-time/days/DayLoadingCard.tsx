/*
 * Placeholder for one day, with the width, height and corners of a real card so that the swap
 * moves nothing.
 */
import { radius } from 'korvane';
import { SkeletonLoader } from '@/components';
import { DAY_HEIGHT, DAY_LOOKS, type DayGeneration } from './dayLooks';

export const DayLoadingCard = ({ generation }: { generation: DayGeneration }) => (
  <SkeletonLoader
    width={DAY_LOOKS[generation].width}
    height={DAY_HEIGHT}
    style={{ borderRadius: radius.md }}
  />
);
