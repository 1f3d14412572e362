import { presets, Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg, moderateScale, ScreenLayout } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { Localization } from '@/core/localization/Localization';
import type { ScreenProps } from '@/core/navigation/routes';
import type { CheckoutPaymentMethod } from '@/domain/bookings/checkoutRecords';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { passTypeConfig } from '@/domain/passes/passTypeConfig';
import { ListingOwnedPassCard } from '@/domain/passes/pills/ListingOwnedPassCard';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import { CheckoutReservationHeader } from './CheckoutReservationHeader';
import { ListingDetails } from './ListingDetails';
import { PassCancellationPolicy } from './PassCancellationPolicy';
import { PassCheckoutFooter } from './PassCheckoutFooter';
import type { PassCheckoutListing } from './PassCheckoutListing';
import { PassCheckoutPaymentSection } from './PassCheckoutPaymentSection';
import { PassCheckoutPricingSection } from './PassCheckoutPricingSection';
import { PassCheckoutSectionWrapper } from './PassCheckoutSectionWrapper';
import { usePassLineItems } from './usePassLineItems';
import { useStayWhilePaying } from './useStayWhilePaying';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassCheckout: {
      listing: PassCheckoutListing;
      pass: HostPassV2;
      /** It goes on with a pass that the guest has had. */
      fromRenewPass?: boolean;
      fromPassRecommendations?: boolean;
      /** What the pass would save on the booking under way, in currency units. */
      potentialSavings?: number;
    };
  }
}

const Title = ({ children }: { children: string }) => (
  <Text role="heading" preset="title-3" weight="bold">
    {children}
  </Text>
);

/** A month of a host's pass, before it is bought. */
export function PassCheckoutScreen({ route }: ScreenProps<'PassCheckout'>) {
  const { listing, pass, fromRenewPass, fromPassRecommendations, potentialSavings } = route.params;
  const [applyCredits, setApplyCredits] = useState(false);
  const [paymentMethod, setPaymentMethod] = useState<CheckoutPaymentMethod>();
  const { lineItems, problem, retry } = usePassLineItems(pass.id, applyCredits);
  const isPaying = usePaymentLock((state) => state.isPaying);
  const { formatCurrency } = Localization(listing.country_code);
  useStayWhilePaying();

  const scroll = useRef<ScreenScrollHandle>(null);
  const paymentOffset = useRef(0);

  return (
    <ScreenLayout
      scrollViewRef={scroll}
      testID="PassCheckoutScreen"
      footer={
        <PassCheckoutFooter
          pass={pass}
          listing={listing}
          pricingSummary={lineItems}
          priceProblem={problem}
          reloadPrice={retry}
          applyCredits={applyCredits}
          paymentMethod={paymentMethod}
          scrollToPaymentSelector={() => scroll.current?.scrollToPosition(0, paymentOffset.current)}
          fromRenewPass={fromRenewPass}
          fromPassRecommendation={fromPassRecommendations}
        />
      }
    >
      {/* What is being paid for stays as it is. */}
      <View {...outOfReach(isPaying)} style={isPaying && styles.held}>
        <PassCheckoutSectionWrapper showDivider style={styles.first}>
          <Title>Confirm pass purchase</Title>
          <ListingDetails listing={listing} pass={pass} />
        </PassCheckoutSectionWrapper>
        <PassCheckoutSectionWrapper showDivider>
          <Title>Pass details</Title>
          <View style={styles.pass}>
            <LagunexSvg
              icon={passTypeConfig[pass.type]?.marketingIcon ?? 'PassesColored'}
              width={moderateScale(36)}
              height={moderateScale(24)}
            />
            <Text weight="semibold" style={styles.name}>
              {pass.name}
            </Text>
          </View>
          {!!pass.description && (
            <Text preset="subheadline" color="secondary" style={styles.description}>
              {pass.description}
            </Text>
          )}
          <ListingOwnedPassCard isCheckout listing={listing} pass={pass} />
          {fromPassRecommendations && (
            <CheckoutReservationHeader listing={listing} potentialSavings={potentialSavings} />
          )}
        </PassCheckoutSectionWrapper>
        <PassCheckoutSectionWrapper
          showDivider
          onLayout={({ nativeEvent }) => {
            paymentOffset.current = nativeEvent.layout.y;
          }}
        >
          <Title>Pay with</Title>
          <PassCheckoutPaymentSection
            listing={listing}
            pass={pass}
            applyCredits={applyCredits}
            setApplyCredits={setApplyCredits}
            paymentMethod={paymentMethod}
            setPaymentMethod={setPaymentMethod}
          />
        </PassCheckoutSectionWrapper>
        <PassCheckoutSectionWrapper showDivider>
          <PassCheckoutPricingSection pricingSummary={lineItems} hasFailed={!!problem} />
          {pass.fullPrice && (
            <Text preset="subheadline" color="secondary" style={styles.renewal}>
              {`Renews every month for ${formatCurrency(pass.fullPrice.amount / 100)}, until you turn that off.`}
            </Text>
          )}
        </PassCheckoutSectionWrapper>
        <PassCheckoutSectionWrapper>
          <Title>Pass terms</Title>
          <PassCancellationPolicy pass={pass} />
        </PassCheckoutSectionWrapper>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  held: { pointerEvents: 'none' },
  // The header's own room is enough.
  first: { marginTop: 0 },
  pass: { flexDirection: 'row', alignItems: 'center', gap: presets[3], marginVertical: presets[3] },
  name: { flex: 1 },
  renewal: { marginTop: presets[3] },
  description: { marginBottom: presets[3] },
});
