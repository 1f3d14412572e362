/*
 * Types what each guest tab can be opened with; every tab also opens without parameters. The
 * augmentation adds GuestView to the app's root routes, so navigating to a nested tab is
 * type-checked too.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';

export type GuestTabRoute = {
  ExploreTab: { initialTab?: string; initialUseCase?: string; comingFromHomePage?: boolean } | undefined;
  ForYouTab: { collectionId?: string | number } | undefined;
  TodayTab: undefined;
  ChatTab: { otherParticipantId?: string | null } | undefined;
  ProfileTab:
    | {
        autoOpenLagunexPremium?: boolean | null;
        lagunexPremiumType?: 'Premium' | 'Nivlo';
        listingIdForOnboarding?: string | null;
      }
    | undefined;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestView: NavigatorScreenParams<GuestTabRoute> | undefined;
  }
}
