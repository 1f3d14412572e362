import { colors } from 'korvane';
import { stackDefaults } from './stackDefaults';

/** Spread on the stack inside a sheet: its steps slide as white cards under the sheet's round corners. */
export const sheetStackDefaults = {
  ...stackDefaults,
  screenOptions: {
    ...stackDefaults.screenOptions,
    cardStyle: { backgroundColor: colors.white, borderTopLeftRadius: 15, borderTopRightRadius: 15 },
  },
};
