import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { useOpenSheets } from '@/components/sheet/dialog/openSheets';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { useTurn } from '@/components/sheet/queue/useTurn';
import { delay } from '@/core/delay';
import { PurchaseSource } from '@/core/enums/membership';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { whereabouts } from '@/core/navigation/whereabouts';
import { PopupNames } from '@/core/popups/PopupNames';
import { useSeePopup } from '@/core/popups/useSeePopup';
import { refreshUser } from '@/core/session/refreshUser';
import { useUserStore } from '@/core/stores/userStore';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { LagunexSummerPassSheets } from '@/screens/App/memberships/offer/LagunexSummerPassSheets';

const COMEBACK_MS = 1000;

/** The membership offer with its purchase, for whoever is no member. However the guest leaves it, they have seen it. */
export function SummerPassPopup({ onDismiss }: QueuedSheetProps) {
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);
  const home = useNavigation();
  const request = useLatestRequest();
  const { setPopupValue } = useSeePopup();
  const { loading, shouldShowSummerPass, summerPassProps } = useSummerPass();
  const canJoin = useCanJoin();
  // A purchase ends the offer, but not the sheets that tell of it.
  const hasCome = useTurn(loading ? undefined : shouldShowSummerPass && canJoin, onDismiss);

  useEffect(() => {
    if (hasCome) offerSheet.current?.present();
  }, [hasCome]);

  async function finish() {
    const isLate = request.begin();
    if (!home.isFocused()) {
      // The sheet also closes to make way for the saved cards or the terms, and comes back after them. One
      // over which a link has opened another screen does not.
      await whereabouts.when(() => home.isFocused());
      await delay(COMEBACK_MS);
      if (isLate() || useOpenSheets.getState().sheets.length > 0) return;
    }
    // If this fails, the offer only comes once more.
    setPopupValue(PopupNames.SUMMER_PASS).catch(() => {});
    onDismiss();
  }

  return (
    hasCome && (
      <LagunexSummerPassSheets
        summerPassSheetRef={offerSheet}
        confirmSubscriptionSheetRef={confirmSheet}
        boughtSheetRef={boughtSheet}
        summerPassProps={summerPassProps}
        purchaseSource={PurchaseSource.POPUP}
        onDismiss={finish}
      />
    )
  );
}

/** Undefined until the server has told: the membership may be newer than the user that this phone has stored. */
function useCanJoin() {
  const client = useApolloClient();
  const [isUserFresh, setIsUserFresh] = useState(false);
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());

  useEffect(() => {
    refreshUser(client, ownErrors).then(
      () => setIsUserFresh(true),
      () => {},
    );
  }, [client]);

  return isUserFresh ? !isMember : undefined;
}
