import { presets, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, type IconName, ScreenLayout } from '@/components';
import type { ScreenProps } from '@/core/navigation/routes';
import { usePaymentLock } from '@/domain/payments/paymentLock';
import type { ServiceAvailability } from '@/domain/reservations/serviceDocuments';
import { readFirstName } from '@/screens/App/reservations/services/readFirstName';
import { writeServicePrice } from '@/screens/App/reservations/services/writeServicePrice';
import { CardRow } from './CardRow';
import { GuardOption } from './GuardOption';
import { LifeguardBenefit } from './LifeguardBenefit';
import { LifeguardWelcome } from './LifeguardWelcome';
import { TermCheckbox } from './TermCheckbox';
import { useLifeguardBooking } from './useLifeguardBooking';
import { useLifeguardCard } from './useLifeguardCard';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LifeguardBookingScreen: {
      bookingId: number;
      lifeguardAvailabilityData: ServiceAvailability;
      /** Handed on to the booking's page. */
      openRequestRefundModal?: boolean;
      /** It was opened from the booking's page, which lies beneath. */
      isAddedLater?: boolean;
    };
  }
}

const BENEFITS: { icon: IconName; description: string }[] = [
  { icon: 'Eye', description: 'Eyes on the water for your whole booking' },
  { icon: 'ClockOutlined', description: 'On site 15 minutes before you start' },
  { icon: 'GreatSunlight', description: 'You get to relax and enjoy the day too' },
  { icon: 'Verification', description: 'Refunded if the booking is cancelled' },
];

const TERMS = [
  'I will watch over my group at all times while anyone is in or near the water.',
  'Nobody in my group will swim alone.',
] as const;

/** Offers a lifeguard for a booking that was just made. */
export function LifeguardBookingScreen({ navigation, route }: ScreenProps<'LifeguardBookingScreen'>) {
  const { service } = route.params.lifeguardAvailabilityData ?? {};
  const price = service?.price == null ? undefined : `$${writeServicePrice(service.price)}`;
  // What costs money is chosen for nobody unless the button names its price.
  const [choice, setChoice] = useState<'lifeguard' | 'nolifeguard'>(price ? 'lifeguard' : 'nolifeguard');
  const [accepted, setAccepted] = useState([false, false]);
  const isPaying = usePaymentLock((state) => state.isPaying);
  const payment = useLifeguardCard();
  const { book, decline } = useLifeguardBooking({ navigation, route, payment });
  const wantsLifeguard = choice === 'lifeguard';

  return (
    <ScreenLayout
      addHorizontalSpacing
      footer={
        <View style={styles.footer}>
          {wantsLifeguard && <CardRow card={payment.card} onPress={payment.change} />}
          <Button
            preset="fullWidthPrimary"
            text={wantsLifeguard ? `Add lifeguard${price ? ` for ${price}` : ''}` : 'Continue'}
            loading={isPaying}
            onPress={() => (wantsLifeguard ? book() : decline(accepted.every(Boolean)))}
          />
        </View>
      }
    >
      <View style={styles.column}>
        <LifeguardWelcome name={readFirstName({ service })} />
        <View role="radiogroup" aria-label="Lifeguard" style={styles.options}>
          <GuardOption
            icon={wantsLifeguard ? 'Lifebuoy' : 'LifebuoyGrey'}
            title="Add a lifeguard"
            price={!!price && <Text weight="extrabold">+{price}</Text>}
            isChosen={wantsLifeguard}
            onChoose={() => setChoice('lifeguard')}
          >
            {BENEFITS.map((benefit) => (
              <LifeguardBenefit key={benefit.icon} {...benefit} />
            ))}
          </GuardOption>
          <GuardOption
            icon={wantsLifeguard ? 'NoLifeGuard' : 'NoLifeGuardSelected'}
            title="No lifeguard"
            price={
              <Text preset="subheadline-small" weight="medium" color="secondary">
                No charge
              </Text>
            }
            isChosen={!wantsLifeguard}
            onChoose={() => setChoice('nolifeguard')}
          >
            {TERMS.map((term, index) => (
              <TermCheckbox
                key={term}
                term={term}
                isAccepted={!!accepted[index]}
                onToggle={() => setAccepted(accepted.map((was, at) => (at === index ? !was : was)))}
              />
            ))}
          </GuardOption>
        </View>
      </View>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  column: { gap: presets[3], paddingBottom: presets[3] },
  options: { gap: presets[3] },
  footer: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[2] },
});
