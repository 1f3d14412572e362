import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { colors, presets, Text, Touchable } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  CustomSheet,
  Divider,
  horizontalSpacing,
  LagunexSvg,
  Loader,
  LoadFailure,
  moderateScale,
  type SheetHandle,
} from '@/components';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import { showError } from '@/core/toast/showError';
import type { useSecurityDepositConfiguration } from '@/domain/hosting/useSecurityDepositConfiguration';
import { DepositButton } from './DepositButton';
import { GuestThreshold } from './GuestThreshold';
import type { DepositListing } from './listingDepositDocuments';
import { mapSecurityDepositAmuntToTrack as toTrack } from './mapSecurityDepositAmuntToTrack';
import { SecurityDepositAmount } from './SecurityDepositAmount';
import { SecurityDepositDisclaimer } from './SecurityDepositDisclaimer';
import { useGuestThreshold, useListingSecurityDepositStore } from './useListingSecurityDepositStore';
import { useSaveDeposit } from './useSaveDeposit';

const TITLE = 'Set up security deposit';
const SNAP_POINTS = ['95%'];

type Props = {
  listing?: DepositListing;
  /** What there is to choose from. */
  configuration: ReturnType<typeof useSecurityDepositConfiguration>;
  sheetRef: Ref<SheetHandle>;
  /** It has gone, however it was closed. */
  onClose?(): void;
};

/** Where a host chooses a listing's deposit, and from how many guests on it is asked for. */
export function SecurityDepositSetupSheet({ listing, configuration, sheetRef, onClose }: Props) {
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();
  const { data, loading, hasFailed, retry } = configuration;
  const { minGuests = 1, amounts } = data;
  const max = listing?.max_guests ?? 0;
  const threshold = useGuestThreshold(minGuests, max);
  const amount = useListingSecurityDepositStore((state) => state.securityDepositAmount);
  const dismiss = () => sheet.current?.dismiss();

  const [save, isSaving] = useSaveDeposit({
    input: listing && { pool_id: listing.id, amount_minor: amount, min_guests: threshold },
    onSaved: dismiss,
  });

  function submit() {
    if (!listing || isSaving) return;
    if (!amount) {
      showError('Please select a security deposit amount');
      return;
    }
    if (threshold < minGuests) {
      showError(`A security deposit is for at least ${minGuests} guests`);
      return;
    }
    save();
    SegmentService.client?.hostSubmittedSecurityDepositSetUp({
      listingId: Number(listing.id),
      newDepositAmount: toTrack(amount),
      oldDepositAmount: toTrack(listing.security_deposit_minor),
      newGuestMin: threshold,
      oldGuestMin: listing.security_deposit_min_guests,
    });
  }

  return (
    <CustomSheet
      isModal
      customContent
      customStyle={styles.sheet}
      sheetRef={sheet}
      snapPoints={SNAP_POINTS}
      handleComponent={null}
      accessibilityLabel={TITLE}
      onDismiss={onClose}
    >
      <Touchable aria-label="Back" pressedOpacity={0.5} onPress={dismiss} style={styles.back}>
        <LagunexSvg icon="Back" width={BACK} height={BACK} />
      </Touchable>
      <BottomSheetScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Text role="heading" preset="title-3" weight="bold">
          {TITLE}
        </Text>
        <Divider />
        {amounts && (
          <>
            <GuestThreshold min={minGuests} max={max} />
            <Divider />
            <SecurityDepositAmount amounts={amounts} />
            <Divider />
          </>
        )}
        {hasFailed && <LoadFailure message="We couldn’t load the deposits to choose from." onRetry={retry} />}
        <SecurityDepositDisclaimer />
      </BottomSheetScrollView>
      <View style={[styles.footer, { paddingBottom: Math.max(bottom, presets[3]) }]}>
        <DepositButton disabled={!amount || !amounts || max < minGuests} onPress={submit}>
          Set up security deposit
        </DepositButton>
      </View>
      <Loader transparent loading={loading || isSaving} />
    </CustomSheet>
  );
}

const BACK = moderateScale(32);

const styles = StyleSheet.create({
  // The footer reaches down to the edge itself.
  sheet: { paddingBottom: 0 },
  back: {
    alignSelf: 'flex-start',
    marginTop: presets[2] + presets[1],
    marginHorizontal: horizontalSpacing.midLarge - presets[2],
    padding: presets[2],
  },
  content: {
    gap: presets[5],
    paddingTop: presets[2],
    paddingBottom: presets[5],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  footer: {
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    backgroundColor: colors.white,
    boxShadow: `0 -4px 16px ${colors['blackAlpha-8']}`,
  },
});
