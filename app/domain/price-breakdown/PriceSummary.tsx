/*
 * Shows the price of a booking in one of three looks, or as a mere link, and keeps a sheet with
 * the full breakdown beside it. `PriceSummary` owns the sheet's handle and gives `openSheet` to
 * whichever link is drawn. `Block` turns the props into a look and from it chooses frame, opener
 * and extras. The sheet draws the same sections again, in the full look whatever the look outside.
 */
import { colors, presets, radius } from 'korvane';
import { type Ref, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomSheet, DotsLoader, horizontalSpacing, type SheetHandle } from '@/components';
import { TIC_OPTIONS } from '@/core/constants';
import { haptics } from '@/platform/haptics';
import { type DepositListing, SecurityDepositBreakdown } from './deposit/SecurityDepositBreakdown';
import type { KlarnaListing } from './klarna/klarnaReport';
import { PayWithKlarnaBreakdown } from './klarna/PayWithKlarnaBreakdown';
import { PriceLink } from './PriceLink';
import { PriceNotes } from './PriceNotes';
import { PriceSections } from './PriceSections';
import { PriceTitle } from './PriceTitle';
import type { BreakdownLook, DisplaySection } from './priceLines';
import { type PaymentBreakdownItem, ReservationPaymentBreakdown } from './ReservationPaymentBreakdown';

type Props = {
  sections?: readonly DisplaySection[] | null;
  /** Not in a condensed look. */
  showTitle?: boolean;
  /** The look of a panel of a reservation. */
  isCondensed?: boolean;
  /** The look of the checkout. */
  isCondensedWithoutBold?: boolean;
  /**
   * Changes the notes and keeps the payments out of the sheet.
   */
  isHost?: boolean;
  /** With `isCondensed`: no way to the whole breakdown. */
  hidePriceBreakdownOpener?: boolean;
  /** Adds notes on the amounts. */
  showInfo?: boolean;
  /**
   * Puts dots in place of the block. They need at least one section to appear, since an empty
   * summary draws nothing, and `justTheLink` ignores them.
   */
  loading?: boolean;
  paymentBreakdown?: readonly PaymentBreakdownItem[] | null;
  listing?: DepositListing & KlarnaListing;
  /** Above 0, the deposit has its notice. */
  securityDepositAmount?: number;
  /** Draws no more than a link to the whole breakdown. */
  justTheLink?: boolean;
  /**
   * Used with `justTheLink`; "See details" if left out.
   */
  linkTitle?: string;
  /** Hears of each opening of the whole breakdown, and opens nothing itself. */
  customOpenPriceBreakdownSheet?(): void;
};

/**
 * `isCondensed` wins if both flags are set, and with neither the look is full.
 */
function lookOf({ isCondensed, isCondensedWithoutBold }: Props): BreakdownLook {
  if (isCondensed) return 'condensed';
  return isCondensedWithoutBold ? 'checkout' : 'full';
}

/** What a booking costs, as the server words it, and a sheet with the whole of it. */
export function PriceSummary(props: Props) {
  const { sections, justTheLink, linkTitle = 'See details' } = props;
  const sheet = useRef<SheetHandle>(null);
  // Covers null, undefined and an empty list. It has to stay below `useRef`, because hooks must
  // run on every render, also when sections arrive later.
  if (!sections?.length) return null;

  // The sheet opens first and without asking the callback, which is told last and cannot prevent
  // it.
  const openSheet = () => {
    sheet.current?.present();
    haptics.trigger('impactLight', TIC_OPTIONS);
    props.customOpenPriceBreakdownSheet?.();
  };

  // The sheet stands outside the choice between link and block, so both open the same one and it
  // stays mounted while the block shows its dots.
  return (
    <>
      {justTheLink ? (
        <View style={styles.leading}>
          <PriceLink text={linkTitle} onPress={openSheet} />
        </View>
      ) : (
        <Block {...props} sections={sections} onOpenSheet={openSheet} />
      )}
      <WholeBreakdownSheet
        sheetRef={sheet}
        sections={sections}
        showInfo={props.showInfo}
        isHost={props.isHost}
        paymentBreakdown={props.paymentBreakdown}
      />
    </>
  );
}

type BlockProps = Props & { sections: readonly DisplaySection[]; onOpenSheet(): void };

function Block({ sections, onOpenSheet, ...props }: BlockProps) {
  const look = lookOf(props);
  // The checkout has its opener regardless of `hidePriceBreakdownOpener`, which counts for the
  // condensed look alone. The full look needs none, as it already shows every explanation.
  const hasOpener = look === 'checkout' || (look === 'condensed' && !props.hidePriceBreakdownOpener);
  const frame = look === 'condensed' ? styles.panel : styles.block;
  // Returns before everything else, so neither opener, deposit nor notes appear beside the dots.
  if (props.loading) {
    return (
      <View style={frame}>
        <DotsLoader size={8} style={styles.loader} />
      </View>
    );
  }

  // The `!!` before the deposit matters: an amount of 0 would otherwise be left in the `View` as a
  // bare number, and React Native throws on text outside a `Text`.
  return (
    <View style={frame}>
      {props.showTitle && look !== 'condensed' && <PriceTitle isIndented={look === 'full'} />}
      <PriceSections sections={sections} look={look} />
      {hasOpener && (
        <View style={look === 'condensed' ? styles.centred : styles.leading}>
          <PriceLink text="See full price breakdown" onPress={onOpenSheet} />
        </View>
      )}
      {look === 'checkout' && <PayWithKlarnaBreakdown listing={props.listing} />}
      {!!props.securityDepositAmount && props.securityDepositAmount > 0 && (
        <SecurityDepositBreakdown
          listing={props.listing}
          amount={props.securityDepositAmount}
          space={look === 'checkout' ? 3 : 5}
        />
      )}
      {props.showInfo && (
        <PriceNotes sections={sections} isHost={props.isHost} isIndented={look !== 'condensed'} />
      )}
    </View>
  );
}

type WholeBreakdownSheetProps = {
  sheetRef: Ref<SheetHandle>;
  sections: readonly DisplaySection[];
  showInfo?: boolean;
  isHost?: boolean;
  /** Shown to guests only. */
  paymentBreakdown?: readonly PaymentBreakdownItem[] | null;
};

/** As high as the breakdown is. */
function WholeBreakdownSheet({
  sheetRef,
  sections,
  showInfo,
  isHost,
  paymentBreakdown,
}: WholeBreakdownSheetProps) {
  // Decides two things that belong together: whether the payments are drawn and whether the sheet
  // gives up its default edges for them. A host, a null and an empty list all count as no
  // payments.
  const hasPayments = !isHost && !!paymentBreakdown?.length;
  return (
    <CustomSheet
      isModal
      wavySheet
      canClose
      useScrollView
      enableDynamicResize
      accessibilityLabel="Price breakdown"
      overrideEdges={hasPayments ? [] : undefined}
      sheetRef={sheetRef}
    >
      <PriceTitle isIndented />
      <PriceSections sections={sections} look="full" />
      {showInfo && <PriceNotes isIndented sections={sections} isHost={isHost} />}
      {hasPayments && <ReservationPaymentBreakdown paymentBreakdown={paymentBreakdown} />}
    </CustomSheet>
  );
}

/**
 * `centred` and `leading` also keep the link as narrow as its text. Stretched, as children are by
 * default, its touchable area would fill the row.
 */
const styles = StyleSheet.create({
  block: { marginTop: presets[3] },
  panel: {
    padding: horizontalSpacing.medium,
    borderRadius: radius.sm,
    backgroundColor: colors['gray-3'],
  },
  loader: { alignSelf: 'center', marginVertical: presets[3] },
  centred: { alignItems: 'center' },
  leading: { alignItems: 'flex-start' },
});
