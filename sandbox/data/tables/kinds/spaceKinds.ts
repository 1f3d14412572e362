/*
 * Ties every listing type to the table its listings are written from, drawing the common kinds
 * from their own modules and the scarce ones from rarities.
 */
import type { ListingType } from '../../Listing';
import { basketballCourts, pickleballCourts, tennisCourts } from './courts';
import { boats, homes, yards } from './gatherings';
import { pools, warmWaters } from './pools';
import * as rare from './rarities';
import type { SpaceKind } from './SpaceKind';

/**
 * Record demands an entry for every ListingType, so a new type fails to compile until it has a
 * kind.
 */
export const spaceKinds: Record<ListingType, SpaceKind> = {
  pool: pools,
  nivlo: warmWaters,
  pickleball: pickleballCourts,
  tennisCourt: tennisCourts,
  basketballCourt: basketballCourts,
  home: homes,
  largeBackyard: yards,
  dockedBoat: boats,
  artStudio: rare.artStudios,
  homeGym: rare.homeGyms,
  kitchen: rare.kitchens,
  leisurespace: rare.leisureSpaces,
  musicStudio: rare.musicStudios,
  other: rare.oddSpaces,
  pcBackyard: rare.petYards,
  privateLake: rare.lakes,
  roofDeck: rare.roofDecks,
  pending: rare.drafts,
};
