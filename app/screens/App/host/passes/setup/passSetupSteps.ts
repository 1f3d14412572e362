/*
 * Lays down the order of a pass's set-up. Each step that saves has its own route, the event to
 * track after a save, and the route that follows. The routes that can lie over the listing's
 * passes are drawn from the same table, and `isStepOf` uses them, with the listing and the type of
 * pass, to tell one set-up from another.
 */
import type { PassInput } from '@/core/graphql/generated';
import { isAboutSame } from '@/core/navigation/isAboutSame';
import type { RouteName } from '@/core/navigation/routes';
import { PassSetupStep } from '@/domain/passes/host/PassSetupStep';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';

/** What a step saves. */
export type PassStepFields = Omit<PassInput, 'listingId' | 'type' | 'tiers'>;

/**
 * `None` and `Confirmation` have no fields of their own to save, so they have no row below.
 */
export type SavedPassStep = Exclude<PassSetupStep, PassSetupStep.None | PassSetupStep.Confirmation>;

/**
 * Each `next` is the `route` of the row after it, so a new step means changing its neighbour too.
 * `satisfies` demands a row for every saved step, and `as const` keeps the names literal, which
 * navigation and tracking need.
 */
export const passSetupSteps = {
  [PassSetupStep.DayAndTime]: {
    route: 'PassSetupDayTimeSelection',
    event: 'hostSelectedPassDayAndTimes',
    next: 'PassSetupMaxHoursSelection',
  },
  [PassSetupStep.Hours]: {
    route: 'PassSetupMaxHoursSelection',
    event: 'hostSelectedPassMaxHours',
    next: 'PassSetupMaxGuestsSelection',
  },
  [PassSetupStep.Guests]: {
    route: 'PassSetupMaxGuestsSelection',
    event: 'hostSelectedPassMaxGuests',
    next: 'PassSetupAmenitySelection',
  },
  [PassSetupStep.Amenities]: {
    route: 'PassSetupAmenitySelection',
    event: 'hostSelectedPassAmenitiesIncluded',
    next: 'PassSetupPriceSelection',
  },
  [PassSetupStep.Price]: {
    route: 'PassSetupPriceSelection',
    event: 'hostSelectedPassPrice',
    next: 'PassSetupMessageInput',
  },
  [PassSetupStep.Note]: {
    route: 'PassSetupMessageInput',
    event: 'hostSelectedPassDescription',
    next: 'PassSetupConfirmation',
  },
} as const satisfies Record<SavedPassStep, { route: RouteName; event: string; next: RouteName }>;

/** What can lie over the overview while a pass is set up or changed. */
const SETUP_ROUTES: readonly string[] = [
  'PassSummary',
  ...Object.values(passSetupSteps).map(({ route }) => route),
  'PassSetupConfirmation',
] satisfies RouteName[];

type Pass = Pick<PassSetupParams, 'listingID' | 'passType'>;

/** Finds the open steps for this pass. Others may lie beneath them, of another pass or another listing. */
export const isStepOf =
  ({ listingID, passType }: Pass) =>
  ({ name, params }: { name: string; params?: object }) =>
    SETUP_ROUTES.includes(name) && isAboutSame(name, params, { listingID, passType });
