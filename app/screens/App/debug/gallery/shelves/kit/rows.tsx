/*
 * Lists the gallery exhibits for two kinds of pressable row, and shows each with its options set
 * and left out. Apart from the busy example, whose state lives in WithValue, the rows lead
 * nowhere.
 */
import { View } from 'react-native';
import { IconRow } from '@/components/list/IconRow';
import { NavigationRow } from '@/components/list/NavigationRow';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

export const rows: Exhibit[] = [
  {
    name: 'IconRow',
    from: '@/components/list/IconRow',
    use: 'One of a few ways on, in a sheet.',
    Demo: IconRowDemo,
  },
  {
    name: 'NavigationRow',
    from: '@/components/list/NavigationRow',
    use: 'An entry of a menu, which leads somewhere.',
    Demo: NavigationRowDemo,
  },
];

/**
 * In the first specimen only the second row is `ruled`, so the pair shows both looks next to each
 * other. In the second, a press flips `busy` and nothing clears it on a timer, so the busy look
 * lasts long enough to be studied.
 */
function IconRowDemo() {
  return (
    <>
      <Specimen caption="description; ruled">
        <View>
          <IconRow
            icon="Collaborate"
            title="Plan it together"
            description="Friends can add their pools"
            onPress={stay}
          />
          <IconRow ruled icon="ViewOnly" title="Just show it" onPress={stay} />
        </View>
      </Specimen>
      <Specimen caption="busy, once pressed">
        <WithValue initial={false}>
          {(busy, setBusy) => (
            <IconRow icon="Link" title="Send the link" busy={busy} onPress={() => setBusy(!busy)} />
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

function NavigationRowDemo() {
  return (
    <Specimen caption="showDivider; small">
      <View>
        <NavigationRow showDivider small title="Billing" onPress={stay} />
        <NavigationRow title="Cancel membership" onPress={stay} />
      </View>
    </Specimen>
  );
}

/**
 * Fills the rows' `onPress` where a press should have no effect. It is read only at render, so it
 * may stand below its users.
 */
const stay = () => {};
