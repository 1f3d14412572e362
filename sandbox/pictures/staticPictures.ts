import { sunsetPicturePaths } from '../partners/sunsetSessions';
import { drawBanner, drawIcon, drawPoster, drawSeal, drawSponsor } from './partners/drawSunsetSessions';
import { drawCard, drawCards, drawHero } from './passes/drawPass';
import { basketballPasses, pickleballPasses, poolPasses, tennisPasses } from './passes/passArt';
import { drawHostPoster, drawPovTour } from './tours/drawFilm';

/** The static host, by address. The names are the real host's; what answers to them here is SVG. */
export const staticPictures = new Map<string, () => string>([
  ['/static/pool-passes/pool-pass-hero.png', () => drawHero(poolPasses.standard)],
  ['/static/pool-passes/family-pass-hero.png', () => drawHero(poolPasses.pro)],
  ['/static/pool-passes/vip-pool-hero.png', () => drawHero(poolPasses.vip)],
  ['/static/pool-passes/early-bird-card.png', () => drawCard(poolPasses.standard)],
  ['/static/pool-passes/family-friends-pass.png', () => drawCard(poolPasses.pro)],
  ['/static/pool-passes/vip-pool-card.png', () => drawCard(poolPasses.vip)],
  ['/static/pool-passes/pool-cards.png', () => drawCards(poolPasses)],

  ['/static/pool-passes/dinker-hero.png', () => drawHero(pickleballPasses.standard)],
  ['/static/pool-passes/pro-pickleball-hero.png', () => drawHero(pickleballPasses.pro)],
  ['/static/pool-passes/vip-pickleball-hero.png', () => drawHero(pickleballPasses.vip)],
  ['/static/pool-passes/dinker-card.png', () => drawCard(pickleballPasses.standard)],
  ['/static/pool-passes/dinker-pro-card.png', () => drawCard(pickleballPasses.pro)],
  ['/static/pool-passes/dinker-vip-card.png', () => drawCard(pickleballPasses.vip)],
  ['/static/pool-passes/pickleball-cards.png', () => drawCards(pickleballPasses)],

  ['/static/pool-passes/player-hero.png', () => drawHero(tennisPasses.standard)],
  ['/static/pool-passes/pro-tennis-hero.png', () => drawHero(tennisPasses.pro)],
  ['/static/pool-passes/vip-tennis-hero.png', () => drawHero(tennisPasses.vip)],
  ['/static/pool-passes/player-card.png', () => drawCard(tennisPasses.standard)],
  ['/static/pool-passes/player-pro-card.png', () => drawCard(tennisPasses.pro)],
  ['/static/pool-passes/player-vip-card.png', () => drawCard(tennisPasses.vip)],
  ['/static/pool-passes/tennis-cards.png', () => drawCards(tennisPasses)],

  ['/static/pool-passes/hooper-hero.png', () => drawHero(basketballPasses.standard)],
  ['/static/pool-passes/baller-hero.png', () => drawHero(basketballPasses.pro)],
  ['/static/pool-passes/vip-hoops-hero.png', () => drawHero(basketballPasses.vip)],
  ['/static/pool-passes/hoops-card.png', () => drawCard(basketballPasses.standard)],
  ['/static/pool-passes/baller-card.png', () => drawCard(basketballPasses.pro)],
  ['/static/pool-passes/all-star-card.png', () => drawCard(basketballPasses.vip)],
  ['/static/pool-passes/hoops-cards.png', () => drawCards(basketballPasses)],

  [sunsetPicturePaths.banner, drawBanner],
  [sunsetPicturePaths.icon, drawIcon],
  [sunsetPicturePaths.seal, drawSeal],
  [sunsetPicturePaths.sponsor, drawSponsor],
  [sunsetPicturePaths.poster, drawPoster],

  ['/static/video-tour/pov-thumbnail.png', () => drawPovTour(0.5)],
  ['/static/video-tour/host-thumbnail-alternate.png', drawHostPoster],
]);
