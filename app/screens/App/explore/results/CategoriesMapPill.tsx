/*
 * Shows the map pill along the sheet's position and, on a press, gives a light tap, tracks the
 * press and calls back to the parent.
 */
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { SegmentService } from '@/core/analytics/SegmentService';
import { TIC_OPTIONS } from '@/core/constants';
import { useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { MapPill } from '@/domain/results/sheet/MapPill';
import { haptics } from '@/platform/haptics';

export function CategoriesMapPill({ isShown, onMapPress }: { isShown: boolean; onMapPress(): void }) {
  const { bottomSheetPosition } = useCategoriesProvider();
  const { searchId } = useSearchAnalytics();

  // The search id is read from its ref at the press. Without an analytics client the tracking is
  // skipped, but the map still opens.
  function press() {
    haptics.trigger('impactLight', TIC_OPTIONS);
    SegmentService.client?.userPressedMapView({ searchId: searchId.current });
    onMapPress();
  }

  return <MapPill sheetPosition={bottomSheetPosition} isShown={isShown} onPress={press} />;
}
