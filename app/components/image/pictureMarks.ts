/*
 * Passes three bundled PNGs through `createPngWrapper` once, as the module loads, so importers
 * share the results.
 */
import { createPngWrapper } from './createPngWrapper';

export const InviteFriends = createPngWrapper(require('@/assets/images/invite-friends.png'));
export const LagunexNivlo = createPngWrapper(require('@/assets/images/lagunex-nivlo.png'));
export const LagunexPremium = createPngWrapper(require('@/assets/images/lagunex-premium.png'));
