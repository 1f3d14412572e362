import {
  type OnMethod,
  UserLeadInitiatedAccountCreationMethodEnteredFrom,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getAuthId } from '@/domain/account/gate/authId';

/** A way in was chosen on one of the two entry screens. */
export function trackInitFlow(creationMethod: OnMethod) {
  SegmentService.client?.userLeadInitiatedAccountCreationMethod({
    creationMethod,
    authId: getAuthId(),
    enteredFrom: UserLeadInitiatedAccountCreationMethodEnteredFrom.Auth,
  });
}
