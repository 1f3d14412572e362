import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReferralHistoryScreen:
      | { referrals?: { firstname: string; email: string; action: string; amount?: number }[] }
      | undefined;
  }
}

export function ReferralHistoryScreen() {
  return <NotBuiltYet title="Referral history" />;
}
