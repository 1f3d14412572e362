/*
 * Chooses, for one listing and pass type, between a card that only describes the type and one that
 * leads on to the stored pass. The pass is read through a store selector, so the card follows
 * changes there. Being a draft decides the label, the event that is sent and the screen that
 * opens.
 */
import { useAppNavigation } from '@/components';
import { PageName } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PassState } from '@/core/enums/passes';
import { passesDefaults, type TypedPassType } from '@/domain/passes/host/passesDefaults';
import {
  getHostPassTrackingAttributesForCurrentHost,
  mapPassTypeToTracking,
} from '@/domain/passes/tracking/passAttributes';
import { passesStore, usePassesStore } from '@/screens/App/host/passes/store/passesStore';
import { PassManageCard } from './PassManageCard';
import { PassSetupCard } from './PassSetupCard';

type Props = { passType: TypedPassType; listingID: number };

/** What a listing has of one type of pass. */
export function PassCard({ passType, listingID }: Props) {
  const navigation = useAppNavigation();
  const pass = usePassesStore((state) => state.getStoredPass(listingID, passType));
  if (!pass) return <PassSetupCard passType={passType} />;

  const isDraft = pass.state === PassState.DRAFT;

  const manage = () => {
    if (isDraft) {
      SegmentService.client?.hostPressedSetUpPass({
        listingId: listingID,
        passType: mapPassTypeToTracking(passType),
      });
    } else {
      // The ids are read from the store at the moment of the press, so the card need not subscribe
      // to the listing's other passes.
      SegmentService.client?.hostPressedManagePassFromPasses({
        ...getHostPassTrackingAttributesForCurrentHost(pass),
        pageName: PageName.Management,
        passIds: passesStore
          .getState()
          .getPasses(listingID)
          .map(({ id }) => id),
      });
    }
    // Both screens take the same parameters, so just the route's name depends on the draft.
    navigation.navigate(isDraft ? 'PassSetupConfirmation' : 'PassSummary', {
      config: passesDefaults[passType],
      listingID,
      passType,
    });
  };

  return (
    <PassManageCard
      passType={passType}
      pass={pass}
      action={isDraft ? 'Finish set-up' : 'Manage Pass'}
      onPress={manage}
    />
  );
}
