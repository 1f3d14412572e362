/*
 * Shows the payment buttons of Google Pay and Klarna, and the places where Klarna is explained.
 * The buttons come from `usePayments`, which is called once to be pressed and once to show
 * loading. The Klarna demo writes a price into the checkout store for as long as it is mounted and
 * then puts the former pricing back.
 */
import { useEffect } from 'react';
import { useOwnCheckout } from '@/domain/bookings/checkoutStore';
import { GOOGLE_PAY_SOURCE } from '@/domain/payments/pseudoSources';
import { usePayments } from '@/domain/payments/wallets/usePayments';
import { KlarnaInfo } from '@/domain/price-breakdown/klarna/KlarnaInfo';
import { PayWithKlarnaBreakdown } from '@/domain/price-breakdown/klarna/PayWithKlarnaBreakdown';
import { PayWithKlarna } from '@/screens/App/checkout/payment/PayWithKlarna';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';

/**
 * Shared by the Klarna choice and the line below the price, so both speak of the same pool.
 */
const listing = { id: '1', title: 'Palm court pool', user: { id: '2' } };

export const wallets: Exhibit[] = [
  {
    name: 'usePayments',
    from: '@/domain/payments/wallets/usePayments',
    use: 'The buttons of Google Pay and Klarna. A press runs the whole payment.',
    Demo: function PaymentButtons() {
      // The secret is asked for by a function, so none is needed to draw the buttons.
      const { renderPaymentButtons, renderPayWithKlarna } = usePayments({
        // The payment service knows no such payment, and so refuses it in the end.
        fetchPaymentIntentClientSecret: async () => ({ clientSecret: 'pi_gallery_secret_none' }),
      });
      // A second call of the hook, since `loading` applies to the whole call. Only its Klarna
      // button is drawn.
      const waiting = usePayments({ loading: true });
      return (
        <>
          <Specimen caption="renderPaymentButtons">{renderPaymentButtons(GOOGLE_PAY_SOURCE)}</Specimen>
          <Specimen caption="renderPayWithKlarna">{renderPayWithKlarna()}</Specimen>
          <Specimen caption="renderPayWithKlarna, loading">{waiting.renderPayWithKlarna()}</Specimen>
        </>
      );
    },
  },
  {
    name: 'PayWithKlarna',
    from: '@/domain/price-breakdown/klarna/',
    use: 'The choice in the checkout, the line below a price above 500, and the terms that both open.',
    // The price travels two ways: PayWithKlarna takes 812 as a prop, while the breakdown gets only
    // the listing. Both figures should be kept equal and above 500, or the line below the price
    // has no reason to show.
    Demo: function Klarna() {
      const checkout = useOwnCheckout();
      // Runs after the first render, so the breakdown is first drawn with the pricing that was
      // there before.
      useEffect(() => {
        // Kept by the closure for the cleanup, which restores this very object. Changes made to
        // the pricing in the meantime are lost with it.
        const { pricing } = checkout.getState();
        // Copies the pricing and replaces only the total. The cast is needed because a copy of
        // absent pricing would hold nothing but `guestTotal`.
        checkout.setState({ pricing: { ...pricing, guestTotal: 812 } as typeof pricing });
        return () => checkout.setState({ pricing });
      }, [checkout]);
      return (
        <>
          <PayWithKlarna listing={listing} pricingSummary={{ guestTotal: 812 }} />
          <PayWithKlarnaBreakdown listing={listing} />
          <WithSheet label="KlarnaInfo">{(sheet) => <KlarnaInfo sheetRef={sheet} />}</WithSheet>
        </>
      );
    },
  },
];
