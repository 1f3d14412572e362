/*
 * Shows one place picker in the two settings where it can be used: as a screen reached by
 * navigation and inside a bottom sheet. Both report to the same state, which the caption prints.
 */
import { useState } from 'react';
import { BottomSheet, Button, useAppNavigation } from '@/components';
import { LocationFilter } from '@/domain/places/picker/LocationFilter';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithSheet } from '@/screens/App/debug/gallery/shelves/kit/sheetContents';

export const places: Exhibit[] = [
  {
    name: 'LocationFilter',
    from: '@/domain/places/picker/LocationFilter',
    use: 'Chooses a place: typed, near the person, searched before or popular.',
    Demo: Picker,
  },
];

/**
 * `setPlace` is handed over directly as `onSearch`, so whatever string the filter reports replaces
 * the caption's text. On the screen it travels as a navigation param; in the sheet it is a prop,
 * and `goBack` is mapped to dismissing the sheet, as there is no screen to leave.
 */
function Picker() {
  const navigation = useAppNavigation();
  const [place, setPlace] = useState('none yet');

  return (
    <Specimen caption={`Chosen: ${place}`}>
      <Button
        preset="fullWidthPrimary"
        text="On a screen"
        onPress={() => navigation.navigate('LocationFilter', { onSearch: setPlace })}
      />
      <WithSheet label="In a sheet">
        {(sheet) => (
          <BottomSheet isModal forwardRef={sheet} snapPoints={['95%']} dismissPreset="leftX">
            <LocationFilter
              preventLocationChange
              onSearch={setPlace}
              goBack={() => sheet.current?.dismiss()}
            />
          </BottomSheet>
        )}
      </WithSheet>
    </Specimen>
  );
}
