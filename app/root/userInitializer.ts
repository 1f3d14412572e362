import { AnalyticsManager } from '@/core/analytics/AnalyticsManager';
import { getFullName } from '@/core/analytics/userTraits';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import type { StoredKey } from '@/core/stores/storedCopies';
import { type User, userStore } from '@/core/stores/userStore';
import { settleInterruptedPayment } from '@/domain/booking-submission/interruptedPayment';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import { monitoring } from '@/platform/monitoring';
import { storage } from '@/platform/storage';

let endEarlierStart: (() => void) | undefined;

/** Follows the signed-in user: loads their cards and names them to monitoring and app events. */
export function userInitializer(client: GraphQLClient) {
  // The earlier client belongs to another region, whose server knows neither this token nor these cards.
  endEarlierStart?.();
  let ended = false;
  let followedId: User['id'] | undefined;

  const unsubscribe = userStore.subscribe(({ user }) => {
    if (!user) {
      followedId = undefined;
      monitoring.clearUser();
      AnalyticsManager.clearUser();
      return;
    }
    if (user.id === followedId) return;
    followedId = user.id;

    void getUserPaymentMethods(client, { isStillWanted: () => !ended });
    void settleLastPayment(client);
    AnalyticsManager.initializeUser(user);
    monitoring.setUser({
      id: String(user.id),
      name: getFullName(user),
      email: user.email || '<Email not provided>',
    });
  });

  endEarlierStart = () => {
    ended = true;
    unsubscribe();
  };
}

const AWAITED_PAYMENT: StoredKey = 'awaited-payment';

/** Few starts follow a payment that was cut short. The others do not load what settles one. */
async function settleLastPayment(client: GraphQLClient) {
  const kept = await storage.getItem(AWAITED_PAYMENT).catch(() => null);
  if (kept && kept !== '{}') await settleInterruptedPayment(client);
}
