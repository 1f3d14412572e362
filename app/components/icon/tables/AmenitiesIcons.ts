import { type Drawing, drawing } from '@/components/icon/drawing';
import { shared } from './shared';

/** `additionalBackyard` also stands for any amenity that a host names freely. */
export const AmenitiesIcons = {
  additionalBackyard: drawing(() => require('@phosphor-icons/core/regular/shooting-star.svg')),
  ball: shared.basketball,
  basketballCourt: shared.basketball,
  ballMachine: shared.ballMachine,
  balls: shared.tennisBall,
  diningArea: shared.forkKnife,
  firePit: shared.campfire,
  grill: shared.grill,
  heated: shared.heatedPool,
  heatedPool: shared.heatedPool,
  hotTub: shared.hotTub,
  hotTubOn: shared.hotTub,
  instructor: shared.chalkboardTeacher,
  pickleballCourt: shared.pickleball,
  playground: shared.playground,
  pool: shared.swimmingPool,
  poolToys: shared.beachBall,
  racquets: shared.racquet,
  tennisCourt: shared.racquet,
  saunaOn: shared.sauna,
  shower: shared.shower,
  speakers: shared.speakerHifi,
  stoveOven: shared.brickOven,
  towels: shared.towels,
  volleyballCourt: shared.volleyball,
  water: shared.drop,
  wifi: shared.wifiHigh,
} satisfies Record<string, Drawing>;
