/*
 * Gives the picture, words and colours that go with an overall rating, looked up in a fixed table.
 * FAIR, for instance, gives the okay picture and "Just keep swimming."
 */
import { colors } from 'korvane';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import type { PerformanceRating } from '@/core/graphql/generated';
import GreatStatus from './assets/great-status.svg';
import OkayStatus from './assets/okay-status.svg';
import PoorStatus from './assets/poor-status.svg';

type Banner = {
  Picture: ComponentType<SvgProps>;
  headline: string;
  subheadline: string;
  gradient: readonly [string, string];
};

/**
 * Keyed by the generated rating type, so leaving a rating out is a type error. That type binds the
 * compiler and not the server, which is why the lookup below can still give undefined and its
 * callers have to handle that.
 */
const banners: Record<PerformanceRating, Banner> = {
  GREAT: {
    Picture: GreatStatus,
    headline: "You're Lagunex the best!",
    subheadline: 'You have a top listing, keep up the great work and check back regularly for new tips',
    gradient: [colors['accent-500'], colors['accent-600']],
  },
  FAIR: {
    Picture: OkayStatus,
    headline: 'Just keep swimming.',
    subheadline: 'By following a few more tips you can increase your earnings',
    gradient: [colors['accent-700'], colors['accent-700']],
  },
  POOR: {
    Picture: PoorStatus,
    headline: 'Your listing needs work…',
    subheadline: 'Improve your conversions and ranking by following these tips',
    gradient: [colors['text-tertiary'], colors['text-tertiary']],
  },
};

/** None for a level that a newer server may send. */
export const getBannerProps = (level: PerformanceRating): Banner | undefined => banners[level];
