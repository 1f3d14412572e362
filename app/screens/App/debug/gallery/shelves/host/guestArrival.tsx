/*
 * Shows how a host describes the way in: a list with one choice at a time and a grid of photos.
 * Both keep their state in the demo itself, so choices and photos start afresh when a demo is
 * mounted again.
 */
import { Text } from 'korvane';
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components';
import { CheckListItem } from '@/components/controls/CheckListItem';
import { AccessPhotoGrid } from '@/domain/listing-access/AccessPhotoGrid';
import { device } from '@/platform/device';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

export const guestArrival: Exhibit[] = [
  {
    name: 'CheckListItem',
    from: '@/components/controls/CheckListItem',
    use: 'One choice of a list of which a single one holds.',
    Demo: Choices,
  },
  {
    name: 'AccessPhotoGrid',
    from: '@/domain/listing-access/AccessPhotoGrid',
    use: 'The photos of the way in, to add to and to remove from.',
    Demo: Photos,
  },
];

function Choices() {
  return (
    <WithValue initial="gate">
      {(choice, choose) => {
        // Derives both props of a row from the one shared choice, so two rows can't be selected at
        // once. With 'gate' chosen, `rowOf('gate')` is selected and `rowOf('door')` is not, until
        // a press stores 'door'.
        const rowOf = (value: string) => ({ selected: value === choice, onPress: () => choose(value) });
        return (
          <View role="radiogroup" aria-label="The way in">
            <CheckListItem
              {...rowOf('gate')}
              title="Side gate"
              subtitle="With a subtitle, and more while it is selected"
              extraContentOnSelect={() => <Text color="secondary">Guests read its code.</Text>}
            />
            <CheckListItem
              {...rowOf('door')}
              hasBullet
              title="Front door"
              banner="Guests find this one first."
            />
            <CheckListItem {...rowOf('host')} hasInfo hideUnselectedCheckbox title="hideUnselectedCheckbox" />
            <CheckListItem {...rowOf('other')} hasChevron title="hasChevron" />
            <CheckListItem {...rowOf('loading')} isLoading title="isLoading" subtitle="isLoading" />
          </View>
        );
      }}
    </WithValue>
  );
}

/**
 * The initializer is a function, so the four addresses are built on the first render only. Both
 * handlers update from the latest list, so quick changes in a row don't overwrite each other.
 * Removal compares the strings themselves, and would drop every copy of an address that is in the
 * list twice.
 */
function Photos() {
  const [photos, setPhotos] = useState(() => ['driveway', 'path', 'gate', 'keypad'].map(wayIn));
  return (
    <AccessPhotoGrid
      photos={photos}
      onAdd={(photo) => setPhotos((all) => [...all, photo])}
      onRemove={(photo) => setPhotos((all) => all.filter((other) => other !== photo))}
      drawAddButton={(openCamera) => (
        <Button preset="smallLightBlue" text="Add photos" onPress={openCamera} />
      )}
    />
  );
}

/**
 * For 'gate' the path after the origin is `/media/ways-in/gate/pool/1.svg`. The origin is asked
 * for at each call, not when the module loads.
 */
const wayIn = (view: string) => `${device.sandboxOrigin()}/media/ways-in/${view}/pool/1.svg`;
