import type { Listing, ListingType } from '../data/Listing';

interface HubNotice {
  /** The app's name for the picture. */
  visual: string;
  title: string;
  /** {space} is what the host calls it. */
  description: string;
  target: string;
  /** Opens by itself, which the app then records under the notice's key. */
  auto: boolean;
  suits?(listing: Listing): boolean;
}

const BACKYARDS: ListingType[] = ['largeBackyard', 'pcBackyard', 'pool', 'roofDeck'];

/** By the key that retires each. */
export const hubNotices: Record<string, HubNotice> = {
  'spring_release.seen': {
    visual: 'Duck',
    title: 'New for hosts',
    description: 'See what has changed for you and your {space}.',
    target: 'PopupSpringRelease',
    auto: true,
  },
  'world_cup.opt_in': {
    visual: 'SoccerBall',
    title: 'Show the World Cup',
    description: 'Join the collection of spaces where guests watch the games together.',
    target: 'PopupWorldCup',
    auto: false,
    suits: ({ type }) => BACKYARDS.includes(type),
  },
};
