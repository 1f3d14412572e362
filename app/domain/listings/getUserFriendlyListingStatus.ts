import { colors } from 'korvane';
import { color } from '@/components/theme/color';
import { palette } from '@/components/theme/palette';

type StatusLabel = { readonly status: string; readonly color: string };

const LABELS: Record<number, StatusLabel> = {
  0: { status: 'Pending Inspection', color: palette.goldenGrass },
  1: { status: 'Active', color: color.primary },
  2: { status: 'Incomplete', color: color.error },
  3: { status: 'Unlisted', color: color.error },
  4: { status: 'Pending Approval', color: palette.goldenGrass },
  5: { status: 'Active', color: palette.primary },
  6: { status: 'Pending Approval', color: palette.goldenGrass },
  8: { status: 'Paused', color: colors['dark-gray'] },
};

const NO_LABEL: StatusLabel = { status: '', color: '' };

export const getUserFriendlyListingStatus = (status: number | null | undefined) =>
  LABELS[status ?? -1] ?? NO_LABEL;
