import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Reviews: { bookingId: string; fromScreen?: string; afterReview?: () => void };
  }
}

export function Reviews() {
  return <NotBuiltYet title="Review your stay" />;
}
