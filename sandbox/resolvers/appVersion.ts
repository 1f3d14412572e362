/*
 * Tells the app its minimum version and the delay in days for an optional install, the number
 * going out as text.
 */
import type { Resolvers } from '../context';
import { releasesOf } from '../data/releases';

export const resolvers: Resolvers = {
  Query: {
    getAppMinimumVersionV2: (_root, _args, { world }) => {
      const { minimumVersion, daysDelay } = releasesOf(world);
      return {
        minimum_app_version: { text_value: minimumVersion },
        days_delay_optional_ota_install: { value: String(daysDelay) },
      };
    },
  },
};
