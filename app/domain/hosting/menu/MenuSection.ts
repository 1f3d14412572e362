import type { IconName } from '@/components/icon/findDrawing';
import type { WakeupChecklistItemName } from '@/core/enums/manage';
import type { PostOnboardingStepName } from '@/core/enums/onboarding';
import type { RouteEntry } from '@/core/navigation/RouteEntry';

type Leads = RouteEntry | { navigationKey?: undefined; navigationParams?: undefined };

export type MenuRow = Leads & {
  label: string;
  description?: string;
  icon?: IconName;
  visible?: boolean;
  /** Holds the row's place until it is known what it leads to. */
  isAwaited?: boolean;
  isNew?: boolean;
  /** Something behind the row is to be reviewed. A row with a to-do of its own is marked by itself. */
  isReview?: boolean;
  /** Runs before the row's route opens. */
  onPress?(): void;
  /** The row's own to-do, which a press completes. */
  onboardingBadgeStep?: PostOnboardingStepName;
  wakeUpBadgeStep?: WakeupChecklistItemName;
};

export type MenuSection = {
  title?: string;
  data: MenuRow[];
  /** A link at the end of the title's line. */
  titleRight?: string;
  onTitleRightPress?(): void;
  showTopSpace?: boolean;
  isHidden?: boolean;
};
