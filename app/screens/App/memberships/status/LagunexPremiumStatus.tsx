/*
 * Shows a guest's memberships as cards, a promotion for those who can join, and the sheets where
 * buying and renewing happen. The records go through describePassCards, and renderPassCard draws
 * the result. A press first stores the pass and the action, which the premium sheets take as
 * props, and then presents a sheet through its ref. The promotion opens either the summer pass
 * offer or the ordinary checkout.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetHandle } from '@/components';
import { PremiumType, PurchaseSource } from '@/core/enums/membership';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { useSummerPass } from '@/domain/memberships/offer/useSummerPass';
import { LagunexSummerPassSheets } from '@/screens/App/memberships/offer/LagunexSummerPassSheets';
import { MembershipPromotion } from '@/screens/App/memberships/promotion/MembershipPromotion';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { LagunexPremiumSheets } from '@/screens/App/memberships/sell/LagunexPremiumSheets';
import type { PassOption } from '@/screens/App/memberships/sell/TouchpointScreen';
import { describePassCards, type PassCard } from './describePassCards';
import { renderPassCard } from './renderPassCard';

type Props = {
  /** Absent for a guest who never had one. */
  mostRecent?: Premium;
  other?: Premium;
  isActive: boolean;
  isRenewEnabled: boolean;
};

/** How the membership stands, with the ways to renew, resume, upgrade or join. */
export function LagunexPremiumStatus({ mostRecent, other, isActive, isRenewEnabled }: Props) {
  // The promotion falls back to its own words with ||, so an empty title or description from the
  // offer is replaced as well as a missing one.
  const offers = useSummerPass({ entryPoint: PurchaseSource.PROFILE });
  const [clickedPass, setClickedPass] = useState<PassOption>('Premium');
  const [actionType, setActionType] = useState<PremiumActionType>('regular');
  const checkoutSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);
  const offerSheet = useRef<SheetHandle>(null);
  const confirmOfferSheet = useRef<SheetHandle>(null);
  const boughtOfferSheet = useRef<SheetHandle>(null);

  // Stays undefined for a guest without a membership, so no cards are drawn and describePassCards
  // can count on a latest one.
  const state = mostRecent && { mostRecent, other, isActive, isRenewEnabled };
  const isNivlo = mostRecent?.type === PremiumType.NIVLO;
  // The card of a summer pass can't be pressed, so once the pass is over the promotion is the way
  // back in. Other ended memberships need no promotion, since their own card offers to renew.
  const canJoin = !mostRecent || (mostRecent.type === PremiumType.SUMMER && !isActive);

  // A card with a next step goes straight to the confirm sheet as a renewal, while one without
  // opens the checkout. For a Nivlo holder, the Upgrade card is not the most recent one, so it
  // stores 'Premium' and 'regular' and opens the checkout; a Renew card of that same holder stores
  // 'Nivlo' and 'renew'.
  function press({ isMostRecent, nextStep }: PassCard) {
    setClickedPass(isMostRecent && isNivlo ? 'Nivlo' : 'Premium');
    setActionType(nextStep ? 'renew' : 'regular');
    (nextStep ? confirmSheet : checkoutSheet).current?.present();
  }

  return (
    <View style={styles.cards}>
      {state &&
        describePassCards(state).map((card) =>
          renderPassCard(card, { isRenewEnabled, onPress: () => press(card) }),
        )}
      {canJoin && (
        <MembershipPromotion
          title={offers.title || 'Join Lagunex Premium'}
          description={offers.description || 'No service fees, and credits back on every swim.'}
          isLoading={offers.loading}
          onSelect={() => (offers.shouldShowSummerPass ? offerSheet : checkoutSheet).current?.present()}
        />
      )}
      {/* Both stay, whatever the membership becomes: a purchase ends on a sheet of its own. */}
      <LagunexPremiumSheets
        checkoutSheetRef={checkoutSheet}
        confirmSubscriptionSheetRef={confirmSheet}
        boughtSheetRef={boughtSheet}
        touchpointScreen="details"
        nivloMode={isNivlo}
        clickedPass={clickedPass}
        mostRecentPass={mostRecent}
        actionType={actionType}
        setActionType={setActionType}
        showToggle={isNivlo}
        onUpgradeOrDowngrade={() => boughtSheet.current?.present()}
      />
      <LagunexSummerPassSheets
        summerPassSheetRef={offerSheet}
        confirmSubscriptionSheetRef={confirmOfferSheet}
        boughtSheetRef={boughtOfferSheet}
        summerPassProps={offers.summerPassProps}
        purchaseSource={PurchaseSource.PROFILE}
        onRefresh={offers.refetch}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: 12 } });
