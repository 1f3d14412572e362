/*
 * Puts a checkout's content into `HeldWhilePaying` within a `ScreenLayout`. The other props reach
 * the layout unchanged, so a checkout sets it up as if using it directly.
 */
import type { ComponentProps } from 'react';
import { ScreenLayout } from '@/components';
import { HeldWhilePaying } from '@/domain/payments/HeldWhilePaying';
import { useStayWhilePaying } from '@/domain/payments/useStayWhilePaying';

/** The screen around either checkout of a pass. */
export function PassCheckoutFrame({ children, ...layout }: ComponentProps<typeof ScreenLayout>) {
  useStayWhilePaying('One moment, your pass is on its way.');
  return (
    <ScreenLayout {...layout}>
      <HeldWhilePaying>{children}</HeldWhilePaying>
    </ScreenLayout>
  );
}
