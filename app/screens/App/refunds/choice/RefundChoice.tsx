/*
 * Draws the screen on which a refund is taken either as credits or as cash. The choice, the
 * amounts and the loading flags come in as props, so all it holds itself is a ref to the credit
 * sheet. Both options report through `onChoose` with a boolean, true for credits, and the
 * `isCredits` that comes back decides which one is marked, what the balance row shows and what the
 * button does. Cash goes straight to `onConfirm`; credits open the sheet first, whose confirmation
 * leads to the same `onConfirm`.
 */
import { colors, presets, radius, Text } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Divider, LoadFailure, ScreenLayout, type SheetHandle, SkeletonLoader } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { CentredText } from '@/components/text/CentredText';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { CreditBalanceRow } from '@/domain/refunds/CreditBalanceRow';
import { CreditSelectionSheet } from '@/domain/refunds/CreditSelectionSheet';
import type { getReservationPaymentDetailsForCreditsAndCash } from '@/domain/refunds/getReservationPaymentDetailsForCreditsAndCash';
import { SelectionComponent } from '@/domain/refunds/SelectionComponent';
import type { ReservationForCard } from '@/domain/reservations/reservationForCard';
import { bookingCardHelpers } from './bookingCardHelpers';
import { ListingDetailsHeader } from './ListingDetailsHeader';

type Props = {
  reservation: ReservationForCard;
  title: string;
  /** Beside the title. */
  picture?: ReactNode;
  /** What there is to choose between, and why. */
  children: ReactNode;
  creditsDescription: string;
  /**
   * Read only when `isLoading` is false: until then skeletons take the place of both the cash
   * label and the balance row, so amounts that aren't final don't reach the screen.
   */
  offers: ReturnType<typeof getReservationPaymentDetailsForCreditsAndCash>;
  /** The credits. */
  isRecommended: boolean;
  isCredits: boolean;
  onChoose(isCredits: boolean): void;
  paidLabel: string;
  warning?: string;
  buttonLabel: string;
  /** Called after one more question, where credits were chosen. */
  onConfirm(): void;
  /**
   * Wins over `hasFailed`: the error shows only once loading has stopped, so a retry that sets
   * this again brings back the skeletons instead of leaving the failure up.
   */
  isLoading: boolean;
  /**
   * Disables both options and puts the layout into its transparent loading state, so that the
   * choice holds still while a request for it is out.
   */
  isSending: boolean;
  hasFailed: boolean;
  onRetry(): void;
};

/** A booking that is off, and the two ways of getting back what was paid for it. */
export function RefundChoice(props: Props) {
  const { reservation, title, picture, children, creditsDescription, offers } = props;
  const { isRecommended, isCredits, onChoose } = props;
  const { paidLabel, warning, buttonLabel, onConfirm, isLoading, isSending, hasFailed, onRetry } = props;
  const navigation = useAppNavigation();
  const sheet = useRef<SheetHandle>(null);
  const { poolPrivate: listing } = reservation;

  // While loading, a single space keeps the caption's line, so the footer doesn't jump when the
  // label arrives. `!!warning` turns an empty string into `false`, which renders nothing, where
  // the bare string would end up outside a text element.
  const footer = (
    <LinedFooter>
      <CentredText preset="caption" color="secondary">
        {isLoading ? ' ' : paidLabel}
      </CentredText>
      {!!warning && (
        <CentredText preset="caption" color="secondary" weight="bold">
          {warning}
        </CentredText>
      )}
      <Button
        preset="fullWidthPrimary"
        text={buttonLabel}
        loading={isLoading}
        style={styles.button}
        onPress={() => (isCredits ? sheet.current?.present() : onConfirm())}
      />
    </LinedFooter>
  );

  return (
    <ScreenLayout
      leftType="close"
      addHorizontalSpacing
      loading={isSending}
      loadingTransparent
      error={hasFailed && !isLoading}
      errorComponent={<LoadFailure message="We couldn't load your refund options." onRetry={onRetry} />}
      footer={footer}
    >
      <View style={styles.body}>
        <ListingDetailsHeader
          listingInfo={bookingCardHelpers.getListingInfoFromPrivateListing(listing)}
          bookingInfo={bookingCardHelpers.getBookingInfoFromReservation(reservation)}
          navigateToListing={
            listing.id ? () => navigation.navigate('PoolDetailsLong', { poolId: listing.id }) : undefined
          }
        />
        <Divider />
        <View style={styles.words}>
          <View style={styles.titleRow}>
            <Text role="heading" preset="title-3" weight="bold" style={styles.title}>
              {title}
            </Text>
            {picture}
          </View>
          {children}
        </View>
        <View role="radiogroup" aria-label={title} style={styles.options}>
          <SelectionComponent
            option={true}
            isSelected={isCredits}
            onSelect={onChoose}
            title="Credits refund"
            isRecommended={isRecommended}
            disabled={isSending}
            description={<Description>{creditsDescription}</Description>}
          />
          <Divider />
          <SelectionComponent
            option={false}
            isSelected={!isCredits}
            onSelect={onChoose}
            title="Cash refund"
            disabled={isSending}
            description={
              isLoading ? (
                <SkeletonLoader height={TWO_LINES} style={styles.amount} />
              ) : (
                <Description>{offers.cashRefundLabel}</Description>
              )
            }
          />
        </View>
        {isLoading ? (
          <SkeletonLoader height={BALANCE_HEIGHT} style={styles.balance} />
        ) : (
          <ComingBack offers={offers} isCredits={isCredits} countryCode={listing.country_code} />
        )}
      </View>
      <CreditSelectionSheet
        sheetRef={sheet}
        onConfirm={() => {
          // Closed before `onConfirm` runs, so the sheet isn't left standing over whatever the
          // parent shows next.
          sheet.current?.close();
          onConfirm();
        }}
      />
    </ScreenLayout>
  );
}

const Description = ({ children }: { children: string }) => (
  <Text preset="subheadline-small" color="secondary">
    {children}
  </Text>
);

type ComingBackProps = Pick<Props, 'offers'> & { isCredits: boolean; countryCode: string };

/** Where no credits come back, it tells of the money rather than of a balance that stays as it is. */
function ComingBack({ offers, isCredits, countryCode }: ComingBackProps) {
  // Either way can bring credits back, and each has its own figure. With cash chosen and 20 in
  // `cash_creditAmountToRefundInCredits`, the row shows those 20 as credits. With 0 there,
  // `isMoney` is true and the row shows `cash_finalAmountToRefundInCash` instead, along with the
  // country code. With credits chosen it stays a credit row, even at 0.
  const credits = isCredits ? offers.credit_finalAmountToRefund : offers.cash_creditAmountToRefundInCredits;
  const isMoney = !isCredits && credits === 0;
  return (
    <CreditBalanceRow
      refundScreen
      isCashRefund={isMoney}
      showPremiumPerk={offers.serviceFeesInCredits === 0}
      incomingRefund={isMoney ? offers.cash_finalAmountToRefundInCash : credits}
      countryCode={isMoney ? countryCode : undefined}
    />
  );
}

// The height of the lines that take a skeleton's place.
const TWO_LINES = 38;
const BALANCE_HEIGHT = 60;

/**
 * Declared below the components that use it, which works because they read it only when they
 * render, after the module has run to its end.
 */
const styles = StyleSheet.create({
  body: { gap: presets[3], paddingTop: presets[1] },
  words: { gap: presets[2] },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  title: { flex: 1 },
  options: {
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-secondary'],
    borderRadius: radius.lg,
  },
  amount: { borderRadius: radius.sm },
  balance: { borderRadius: radius.xl },
  // Takes two lines on a narrow phone.
  button: { paddingVertical: presets[2] },
});
