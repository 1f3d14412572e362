/*
 * Maps a listing type to the label and icon of the Manage tab.
 */
import type { IconName } from 'korvane';
import type { ListingTypeName } from '@/core/enums/listing';

type Display = { label: string; icon: IconName };

/**
 * Keyed by plain string so that any type can be looked up. The three kinds of court share a label
 * and differ only in their icon.
 */
const DISPLAYS: Record<string, Display> = {
  pool: { label: 'My Pool', icon: 'house-line' },
  home: { label: 'My Home', icon: 'house-line' },
  tennisCourt: { label: 'My Court', icon: 'tennis' },
  pickleball: { label: 'My Court', icon: 'pickleball' },
  basketballCourt: { label: 'My Court', icon: 'hoop' },
};

/**
 * Used for a type that has no entry in DISPLAYS.
 */
const ANY_SPACE: Display = { label: 'My Space', icon: 'house-line' };

/** The Manage tab names the kind of space that the host manages. */
export const getManageTabDisplay = (type: ListingTypeName): Display => DISPLAYS[type ?? ''] ?? ANY_SPACE;
