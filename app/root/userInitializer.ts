import { AnalyticsManager } from '@/core/analytics/AnalyticsManager';
import { getFullName } from '@/core/analytics/identifyTraits';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { type User, userStore } from '@/core/stores/userStore';
import { settleInterruptedPayment } from '@/domain/booking-submission/interruptedPayment';
import { getUserPaymentMethods } from '@/domain/payments/getUserPaymentMethods';
import { monitoring } from '@/platform/monitoring';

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
    void settleInterruptedPayment(client);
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
