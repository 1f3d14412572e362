/*
 * Edits a listing's title and description, with suggested texts and a Rewrite button in a bar that
 * shows while the host types. The inputs report their text, their focus and whether they can be
 * rewritten to TitleAndDescription, which sends both texts in one save. Rewrite goes the other
 * way, through a ref to the input that had the focus last.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import type { RootStackParamList } from '@/core/navigation/routes';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { EditorPart } from '@/domain/listing-editors/EditorPart';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { DescriptionInput } from '@/domain/listing-texts/DescriptionInput';
import { getSavedTitleAndDescription, savePoolInfo } from '@/domain/listing-texts/listingTextDocuments';
import { RewriteDoneRow } from '@/domain/listing-texts/RewriteDoneRow';
import type { RewriteHandle } from '@/domain/listing-texts/RewriteHandle';
import { TextFieldSkeleton } from '@/domain/listing-texts/TextFieldSkeleton';
import { TitleInput } from '@/domain/listing-texts/TitleInput';
import type { ListingText } from '@/domain/listing-texts/textDraftStore';
import { useListingBranding } from '@/domain/listing-texts/useListingBranding';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageListingTitleDescription: { listingId: string };
  }
}

export function ManageListingTitleDescription() {
  const { listingId } = useRoute<RouteProp<RootStackParamList, 'ManageListingTitleDescription'>>().params;
  // A different listing gets a new form, so no text, focus or ref is carried over from the one
  // before.
  return <TitleAndDescription key={listingId} listingId={listingId} />;
}

function TitleAndDescription({ listingId }: { listingId: string }) {
  const { data, loading, reload } = useFormQuery(getSavedTitleAndDescription, {
    variables: { id: Number(listingId) },
  });
  const stored = data?.poolPublic;
  const branding = useListingBranding(listingId);
  // Blanks count as missing, so a title of three spaces also makes the frame wait for the
  // suggestions. When both texts are there, the fields are shown even while the suggestions are
  // still loading.
  const lacksText = !stored?.title?.trim() || !stored.description?.trim();

  // Holds what the inputs last reported, not the stored texts. An input therefore has to report
  // its text even when the host doesn't touch it, or a save would send an empty string for it.
  const [texts, setTexts] = useState({ title: '', description: '' });
  const [send] = useRepeatableMutation(savePoolInfo);
  const [submit, saving] = useEditorSave({
    listingId,
    async save() {
      const { title: name, description } = texts;
      // The mutation takes the title under the key name.
      const answer = await send({ variables: { data: { pool_id: listingId, name, description } } });
      // A refused save falls through to the log, which gets the error or, if there is none, the
      // data of the answer.
      if (!tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'] })) return true;
      Logger.ddReport({
        name: 'Onboarding title',
        message: 'There was an issue saving listing title',
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    },
  });

  const isTyping = useIsTyping();
  const title = useRef<RewriteHandle>(null);
  const description = useRef<RewriteHandle>(null);
  const fields = { title, description };
  // The field that Rewrite acts on. Losing the focus doesn't clear it, so it names the last field
  // that had it, and the title before any has.
  const [focused, setFocused] = useState<ListingText>('title');
  const [canRewrite, setCanRewrite] = useState({ title: false, description: false });

  const fieldProps = (part: ListingText) => ({
    ref: fields[part],
    savedValue: stored?.[part],
    // Builds on the latest state and not on that of this render, so when both inputs report in one
    // batch, neither text undoes the other.
    onChange: (text: string) => setTexts((all) => ({ ...all, [part]: text })),
    onFocus: () => setFocused(part),
    onRewritableChange: (can: boolean) => setCanRewrite((all) => ({ ...all, [part]: can })),
  });

  return (
    <EditorFrame
      screen="TitleAndDescription"
      title="Title & description"
      loading={loading || (lacksText && branding.loading)}
      skeleton={
        <View style={styles.skeleton}>
          <EditorPart heading="Title">
            <TextFieldSkeleton part="title" />
          </EditorPart>
          <EditorPart heading="Description">
            <TextFieldSkeleton part="description" />
          </EditorPart>
        </View>
      }
      failure={
        stored ? undefined : { message: 'We couldn’t load your title and description.', onRetry: reload }
      }
      saving={saving}
      onSave={submit}
      typingBar={
        isTyping ? (
          <RewriteDoneRow
            isRewriteDisabled={!canRewrite[focused]}
            onRewrite={() => fields[focused].current?.rewrite()}
          />
        ) : undefined
      }
    >
      <EditorPart heading="Title">
        <TitleInput enableNewTitleUI aiSuggestions={branding.titles} {...fieldProps('title')} />
      </EditorPart>
      <EditorPart heading="Description">
        <DescriptionInput
          enableNewDescriptionUI
          aiSuggestions={branding.descriptions}
          {...fieldProps('description')}
        />
      </EditorPart>
    </EditorFrame>
  );
}

const styles = StyleSheet.create({ skeleton: { paddingTop: presets[3] } });
