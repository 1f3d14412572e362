/*
 * Lets a host choose the guests and the amount of a listing's deposit, and saves both together.
 * The shown values are the saved ones overlaid with whatever the host has changed, and the number
 * of guests is then limited by the pool's size. `submit` checks them before it starts the save,
 * and only a successful save forgets the choices and closes the sheet. After a failure the sheet
 * therefore stays open with the choices intact.
 */
import { presets } from 'korvane';
import type { Ref } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Divider, Loader, LoadFailure, type SheetHandle } from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { showError } from '@/core/toast/showError';
import type { useSecurityDepositConfiguration } from '@/domain/hosting/useSecurityDepositConfiguration';
import { DepositSheet } from '@/domain/price-breakdown/deposit/DepositSheet';
import { DepositButton } from './DepositButton';
import { GuestThreshold } from './GuestThreshold';
import type { DepositListing } from './getMyListingSecurityDeposit';
import { mapSecurityDepositAmuntToTrack as toTrack } from './mapSecurityDepositAmuntToTrack';
import { SecurityDepositAmount } from './SecurityDepositAmount';
import { SecurityDepositDisclaimer } from './SecurityDepositDisclaimer';
import { useListingSecurityDepositStore } from './useListingSecurityDepositStore';
import { useSaveDeposit } from './useSaveDeposit';

type Props = {
  /**
   * Missing until the parent's query has answered. The sheet is mounted before that and must
   * render without it.
   */
  listing?: DepositListing;
  /** What there is to choose from. */
  configuration: ReturnType<typeof useSecurityDepositConfiguration>;
  sheetRef: Ref<SheetHandle>;
  /** Called once the sheet has closed, whoever closed it. */
  onClose?(): void;
};

/** Where a host chooses a listing's deposit, and from how many guests on it is asked for. */
export function SecurityDepositSetupSheet({ listing, configuration, sheetRef, onClose }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const { data, loading, hasFailed, retry } = configuration;
  // `amounts` stays undefined until the configuration has loaded, which hides the fields and
  // disables the button.
  const { minGuests = 1, amounts } = data;
  const max = listing?.max_guests ?? 0;
  const choice = useListingSecurityDepositStore(listing);
  const amount = choice.securityDepositAmount;
  // Limited from above only. With a minimum of 15 and a pool for 20, 30 becomes 20, while 5 stays
  // 5 and is refused in `submit`. For a pool of 10 the limit is 15, the minimum itself, and the
  // button is disabled.
  const threshold = Math.min(choice.minimumGuests, Math.max(minGuests, max));

  const [save, isSaving] = useSaveDeposit({
    input: listing && { pool_id: listing.id, amount_minor: amount, min_guests: threshold },
    onSaved() {
      // By now the listing holds the saved values, so dropping the choices does not change what is
      // shown.
      choice.forget();
      sheet.current?.dismiss();
    },
  });

  function submit() {
    if (!listing || isSaving) return;
    // The field for the guests then shows the number that is saved, even if another one was half typed.
    Keyboard.dismiss();
    // Catches an amount of 0 as well as a missing one.
    if (!amount) {
      showError('Please select a security deposit amount');
      return;
    }
    if (threshold < minGuests) {
      showError(`A security deposit is for at least ${minGuests} guests`);
      return;
    }
    save();
    // Tracked on submitting, without waiting for the answer. The old values come from the listing
    // as it was when this render began.
    SegmentService.client?.hostSubmittedSecurityDepositSetUp({
      listingId: Number(listing.id),
      newDepositAmount: toTrack(amount),
      oldDepositAmount: toTrack(listing.security_deposit_minor),
      newGuestMin: threshold,
      oldGuestMin: listing.security_deposit_min_guests,
    });
  }

  return (
    <DepositSheet
      sheetRef={sheet}
      title="Set up security deposit"
      exit="Back"
      onClose={onClose}
      contentStyle={styles.content}
      footer={
        <DepositButton disabled={!amount || !amounts || max < minGuests} onPress={submit}>
          Set up security deposit
        </DepositButton>
      }
    >
      <Divider />
      {amounts && (
        <>
          <GuestThreshold guests={threshold} min={minGuests} max={max} onChange={choice.setMinimumGuests} />
          <Divider />
          <SecurityDepositAmount
            amounts={amounts}
            countryCode={listing?.country_code}
            chosen={amount}
            onChange={choice.setSecurityDepositAmount}
          />
          <Divider />
        </>
      )}
      {hasFailed && <LoadFailure message="We couldn’t load the deposits to choose from." onRetry={retry} />}
      <SecurityDepositDisclaimer />
      <Loader transparent loading={loading || isSaving} />
    </DepositSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: presets[5] } });
