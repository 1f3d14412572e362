/*
 * Looks up a drawing by key, taken from the shared table, the emblems or a file that is required
 * here. Keys and pictures need not match in name: `CheckedBriefcase` shows a wallet.
 */
import { type Drawing, drawing } from '@/components/icon/drawing';
import { emblems } from './emblems';
import { shared } from './shared';

/**
 * `satisfies` checks the values yet keeps the exact keys in the type, so a mistyped key fails to
 * compile. The paths stay literal because the bundler resolves `require` before the code runs.
 */
export const PostOnboardingIcons = {
  BigCheckMark: shared.checkBold,
  Calendar: shared.calendarCheck,
  Car: drawing(() => require('@phosphor-icons/core/regular/car.svg')),
  CheckedBriefcase: drawing(() => require('@/components/icon/drawings/wallet-check.svg')),
  CheckedUser: drawing(() => require('@phosphor-icons/core/regular/user-check.svg')),
  CheckList: drawing(() => require('@phosphor-icons/core/regular/list-checks.svg')),
  ClosedEye: drawing(() => require('@phosphor-icons/core/regular/eye-closed.svg')),
  EditPencil: shared.pencilSimple,
  House: shared.house,
  Manual: drawing(() => require('@phosphor-icons/core/regular/book-open-text.svg')),
  Star: shared.star,
  PhotoUpload: drawing(() => require('@phosphor-icons/core/regular/camera-plus.svg')),
  Videos: drawing(() => require('@phosphor-icons/core/regular/video.svg')),
  StarterKit: drawing(() => require('korvane/icons/drawings/lawn-sign.svg')),
  Membership: emblems.PassesColored,
} satisfies Record<string, Drawing>;
