import { BottomSheet } from '@/components';
import { LocationFilter } from '@/domain/places/picker/LocationFilter';
import { useFindASpace } from '@/screens/App/find-a-space/FindASpaceProvider';

const SNAP_POINTS = ['95%'];

export function LocationSheet() {
  const { interpreter, locationRef } = useFindASpace();

  function moveSearch(address: string, latitude: number, longitude: number) {
    interpreter.send({ type: 'location changed', data: { address, latitude, longitude } });
    interpreter.send({ type: 'next' });
  }

  return (
    <BottomSheet
      forwardRef={locationRef}
      isModal
      snapPoints={SNAP_POINTS}
      backdropBehavior="close"
      dismissPreset="leftX"
      accessibilityLabel="Select location"
    >
      <LocationFilter
        preventLocationChange
        goBack={() => locationRef.current?.dismiss()}
        onSearch={moveSearch}
      />
    </BottomSheet>
  );
}
