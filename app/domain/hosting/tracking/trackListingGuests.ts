/*
 * Reports a host's rules for guests as one analytics event, if there is an analytics client.
 */
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  type PetsRuleDetails,
} from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { describeSave, type ListingSave } from './describeSave';

type Guests = ListingSave & {
  childrenAllowed?: boolean;
  infantsAllowed?: boolean;
  maxGuestsAmount: number;
  partiesAllowed: boolean;
  petsRuleDetails: PetsRuleDetails;
};

/**
 * Children and infants count as allowed when nothing is said, while parties and pets have to be
 * stated. `enteredFrom` is taken out of `save` to get its default, then handed back to
 * `describeSave`.
 */
export function trackListingGuests({
  childrenAllowed = true,
  infantsAllowed = true,
  maxGuestsAmount,
  partiesAllowed,
  petsRuleDetails,
  enteredFrom = EnteredFrom.HostExistingListingManagement,
  ...save
}: Guests) {
  SegmentService.client?.hostPoolGuestInformation({
    ...describeSave({ ...save, enteredFrom }),
    poolId: save.listingId,
    childrenAllowed,
    infantsAllowed,
    maxGuestsAmount,
    partiesAllowed,
    petsRuleDetails,
  });
}
