/*
 * Gives `useEditorSave` a save that sends the input once per call and reports by its result
 * whether the message was accepted.
 */
import type { SaveListingMessageTemplateInput } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { saveListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';

/** Saves a message and leads back to the list. */
export function useTemplateSave(input: SaveListingMessageTemplateInput) {
  const [send] = useMutation(saveListingMessageTemplate, ownErrors);

  return useEditorSave({
    listingId: input.listingId,
    // The result decides what follows: true counts as saved, false as not saved, after the host
    // has been told and the failure logged.
    async save() {
      const answer = await send({ variables: { input } });
      const isRefused = tellRefusal(answer, {
        words: "We couldn't save this message.",
        doneType: 'ListingMessageTemplate',
      });
      if (!isRefused) return true;
      // The log tells two failures apart: a request that ended in an error, and an answer that
      // came through but was refused, of which the data is logged.
      Logger.ddReport({
        name: 'add-edit-automated-message-template',
        message: answer.error
          ? `Exception saving automated message: ${toLogJson(answer.error, 2)}`
          : `Failed to save automated message: ${toLogJson(answer.data, 2)}`,
      });
      return false;
    },
  });
}
