/*
 * Shows the choosing controls of the component library as gallery exhibits, each with a demo that
 * can be pressed. Where a demo needs state, a WithValue wrapper hands a value and its setter to a
 * render function, and the control inside gets both back as props, so a press travels through the
 * setter and returns as the new selection. Specimens put a caption on each variant. Helpers shared
 * by the demos build options from plain labels and make a pill that switches itself.
 */
import {
  Dropdown,
  HorizontalButtonSelector,
  ICON_MAP,
  MenuSelector,
  type MenuSelectorVariant,
  Pill,
  type PillProps,
  presets,
  Toggle,
} from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * The demos are function declarations, so they are hoisted and can be named here before they
 * appear. The consts they use, such as toOptions and styles, are set only once the module has run
 * to its end, which is early enough because they are read at render time. Turning a demo into an
 * arrow const below this list would break the list on load.
 */
export const selectors: Exhibit[] = [
  { name: 'HorizontalButtonSelector', use: 'A few short options in one segmented row.', Demo: Segments },
  { name: 'Pill', use: 'A card or chip that can be chosen.', Demo: Pills },
  { name: 'Toggle', use: 'A yes or a no, as one switch.', Demo: Toggles },
  { name: 'Dropdown', use: 'A field, or a pair, that opens a picker of yours.', Demo: Dropdowns },
  { name: 'MenuSelector', use: 'A menu row for a group of spaces.', Demo: Menu },
];

/**
 * The same control works with one value or with several, and the shape of selectedValue makes the
 * difference. The first and last specimens keep a string and replace it. The middle one keeps an
 * array and has to work out the next list itself: from Spring and Summer, pressing Summer leaves
 * Spring alone, while pressing Fall gives Spring, Summer, Fall. Added seasons go to the end, so
 * the list follows the order of presses, and it may become empty.
 */
function Segments() {
  return (
    <>
      <WithValue initial="Fresh">
        {(value, setValue) => (
          <Specimen caption="lg · squircle">
            <HorizontalButtonSelector
              options={toOptions('Chlorine', 'Salt', 'Fresh')}
              selectedValue={value}
              onValueChange={setValue}
              accessibilityLabel="Water"
            />
          </Specimen>
        )}
      </WithValue>
      <WithValue initial={['Spring', 'Summer']}>
        {(chosen, setChosen) => (
          <Specimen caption="md · a list as selectedValue">
            <HorizontalButtonSelector
              size="md"
              options={toOptions('Spring', 'Summer', 'Fall', 'Winter')}
              selectedValue={chosen}
              onValueChange={(season) =>
                setChosen(
                  chosen.includes(season) ? chosen.filter((each) => each !== season) : [...chosen, season],
                )
              }
              accessibilityLabel="Open seasons"
            />
          </Specimen>
        )}
      </WithValue>
      <WithValue initial="Dates">
        {(value, setValue) => (
          <Specimen caption="sm · capsule">
            <HorizontalButtonSelector
              size="sm"
              variant="capsule"
              options={toOptions('Dates', 'Range')}
              selectedValue={value}
              onValueChange={setValue}
              accessibilityLabel="Select by"
              style={styles.narrow}
            />
          </Specimen>
        )}
      </WithValue>
    </>
  );
}

/**
 * The label doubles as the value, so 'Salt' becomes { label: 'Salt', value: 'Salt' }. An initial
 * selection must therefore be spelled exactly like one of the labels, and labels within one call
 * have to differ to be told apart.
 */
const toOptions = (...labels: string[]) => labels.map((label) => ({ label, value: label }));

/**
 * Pills that stand alone are LivePills with a state each, while the distances share one value, so
 * choosing '25 mi' clears '10 mi' by comparison. The Pets pill is a plain Pill because it shows
 * the look without onPress, which a LivePill would add.
 */
function Pills() {
  return (
    <>
      <Specimen caption="default · iconName, emoji" row>
        <LivePill iconName="hot-tub" selected>
          Hot tub
        </LivePill>
        <LivePill emoji="🎂">Birthday</LivePill>
      </Specimen>
      <Specimen caption='A lower height in style · role="radio"'>
        <WithValue initial="10 mi">
          {(value, setValue) => (
            <View role="radiogroup" accessibilityLabel="Distance" style={styles.chips}>
              {['5 mi', '10 mi', '25 mi', 'Any'].map((distance) => (
                <Pill
                  key={distance}
                  role="radio"
                  selected={distance === value}
                  onPress={() => setValue(distance)}
                  style={styles.chip}
                >
                  {distance}
                </Pill>
              ))}
            </View>
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="column · iconName, icon" row>
        <LivePill variant="column" iconName="grill" selected>
          Grill
        </LivePill>
        <LivePill variant="column" icon={ICON_MAP['fire-pit']}>
          Fire pit
        </LivePill>
      </Specimen>
      <Specimen caption="centered-column" row>
        <LivePill variant="centered-column" iconName="heated-pool" selected>
          Heated
        </LivePill>
        <LivePill variant="centered-column" emoji="🌴">
          Tropical
        </LivePill>
      </Specimen>
      <Specimen caption="disabled, and without onPress" row>
        <LivePill iconName="sauna" disabled style={styles.chip}>
          Sauna
        </LivePill>
        <Pill emoji="🐶" style={styles.chip}>
          Pets
        </Pill>
      </Specimen>
    </>
  );
}

/**
 * Here selected is only the starting value; later presses flip the held one. The order of props
 * matters: style stands before the spread, so a caller's style replaces the equal share of the row
 * entirely, as the Sauna pill does with its fixed height. The live selected and onPress stand
 * after it, so a caller's onPress has no effect.
 */
function LivePill({ selected = false, ...props }: PillProps) {
  return (
    <WithValue initial={selected}>
      {(value, setValue) => (
        <Pill style={styles.share} {...props} selected={value} onPress={() => setValue(!value)} />
      )}
    </WithValue>
  );
}

/**
 * Returns an array rather than a fragment, which is why each Specimen needs a key. The starting
 * value also picks the accessibility label, and that label stays the same when the switch is
 * flipped, since it reads initial and not value.
 */
function Toggles() {
  // Without the const assertion the variants would widen to string and no longer fit the variant
  // prop of Toggle.
  return (['default', 'compact'] as const).map((variant) => (
    <Specimen key={variant} caption={variant} row>
      {[true, false].map((initial) => (
        <WithValue key={String(initial)} initial={initial}>
          {(value, setValue) => (
            <Toggle
              variant={variant}
              value={value}
              onValueChange={setValue}
              accessibilityLabel={initial ? 'Pets allowed' : 'Smoking allowed'}
            />
          )}
        </WithValue>
      ))}
    </Specimen>
  ));
}

/**
 * One state spans all four specimens so that the last can mirror the third: pressing the CLOSES
 * half sets side to 'second', and the readonly field then gets that as its selectedLabel.
 */
function Dropdowns() {
  // Spread into both the pressable and the readonly field, so the two show the same hours. The
  // const assertion keeps variant as the literal 'full'.
  const hours = {
    variant: 'full',
    label: 'OPENS',
    value: '9:00 AM',
    secondLabel: 'CLOSES',
    secondValue: '10:30 PM',
  } as const;

  return (
    <WithValue<'first' | 'second'> initial="first">
      {(side, setSide) => (
        <>
          <Specimen caption="half">
            <Dropdown label="ADVANCE NOTICE" value="At least 2 hours" />
          </Specimen>
          <Specimen caption="No label · iconName · disabled">
            <Dropdown value="Flexible cancellation" iconName="lock" iconColor="secondary" disabled />
          </Specimen>
          <Specimen caption="full">
            <Dropdown {...hours} onPress={() => setSide('first')} secondOnPress={() => setSide('second')} />
          </Specimen>
          <Specimen caption="readonly · selectedLabel follows a press above">
            <Dropdown {...hours} readonly selectedLabel={side} />
          </Specimen>
        </>
      )}
    </WithValue>
  );
}

/**
 * The rows appear in this order. The type rejects a name that is no variant, but it does not
 * notice a variant left out, so a new one has to be added by hand. Names also serve as keys and
 * must not repeat.
 */
const SPACE_GROUPS: MenuSelectorVariant[] = [
  'suggested',
  'pool-and-spa',
  'backyard',
  'sports-courts',
  'wellness-spaces',
  'passion-spaces',
  'something-else',
];

/**
 * Holds a single group for the whole menu, and each row compares itself with it, so choosing one
 * row deselects the previous one.
 */
function Menu() {
  return (
    <WithValue<MenuSelectorVariant> initial="pool-and-spa">
      {(value, setValue) => (
        <View role="radiogroup" accessibilityLabel="Kind of space">
          {SPACE_GROUPS.map((group) => (
            <MenuSelector
              key={group}
              variant={group}
              selected={group === value}
              onPress={() => setValue(group)}
            />
          ))}
        </View>
      )}
    </WithValue>
  );
}

/**
 * The chip height serves the distances as well as the Sauna and Pets pills, so a change here shows
 * in both specimens.
 */
const styles = StyleSheet.create({
  narrow: { width: 170 },
  share: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  chip: { height: 52 },
});
