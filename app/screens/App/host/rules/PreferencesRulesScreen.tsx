import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets } from 'korvane';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextArea } from '@/components/form/TextArea';
import { Loader } from '@/components/loader/modal/Loader';
import { replacePoolWords } from '@/components/utils/text/replacePoolWords';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { FirstEditorFrame } from '@/domain/listing-editors/FirstEditorFrame';
import { useEditedListingId } from '@/domain/listing-editors/useEditedListingId';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { useKnownListingType } from '@/domain/listing-editors/useKnownListingType';
import { getListingDetailsForRulesScreen } from './getListingDetailsForRulesScreen';
import { RuleRow } from './RuleRow';
import { RulesSkeleton } from './RulesSkeleton';
import { updateListingRules } from './updateListingRules';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PreferencesRules: { listingId?: string } | undefined;
  }
}

const LONGEST_TEXT = 2000;

export function PreferencesRulesScreen() {
  const { params } = useRoute<RouteProp<RootStackParamList, 'PreferencesRules'>>();
  const listingId = useEditedListingId(params?.listingId);
  return <HouseRules key={listingId} listingId={listingId} />;
}

/** What guests may do at a listing, and what else its host asks of them. */
function HouseRules({ listingId }: { listingId: string | undefined }) {
  const { data, loading, reload } = useQuery(getListingDetailsForRulesScreen, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    ...loadAnew,
  });
  const listing = data?.poolPublic;
  const knownType = useKnownListingType(listingId);
  const [choices, setChoices] = useState<Record<string, boolean>>({});
  const [typed, setTyped] = useState<string>();

  const rules = (listing?.rule_settings ?? [])
    .filter(({ active }) => active)
    .map((rule) => ({ ...rule, is_allowed: choices[rule.id] ?? rule.is_allowed }));
  const stored = listing?.additional_rules ?? '';
  const additionalRulesText = typed ?? stored;

  const [send] = useRepeatableMutation(updateListingRules);
  async function save() {
    if (!listing) return false;
    const answered = rules.flatMap(({ id, is_allowed }) => (is_allowed === null ? [] : [{ id, is_allowed }]));
    const variables = { listingId: Number(listingId), rules: answered, additionalRulesText };
    const answer = await send({ variables });
    const saved = answer.data?.updateListingRules;
    if (tellRefusal(answer) || !saved) return false;

    const isAllowed = (slug: string) => saved.rules.find((rule) => rule.slug === slug)?.is_allowed;
    SegmentService.client?.hostBookingRules({
      additionalRules: saved.additional_rules_text ?? '',
      alcoholAllowed: isAllowed('alcohol'),
      partiesAllowed: isAllowed('parties'),
      smokingAllowed: isAllowed('smoking'),
      loudMusicAllowed: isAllowed('loud_music'),
      thirdPartyVendorsAllowed: isAllowed('third_party_vendors'),
      nudityAllowed: isAllowed('nudity'),
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      listingId,
      poolId: listingId,
      pressedSaveExit: false,
    });
    return true;
  }
  const [submit, saving] = useEditorSave({ listingId, save });

  return (
    <>
      <FirstEditorFrame
        title={replacePoolWords("What's allowed at your pool?", listing?.listingType.name ?? knownType)}
        listingId={listingId}
        loading={loading}
        skeleton={<RulesSkeleton />}
        failure={
          listing
            ? undefined
            : {
                message: "We couldn't load your house rules.",
                onRetry: reload,
              }
        }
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
            // What was written elsewhere may be longer, and the phone would cut it.
            maxLength={Math.max(LONGEST_TEXT, stored.length)}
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

const styles = StyleSheet.create({
  ownWords: { paddingTop: presets[4] },
  input: { height: 110 },
});
