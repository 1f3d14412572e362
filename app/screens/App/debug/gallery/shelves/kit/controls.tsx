/*
 * Builds the gallery's entries for switches, toggles, ticks, folding sections and two search
 * panels, each with a Demo that can be tried by hand. The controls on show are told their value
 * and report the next one, so the state sits around them, in a hook, in Setting or in WithValue.
 * Setting draws its row through Line and hands its child a value, a setter and a label. Chooser
 * does the same for the two search panels with an open state and a flag, while the guests and
 * times stay in the demos above it.
 */
import { Button, colors, presets, radius, type SliderRange, shadows, Text, Touchable } from 'korvane';
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  AnimatedSwitch,
  Badge,
  Checkbox,
  type CheckboxProps,
  Collapse,
  Collapsible,
  CollapsibleHeader,
  CollapsiblePanel,
  Switch,
  TextSwitch,
  Toggle,
  ToggleButtons,
} from '@/components';
import { SearchChooseGuests } from '@/domain/search/choosers/SearchChooseGuests';
import { SearchChooseTime } from '@/domain/search/choosers/SearchChooseTime';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Serves as the padding inside the cards and as the assumed gutter at each side of the page.
 * AnimatedSwitchDemo subtracts it twice from the window's width, and screenWide negates it to
 * reach the edges. Both sums hold only while the page around the demos pads its content by this
 * same amount.
 */
const MARGIN = presets[3];

/**
 * The closing map puts '@/components' first and spreads the entry over it, so the two search
 * panels keep their own path and the others get the default. The demos can be named here, above
 * their bodies, because function declarations are hoisted. As const arrows they would not be set
 * yet when this array is built.
 */
export const controls: Exhibit[] = [
  {
    name: 'AnimatedSwitch',
    use: 'Segments with a sliding indicator; also a tab bar.',
    Demo: AnimatedSwitchDemo,
  },
  { name: 'Switch', use: 'Turns a setting on or off.', Demo: SwitchDemo },
  { name: 'TextSwitch', use: 'A switch with a letter or two on each side.', Demo: TextSwitchDemo },
  {
    name: 'ToggleButtons',
    use: 'One of two segments. Its onPress makes the handlers.',
    Demo: ToggleButtonsDemo,
  },
  { name: 'Toggle', use: 'No or yes, or no answer yet.', Demo: ToggleDemo },
  { name: 'Checkbox', use: 'A round or square tick, alone or inside a pressable row.', Demo: CheckboxDemo },
  { name: 'Collapse', use: 'Folds and fades one block.', Demo: CollapseDemo },
  {
    name: 'Collapsible',
    use: 'A section that opens: a CollapsibleHeader over a CollapsiblePanel.',
    Demo: CollapsibleDemo,
  },
  {
    name: 'SearchChooseGuests',
    from: '@/domain/search/choosers/SearchChooseGuests',
    use: 'Counts adults, children, infants and pets.',
    Demo: GuestsDemo,
  },
  {
    name: 'SearchChooseTime',
    from: '@/domain/search/choosers/SearchChooseTime',
    use: 'A time of day, from and to, on a slider.',
    Demo: TimeDemo,
  },
].map((exhibit) => ({ from: '@/components', ...exhibit }));

/**
 * Spreads the whole object from Setting into Switch, so value, onToggle and the label arrive
 * together. The disabled row starts at true, which shows the look of a control that is on but
 * locked.
 */
function SwitchDemo() {
  return (
    <Specimen caption="on; off; trackOnStyle; disabled">
      <Setting<boolean> text="Instant booking" initial>
        {(props) => <Switch {...props} />}
      </Setting>
      <Setting<boolean> text="Allow celebrations" initial={false}>
        {(props) => <Switch {...props} />}
      </Setting>
      <Setting<boolean> text="Open for the season" initial>
        {(props) => <Switch {...props} trackOnStyle={styles.green} />}
      </Setting>
      <Setting<boolean> text="Booking receipts" initial>
        {(props) => <Switch {...props} disabled />}
      </Setting>
    </Specimen>
  );
}

/**
 * One row starts at false and the other at true, so both positions are visible before anything is
 * pressed.
 */
function TextSwitchDemo() {
  return (
    <Specimen>
      <Setting<boolean> text="Water in Celsius" initial={false}>
        {(props) => <TextSwitch {...props} leftText="°F" rightText="°C" />}
      </Setting>
      <Setting<boolean> text="Depth in metres" initial>
        {(props) => <TextSwitch {...props} leftText="ft" rightText="m" />}
      </Setting>
    </Specimen>
  );
}

/**
 * Here onPress is a factory: it takes a segment's index and returns the handler for that segment.
 * For index 1 it returns a function that calls select(1), which moves the selection from 0 to 1.
 * Written as (index) => select(index), it would change the state as soon as a handler was asked
 * for, not when the segment is pressed.
 */
function ToggleButtonsDemo() {
  return (
    <WithValue initial={0}>
      {(selected, select) => (
        <ToggleButtons
          selected={selected}
          onPress={(index) => () => select(index)}
          firstText="Per hour"
          secondText="Per booking"
        />
      )}
    </WithValue>
  );
}

/**
 * Covers the three answers that Toggle can hold, with null for a question not answered yet. Each
 * key is the row's text, its React key and its accessibility label, and the entries follow the
 * order of the caption.
 */
const RULES = { 'Loud music': true, Smoking: false, 'Outside vendors': null };

/**
 * No type argument is given to Setting, so Value is inferred from the answers as boolean or null.
 * Forcing it to boolean would reject the row that starts without an answer.
 */
function ToggleDemo() {
  return (
    <Specimen caption="true; false; none">
      {Object.entries(RULES).map(([rule, answer]) => (
        <Setting key={rule} text={rule} initial={answer}>
          {(props) => <Toggle {...props} />}
        </Setting>
      ))}
    </Specimen>
  );
}

/**
 * In each entry, selected is only the starting value, and what is left besides text is the look
 * handed to Checkbox. The texts must differ from one another because they are also the React keys.
 */
const BOXES: (CheckboxProps & { text: string })[] = [
  { text: 'Set as default', selected: true },
  { text: 'Send me a receipt', selected: false },
  { text: 'Towels', selected: true, isSquare: true },
  { text: 'Pool toys', selected: false, isSquare: true },
  { text: 'Use my credits', selected: true, selectedColor: colors['green-500'] },
  { text: 'Use my pass', selected: false, selectedColor: colors['green-500'] },
];

/**
 * Pulls selected out of each entry so that the spread look cannot carry the starting value, then
 * passes the live one. Checkbox reports a press without a new value, so the handler works out
 * !value itself. In the second specimen the Checkbox gets no onPress: the Touchable around the row
 * takes the press and carries the role and the checked state, so they must stay on the same
 * element.
 */
function CheckboxDemo() {
  return (
    <>
      <Specimen caption="round; isSquare; selectedColor">
        {BOXES.map(({ text, selected, ...look }) => (
          <Setting key={text} text={text} initial={selected}>
            {({ value, onToggle }) => (
              <Checkbox
                {...look}
                selected={value}
                onPress={() => onToggle(!value)}
                accessibilityLabel={text}
              />
            )}
          </Setting>
        ))}
      </Specimen>
      <Specimen caption="without onPress: a mark in a row that takes the press">
        <WithValue initial={false}>
          {(selected, select) => (
            <Touchable role="checkbox" aria-checked={selected} onPress={() => select(!selected)}>
              <Line text="Heat the pool, $15">
                <Checkbox selected={selected} isSquare />
              </Line>
            </Touchable>
          )}
        </WithValue>
      </Specimen>
    </>
  );
}

/**
 * Both states hold a label, not an index, so each starting value has to match an entry of its
 * values array exactly.
 */
function AnimatedSwitchDemo() {
  // The switch takes its width as a number, so the space between the gutters is worked out here.
  // If MARGIN were 16, a window 390 wide would give 390 - 32 = 358. The hook renders the demo
  // again when the window changes size, which keeps the width right after a rotation.
  const width = useWindowDimensions().width - 2 * MARGIN;
  const [passes, setPasses] = useState('Active');
  const [tab, setTab] = useState('Due');

  return (
    <>
      <AnimatedSwitch
        values={['Active', 'Expired']}
        active={passes}
        onChange={setPasses}
        width={width}
        height={50}
      />
      <Specimen caption="descriptors, with a tabBarBadge">
        <AnimatedSwitch
          values={['Earned', 'Due', 'Paid']}
          descriptors={{ due: { route: { name: 'Due' }, options: { tabBarBadge: dueCount } } }}
          active={tab}
          onChange={setTab}
          width={width}
          height={50}
        />
      </Specimen>
    </>
  );
}

/**
 * Passed to the options as a function, not as an element. It may stand below the demo that uses
 * it, since it is read only when that demo renders, after the module has loaded.
 */
const dueCount = () => (
  <Badge style={styles.badge}>
    <Text preset="caption" weight="bold" color="white">
      3
    </Text>
  </Badge>
);

/**
 * One flag drives the row's aria-expanded, its wording and the Collapse, so the three cannot
 * disagree. The figures add up: 3 × $45 = $135.00, and $13.50 more makes $148.50. The breakdown is
 * a string in braces because JSX text would fold its line break into a space.
 */
function CollapseDemo() {
  const [isVisible, setIsVisible] = useState(true);

  return (
    <View>
      <Touchable aria-expanded={isVisible} onPress={() => setIsVisible(!isVisible)}>
        <Line text="Total $148.50">
          <Text weight="bold" color="blue">
            {isVisible ? 'Hide breakdown' : 'See breakdown'}
          </Text>
        </Line>
      </Touchable>
      <Collapse isVisible={isVisible}>
        <Text color="secondary">{'3 hours at $45: $135.00\nService fee: $13.50'}</Text>
      </Collapse>
    </View>
  );
}

/**
 * The text grows to fill the row, which pushes the children to the far end. It handles no press
 * itself, so it can sit inside a Touchable as well as around a control.
 */
function Line({ text, children }: { text: string; children: ReactNode }) {
  return (
    <View style={styles.line}>
      <Text style={styles.grow}>{text}</Text>
      {children}
    </View>
  );
}

/**
 * A single state names the open section, so at most one is open: pressing "Who?" also closes
 * "Where?".
 */
function CollapsibleDemo() {
  const [open, setOpen] = useState('Where?');
  // Kept up here rather than in the panel's content, so the longer list survives a close and
  // reopen even if the panel drops its children. Pressing the button changes the height of an open
  // body, which shows how the panel follows it.
  const [showsMore, setShowsMore] = useState(false);

  // A plain function called while rendering, not a component. Declared as a component in this
  // place it would be a new type on each render, and React would remount the section, losing the
  // state of the dog switch inside it.
  const section = (question: string, answer: string, body: ReactNode) => (
    <Collapsible open={open === question} outerStyle={styles.card}>
      <CollapsibleHeader haptic onPress={() => setOpen(open === question ? '' : question)}>
        <View style={styles.header}>
          <Text weight="bold">{question}</Text>
          <Text weight="semibold" color="blue">
            {answer}
          </Text>
        </View>
      </CollapsibleHeader>
      <CollapsiblePanel hideOnCollapse>
        <View style={styles.body}>{body}</View>
      </CollapsiblePanel>
    </Collapsible>
  );

  return (
    <Specimen caption="haptic headers; hideOnCollapse">
      {section(
        'Where?',
        'Los Angeles',
        <>
          <Text color="secondary">Silver Lake, Venice and Pasadena</Text>
          {showsMore && <Text color="secondary">Malibu, Burbank and Long Beach</Text>}
          <Button variant="secondary" onPress={() => setShowsMore(!showsMore)}>
            {showsMore ? 'Fewer places' : 'More places'}
          </Button>
        </>,
      )}
      {section(
        'Who?',
        '2 guests',
        <Setting<boolean> text="Bringing a dog" initial={false}>
          {(props) => <Switch {...props} />}
        </Setting>,
      )}
    </Specimen>
  );
}

/**
 * The keys handed to children are chosen to match the props of Switch, TextSwitch and Toggle,
 * which receive them by spreading. Renaming one breaks those callers.
 */
type SettingProps<Value> = {
  text: string;
  initial: Value;
  children(props: { value: Value; onToggle(value: Value): void; accessibilityLabel: string }): ReactNode;
};

/**
 * Reads initial on the first render only, so a later change to that prop has no effect. The setter
 * is passed on as it is, and React would call a function given to it as an updater, so Value
 * should not be a function type.
 */
function Setting<Value = boolean>({ text, initial, children }: SettingProps<Value>) {
  const [value, onToggle] = useState(initial);
  return <Line text={text}>{children({ value, onToggle, accessibilityLabel: text })}</Line>;
}

function GuestsDemo() {
  // The state is spread into the panel as props, so its keys must be the panel's prop names. The
  // count is childrenCount because children already has a meaning in React.
  const [party, setParty] = useState({ adults: 1, childrenCount: 2, infants: 0, pets: 0 });
  // Works in three steps: the field and its floor, then the count the panel asks for, then the
  // press that stores it. For example, accept('adults', 1)(0)() keeps one adult, and
  // accept('pets', 0)(-1)() stores 0. No upper limit is set here.
  const accept = (kind: keyof typeof party, floor: number) => (count: number) => () =>
    setParty({ ...party, [kind]: Math.max(floor, count) });

  return (
    <Chooser>
      {({ shown, inWhenFlow, close }) => (
        <SearchChooseGuests
          {...party}
          showGuests={shown}
          inWhenFlow={inWhenFlow}
          adultsPress={accept('adults', 1)}
          childrenPress={accept('childrenCount', 0)}
          infantsPress={accept('infants', 0)}
          petsPress={accept('pets', 0)}
          chooseGuestsButton={close}
          closeIconButton={close}
        />
      )}
    </Chooser>
  );
}

type ChooserProps = {
  children(props: { shown: boolean; inWhenFlow: boolean; close(): void }): ReactNode;
};

/** The panels are as wide as a screen, and draw nothing once closed. */
function Chooser({ children }: ChooserProps) {
  // The panel can only close itself through close, so the button below is the way back. The guests
  // and times live in the demos above Chooser and are still there when the panel returns.
  const [shown, setShown] = useState(true);
  const [inWhenFlow, setInWhenFlow] = useState(false);

  return (
    <>
      <Line text="inWhenFlow">
        <Switch value={inWhenFlow} onToggle={setInWhenFlow} accessibilityLabel="inWhenFlow" />
      </Line>
      <View style={styles.screenWide}>{children({ shown, inWhenFlow, close: () => setShown(false) })}</View>
      {!shown && (
        <Button variant="secondary" onPress={() => setShown(true)}>
          Show again
        </Button>
      )}
    </>
  );
}

/**
 * An undefined range stands for any time: swimAnyTime drops the pair, and the optional chaining
 * then gives the panel undefined for both ends. The next move of the slider stores a pair again.
 */
function TimeDemo() {
  const [times, setTimes] = useState<SliderRange | undefined>([11, 14.5]);

  return (
    <Chooser>
      {({ shown, inWhenFlow, close }) => (
        <SearchChooseTime
          showTime={shown}
          inWhenFlow={inWhenFlow}
          startTime={times?.[0]}
          endTime={times?.[1]}
          sliderValueChange={setTimes}
          chooseTimeButton={close}
          swimAnyTime={() => setTimes(undefined)}
          closeIconButton={close}
        />
      )}
    </Chooser>
  );
}

/**
 * A line has a minimum height, not a fixed one, so it can still grow with wrapped text. The
 * negative margins of screenWide cancel the page's gutters.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: presets[2], minHeight: 44 },
  grow: { flex: 1 },
  badge: { paddingHorizontal: 6, paddingVertical: 1, borderRadius: radius.full },
  green: { borderColor: colors['green-500'], backgroundColor: colors['green-500'] },
  card: { borderRadius: radius.lg, backgroundColor: colors.white, boxShadow: shadows.card },
  header: { flexDirection: 'row', justifyContent: 'space-between', padding: MARGIN },
  body: { gap: presets[2], paddingHorizontal: MARGIN, paddingBottom: MARGIN },
  screenWide: { marginHorizontal: -MARGIN },
});
