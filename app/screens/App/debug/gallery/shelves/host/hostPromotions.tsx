/*
 * Shows a host's promo codes and the entry to the marketing tools in their different states. The
 * examples vary one base, a shared promo code or a fixed set of props, so that what differs
 * between them is the state named in the caption.
 */
import { MarketingTabSectionCta } from '@/domain/hosting/marketing/MarketingTabSectionCta';
import { PromoCodeListItem, PromoCodeListingStyle } from '@/domain/hosting/promo-codes/PromoCodeListItem';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

export const hostPromotions: Exhibit[] = [
  {
    name: 'PromoCodeListItem',
    from: '@/domain/hosting/promo-codes/PromoCodeListItem',
    use: "One of a listing's promo codes, in a list of them or to choose from.",
    Demo: Codes,
  },
  {
    name: 'MarketingTabSectionCta',
    from: '@/domain/hosting/marketing/MarketingTabSectionCta',
    use: 'Leads to one of the tools with which a host promotes a listing.',
    Demo: Tools,
  },
];

/**
 * The base for all the examples. The expired one is a copy with other flags, so changes here reach
 * it as well, except for `isValid` and `isExpired`.
 */
const code: ListingPromocode = {
  __typename: 'Promocode',
  id: '1',
  name: 'H-SUNNY15',
  discountPercent: 15,
  expirationDate: '2031-08-01T06:59:59Z',
  maxRedemptions: 1000,
  redemptionCount: 12,
  isValid: true,
  isExpired: false,
  maxRedemptionsReached: false,
  canBeFeatured: true,
  redemptionRuleLimit: 1,
};

const { Boxed, DividerAndChevron } = PromoCodeListingStyle;

/**
 * The second row is expired by its flags alone; its `expirationDate` stays that of the base. In
 * the boxed example a press stores the opposite of the current value, so a second press deselects
 * the code again.
 */
function Codes() {
  return (
    <>
      <Specimen caption="DividerAndChevron; isShowingExpired">
        <PromoCodeListItem
          promo={code}
          isShowingExpired={false}
          style={DividerAndChevron}
          onItemTapped={ignore}
        />
        <PromoCodeListItem
          promo={{ ...code, isValid: false, isExpired: true }}
          isShowingExpired
          style={DividerAndChevron}
          onItemTapped={ignore}
        />
      </Specimen>
      <Specimen caption="Boxed, selected when pressed">
        <WithValue initial={false}>
          {(selected, setSelected) => (
            <PromoCodeListItem
              promo={code}
              isShowingExpired={false}
              style={Boxed}
              selected={selected}
              onItemTapped={() => setSelected(!selected)}
            />
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * The caption is split off as label and React key, and what remains is spread over the fixed
 * props. `showBadge` comes in three forms because a missing `isActive` is a case of its own, apart
 * from false: it stands for a state that isn't known yet.
 */
function Tools() {
  return [
    { caption: 'showNewBadge', showNewBadge: true },
    { caption: 'showBadge, before it is known what it says', showBadge: true },
    { caption: 'showBadge, isActive: false', showBadge: true, isActive: false },
    { caption: 'showBadge, isActive', showBadge: true, isActive: true },
    { caption: 'busy', busy: true },
  ].map(({ caption, ...state }) => (
    <Specimen key={caption} caption={caption}>
      <MarketingTabSectionCta
        icon="DealsCta"
        title="Display promos on your listing"
        subtitle="Also get added to the 'Deals' category."
        onPress={ignore}
        {...state}
      />
    </Specimen>
  ));
}

/**
 * A hoisted declaration, so the demos above can refer to it. It takes no arguments and drops
 * whatever a handler is given.
 */
function ignore() {}
