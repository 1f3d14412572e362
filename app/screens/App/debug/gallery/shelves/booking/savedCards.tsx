/*
 * Shows the saved cards as lists, as a form, in a sheet and as the row of the card that pays. Each
 * demo with a choice keeps it in state of its own, so choosing in one leaves the others alone. The
 * lists draw on the fixed CARDS, whereas the sheet takes the payment methods of the user store and
 * so depends on who is signed in. The selected method starts undefined everywhere, which stands
 * for no choice yet.
 */
import { useState } from 'react';
import { Button } from '@/components';
import { UserSavedAddPaymentMethodWalletEnteredFrom } from '@/core/analytics/plan/enums';
import { useUserStore } from '@/core/stores/userStore';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import { AddPaymentMethod } from '@/domain/payments/cards/AddPaymentMethod';
import { PayingCard } from '@/domain/payments/cards/PayingCard';
import { PaymentMethods } from '@/domain/payments/cards/PaymentMethods';
import { SelectPaymentMethodsSheet } from '@/domain/payments/cards/SelectPaymentMethodsSheet';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';

export const savedCards: Exhibit[] = [
  {
    name: 'PaymentMethods',
    from: '@/domain/payments/cards/PaymentMethods',
    use: 'The saved cards, to manage them or to choose one, with Google Pay where the phone has it.',
    Demo: Lists,
  },
  {
    name: 'AddPaymentMethod',
    from: '@/domain/payments/cards/AddPaymentMethod',
    use: 'The form for a new card. Its host decides what follows.',
    // The form reports a new card through `onAddedMethod`. Here that does nothing, so no step
    // follows in the gallery.
    Demo: () => <AddPaymentMethod onAddedMethod={() => {}} subtitle="You are charged only when you book." />,
  },
  {
    name: 'SelectPaymentMethodsSheet',
    from: '@/domain/payments/cards/SelectPaymentMethodsSheet',
    use: 'Choosing or adding a card without leaving the screen.',
    Demo: Sheet,
  },
  {
    name: 'PayingCard',
    from: '@/domain/payments/cards/PayingCard',
    use: 'The card that pays, in a row that opens the sheet above.',
    Demo: Row,
  },
];

/**
 * Made-up cards, one for each of five brands, with exactly one default. The ids must stay
 * distinct, and the order counts too: the list for choosing takes the first two, Visa and
 * MasterCard.
 */
const CARDS = [
  { id: '1', brand: 'Visa', last4: '4242', expirationDate: '2031-08-31', isDefault: true },
  { id: '2', brand: 'MasterCard', last4: '4444', expirationDate: '2029-02-28', isDefault: false },
  { id: '3', brand: 'American Express', last4: '0005', expirationDate: '2030-12-31', isDefault: false },
  { id: '4', brand: 'Discover', last4: '1117', expirationDate: '2028-05-31', isDefault: false },
  { id: '5', brand: 'UnionPay', last4: '0005', expirationDate: '2032-01-31', isDefault: false },
];

/**
 * Sets the two modes of PaymentMethods side by side. Only the second gets `selectAMethod` and a
 * selected method.
 */
function Lists() {
  // Belongs to the list for choosing: a press stores the method, and the next render passes it
  // back as the selected one. The list for managing ignores its callback.
  const [method, setMethod] = useState<CheckoutPaymentMethod>();

  return (
    <>
      <Specimen caption="to manage">
        <PaymentMethods paymentMethods={CARDS} onPaymentMethodSelect={() => {}} />
      </Specimen>
      <Specimen caption="selectAMethod">
        <PaymentMethods
          selectAMethod
          paymentMethods={CARDS.slice(0, 2)}
          selectedMethod={method}
          onPaymentMethodSelect={setMethod}
        />
      </Specimen>
    </>
  );
}

/**
 * The sheet is controlled: it is open as long as `isOpen` says so, and it has to call
 * `closePaymentMethods` to go away.
 */
function Sheet() {
  // The selector subscribes to the payment methods alone, so a card added to the store appears
  // here without other changes to the user causing a render.
  const cards = useUserStore((state) => state.paymentMethods);
  const [isOpen, setIsOpen] = useState(false);
  // Choosing stores the method without closing the sheet from here. The button then names it by
  // its last digits, such as "Pay with 4242", in place of "Choose a card".
  const [method, setMethod] = useState<CheckoutPaymentMethod>();

  return (
    <>
      <Button text={method ? `Pay with ${method.last4}` : 'Choose a card'} onPress={() => setIsOpen(true)} />
      <SelectPaymentMethodsSheet
        open={isOpen}
        closePaymentMethods={() => setIsOpen(false)}
        paymentMethods={cards}
        selectedPaymentMethod={method}
        setPaymentMethod={setMethod}
        showAppleGooglePay={false}
      />
    </>
  );
}

/**
 * PayingCard gets no list of cards, only the current one and a way to change it.
 */
function Row() {
  // Undefined until `onChange` brings a card, so the row is first seen without one.
  const [card, setCard] = useState<CheckoutPaymentMethod>();
  return (
    <PayingCard
      card={card}
      onChange={setCard}
      from={UserSavedAddPaymentMethodWalletEnteredFrom.PassManagement}
    />
  );
}
