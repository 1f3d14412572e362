import type { IconName } from '@/components/icon/findDrawing';
import type { WakeupChecklistItemName } from '@/core/enums/manage';
import type { PostOnboardingStepName } from '@/core/enums/onboarding';
import type { RouteEntry } from '@/domain/hosting/RouteEntry';

type Leads = RouteEntry | { navigationKey?: undefined; navigationParams?: undefined };

export type MenuRow = Leads & {
  label: string;
  description?: string;
  icon?: IconName;
  visible?: boolean;
  /** Holds the row's place until it is known what it leads to. */
  isAwaited?: boolean;
  isNew?: boolean;
  isReview?: boolean;
  /** Runs before the row's route opens. */
  onPress?(): void;
  /** The to-do that a press completes, if the host was asked to review this setting. */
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
