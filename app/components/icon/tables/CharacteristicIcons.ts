import { type Drawing, drawing } from '@/components/icon/drawing';
import { shared } from './shared';

/** Keyed by the words that a listing shows for its characteristics. */
export const CharacteristicIcons = {
  'Fixed net': shared.fixedNet,
  'Temporary net': shared.temporaryNet,
  'Full court': shared.courtBasketball,
  'Half court': shared.halfCourt,
  Regulation: shared.regulationCourt,
  'Non-regulation': shared.nonRegulationCourt,
  'SpaceCount-1': shared.numberSquareOne,
  'SpaceCount-2': shared.numberSquareTwo,
  'SpaceCount-3': shared.numberSquareThree,
  'SpaceCount-4': shared.numberSquareFour,
  'SpaceCount-5': shared.fivePlus,
  Asphalt: shared.asphalt,
  Cement: shared.cement,
  Clay: shared.clay,
  Grass: shared.grass,
  Hardcourt: shared.hardcourt,
  Hardwood: shared.hardwood,
  Indoor: shared.houseSimple,
  Mixed: drawing(() => require('@/components/icon/drawings/mixed.svg')),
  Outdoor: shared.backyard,
} satisfies Record<string, Drawing>;
