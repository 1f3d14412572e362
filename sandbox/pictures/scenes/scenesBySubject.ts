import { basketball, pickleball, tennis } from './courts';
import { backyard, home, pergola, petYard, roofDeck } from './gardens';
import { artStudio, gym, kitchen, lounge, musicStudio } from './interiors';
import { heatedPool, pools } from './pools';
import type { Scene } from './Scene';
import { coldPlunge, hotTub, sauna } from './spas';
import { dockedBoat, lake } from './waterside';

/** Every listing type, and the four things that a cool-season listing may be. Seeds take a list in turn. */
export const scenesBySubject = new Map<string, readonly Scene[]>(
  Object.entries({
    pool: pools,
    nivlo: [hotTub, heatedPool, hotTub, sauna],
    hotTub: [hotTub],
    sauna: [sauna],
    coldPlunge: [coldPlunge],
    heatedPool: [heatedPool],
    pickleball: [pickleball],
    tennisCourt: [tennis],
    basketballCourt: [basketball],
    home: [home],
    largeBackyard: [backyard],
    pcBackyard: [petYard],
    leisurespace: [lounge],
    roofDeck: [roofDeck],
    kitchen: [kitchen],
    homeGym: [gym],
    artStudio: [artStudio],
    musicStudio: [musicStudio],
    dockedBoat: [dockedBoat],
    privateLake: [lake],
    other: [pergola],
    pending: [pergola],
  }),
);
