/*
 * Shows the place of the current search in a collapsible panel and lets the guest change it.
 * Everything displayed is read from the shared interpreter through selectors, and no state is kept
 * here. A press on the panel sends an event to the interpreter, while a press on the row inside
 * presents whatever locationRef holds. A location taken from the map goes before the address in
 * both texts.
 */
import { useSelector } from '@xstate/react';
import { colors, Icon, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { placeName } from '@/core/localization/placeName';
import { SearchPanel } from '@/domain/search/panels/SearchPanel';
import { useFindASpace } from './FindASpaceProvider';
import { selectAddress, selectLocationActive, selectMapLocation } from './findASpaceSelectors';

export function LocationPanel() {
  const { interpreter, locationRef } = useFindASpace();
  const isOpen = useSelector(interpreter, selectLocationActive);
  const address = placeName(useSelector(interpreter, selectAddress));
  const mapLocation = useSelector(interpreter, selectMapLocation);
  // The row inside gets the full text, while the panel's own value shortens the address; a map
  // location is left as it is in both.
  const place = mapLocation ?? address;

  return (
    <SearchPanel
      open={isOpen}
      onPress={() => interpreter.send({ type: 'select location' })}
      question="Where to?"
      label="Where?"
      value={mapLocation ?? shortenAddress(address)}
    >
      <Touchable
        aria-label={`Change place: ${place}`}
        onPress={() => locationRef.current?.present()}
        style={styles.field}
      >
        <Icon name="location-pin" width={20} color="blue" />
        <Text weight="bold" numberOfLines={1} style={styles.place}>
          {place}
        </Text>
        <Icon name="caret-right" width={16} color="secondary" />
      </Touchable>
    </SearchPanel>
  );
}

/** "Austin, TX" of "Austin, TX, USA". What names a street or a neighbourhood, too, stays whole. */
function shortenAddress(address: string) {
  // "Austin" and "Austin, TX" come out unchanged, and four parts such as "Zilker, Austin, TX, USA"
  // are returned whole.
  const parts = address.split(', ');
  return parts.length > 3 ? address : parts.slice(0, 2).join(', ');
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: MIN_TARGET + presets[2],
    paddingHorizontal: presets[3],
    borderRadius: 10,
    backgroundColor: colors['background-secondary'],
  },
  place: { flex: 1 },
});
