import {
  UserAccountProfileDetailsFormViewedEnteredFrom,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { FAVES_BELL_DEFAULT_REQUIRED_FIELDS } from '@/core/session/authStore';

/** What a user needs to have lists, for `useNeedsAuth`. */
export const FAVORITES_GATE = {
  requiredKeys: FAVES_BELL_DEFAULT_REQUIRED_FIELDS,
  awaitTime: 1500,
  enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.FavoriteListing,
  profileCompletionEnteredFrom: UserAccountProfileDetailsFormViewedEnteredFrom.Favoriting,
};
