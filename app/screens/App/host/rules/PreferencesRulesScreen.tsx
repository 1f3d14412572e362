/*
 * Lets a host say what guests may do at a listing and add rules in their own words. The outer
 * component settles which listing is meant, and the inner one loads it, lays the host's unsaved
 * answers over the stored ones and saves the result. Those answers are kept apart from the loaded
 * data, so a fresh load can't wipe them out. A save sends the answered rules and the text
 * together, and is tracked from what the server returns.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { colors, presets, radius, Text } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toggle } from '@/components/controls/Toggle';
import { TextArea } from '@/components/form/text/TextArea';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { Loader } from '@/components/loader/modal/Loader';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type {
  GetListingDetailsForRulesScreenQuery,
  GetListingDetailsForRulesScreenQueryVariables,
  RuleSettingFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { useKnownListingType } from '@/domain/listing-editors/useKnownListingType';
import { ruleSettingFragment } from '@/domain/listings/listingFragments';
import { updateListingRules } from './updateListingRules';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    /**
     * The id may be left out, and the params altogether: the editor then takes the selected
     * listing.
     */
    PreferencesRules: { listingId?: string } | undefined;
  }
}

/**
 * A floor for the field's limit rather than a fixed one: a stored text of 2300 characters raises
 * it to 2300, and it stays there while the host shortens the text to 2100.
 */
const MAX_TEXT_LENGTH = 2000;

export function PreferencesRulesScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'PreferencesRules'>>();
  const listingId = useEditedListingId(params?.listingId);
  // The key gives each listing its own form. Without it, a link to another listing would carry
  // unsaved choices and text over to that one.
  return <HouseRules key={listingId} listingId={listingId} />;
}

/** The house rules: what guests may do at a listing, and the host's additional rules. */
function HouseRules({ listingId }: { listingId: string | undefined }) {
  // Nothing is asked until there is an id, as Number(undefined) would be NaN.
  const { data, loading, reload } = useFormQuery(getListingDetailsForRulesScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
  });
  const listing = data?.poolPublic;
  // Serves the title while the listing isn't loaded. After that the listing's own type goes first.
  const knownType = useKnownListingType(listingId);
  // Holds only the rules the host has touched, by rule id, so the others go on following the
  // loaded data.
  const [choices, setChoices] = useState<Record<string, boolean>>({});
  // Undefined means untouched, and an empty string means cleared.
  const [typed, setTyped] = useState<string>();

  // Inactive rules are neither shown nor sent. A choice wins over the stored answer even when it
  // is false, because ?? passes over only null and undefined. A rule stored as null and never
  // touched stays null.
  const rules = (listing?.rule_settings ?? [])
    .filter(({ active }) => active)
    .map((rule) => ({ ...rule, is_allowed: choices[rule.id] ?? rule.is_allowed }));
  const stored = listing?.additional_rules ?? '';
  // With || here, clearing the field would bring the stored text straight back.
  const additionalRulesText = typed ?? stored;

  const [send] = useRepeatableMutation(updateListingRules);
  async function save() {
    if (!listing) return false;
    // Unanswered rules are left out instead of being sent as a No. With alcohol true and smoking
    // null, only alcohol goes out.
    const answered = rules.flatMap(({ id, is_allowed }) => (is_allowed === null ? [] : [{ id, is_allowed }]));
    const variables = { listingId: Number(listingId), rules: answered, additionalRulesText };
    const answer = await send({ variables });
    const saved = answer.data?.updateListingRules;
    // The refusal is checked first, so that the host is told of it. The second test catches an
    // answer that has no saved rules in it.
    if (tellRefusal(answer) || !saved) return false;

    // Looks in the server's answer and not in the form. A rule the listing doesn't have gives
    // undefined, which is neither yes nor no.
    const isRuleAllowed = (slug: string) => saved.rules.find((rule) => rule.slug === slug)?.is_allowed;
    // Reached only after a successful save, so a refused one isn't tracked.
    SegmentService.client?.hostBookingRules({
      additionalRules: saved.additional_rules_text ?? '',
      alcoholAllowed: isRuleAllowed('alcohol'),
      partiesAllowed: isRuleAllowed('parties'),
      smokingAllowed: isRuleAllowed('smoking'),
      loudMusicAllowed: isRuleAllowed('loud_music'),
      thirdPartyVendorsAllowed: isRuleAllowed('third_party_vendors'),
      nudityAllowed: isRuleAllowed('nudity'),
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      listingId,
      poolId: listingId,
      pressedSaveExit: false,
    });
    return true;
  }
  // The result of save tells the editor how it went: false keeps the host on the form with the
  // choices intact.
  const [submit, saving] = useEditorSave({ listingId, save });

  // The failure gives way as soon as there is a listing, so a later reload that fails can't
  // replace a form already filled in.
  return (
    <>
      <FirstEditorFrame
        title={wordForSpace("What's allowed at your pool?", listing?.listingType.name ?? knownType)}
        listingId={listingId}
        loading={loading}
        skeleton={<RulesSkeleton />}
        failure={listing ? undefined : { message: "We couldn't load your house rules.", onRetry: reload }}
        saveLabel="Save space rules"
        onSave={submit}
      >
        {rules.map((rule) => (
          <RuleRow
            key={rule.id}
            rule={rule}
            onChange={(isAllowed) => setChoices({ ...choices, [rule.id]: isAllowed })}
          />
        ))}
        <View style={styles.ownWords}>
          <TextArea
            label="Additional rules (optional)"
            placeholder="For example “Dry yourself before entering the house restroom”"
            // A text from elsewhere may be longer, and Android would cut it off.
            maxLength={Math.max(MAX_TEXT_LENGTH, stored.length, additionalRulesText.length)}
            value={additionalRulesText}
            onChangeText={setTyped}
            inputStyle={styles.input}
          />
        </View>
      </FirstEditorFrame>
      <Loader transparent loading={saving} />
    </>
  );
}

/**
 * The fragment has to be added below the query as well, since the spread alone doesn't define it.
 */
const getListingDetailsForRulesScreen: TypedDocumentNode<
  GetListingDetailsForRulesScreenQuery,
  GetListingDetailsForRulesScreenQueryVariables
> = gql`
  query getListingDetailsForRulesScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      rule_settings { ...RuleSetting }
      listingType { id name }
      additional_rules
    }
  }
  ${ruleSettingFragment}
`;

/**
 * These names serve only as keys for the placeholder rows and are never shown.
 */
const SKELETON_RULES = ['alcohol', 'music', 'parties', 'smoking'];

/**
 * To a screen reader the whole skeleton is one element called "Loading", not a series of empty
 * boxes. The disc and the gaps have the sizes of a real row, so little moves when the rules
 * arrive.
 */
const RulesSkeleton = () => (
  <View accessible aria-busy aria-label="Loading">
    {SKELETON_RULES.map((name) => (
      <View key={name} style={styles.row}>
        <SkeletonLoader width={36} height={36} style={styles.disc} />
        <View style={styles.words}>
          <SkeletonLoader width="50%" height={16} style={styles.box} />
          <SkeletonLoader width="85%" height={12} style={styles.box} />
        </View>
        <SkeletonLoader width={90} height={35} style={styles.box} />
      </View>
    ))}
  </View>
);

type RuleRowProps = { rule: RuleSettingFragment; onChange(isAllowed: boolean): void };

/**
 * Keeps no state: the toggle shows the merged answer from above, null included, and hands a change
 * back up. The !! matters for an empty description, since React Native doesn't accept a bare
 * string inside a View.
 */
const RuleRow = ({ rule, onChange }: RuleRowProps) => (
  <View style={styles.rule}>
    <View style={styles.iconDisc}>
      <LagunexSvg icon={rule.icon} width={20} height={20} color={colors['text-accent']} />
    </View>
    <View style={styles.ruleWords}>
      <Text weight="semibold">{rule.name}</Text>
      {!!rule.description && (
        <Text preset="subheadline" color="secondary">
          {rule.description}
        </Text>
      )}
    </View>
    <Toggle accessibilityLabel={rule.name} value={rule.is_allowed} onToggle={onChange} />
  </View>
);

const styles = StyleSheet.create({
  ownWords: { paddingTop: presets[4] },
  input: { height: 110 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: presets[3] },
  words: { flex: 1, gap: presets[2] },
  disc: { borderRadius: radius.full },
  box: { borderRadius: radius.md },
  rule: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-secondary'],
  },
  iconDisc: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
  ruleWords: { flex: 1, gap: 2 },
});
