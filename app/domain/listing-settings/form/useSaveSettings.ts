import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import type { ListingTypePropertiesCategory } from '@/core/enums/listing';
import type { UpdateListingPropertiesMutation } from '@/core/graphql/generated';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import {
  type HostSettings,
  hostSettingsStore,
  toMutationValues,
  useOwnHostSettings,
} from '@/core/onboarding/hostSettingsStore';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { hideToast, showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { updateListingProperties } from '@/domain/listing-settings/listingPropertyDocuments';
import { findLatestSettings } from './formLoads';
import { refusedForms } from './refusedForms';
import { nameSettingsForm, type SettingsForm } from './settingsDrafts';
import { useHasAnswer } from './useHasAnswer';

type Answer = UpdateListingPropertiesMutation['updateListingProperties'];
type Saved = Extract<Answer, { __typename: 'UpdateListingPropertiesResponse' }> & {
  /** What was sent, as the drafts may be gone by now. */
  settings: HostSettings;
};

export type SettingsFormSave = SettingsForm & {
  /** Where a form is saved under another name than it was loaded by. */
  savedCategory?: ListingTypePropertiesCategory;
};

type Options = SettingsFormSave & {
  /** What the host reads first when it was not saved. */
  failureText?: string;
  /** Reports a request that failed. */
  report?: { name: string; message: string };
};

const UNANSWERED = 'Please check your connection and try again.';

/**
 * Saves what the host has set in a form of `useSettingsForm`, given by the same listing and category.
 * `hasAnswer` is false until that form has its stored values: there is nothing to save then, and whoever leaves
 * just leaves. The drafts stay after a save, so that a step which can't go on can be sent again.
 */
export function useSaveSettings({ listingId, category, savedCategory = category, ...words }: Options) {
  // A listing that comes into being meanwhile leaves the form its name.
  const [form] = useState(() => nameSettingsForm({ listingId, category }));
  const hostSettings = useOwnHostSettings();
  const hasAnswer = useHasAnswer(form);
  const [isSaving, setIsSaving] = useState(false);
  const isLocked = useRef(false);
  const [send] = useRepeatableMutation(updateListingProperties);

  /**
   * Waits for a form that is loading again, as its former answers may be outdated. Gives the server's answer, which
   * need not repeat the settings; undefined when they were not saved, which the host then reads. Never rejects.
   */
  async function save(createdId?: string | number): Promise<Saved | undefined> {
    const savedId = createdId ?? listingId;
    const edited = hostSettings.getState();
    if (isLocked.current || !savedId || !savedCategory || edited.seededFor !== form) return undefined;

    const toInput = ({ draftSettings }: HostSettings) => ({
      listingId: `${savedId}`,
      category: savedCategory,
      values: toMutationValues(draftSettings),
    });

    isLocked.current = true;
    setIsSaving(true);
    hideToast();
    Keyboard.dismiss();
    const hasSignedOut = watchSession();
    const settings = await findLatestSettings(form, edited);
    const answer = settings && (await send({ variables: { data: toInput(settings) } }));
    isLocked.current = false;
    setIsSaving(false);

    // The host may have left the form, and opened it anew: that one has another store.
    const open = [...new Set([hostSettings, hostSettingsStore.inFront()])]
      .map((store) => store.getState())
      .filter(({ seededFor }) => seededFor === form);
    // It shows the former answers, and would save them again.
    for (const { lookup, seedSettings } of open)
      if (settings && lookup !== settings.lookup) seedSettings(form, lookup, settings.draftSettings);

    const saved = answer?.data?.updateListingProperties;
    if (settings && saved?.__typename === 'UpdateListingPropertiesResponse') {
      for (const { noteSaved } of open) noteSaved(form, settings.draftSettings);
      if (listingId) dropStepChoice(listingId, form);
      return { ...saved, settings };
    }
    tellFailure(answer, words);
    // A listing that is only being made has no form to come back to.
    if (listingId && open.length === 0 && !hasSignedOut())
      refusedForms.setState({ [form]: settings ?? edited });
    return undefined;
  }

  return { save, isSaving, hasAnswer };
}

/** Without an answer, nothing was sent. */
function tellFailure(
  answer: Parameters<typeof readMutationAnswer>[0] | undefined,
  { failureText = 'Error saving', report }: Pick<Options, 'failureText' | 'report'>,
) {
  const error = answer?.error;
  const isAnswered = answer && (!error || isServerRefusal(error));
  const reason = isAnswered ? readMutationAnswer(answer).message : UNANSWERED;
  const isUncertain = mayStillHappen(error);
  showToast({
    type: ToastTypes.API_ERROR,
    text1: isUncertain ? UNCERTAIN : failureText,
    text2: isUncertain ? undefined : reason,
  });
  if (error) Logger.error(error);
  if (error && report) Logger.ddReport({ ...report, stacktrace: error });
}
