/*
 * Supplies the gallery's examples for selling memberships: purchase sheets, benefit lists,
 * promotion cards and the body of the offer sheet. Constants at the top hold sample copy and one
 * sample membership, which the exhibits pass to the real components or vary by spreading. Shop
 * owns the refs and the state that the purchase sheets share, and its button opens the first of
 * them. Sheet fills in the payment props and empty callbacks, so an example states just what it
 * changes.
 */
import {
  Button,
  colors,
  Icon,
  SummerPass,
  type SummerPassCopy,
  SummerPassDisclaimerContent,
  type SummerPassProps,
  Typography,
} from 'korvane';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import type { SheetHandle } from '@/components';
import type { Premium } from '@/domain/memberships/membershipDocuments';
import {
  PremiumOrNewOrNivloPass,
  type PromotionContent,
} from '@/domain/memberships/promotion/PremiumOrNewOrNivloPass';
import { SUMMER_PASS_GRAPHIC } from '@/domain/memberships/promotion/PromotionGraphic';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import type { PremiumActionType } from '@/screens/App/memberships/purchase/usePurchasePremium';
import { LagunexPremiumBenefits } from '@/screens/App/memberships/sell/LagunexPremiumBenefits';
import { LagunexPremiumSheets } from '@/screens/App/memberships/sell/LagunexPremiumSheets';
import type { TouchpointScreen } from '@/screens/App/memberships/sell/TouchpointScreen';

/**
 * The amounts are written out in several strings and must agree: 25 percent off $80 is $60, and
 * both figures recur in the button copies and the disclaimer. Changing one price means changing
 * them all.
 */
const SUMMER: SummerPassCopy = {
  emoji: '☀️',
  modalTitle: 'Zerazi Ziro',
  benefitsText: 'One pass, all summer long',
  perks: ['No service fees on any booking', 'Priority support'],
  title: 'All summer',
  price: '$80',
  discountedPrice: '$60',
  saleText: 'Best value',
  buttonCopy: 'Join for $80',
  discountedButtonCopy: 'Join for $60',
  disclaimerCopy: 'You pay $60 today instead of $80 for the whole season. By joining you agree to the terms.',
  earlyBirdSpecial: {
    title: 'Early bird special',
    percentOff: 25,
    description: 'Join before the pools open.',
  },
};

/**
 * Leaves out the discounted price, the discounted button copy and the early bird block, so it
 * shows an offer at a single price beside the discounted one above.
 */
const MONTHLY: SummerPassCopy = {
  emoji: '📆',
  modalTitle: 'Monthly membership',
  benefitsText: 'Dip in for as long as you like',
  perks: ['No service fees on any booking', 'Cancel any time'],
  title: 'Monthly',
  price: '$19.99/mo',
  saleText: '',
  buttonCopy: 'Join for $19.99/mo',
  disclaimerCopy: 'Renews at $19.99 every month until you cancel. By joining you agree to the terms.',
};

/**
 * Has its graphic on the left, white text and the new tag, but no label; the promotion below takes
 * the opposite choices, so between them the two cover the card's optional parts.
 */
const PASS_PROMOTION: PromotionContent = {
  action: 'gallery-pass',
  title: 'Get the Zerazi Ziro',
  description: 'No service fees, all summer long.',
  graphicLeft: SUMMER_PASS_GRAPHIC,
  backgroundColor: [colors['pass-promotion-gradient-start'], colors['pass-promotion-gradient-end']],
  whiteText: true,
  showNewTag: true,
};

/**
 * Leaves whiteText and showNewTag unset and puts the graphic on the right, under a label.
 */
const NIVLO_PROMOTION: PromotionContent = {
  action: 'gallery-nivlo',
  label: 'Cold season',
  title: 'Warm up with Nivlo',
  description: 'Hot tubs, saunas and heated pools near you.',
  graphicRight: 'Nivlo',
  backgroundColor: [colors['accent-50'], colors['accent-100']],
};

/**
 * An active, automatically renewing membership that has never been paused. The exhibit for the
 * other pass copies it with a different type instead of changing it, so this object stays the same
 * for the other examples.
 */
const PREMIUM: Premium = {
  __typename: 'Premium',
  id: 1,
  userId: 1,
  type: 'REGULAR',
  status: 'ACTIVE',
  autoRenewState: 'ENABLED',
  startDatetimeUtc: '2027-05-01T12:00:00Z',
  endDatetimeUtc: '2027-07-01T12:00:00Z',
  pausedAt: null,
  paymentSourceId: null,
  price: { __typename: 'Money', amount: 1999, currencyCode: 'USD' },
};

/**
 * Entries whose component belongs to the app give its location in from; those taken from korvane
 * omit it.
 */
export const membership: Exhibit[] = [
  {
    name: 'LagunexPremiumSheets',
    from: '@/screens/App/memberships/sell',
    use: 'Sells the monthly membership and the Nivlo pass: offer, confirmation and success.',
    // Each Shop has its own refs and state, so a purchase started from one button leaves the
    // others as they were. The first two pass no mostRecentPass, which is the case of a buyer
    // without a membership; the last two differ only in the type of the pass.
    Demo: () => (
      <Specimen row caption="touchpointScreen; mostRecentPass">
        <Shop label="Checkout" touchpointScreen="checkout" />
        <Shop label="Upsell" touchpointScreen="upsell" />
        <Shop label="Details, a member" touchpointScreen="details" mostRecentPass={PREMIUM} />
        <Shop
          label="Details, a Nivlo holder"
          touchpointScreen="details"
          mostRecentPass={{ ...PREMIUM, type: 'NIVLO' }}
        />
      </Specimen>
    ),
  },
  {
    name: 'LagunexPremiumBenefits',
    from: '@/screens/App/memberships/sell',
    use: 'What a member gets.',
    // The final example sets none of the flags and is drawn on a dark Specimen, as it would be on
    // the offer itself.
    Demo: () => (
      <>
        <Specimen caption="isLagunexPremiumScreen, isNivlo">
          <LagunexPremiumBenefits isLagunexPremiumScreen isNivlo />
        </Specimen>
        <Specimen caption="isLagunexPremiumScreen">
          <LagunexPremiumBenefits isLagunexPremiumScreen />
        </Specimen>
        <Specimen caption="isCancelScreen">
          <LagunexPremiumBenefits isCancelScreen />
        </Specimen>
        <Specimen dark caption="on the offer">
          <LagunexPremiumBenefits />
        </Specimen>
      </>
    ),
  },
  {
    name: 'PremiumOrNewOrNivloPass',
    from: '@/screens/App/memberships/promotion',
    use: 'A gradient promotion card. Closing snoozes it for a week; its screen hides it.',
    // The loading example still passes content, and hideClose is set only on the first card, so
    // the other two keep the component's default for closing.
    Demo: () => (
      <>
        <Specimen caption="whiteText, showNewTag, hideClose">
          <PremiumOrNewOrNivloPass content={PASS_PROMOTION} hideClose onSelect={ignore} />
        </Specimen>
        <Specimen caption="label, graphicRight">
          <PremiumOrNewOrNivloPass content={NIVLO_PROMOTION} onSelect={ignore} />
        </Specimen>
        <Specimen caption="isLoading">
          <PremiumOrNewOrNivloPass content={NIVLO_PROMOTION} isLoading onSelect={ignore} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'SummerPass',
    use: "The body of the membership's offer sheet: SummerPassContent over SummerPassFooter.",
    // The first example gets a fixed height of 800, while the second passes none and takes the
    // height of its content. The second also omits passCopy, leaving a single version on offer.
    Demo: () => (
      <>
        <Specimen caption="both copies, with a discount">
          <Sheet passCopy={SUMMER} monthlyCopy={MONTHLY} height={800} />
        </Specimen>
        <Specimen caption="monthlyCopy alone, both spacing overrides">
          <Sheet monthlyCopy={MONTHLY} paddingTopOverride={28} imageMarginBottomOverride={12} />
        </Specimen>
      </>
    ),
  },
  {
    name: 'SummerPassDisclaimerContent',
    use: 'Inside a text of yours: underlines "terms" and strikes the second price.',
    // Text size and colour come from the surrounding Typography. In the sample disclaimer $60
    // comes first and $80 second, so $80 is the one to be struck; reordering the sentence would
    // change which price that is.
    Demo: () => (
      <Typography size="sm" color="text-secondary">
        <SummerPassDisclaimerContent disclaimerCopy={SUMMER.disclaimerCopy} />
      </Typography>
    ),
  },
];

/** Plays the page that sells the membership. */
function Shop({
  label,
  ...offer
}: {
  label: string;
  touchpointScreen: TouchpointScreen;
  /**
   * Left out for someone who has held no pass; it travels to the sheets through the offer spread
   * together with touchpointScreen.
   */
  mostRecentPass?: Premium;
}) {
  // Stays null until the sheet has mounted, hence the optional call in the button: a press before
  // that does nothing. The button uses this ref alone, and the other two are only handed down for
  // LagunexPremiumSheets to use.
  const checkoutSheet = useRef<SheetHandle>(null);
  const confirmSheet = useRef<SheetHandle>(null);
  const boughtSheet = useRef<SheetHandle>(null);
  // Held here rather than in the sheets, which receive both the value and its setter and so can
  // read and change the kind of purchase under way.
  const [actionType, setActionType] = useState<PremiumActionType>('regular');

  return (
    <>
      <Button
        size="sm"
        variant="secondary"
        buttonStyle="capsule"
        onPress={() => checkoutSheet.current?.present()}
      >
        {label}
      </Button>
      <LagunexPremiumSheets
        {...offer}
        {...{ actionType, setActionType }}
        checkoutSheetRef={checkoutSheet}
        confirmSubscriptionSheetRef={confirmSheet}
        boughtSheetRef={boughtSheet}
      />
    </>
  );
}

/**
 * For callbacks the components take but whose result has nothing to show in a gallery.
 */
function ignore() {}

/**
 * The props are Partial so that a caller may name only what it varies. Because offer is spread
 * last, it can also replace the payment props and callbacks set here; height is taken out first
 * and goes to the wrapping View, where undefined means no fixed height.
 */
function Sheet({ height, ...offer }: Partial<SummerPassProps> & { height?: number }) {
  return (
    <View style={{ height }}>
      <SummerPass
        paymentIcon={PaymentMark}
        paymentCopy="Card ending in 4242"
        onCta={ignore}
        onSelectVersion={ignore}
        {...offer}
      />
    </View>
  );
}

/**
 * Passed to SummerPass as a component, not as an element, so SummerPass decides the width and
 * height and this only applies them to the icon.
 */
function PaymentMark(size: { width: number; height: number }) {
  return <Icon name="currency-circle-dollar" color="white" {...size} />;
}
