/*
 * Shows the plain building blocks of the older screens: text, buttons, layout, tooltips, banners
 * and marks. Tables of presets with sample words drive the larger demos, so a new preset usually
 * needs just a new row. Most demos only draw; the few that react keep a small state or a ref of
 * their own, so using one leaves the others alone. The demos are hoisted functions, while the
 * tables and styles are constants that are read when a demo renders.
 */
import { colors, Icon, presets, radius } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Badge,
  Bullet,
  Button,
  type ButtonPreset,
  Column,
  ErrorComponent,
  LargeTabTitle,
  LockTooltip,
  Popover,
  type PopoverHandle,
  Row,
  SpacedContainer,
  SpacedContainerOnboardingV2,
  Spacer,
  StaticTags,
  Text,
  type TextPreset,
  VextaAiTypography,
} from '@/components';
import { MessageCard } from '@/components/banners/MessageCard';
import { SuggestionNote } from '@/components/text/SuggestionNote';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * The name matches the property, so the exhibits can take it in shorthand. Those that live
 * elsewhere spell out their path.
 */
const from = '@/components';

export const basics: Exhibit[] = [
  { name: 'Text', from, use: 'The text of the older screens, in plain points.', Demo: TextDemo },
  {
    name: 'Button',
    from,
    use: 'The button of the older screens: a preset is a shape and a colouring.',
    Demo: ButtonDemo,
  },
  {
    name: 'Row, Column, Spacer, SpacedContainer',
    from,
    use: 'Layout in points, where korvane counts steps.',
    Demo: LayoutDemo,
  },
  {
    name: 'LargeTabTitle, VextaAiTypography',
    from,
    use: 'The title of a tab, and the assistant’s voice.',
    Demo: VoicesDemo,
  },
  { name: 'LockTooltip', from, use: 'Says why a control is locked.', Demo: LockTooltipDemo },
  {
    name: 'Popover',
    from,
    use: 'A word beside a control for a moment. It keeps within the window.',
    // Three of them stand side by side so that the popover can be opened at different distances
    // from the edge of the window. Each has its own ref and opens by itself.
    Demo: () => (
      <Specimen row>
        <PopoverDemo text="9:00" />
        <PopoverDemo text="9:30" />
        <PopoverDemo text="10:00" />
      </Specimen>
    ),
  },
  {
    name: 'ErrorComponent',
    from,
    use: 'An inline banner that tells how the last action went.',
    Demo: ErrorComponentDemo,
  },
  {
    name: 'MessageCard',
    from: '@/components/banners/MessageCard',
    use: 'A word of advice beside what it is about.',
    Demo: () => <MessageCard title="Good to know" message="Towels dry faster in the sun." />,
  },
  {
    name: 'SuggestionNote',
    from: '@/components/text/SuggestionNote',
    use: 'Stands by what an editor has filled in by itself, until it is saved.',
    Demo: () => <SuggestionNote />,
  },
  {
    name: 'Badge, Bullet',
    from,
    use: 'A coloured label or dot, and the mark of a list’s row.',
    Demo: MarksDemo,
  },
  {
    name: 'StaticTags',
    from,
    use: 'Words in the look of chosen tags. They only show.',
    Demo: StaticTagsDemo,
  },
];

function StaticTagsDemo() {
  return <StaticTags options={['Birthdays', 'Swimming lessons', 'Photo shoots']} />;
}

/**
 * Each row is a preset and a sample in it. The preset is the React key in TextDemo, so it may
 * appear only once.
 */
const TEXTS: [TextPreset, string][] = [
  ['bb', '$45'],
  ['d1', '4.98'],
  ['d2', 'Dive in'],
  ['d3', 'Sunny days'],
  ['h1', 'Palm Springs oasis'],
  ['h2', 'Your upcoming swims'],
  ['h2_5', 'About this pool'],
  ['h3', 'What’s included'],
  ['h4', 'Hosted by Maya'],
  ['p', 'Heated saltwater pool with a spa'],
  ['h5', 'Saturday, July 4 · 2 to 5 pm'],
  ['h6', 'Free cancellation for 24 hours'],
  ['h7', 'Taxes and fees included'],
];

/**
 * Beside each sample stands the name of its preset, in a narrow column of fixed width so that the
 * samples line up. The long paragraph is there to run past three lines and be cut off. The last
 * two have no text at all, since isLoading shows a placeholder; the first of them sets its width
 * and the second leaves it to the default.
 */
function TextDemo() {
  return (
    <>
      <Specimen caption="preset">
        {TEXTS.map(([preset, text]) => (
          <Row key={preset}>
            <Text preset="h6" color={colors['text-tertiary']} text={preset} style={styles.presetName} />
            <Text preset={preset} text={text} style={styles.fill} />
          </Row>
        ))}
      </Specimen>
      <Specimen row caption="weight, color">
        <Text weight="regular">Regular</Text>
        <Text>Medium</Text>
        <Text weight="bold">Bold</Text>
        <Text weight="bold" color={colors['green-500']} text="Confirmed" />
      </Specimen>
      <Specimen caption="numberOfLines">
        <Text numberOfLines={3}>
          Émile’s garden pool is gently heated all year, with a shady pergola, a grill, plenty of loungers and
          a changing room just by the gate. Towels are in the blue chest.
        </Text>
      </Specimen>
      <Specimen caption="isLoading, placeholderWidth">
        <Text isLoading preset="h2" placeholderWidth={55} />
        <Text isLoading preset="h5" />
      </Specimen>
    </>
  );
}

/**
 * Pairs of a preset and the words on its button. Typing the preset as ButtonPreset makes the
 * compiler refuse a name that Button doesn't have.
 */
type Labels = [ButtonPreset, string][];

/**
 * Each of these gets a specimen of its own, with the preset as both key and caption.
 */
const FULL_WIDTH: Labels = [
  ['fullWidthPrimary', 'Continue'],
  ['fullWidthBlue', 'Done'],
  ['fullWidthBlack', 'Next'],
  ['fullWidthDark', 'Got it'],
  ['fullWidthGhost', 'Skip'],
  ['fullWidthBare', 'Invite later'],
  ['fullWidthInverse', 'Create new promo code'],
  ['fullWidthInverseBlack', 'Add photos'],
  ['fullWidthSummerSun', 'Confirm deletion'],
  ['fullWidthSummerSunInverse', 'Continue to deactivate'],
  ['fullWidthRed', 'Confirm cancellation'],
  ['fullWidthNivlo', 'Switch to Nivlo pass'],
  ['fullWidthNivloInverse', 'See Nivlos near me'],
];

/**
 * The key of a group is the caption above its buttons, written out by hand, so it has to be
 * changed along with the rows beneath it.
 */
const NARROWER: Record<string, Labels> = {
  'halfWidth: Bare, Primary, Inverse, SummerSun': [
    ['halfWidthBare', 'Back'],
    ['halfWidthPrimary', 'Accept'],
    ['halfWidthInverse', 'Message'],
    ['halfWidthSummerSun', 'Decline'],
  ],
  'flexWidth: Primary, Inverse, Dark, Bare': [
    ['flexWidthPrimary', 'Book again'],
    ['flexWidthInverse', 'Connect'],
    ['flexWidthDark', 'View invites'],
    ['flexWidthBare', 'Not now'],
  ],
  'medium: Primary, Blue, Black': [
    ['mediumPrimary', 'Read guide'],
    ['mediumBlue', 'Share'],
    ['mediumBlack', 'Add a card'],
  ],
  'small: Primary, LightBlue': [
    ['smallPrimary', 'Learn more'],
    ['smallLightBlue', 'Edit'],
  ],
};

const LINKS: Labels = [
  ['linkInline', 'Cancel and refund'],
  ['linkInline2', 'Nevermind'],
  ['linkInline3', 'Not right now'],
  ['linkInline4', 'Anytime works'],
];

/**
 * A choice from the tables above, drawn twice: once disabled and once loading.
 */
const STATES: ButtonPreset[] = ['mediumPrimary', 'mediumBlack', 'flexWidthInverse', 'linkInline'];

/**
 * Most of these buttons have no onPress and are only there to be looked at. The round ones at the
 * end of the fabs form a working counter. It can't fall below zero, as Math.max(0, 0 - 1) is 0
 * again, and at zero the minus changes from skyFab to inverseFab. It has no upper end.
 */
function ButtonDemo() {
  const [guests, setGuests] = useState(0);

  // In the last block the state's name becomes the name of the prop: 'loading' gives
  // loading={true}. A state added to that list must therefore be spelled exactly like a prop of
  // Button. The fabs show a sign or an icon and no words, so each needs an aria-label to say what
  // it does.
  return (
    <>
      {FULL_WIDTH.map(([preset, text]) => (
        <Specimen key={preset} caption={preset}>
          <Button preset={preset} text={text} />
        </Specimen>
      ))}
      {Object.entries(NARROWER).map(([caption, labels]) => (
        <Specimen key={caption} row caption={caption}>
          {labels.map(([preset, text]) => (
            <Button key={preset} preset={preset} text={text} />
          ))}
        </Specimen>
      ))}
      <Specimen caption="linkInline, 2, 3, 4">
        <Row style={styles.links}>
          {LINKS.map(([preset, text]) => (
            <Button key={preset} preset={preset} text={text} />
          ))}
        </Row>
      </Specimen>
      <Specimen row caption="fab, shadowFab, smallFab; inverseFab, skyFab">
        <Button preset="fab" aria-label="Close">
          <Icon name="x" width={20} />
        </Button>
        <Button preset="shadowFab" aria-label="Back">
          <Icon name="caret-left" width={20} />
        </Button>
        <Button preset="smallFab" aria-label="Remove photo">
          <Icon name="x" width={14} />
        </Button>
        <Spacer width={presets[2]} />
        <Button
          preset={guests > 0 ? 'skyFab' : 'inverseFab'}
          text="—"
          aria-label="Fewer guests"
          onPress={() => setGuests(Math.max(0, guests - 1))}
        />
        <Text weight="bold">{guests}</Text>
        <Button preset="skyFab" text="+" aria-label="More guests" onPress={() => setGuests(guests + 1)} />
      </Specimen>
      {(['disabled', 'loading'] as const).map((state) => (
        <Specimen key={state} row caption={state}>
          {STATES.map((preset) => (
            <Button key={preset} preset={preset} text="Save" {...{ [state]: true }} />
          ))}
        </Specimen>
      ))}
    </>
  );
}

/**
 * The row pushes the column and the price to opposite ends. The two containers stand on a tinted
 * page with white content inside, so that the space each of them leaves around its content can be
 * seen and compared.
 */
function LayoutDemo() {
  return (
    <>
      <Specimen caption="A Row with justify, holding a Column with a Spacer">
        <Row justify="space-between">
          <Column>
            <Text weight="bold">Pool, 3 hours</Text>
            <Spacer height={presets[1]} />
            <Text preset="h5">6 guests</Text>
          </Column>
          <Text weight="bold">$135</Text>
        </Row>
      </Specimen>
      <Specimen caption="SpacedContainer, SpacedContainerOnboardingV2">
        <View style={styles.page}>
          <SpacedContainer>
            <Text style={styles.content}>Settings</Text>
          </SpacedContainer>
          <SpacedContainerOnboardingV2>
            <Text style={styles.content}>Describe your space</Text>
          </SpacedContainerOnboardingV2>
        </View>
      </Specimen>
    </>
  );
}

function VoicesDemo() {
  return (
    <Specimen>
      <LargeTabTitle>Reservations</LargeTabTitle>
      <VextaAiTypography>Weekends like yours book up first.</VextaAiTypography>
      <VextaAiTypography emphasis="secondary">Try opening Friday evenings.</VextaAiTypography>
    </Specimen>
  );
}

/**
 * The tooltip starts out visible, so it is seen without a press, and the button turns it off and
 * on. The margin in roomAbove leaves space for it over the button.
 */
function LockTooltipDemo() {
  return (
    <WithValue initial={true}>
      {(visible, setVisible) => (
        <LockTooltip visible={visible} message="Weekends stay open all summer." style={styles.roomAbove}>
          <Button
            preset="fullWidthInverseBlack"
            text="Close on weekends"
            onPress={() => setVisible(!visible)}
          />
        </LockTooltip>
      )}
    </WithValue>
  );
}

/**
 * The button and the popover meet only through the ref: a press toggles it, so a second press
 * while it is open closes it. The 1500 is handed to toggle with each press.
 */
function PopoverDemo({ text }: { text: string }) {
  const popover = useRef<PopoverHandle>(null);
  return (
    <Popover ref={popover} content="2 hour min.">
      <Button preset="smallLightBlue" text={text} onPress={() => popover.current?.toggle(1500)} />
    </Popover>
  );
}

/**
 * The banner needs its width as a number, so the surrounding View measures itself. The first
 * render passes 0, and the layout event then brings the real width and a second render. Turning
 * the device measures it again.
 */
function ErrorComponentDemo() {
  const [width, setWidth] = useState(0);
  const [declined, setDeclined] = useState(true);
  const close = () => setDeclined(false);

  // Closing the declined banner puts a button in its place, which brings it back. The other banner
  // is mounted throughout, with hide set and error false, and shares the same close.
  return (
    <View onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      {declined ? (
        <ErrorComponent width={width} errorText="Your card was declined." onClick={close} />
      ) : (
        <Button preset="smallLightBlue" text="Try the card again" onPress={() => setDeclined(true)} />
      )}
      <ErrorComponent hide error={false} width={width} errorText="Your card is saved." onClick={close} />
    </View>
  );
}

/**
 * A badge takes its size from what it holds. The third holds nothing, so the style gives it 6 by 6
 * and it becomes a dot. The bullets show the default colour and one passed in.
 */
function MarksDemo() {
  return (
    <Specimen row>
      <Badge>
        <Text preset="h6" weight="bold" color={colors.white} text="New" />
      </Badge>
      <Badge backgroundColor={colors['yellow-500']}>
        <Text preset="h6" weight="bold" text="Pending" />
      </Badge>
      <Badge backgroundColor={colors['red-500']} style={styles.dot} />
      <Spacer width={presets[2]} />
      <Bullet />
      <Text>Towels</Text>
      <Bullet color={colors['accent-500']} />
      <Text>Grill</Text>
    </Specimen>
  );
}

/**
 * fill lets a sample take what is left of the row beside the preset's name, so a long one stays
 * within it. The page has a fixed height and a tint, without which the white content would be hard
 * to tell from its container.
 */
const styles = StyleSheet.create({
  presetName: { width: 40 },
  fill: { flex: 1 },
  links: { flexWrap: 'wrap', gap: presets[4] },
  page: {
    height: 112,
    paddingTop: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors['accent-100'],
  },
  content: { padding: 12, borderRadius: radius.sm, backgroundColor: colors.white },
  roomAbove: { marginTop: presets[6] },
  dot: { width: 6, height: 6 },
});
