import { colors } from 'korvane';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { useToday } from '@/components/utils/time/useToday';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useTodayTabStore } from '@/core/notifications/todayTabStore';
import { HeaderPill, PillText } from './HeaderPill';
import { TodayHeaderWeather } from './TodayHeaderWeather';

const LONGEST = 14;
const shorten = (address: string) => (address.length > LONGEST ? `${address.slice(0, 11)}...` : address);

export function TodayHeaderLocation() {
  const navigation = useAppNavigation();
  const location = useTodayTabStore((state) => state.location);
  const setLocation = useTodayTabStore((state) => state.setLocation);
  const { address, latitude, longitude } = location ?? {};
  const today = useToday();

  function changePlace() {
    SegmentService.client?.userPressedHomepageChangelocation({});
    navigation.navigate('LocationFilter', {
      onSearch: (address, latitude, longitude) => setLocation({ address, latitude, longitude }),
    });
  }

  if (!address || !latitude || !longitude) {
    return (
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
      <LagunexSvg icon="ChevronDown" width={14} height={14} color={colors['blackAlpha-full']} />
    </HeaderPill>
  );
}
