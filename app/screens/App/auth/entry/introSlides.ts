/*
 * Content of the intro slides; as const keeps icon names literal.
 */
import { poolDefaultImage } from '@/components';

export const introSlides = [
  {
    title: 'Enjoy private local experiences',
    icons: ['Pool', 'Paddle', 'Racquet', 'Hoops'],
    picture: poolDefaultImage,
  },
] as const;
