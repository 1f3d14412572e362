/*
 * Lists the pictures that Home offers as ways into Explore, each with its words, image and the
 * slugs it opens on. The order here is the order on the screen.
 */
import type { IconName } from '@/components/icon/findDrawing';

export type UseCaseTile = {
  /**
   * Also the tile's key in its row and its name for a screen reader, so no two tiles may share
   * one.
   */
  title: string;
  /**
   * A number, because React Native's require of an image gives the id of a bundled asset.
   */
  picture: number;
  /**
   * Without one the card draws the Default icon, as for Luxury escapes.
   */
  icon?: IconName;
  /** The slugs that Explore opens on. */
  spaceType?: string;
  /**
   * May be left out, as for tennis, where the space type says enough.
   */
  useCase?: string;
};

/**
 * Kept out of the list below because it is shown only while its feature flag is on, and then goes
 * first.
 */
export const nivloTile: UseCaseTile = {
  title: 'Get cozy in an Nivlo',
  picture: require('@/assets/home/get-cozy-inan-nivlo.webp'),
  icon: 'UseCaseParty',
  spaceType: 'nivlo',
  useCase: 'all',
};

export const useCaseTiles: UseCaseTile[] = [
  {
    title: 'Deze with family',
    picture: require('@/assets/home/swim-with-family.webp'),
    icon: 'Pool',
    spaceType: 'pool',
    useCase: 'family',
  },
  {
    title: 'Throw a pool party',
    picture: require('@/assets/home/throw-a-pool-party.webp'),
    icon: 'UseCaseParty',
    spaceType: 'pool',
    useCase: 'party',
  },
  {
    title: 'Hang with your pets',
    picture: require('@/assets/home/hang-with-your-pets.webp'),
    icon: 'UseCasePets',
    spaceType: 'pet_park',
  },
  {
    title: 'Luxury escapes',
    picture: require('@/assets/home/luxury-escapes.webp'),
    spaceType: 'pool',
    useCase: 'luxe',
  },
  {
    title: 'Soak in a hot tub',
    picture: require('@/assets/home/soak-in-a-hot-tub.webp'),
    icon: 'HotTub',
    spaceType: 'pool',
    useCase: 'hot_tub',
  },
  {
    title: 'Play pickleball',
    picture: require('@/assets/home/play-pickleball.webp'),
    icon: 'Paddle',
    spaceType: 'pickleball',
  },
  {
    title: 'Play tennis',
    picture: require('@/assets/home/play-tennis.webp'),
    icon: 'Racquet',
    spaceType: 'tennis',
  },
  {
    title: 'Go for a night swim',
    picture: require('@/assets/home/go-for-a-night-swim.webp'),
    icon: 'MoonStars',
    spaceType: 'pool',
    useCase: 'night',
  },
  {
    title: 'Photo shoots',
    picture: require('@/assets/home/photo-shoots.webp'),
    icon: 'Camera',
    spaceType: 'pool',
    useCase: 'photo',
  },
];
