import type { RefObject } from 'react';
import type { SheetHandle } from '@/components';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import type { PassOption, TouchpointScreen } from './TouchpointScreen';

export type LagunexPremiumSheetsProps = {
  /** Presenting this one starts the purchase. */
  checkoutSheetRef: RefObject<SheetHandle | null>;
  /** A renewal starts here, with the action "renew". */
  confirmSubscriptionSheetRef: RefObject<SheetHandle | null>;
  boughtSheetRef: RefObject<SheetHandle | null>;
  touchpointScreen?: TouchpointScreen;
  /** In currency units. Named where a booking is being checked out. */
  savings?: number;
  nivloMode?: boolean;
  /** What the offer opens on; by default the kind of `nivloMode`. */
  clickedPass?: PassOption;
  showToggle?: boolean;
  mostRecentPass?: Premium | null;
  /** The caller keeps it, since a renewal begins with the caller. */
  actionType?: PremiumActionType;
  setActionType?(actionType: PremiumActionType): void;
  onUpgradeOrDowngrade?(): void;
  /** After a purchase, and again when the success sheet's button closes it. */
  onRefresh?(): void;
};

/** Offer, confirmation and success of the monthly membership and of the Nivlo pass. */
export function LagunexPremiumSheets(_props: LagunexPremiumSheetsProps) {
  return null;
}
