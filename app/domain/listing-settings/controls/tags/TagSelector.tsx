/*
 * Lets the host tick several tags and keeps the choice as one list of texts, some with a count in
 * brackets. The stored value is parsed anew on each render, and every edit hands a whole new list
 * to `setDraft`. A press toggles the tag, opens the number sheet, or opens the sheet that leads to
 * the host's services; `pressed` tells those sheets which option they are about. New lists are
 * built from what was stored, not from the options, so a tag without an option survives edits. The
 * two generations differ in drawing only.
 */
import { colors, type IconName, Pill, presets, Text, Touchable } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { moderateScale } from '@/components/theme/scaling';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getOptions } from '@/domain/listing-settings/controls/getOptions';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { inRows } from '@/domain/listing-settings/controls/inRows';
import { readList } from '@/domain/listing-settings/controls/readList';
import { ConfirmationBottomSheet } from '@/domain/listing-settings/controls/sheets/ConfirmationBottomSheet';
import { NumberSelectorSheet } from '@/domain/listing-settings/controls/sheets/NumberSelectorSheet';
import { toIconName } from '@/domain/listing-settings/controls/toIconName';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import type { PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';
import { getCountFromStored, isTagOf, writeTag } from './tagTexts';

type Option = PropertyOptions<'StringOptions'>;

type Props = ControlProps & {
  listingId?: string | number;
  /** When false, paid amenities are edited on the screen of the host's services. */
  isOnboarding?: boolean;
};

/**
 * `||` rather than `??`: an empty label falls back to the value too.
 */
const getName = ({ label, value }: Option) => label || value;
/**
 * The fallback is used both for a missing icon and for a name that is no known icon.
 */
const getIcon = ({ icon }: Option, otherwise: IconName = 'call-bell-two-tone') => toIconName(icon, otherwise);

/** A multiple choice of tags. For some of them the host says how many there are. */
export function TagSelector({ control, selector, options, rules, listingId, isOnboarding = true }: Props) {
  const { value: stored, setDraft } = usePropertyDraft({ control, selector });
  const isSecondGeneration = useOnboardingV2();
  const navigation = useAppNavigation();
  const numberSheet = useRef<SheetHandle>(null);
  // Its sheet is rendered only when `isOnboarding` is false, the same condition under which
  // `press` presents it.
  const serviceSheet = useRef<SheetHandle>(null);
  // Stays set after a sheet closes, so the sheet keeps its title and icon while it leaves.
  const [pressed, setPressed] = useState<Option>();

  const tags = getOptions(options, 'StringOptions');
  // The known counts are added to this copy alone. They reach the draft with the next edit,
  // whichever tag that edit is about.
  const chosen = readList(stored).map((tag) => withKnownCount(tag, tags));
  const { inputPrompt } = getRules(rules, 'TagSelectorRules') ?? {};
  // May be false, null or empty, hence the `!!prompt` below: a bare empty string must not be
  // rendered outside a `Text`.
  const prompt = !isSecondGeneration && inputPrompt;

  // Finds the tag with or without a count: for the option "Beds" both "Beds" and "Beds(2)" match.
  const findTag = ({ value }: Option) => chosen.find(isTagOf(value));
  // Drops every match, so a tag stored twice goes away at once.
  const without = ({ value }: Option) => chosen.filter((tag) => !isTagOf(value)(tag));

  // The order of the cases matters. Outside onboarding a paid extra goes to the services sheet
  // even if it is countable. A countable option always opens the number sheet, also when it is
  // chosen already, so it is removed by saving 0 and not by a second press.
  const press = (option: Option) => {
    setPressed(option);
    if (option.isHostService && !isOnboarding) serviceSheet.current?.present();
    else if (option.countable) numberSheet.current?.present();
    else setDraft(findTag(option) ? without(option) : [...chosen, option.value]);
  };

  // Replaces the old tag instead of editing it, so the counted one moves to the end: saving 2 for
  // Chairs turns ["Chairs(3)", "Grill"] into ["Grill", "Chairs(2)"]. A count of 0 leaves only the
  // others.
  const saveCount = (count: number) => {
    if (!pressed) return;
    const others = without(pressed);
    setDraft(count > 0 ? [...others, writeTag(pressed.value, count)] : others);
  };

  // Dismisses the sheet first, so that it does not stay open over the next screen. `tagStoreKey`
  // is the key this control's own draft is kept under, which lets a change made there show here.
  // The values sent are those of all paid options, chosen or not.
  const openHostServices = () => {
    serviceSheet.current?.dismiss();
    navigation.navigate('ManageHostServices', {
      listingId: listingId ?? '',
      tagStoreKey: control[selector],
      hostServiceOptionValues: tags.filter(({ isHostService }) => isHostService).map(({ value }) => value),
    });
  };

  // Builds the props that both generations of tag share. A chosen countable tag without a number
  // counts as one, so "Beds" is labelled "Sun beds (1)"; a tag not chosen gets 0 and shows its
  // name alone.
  const toTag = (option: Option) => {
    const tag = findTag(option);
    const count = tag && option.countable ? getCountFromStored(tag) : 0;
    const name = getName(option);
    return {
      label: count > 0 ? `${name} (${count})` : name,
      isChosen: tag !== undefined,
      onPress: () => press(option),
    };
  };
  // Holds the stored tag, such as "Beds(2)", not a number. The count is read from it where the
  // sheet is rendered, and without a tag the sheet starts at 1.
  const startCount = pressed && findTag(pressed);

  return (
    <View>
      <ControlHeading control={control} style={!!prompt && styles.prompted} />
      {isSecondGeneration ? (
        <View role="group" aria-label={control.label ?? undefined} style={styles.grid}>
          {inRows(tags, 2).map((row) => (
            <View key={row[0]?.value} style={styles.row}>
              {row.map((option) => (
                <TagPill key={option.value} icon={getIcon(option)} {...toTag(option)} />
              ))}
              {row.length === 1 && <View style={styles.emptyHalf} />}
            </View>
          ))}
        </View>
      ) : (
        <>
          {!!prompt && (
            <Text preset="subheadline-small" color="tertiary" style={styles.prompt}>
              {prompt}
            </Text>
          )}
          <View role="group" aria-label={control.label ?? undefined} style={styles.chips}>
            {tags.map((option) => (
              <TagChip key={option.value} {...toTag(option)} />
            ))}
          </View>
        </>
      )}
      <NumberSelectorSheet
        forwardRef={numberSheet}
        title={pressed && `How many ${getName(pressed)}?`}
        icon={pressed && getIcon(pressed, 'tanning')}
        defaultVal={startCount ? getCountFromStored(startCount) : 1}
        onSave={saveCount}
        closeBottomSheet={() => numberSheet.current?.dismiss()}
      />
      {!isOnboarding && (
        <ConfirmationBottomSheet
          forwardRef={serviceSheet}
          title="This amenity is a Host Add on"
          icon={pressed && getIcon(pressed)}
          primaryActionText="Manage my add on’s "
          onPrimaryPress={openHostServices}
          onClose={() => serviceSheet.current?.dismiss()}
        />
      )}
    </View>
  );
}

/** The server may know how many there are without having written it into the tag. */
function withKnownCount(tag: string, options: Option[]) {
  // Compares the whole text, so only a bare tag is matched: "Chairs(5)" keeps the host's 5 even if
  // the server says 3.
  const count = options.find(({ value, countable }) => countable && value === tag)?.count;
  // A count of 0 or null leaves the tag as it was, still chosen.
  return count ? writeTag(tag, count) : tag;
}

type TagProps = { label: string; isChosen: boolean; onPress(): void };

/** A tag of the second generation: half a row wide, and as high as its neighbour. */
const TagPill = ({ label, icon, isChosen, onPress }: TagProps & { icon: IconName }) => (
  <View style={styles.half}>
    <Pill variant="column" iconName={icon} selected={isChosen} onPress={onPress} style={styles.pill}>
      {label}
    </Pill>
  </View>
);

/**
 * Used for both the minimum height and `drawnHeight`, which have to agree.
 */
const CHIP_HEIGHT = 40;

/** A tag of the first generation: words alone. */
const TagChip = ({ label, isChosen, onPress }: TagProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isChosen}
    drawnHeight={CHIP_HEIGHT}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <Text preset="subheadline-small" weight="semibold" color={isChosen ? 'white' : 'dark-gray'}>
      {label}
    </Text>
  </Touchable>
);

/**
 * `emptyHalf` takes the place of a missing neighbour, so the last pill of an odd number stays half
 * a row wide. Rows stretch their halves to the same height, and `flexGrow` on the pill fills that
 * height.
 */
const styles = StyleSheet.create({
  grid: { gap: moderateScale(8) },
  row: { flexDirection: 'row', gap: moderateScale(8) },
  emptyHalf: { flex: 1 },
  // The prompt belongs to what is asked, not to the chips.
  prompted: { marginBottom: presets[1] },
  prompt: { marginBottom: presets[3] },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: moderateScale(8) },
  half: { flex: 1 },
  pill: { flexGrow: 1, minHeight: 96, justifyContent: 'flex-start' },
  chip: {
    minHeight: CHIP_HEIGHT,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingVertical: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: moderateScale(9),
    backgroundColor: colors['gray-2'],
  },
  chosen: { backgroundColor: colors['background-accent'] },
});
