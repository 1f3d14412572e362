/*
 * Builds the same set of amenity drawings twice, in one ink for each state, so a caller picks the
 * state first and the amenity second. Both sets are made once, as the module loads.
 */
import { colors } from 'korvane';
import { type Drawing, inked } from '@/components/icon/drawing';
import { shared } from '@/components/icon/tables/shared';

const inkedIn = (ink: string) =>
  ({
    HeatedPool: inked(shared.heatedPool, ink),
    Grill: inked(shared.grill, ink),
    HotTub: inked(shared.hotTub, ink),
    FirePit: inked(shared.campfire, ink),
    Restroom: inked(shared.toilet, ink),
    PetFriendly: inked(shared.pawPrint, ink),
    WaterSlide: inked(shared.waterSlide, ink),
    ADACompliant: inked(shared.wheelchair, ink),
  }) satisfies Record<string, Drawing>;

export const amenityIcons = {
  selected: inkedIn(colors['background-accent']),
  unselected: inkedIn(colors['icon-secondary']),
};
