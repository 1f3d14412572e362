import { useEffect } from 'react';
import { NotBuiltYet } from '@/components/NotBuiltYet';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';

export function TodayTab() {
  // The app can open on this screen, so it lifts the launch screen.
  useEffect(() => {
    hideSplashAfterPaint();
  }, []);

  return <NotBuiltYet title="Home" />;
}
