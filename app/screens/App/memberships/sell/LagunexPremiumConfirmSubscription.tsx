/*
 * Asks the guest to confirm and pay for the chosen pass. A single price lookup feeds the rows, the
 * total, the footnote and the cents sent with the purchase, so what is agreed to and what is sent
 * cannot drift apart. Until that price is known, a loader or a failure with a retry is handed over
 * in its place. The purchase hook reports progress and outcome, and a success goes to the owner
 * through `onBuySuccess`.
 */
import { Text } from 'korvane';
import type { RefObject } from 'react';
import { DotsLoader, type IconName, LoadFailure, type SheetHandle } from '@/components';
import { writeForRegion } from '@/components/utils/time/writeTime';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { Localization } from '@/core/localization/Localization';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import { PER_MONTH } from '@/domain/memberships/offer/offerCopy';
import { ConfirmationSheet } from '@/screens/App/memberships/purchase/ConfirmationSheet';
import {
  type PremiumActionType,
  usePurchasePremium,
} from '@/screens/App/memberships/purchase/usePurchasePremium';
import { LagunexPremiumBuyDisclaimer } from './LagunexPremiumBuyDisclaimer';
import type { TouchpointScreen } from './TouchpointScreen';
import { usePremiumCurrency } from './usePremiumCurrency';
import { usePremiumPrice } from './usePremiumPrice';

const PAY_LABELS: Record<TouchpointScreen, string> = {
  checkout: 'Continue Booking',
  details: 'Continue',
  upsell: 'Confirm and pay',
};

/**
 * The action is looked at before the pass: `nivloMode` decides just for the remaining actions,
 * such as a first purchase or a renewal.
 */
function getIcon(actionType: PremiumActionType, nivloMode: boolean): IconName {
  if (actionType === 'upgrade') return 'LagunexPremiumPass';
  if (actionType === 'downgrade') return 'LagunexNivloPass';
  return nivloMode ? 'LagunexNivlo' : 'LagunexPremium';
}

type Props = {
  sheetRef: RefObject<SheetHandle | null>;
  touchpointScreen: TouchpointScreen;
  nivloMode: boolean;
  actionType: PremiumActionType;
  /**
   * Its end date is the day that the footnote gives for the next charge.
   */
  mostRecentPass?: Premium | null;
  onBuySuccess(premium: Premium): void;
  /** Follows `onBuySuccess` after an upgrade. */
  onUpgradeOrDowngrade?(): void;
  /** Back to the choice of a pass, for a renewal, which has skipped it. */
  onChange(): void;
};

export function LagunexPremiumConfirmSubscription({
  sheetRef,
  touchpointScreen,
  nivloMode,
  actionType,
  mostRecentPass,
  onBuySuccess,
  onUpgradeOrDowngrade,
  onChange,
}: Props) {
  const price = usePremiumPrice({ nivloMode, actionType, mostRecentPass });
  const { total, fullPrice, discount, isOneTimePrice, monthlyPrice, monthlyFullPrice } = price;
  // Floating point makes 19.99 * 100 come out as 1998.9999999999998, so the product is rounded to
  // get the whole 1999 cents.
  const { isLoading, handleBuy, outcome } = usePurchasePremium({
    onBuySuccess,
    onBoughtLate: () => sheetRef.current?.dismiss(),
    onUpgradeOrDowngrade,
    nivloMode,
    actionType,
    expectedPriceCents: Math.round(total * 100),
  });

  const currency = usePremiumCurrency();
  // Zero cents are kept so that a total of 15 reads $15.00 and lines up with a discount such as
  // $24.99.
  const formatPrice = (amount: number) =>
    Localization().formatCurrency(amount, { currency, showZeroCents: true });
  // A one-time total must not look like a monthly rate: $15.00 stands alone, while a regular $4.99
  // becomes $4.99/mo.
  const period = isOneTimePrice ? '' : PER_MONTH;
  // The asterisk refers to the footnote, which is rendered under the same `isOneTimePrice`
  // condition.
  const upgradeLabel = isOneTimePrice ? 'Nivlo Pass*' : 'Discount';
  const end = mostRecentPass?.endDatetimeUtc;
  // '7/4/24' is a sample that selects the format: a pass ending on 2027-11-19 at noon UTC is
  // written as 11/19/27 for an American guest.
  const renewalDate = end ? writeForRegion(new Date(end), '7/4/24', DEVICE_ZONE) : '';

  // The full price is marked as monthly just when it equals the monthly full price. A discount of
  // 0 leaves out its row altogether. "Change" is offered for a renewal alone, because the other
  // ways to this sheet lead through the offer, where the pass has just been picked.
  return (
    <ConfirmationSheet
      paymentChoice={{ sheetRef, isOneTime: false }}
      isPaying={isLoading}
      icon={getIcon(actionType, nivloMode)}
      iconHeight={75}
      product={nivloMode ? 'Nivlo Pass' : 'Premium Pass'}
      fullPrice={formatPrice(fullPrice) + (fullPrice === monthlyFullPrice ? PER_MONTH : '')}
      discount={
        discount
          ? {
              label: actionType === 'upgrade' ? upgradeLabel : 'Limited time discount',
              price: formatPrice(discount) + period,
            }
          : undefined
      }
      total={formatPrice(total) + period}
      footnote={
        isOneTimePrice && (
          <LagunexPremiumMonthlyDisclaimer
            renewalDate={renewalDate}
            incomingPrice={formatPrice(monthlyPrice)}
          />
        )
      }
      outcome={outcome}
      payLabel={PAY_LABELS[touchpointScreen]}
      onPay={handleBuy}
      onChange={actionType === 'renew' ? onChange : undefined}
      unpriced={price.isTold ? undefined : <MissingPrice {...price} />}
      disclaimer={
        <LagunexPremiumBuyDisclaimer
          sheetRef={sheetRef}
          nivloMode={nivloMode}
          // The code of the currency stands before it.
          incomingPrice={Localization().formatCurrency(monthlyPrice, { showZeroCents: true })}
        />
      }
    />
  );
}

/**
 * A lookup that is no longer loading and still has no price counts as failed, and the guest can
 * start it again from here.
 */
const MissingPrice = ({
  isLoading,
  retry,
}: Pick<ReturnType<typeof usePremiumPrice>, 'isLoading' | 'retry'>) =>
  isLoading ? <DotsLoader /> : <LoadFailure message="We couldn't load the price." onRetry={retry} />;

type LagunexPremiumMonthlyDisclaimerProps = {
  renewalDate: string;
  /** Each later month's, as a finished text. */
  incomingPrice: string;
};

/**
 * `incomingPrice` is the monthly price and not the total above it: an upgrade that costs $15.00
 * now can announce $19.99 here.
 */
function LagunexPremiumMonthlyDisclaimer({
  renewalDate,
  incomingPrice,
}: LagunexPremiumMonthlyDisclaimerProps) {
  return (
    <Text preset="subheadline-small" color="secondary">
      {`*This discount is one-time only for upgrading from Nivlo and is not your monthly rate. On ${renewalDate}, you will be charged ${incomingPrice} to renew your subscription.`}
    </Text>
  );
}
