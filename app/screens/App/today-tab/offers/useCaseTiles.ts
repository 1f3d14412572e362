import type { IconName } from '@/components/icon/findDrawing';

export type UseCaseTile = {
  title: string;
  picture: number;
  icon?: IconName;
  /** The slugs that Explore opens on. */
  spaceType?: string;
  useCase?: string;
};

export const nivloTile: UseCaseTile = {
  title: 'Get cozy in an Nivlo',
  picture: require('@/assets/home/get-cozy-inan-nivlo.png'),
  icon: 'UseCaseParty',
  spaceType: 'nivlo',
  useCase: 'all',
};

export const useCaseTiles: UseCaseTile[] = [
  {
    title: 'Deze with family',
    picture: require('@/assets/home/swim-with-family.png'),
    icon: 'Pool',
    spaceType: 'pool',
    useCase: 'family',
  },
  {
    title: 'Throw a pool party',
    picture: require('@/assets/home/throw-a-pool-party.png'),
    icon: 'UseCaseParty',
    spaceType: 'pool',
    useCase: 'party',
  },
  {
    title: 'Hang with your pets',
    picture: require('@/assets/home/hang-with-your-pets.png'),
    icon: 'UseCasePets',
    spaceType: 'pet_park',
  },
  {
    title: 'Luxury escapes',
    picture: require('@/assets/home/luxury-escapes.png'),
    spaceType: 'pool',
    useCase: 'luxe',
  },
  {
    title: 'Soak in a hot tub',
    picture: require('@/assets/home/soak-in-a-hot-tub.png'),
    icon: 'HotTub',
    spaceType: 'pool',
    useCase: 'hot_tub',
  },
  {
    title: 'Play pickleball',
    picture: require('@/assets/home/play-pickleball.png'),
    icon: 'Paddle',
    spaceType: 'pickleball',
  },
  {
    title: 'Play tennis',
    picture: require('@/assets/home/play-tennis.png'),
    icon: 'Racquet',
    spaceType: 'tennis',
  },
  {
    title: 'Go for a night swim',
    picture: require('@/assets/home/go-for-a-night-swim.png'),
    icon: 'MoonStars',
    spaceType: 'pool',
    useCase: 'night',
  },
  {
    title: 'Photo shoots',
    picture: require('@/assets/home/photo-shoots.png'),
    icon: 'Camera',
    spaceType: 'pool',
    useCase: 'photo',
  },
];
