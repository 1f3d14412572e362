import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type SheetHandle, useAppNavigation } from '@/components';
import { PurchaseSource } from '@/core/enums/membership';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useUserStore } from '@/core/stores/userStore';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { LagunexSummerPassSheets } from '@/screens/App/memberships/offer/LagunexSummerPassSheets';
import { LagunexPremiumSheets } from '@/screens/App/memberships/sell/LagunexPremiumSheets';
import type { PassOption } from '@/screens/App/memberships/sell/TouchpointScreen';
import type { GuestTabRoute } from '@/screens/App/navigation/GuestTabRoute';
import { MembershipPromotion } from './MembershipPromotion';

type Props = {
  /** The Profile tab's route parameter: does once what a press on the card does, and is then cleared. */
  autoOpenLagunexPremium?: boolean | null;
  /** What that offer is of. */
  lagunexPremiumType?: PassOption;
};

/** Until the server has other words: a member gets to the membership even while the offers are away. */
const memberCopy = { title: "You're a member", description: 'See your perks and manage your membership.' };

/** The Profile tab's way to the membership: the offer for a guest, the membership page for a member. */
export function LagunexPremiumProfileTouchpoint({ autoOpenLagunexPremium, lagunexPremiumType }: Props) {
  const navigation = useAppNavigation();
  // At once after a tab's press the route in front can still be the last one, so the parameter is cleared here.
  const profile = useNavigation<BottomTabNavigationProp<GuestTabRoute, 'ProfileTab'>>();
  const isFocused = useIsScreenFocused();
  const isMember = useUserStore((state) => state.userIsLagunexPremiumActive());
  const offer = useSummerPass({ entryPoint: PurchaseSource.PROFILE });
  const { summerPassProps, loading, refetch } = offer;
  const hasOfferCopy = !!offer.title && !!offer.description;
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);
  const [nivloRequests, setNivloRequests] = useState(0);

  const refresh = useEffectEvent(() => void refetch());
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);

  function onTryPremium() {
    if (isMember) navigation.navigate('LagunexPremium');
    else offerSheet.current?.present();
  }

  const autoOpen = useEffectEvent(() => {
    profile.setParams({ autoOpenLagunexPremium: null });
    if (lagunexPremiumType === 'Nivlo' && !isMember) setNivloRequests((count) => count + 1);
    else onTryPremium();
  });
  const shouldAutoOpen = !!autoOpenLagunexPremium && isFocused && (isMember || !loading);
  useEffect(() => {
    if (shouldAutoOpen) autoOpen();
  }, [shouldAutoOpen]);

  // The card's place is kept while it loads, so that nothing below it moves under a finger.
  const hasCard = hasOfferCopy || isMember || loading;
  const { title, description } = hasOfferCopy ? offer : memberCopy;

  return (
    <>
      {hasCard && (
        <>
          <MembershipPromotion
            title={title}
            description={description}
            showNewTag={!isMember && !loading}
            isLoading={loading}
            onSelect={onTryPremium}
          />
          <LagunexSummerPassSheets
            summerPassSheetRef={offerSheet}
            confirmSubscriptionSheetRef={confirmSheet}
            boughtSheetRef={boughtSheet}
            summerPassProps={summerPassProps}
            purchaseSource={PurchaseSource.PROFILE}
            onRefresh={refetch}
          />
        </>
      )}
      {nivloRequests > 0 && <NivloOffer requests={nivloRequests} onRefresh={refetch} />}
    </>
  );
}

type NivloOfferProps = {
  /** How often the offer has been asked for: each time opens it. */
  requests: number;
  onRefresh(): void;
};

/** The season's offers leave the Nivlo pass out, so it has its own. */
function NivloOffer({ requests, onRefresh }: NivloOfferProps) {
  const offerSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);

  useEffect(() => {
    if (requests > 0) offerSheet.current?.present();
  }, [requests]);

  return (
    <LagunexPremiumSheets
      nivloMode
      touchpointScreen="upsell"
      checkoutSheetRef={offerSheet}
      confirmSubscriptionSheetRef={confirmSheet}
      boughtSheetRef={boughtSheet}
      onRefresh={onRefresh}
    />
  );
}
