import type { Place } from '@/core/navigation/places';

/** Parameters of a step that is opened on its own, for a listing that the screens beneath are not about. */
export type AloneParams = { isAlone?: boolean };

/** Whether the root route of this name is a step of listing a space. */
export const isStep = (name = '') => name.startsWith('Onboarding') || name === 'AllSet';

/** The steps of listing a space share what is put together there, and so do the screens that a settings form opens. */
export const goesOnWithListing = ({ route }: Place, { route: beneath }: Place) =>
  route?.name === 'ManageHostServices' ||
  (isStep(route?.name) && isStep(beneath?.name) && !(route?.params as AloneParams | undefined)?.isAlone);
