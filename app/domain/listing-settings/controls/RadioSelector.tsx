/*
 * Offers a property's options as a vertical list with one answer, written to the draft on press.
 * The second onboarding generation gets cards under a heading; the first gets plain rows without
 * one. The water system question also depends on another setting, the pool type, and disappears
 * when that type rules it out. The library's selector is imported as ChoiceCard, since its own
 * name is taken by the component here.
 */
import { RadioSelector as ChoiceCard, colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM } from '@/core/constants';
import type { ListingType } from '@/core/enums/listing';
import { type SettingValue, useGetDraftHostSettingByFieldName } from '@/core/onboarding/hostSettingsStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import type { PropertyOptions } from '@/domain/listing-settings/ListingTypeProperty';
import { ControlHeading } from './ControlHeading';
import type { ControlProps } from './ControlProps';
import { getOptions } from './getOptions';
import { getRules } from './getRules';
import { RadioController } from './RadioController';
import { usePropertyDraft } from './usePropertyDraft';

/** Their screens ask the question themselves. */
const ASKED_ABOVE = ['v2_cancellation_policy', 'v2_privacy'];

/** One of several choices, a row each. */
export function RadioSelector({
  control,
  selector,
  options,
  rules,
  listingType,
}: ControlProps & { listingType?: ListingType }) {
  // The hooks run before the early return below, which keeps their order the same when the pool
  // type changes and the question appears or goes.
  const { value, setDraft } = usePropertyDraft({ control, selector }, listingType);
  const isSecondGeneration = useOnboardingV2();
  // Read for each field, though only the water system question uses it, because a hook cannot be
  // called conditionally.
  const poolType = useGetDraftHostSettingByFieldName('pool_type');
  const { displayOnlyDescription } = getRules(rules, 'RadioSelectorRules') ?? {};

  // Applies to this one listing type; others are asked regardless of their pool type. Hiding the
  // question does not clear an answer already drafted.
  if (control.fieldName === 'water_system' && listingType === 'nivlo' && !mayHoldWater(poolType)) return null;

  return (
    <View>
      {isSecondGeneration && !ASKED_ABOVE.includes(control.fieldName) && <ControlHeading control={control} />}
      <View
        role="radiogroup"
        aria-label={control.label ?? undefined}
        style={isSecondGeneration && styles.cards}
      >
        {getOptions(options, 'RadioSelectorOptions').map((option) => {
          // Both looks take the same two props, so selection works alike in each. The cards also
          // mark the value 'Flexible' as recommended, which the rows do not.
          const choice = { selected: option.value === value, onPress: () => setDraft(option.value) };
          return isSecondGeneration ? (
            <ChoiceCard
              key={option.value}
              {...choice}
              label={option.label || option.value}
              description={option.description}
              recommended={option.value === 'Flexible'}
              style={styles.card}
            />
          ) : (
            <ChoiceRow
              key={option.value}
              {...choice}
              option={option}
              prefersDescription={displayOnlyDescription ?? false}
            />
          );
        })}
      </View>
    </View>
  );
}

type ChoiceRowProps = {
  option: PropertyOptions<'RadioSelectorOptions'>;
  /**
   * Asks for the description in place of the name, as far as there is one.
   */
  prefersDescription: boolean;
  selected: boolean;
  onPress(): void;
};

/**
 * Shows one or two lines of text, depending on the option and the rule. A second line also makes
 * the first semibold and the row taller.
 */
function ChoiceRow({ option, prefersDescription, selected, onPress }: ChoiceRowProps) {
  const { description, icon } = option;
  const name = option.label || option.value;
  // An option without a description keeps its name here even when descriptions are preferred, so
  // the row is not left blank.
  const main = (prefersDescription && description) || name;
  // Avoids printing the same words twice. For the label 'Shared' with the description 'Others may
  // be around', the usual row has both lines, while a row that prefers descriptions has only the
  // second text. A description equal to the name gives one line too.
  const hasSecondLine = !!description && description !== main;

  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.row, hasSecondLine && styles.tallRow]}
    >
      {!!icon && <LagunexSvg icon={icon} width={28} height={28} />}
      <View style={styles.words}>
        <Text weight={hasSecondLine ? 'semibold' : undefined}>{main}</Text>
        {hasSecondLine && (
          <Text preset="subheadline" color="secondary">
            {description}
          </Text>
        )}
      </View>
      <RadioController isSelected={selected} />
    </Touchable>
  );
}

/** Until the host says what kind of space it is, it may. */
function mayHoldWater(poolType: SettingValue | null | undefined) {
  if (poolType === undefined || poolType === null || poolType === '') return true;
  // The value may be a comma-separated text or a list. Trimming matters because 'Heated, Indoor'
  // would otherwise yield ' Indoor', which matches no allowed kind.
  const kinds = typeof poolType === 'string' ? poolType.split(',').map((kind) => kind.trim()) : poolType;
  // One allowed kind among several is enough. A value that is neither text nor a list, such as a
  // number, counts as not allowed.
  return Array.isArray(kinds) && kinds.some((kind) => ALLOWED_POOL_TYPES_FOR_WATER_SYSTEM.includes(kind));
}

/**
 * The gap between cards applies only to the second generation; rows are set apart by their own
 * padding and, when tall, a border.
 */
const styles = StyleSheet.create({
  cards: { gap: presets[2] },
  card: { padding: presets[3] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: MIN_TARGET,
    paddingVertical: presets[2],
  },
  tallRow: {
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  words: { flex: 1, gap: 2 },
});
