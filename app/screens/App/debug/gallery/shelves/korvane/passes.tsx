/*
 * Supplies the gallery's examples of the monthly passes a host can offer, from the selection cards
 * to the form sections and the sheet that confirms a pause. PASSES is the sample table behind the
 * cards: PassRow filters it, turns its numbers into text and lays the look requested by each
 * example over its own defaults. Cards calls PassRow with different looks, while the smaller
 * exhibits render their component inline. Headings and button texts come partly from the library's
 * own copy objects.
 */
import {
  AnnounceToFans,
  HorizontalScroll,
  PassDetailsSection,
  PassSelectionCard,
  type PassSelectionCardProps,
  PausePoolPassConfirm,
  ProjectedRevenue,
  poolPassesDetails,
  poolPassesSelection,
  presets,
  Touchable,
  PassSelectionCardType as Type,
  Typography,
} from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { Exhibit } from '@/screens/App/debug/gallery/Exhibit';
import { Specimen } from '@/screens/App/debug/gallery/Specimen';
import { WithValue } from '@/screens/App/debug/gallery/WithValue';

/**
 * Reads Type and the Demo functions while the module loads, but PASSES only when a card is drawn;
 * that is why the table can be declared further down.
 */
export const passes: Exhibit[] = [
  {
    name: 'PassSelectionCard',
    use: 'One monthly pass of a listing, in the colours of its kind.',
    Demo: Cards,
  },
  { name: 'PassDetailsSection', use: "A titled block of a pass's form.", Demo: Sections },
  {
    name: 'ProjectedRevenue',
    use: 'What a pass could earn its host in a month.',
    // Revenue is the monthly price times the passholders: 5 × $160 = $800 and 10 × $160 = $1,600.
    // The amounts are ready-made strings, so a new monthlyPrice needs new projections too.
    Demo: () => (
      <ProjectedRevenue
        variant="mobile"
        monthlyPrice="$160"
        projections={[
          { passholders: 1, revenue: '$160' },
          { passholders: 5, revenue: '$800' },
          { passholders: 10, revenue: '$1,600' },
        ]}
      />
    ),
  },
  {
    name: 'AnnounceToFans',
    use: 'Invites a host to tell their fans about a new pass.',
    // The desktop example passes no variant, so it also shows what the component does by default.
    Demo: () => (
      <>
        <Specimen caption="mobile">
          <AnnounceToFans variant="mobile" />
        </Specimen>
        <Specimen caption="desktop">
          <AnnounceToFans />
        </Specimen>
      </>
    ),
  },
  {
    name: 'PausePoolPassConfirm',
    use: 'The content of the sheet that asks before a pass is paused.',
    // The name and the type are passed separately, so a name chosen by the host need not match the
    // kind of pass.
    Demo: () => (
      <PausePoolPassConfirm
        passName="Family Pass"
        type={Type.FAMILY_AND_FRIENDS}
        onNevermind={ignore}
        onPause={ignore}
      />
    ),
  },
];

/**
 * The looks differ only in the props given to PassRow; without only, a row shows all the sample
 * passes.
 */
function Cards() {
  // Props set to an empty or undefined value here are deliberate overrides. An empty perks array
  // replaces the two sample perks, and onCta={undefined} removes the default handler, because a
  // spread copies a key even when its value is undefined. Deleting these lines would bring the
  // defaults back.
  return (
    <>
      <Specimen caption="not launched, showBanner">
        <PassRow showBanner ctaCopy={poolPassesSelection.launchCta} />
      </Specimen>
      <Specimen caption="launched, showInnerBanner, isChecklist">
        <PassRow launched showInnerBanner isChecklist ctaCopy={poolPassesSelection.mobileEditPassCta} />
      </Specimen>
      <Specimen caption="for guests: ctaButtonProps with variant accent and both colours undefined">
        <PassRow
          only={[Type.FAMILY_AND_FRIENDS, Type.EARLY_BIRD, Type.VIP_ACCESS]}
          launched
          showBanner
          perks={[]}
          ctaCopy={poolPassesSelection.unlockCta}
          ctaButtonProps={{ variant: 'accent', backgroundColor: undefined, labelColor: undefined }}
        />
      </Specimen>
      <Specimen caption="border flat, rotateHero, no onCta">
        <PassRow
          only={[Type.TENNIS_STANDARD]}
          border="flat"
          rotateHero
          showInnerBanner
          perks={[]}
          onCta={undefined}
        />
      </Specimen>
    </>
  );
}

/**
 * The order of the rows is the order of the cards. Each type may appear only once, since it serves
 * as the React key in PassRow.
 */
const PASSES: [type: Type, name: string, price: number, hours: number][] = [
  [Type.EARLY_BIRD, 'Early Bird', 90, 4],
  [Type.WEEKDAY, 'Weekday Pass', 150, 8],
  [Type.ALL_ACCESS, 'All Access', 420, 20],
  [Type.FIXED_HOURS, 'Fixed Hours', 240, 10],
  [Type.EARLY_BIRD_V2, 'Morning Laps', 110, 6],
  [Type.STANDARD_ACCESS, 'Standard Pass', 160, 8],
  [Type.FAMILY_AND_FRIENDS, 'Family & Friends', 260, 12],
  [Type.VIP_ACCESS, 'VIP Access', 540, 30],
  [Type.PICKLEBALL_STANDARD, 'Dinker', 60, 4],
  [Type.PICKLEBALL_PRO, 'Pickleball Pro', 140, 10],
  [Type.PICKLEBALL_VIP, 'Pickleball VIP', 260, 20],
  [Type.TENNIS_STANDARD, 'Player', 80, 4],
  [Type.TENNIS_PRO, 'Tennis Pro', 220, 14],
  [Type.TENNIS_VIP, 'Tennis VIP', 340, 24],
  [Type.BASKETBALL_STANDARD, 'Hooper', 70, 4],
  [Type.BASKETBALL_PRO, 'Baller', 210, 16],
  [Type.BASKETBALL_VIP, 'Hoops VIP', 320, 28],
];

/**
 * Takes only for itself and passes the remaining props to each card after the defaults, so a
 * caller can override any of them, even the name or the price.
 */
function PassRow({ only, ...look }: Partial<PassSelectionCardProps> & { only?: Type[] }) {
  // Without only, the optional call gives undefined and ?? true keeps all 17 passes; with it, a
  // false stays false and drops the pass, which || would not do. Order follows the table, so
  // asking for Family, Early Bird and VIP shows Early Bird first. That card reads $90 plus the
  // suffix and offers 4 free hours. Type[type] turns the enum value back into its member name for
  // the line beneath.
  return (
    <HorizontalScroll style={styles.row} contentContainerStyle={styles.cards}>
      {PASSES.filter(([type]) => only?.includes(type) ?? true).map(([type, name, price, hours]) => (
        <View key={type} style={styles.card}>
          <PassSelectionCard
            type={type}
            passName={name}
            monthlyCost={`$${price}${poolPassesSelection.priceSuffix}`}
            passHours={hours}
            perks={[`Get ${hours} hours free every month`, 'Bring 5 guests free every visit']}
            onCta={ignore}
            {...look}
          />
          <Typography size="xs" color="text-tertiary" style={styles.kind}>
            {Type[type]}
          </Typography>
        </View>
      ))}
    </HorizontalScroll>
  );
}

/**
 * Default onCta of the cards, and the answer to both buttons of the pause sheet.
 */
function ignore() {}

/**
 * The section does not open or close by itself here: the mobile example holds open in WithValue,
 * and the surrounding Touchable flips it.
 */
function Sections() {
  const { passPricing, passRules } = poolPassesDetails;

  // The same open value drives aria-expanded, the section and its child, which is left out
  // altogether when closed. Since the Touchable wraps the whole section, pressing the text inside
  // closes it as well. The desktop example passes no open and keeps its content in place.
  return (
    <>
      <Specimen caption="mobile, with open; the press is the caller's">
        <WithValue initial={true}>
          {(open, setOpen) => (
            <Touchable aria-expanded={open} onPress={() => setOpen(!open)}>
              <PassDetailsSection variant="mobile" icon="tag" title={passPricing.title} open={open}>
                {open && <Typography color="text-secondary">{passPricing.price.description}</Typography>}
              </PassDetailsSection>
            </Touchable>
          )}
        </WithValue>
      </Specimen>
      <Specimen caption="desktop">
        <PassDetailsSection icon="clipboard-text" title={passRules.title}>
          <Typography color="text-secondary">{passRules.days.title}</Typography>
        </PassDetailsSection>
      </Specimen>
    </>
  );
}

/**
 * The row reaches presets[3] past its parent on both sides, and the scrolled content is padded by
 * the same amount, so cards can slide to the edge while the first one still lines up with the text
 * above. The fixed card width keeps names of different lengths from changing the layout.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -presets[3] },
  cards: { gap: presets[3], paddingHorizontal: presets[3], paddingTop: presets[3] },
  card: { width: 312, gap: presets[3] },
  kind: { textAlign: 'center' },
});
