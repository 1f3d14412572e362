/*
 * Shows the guest's place in a header pill, with its weather, and opens the LocationFilter screen
 * when pressed. The place lives in the today tab store: the pill reads it from there, and the
 * filter's onSearch callback writes the new one back, which redraws the pill. Until there is a
 * place, the pill shows either a skeleton or a prompt.
 */
import { colors, radius } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { useToday } from '@/components/utils/time/deviceClock';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { useIsHomePlaceAwaited } from '@/domain/user-location/homePlace';
import { HeaderPill, PillText } from './HeaderPill';
import { TodayHeaderWeather } from './TodayHeaderWeather';

const LONGEST = 14;
/**
 * The cut keeps 11 characters and adds three dots, so the result is never longer than LONGEST:
 * "Los Angeles, CA" has 15 and becomes "Los Angeles...", while "Toronto, ON" stays whole.
 */
const shorten = (address: string) => (address.length > LONGEST ? `${address.slice(0, 11)}...` : address);

export function TodayHeaderLocation() {
  const navigation = useAppNavigation();
  const location = useTodayTabStore((state) => state.location);
  const setLocation = useTodayTabStore((state) => state.setLocation);
  const { address, latitude, longitude } = location ?? {};
  const today = useToday();
  const isAwaited = useIsHomePlaceAwaited();

  function changePlace() {
    SegmentService.client?.userPressedHomepageChangelocation({});
    navigation.navigate('LocationFilter', {
      // These parameters shadow the outer address and coordinates, so what gets stored is the
      // place just searched for, not the one on show.
      onSearch: (address, latitude, longitude) => setLocation({ address, latitude, longitude }),
    });
  }

  const chevron = <LagunexSvg icon="ChevronDown" width={14} height={14} color={colors['blackAlpha-full']} />;

  // Past this check the three values are narrowed to a string and two numbers, which shorten and
  // TodayHeaderWeather require.
  if (!address || !latitude || !longitude) {
    return isAwaited ? (
      <HeaderPill onPress={changePlace} aria-label="Finding your location" aria-busy>
        <SkeletonLoader width={120} height={14} style={styles.awaited} />
        {chevron}
      </HeaderPill>
    ) : (
      <HeaderPill onPress={changePlace}>
        <PillText shrinks>Enable location services</PillText>
      </HeaderPill>
    );
  }
  return (
    <HeaderPill onPress={changePlace} aria-label={`Change location: ${address}`}>
      <PillText shrinks>{shorten(address)}</PillText>
      {/* A new place must not show the last one's weather, nor a new day yesterday's. */}
      <TodayHeaderWeather
        key={`${latitude},${longitude} ${today}`}
        latitude={latitude}
        longitude={longitude}
      />
      {chevron}
    </HeaderPill>
  );
}

const styles = StyleSheet.create({ awaited: { flexShrink: 1, borderRadius: radius.full } });
