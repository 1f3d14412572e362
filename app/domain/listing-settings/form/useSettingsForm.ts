import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { ListingType } from '@/core/enums/listing';
import { onReconnect } from '@/core/graphql/connectionStore';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import {
  type EditedSettings,
  type SettingsLookup,
  useOwnHostSettings,
  withEdits,
} from '@/core/onboarding/hostSettingsStore';
import { useStepChoice } from '@/core/onboarding/useStepChoice';
import type { ListingTypeProperty } from '@/domain/listing-settings/ListingTypeProperty';
import { dynamicSettings } from '@/domain/listing-settings/listingPropertyDocuments';
import { beginLoad } from './formLoads';
import { refusedForms } from './refusedForms';
import { findNewer, nameSettingsForm, type SettingsForm, toDrafts, toLookup } from './settingsDrafts';
import { useHasAnswer } from './useHasAnswer';

type Options = SettingsForm & {
  /** Lets the server answer before there is a listing. */
  listingType?: ListingType;
  isOnboarding?: boolean;
  /** The controls whose drafts are lists, where they are not the usual ones. */
  listTypes?: readonly ListingTypeProperty['displayType'][];
};

type Loaded = { listingTypeName: ListingType; properties: ListingTypeProperty[] };

/**
 * Loads a category of a listing's settings and begins its drafts, whenever its screen comes to the front, also with
 * the whole app. The steps of a listing share one store of drafts, so one that lies behind another screen neither loads
 * nor takes it. Whoever comes back finds their edits, but for what has been saved elsewhere since. Those of a step that
 * was left by "Back" wait for its next screen.
 */
export function useSettingsForm({ listingId, category, listingType, isOnboarding, listTypes }: Options) {
  const form = nameSettingsForm({ listingId, category });
  const hostSettings = useOwnHostSettings();
  const settings = () => hostSettings.getState();
  const isAskable = !!category && (!!listingId || !!listingType);
  const isFocused = useIsScreenFocused();
  const [loaded, setLoaded] = useState<Loaded>();
  const [status, setStatus] = useState<'loading' | 'ready' | 'failed'>('loading');
  const hasAnswer = useHasAnswer(form);
  const [ask] = useLazyQuery(dynamicSettings, ownErrors);
  const request = useLatestRequest(form);
  const ownLookup = useRef<SettingsLookup>(undefined);
  const [kept, keep] = useStepChoice<EditedSettings>(listingId ?? undefined, form);

  /** A form that is in use already may fail to load again without a message. */
  const isInUse = () => !!loaded && settings().seededFor === form;

  async function load() {
    const isLate = request.begin();
    if (!isInUse()) setStatus('loading');
    const { data } = await ask({ variables: { data: { listingId, category, isOnboarding, listingType } } });

    const answer = data?.listingProperties;
    if (answer?.__typename !== 'GetListingTypePropertiesResponse') {
      if (!isLate() && !isInUse()) setStatus('failed');
      return undefined;
    }
    const lookup = toLookup(answer.properties);
    const stored = toDrafts(answer.properties, listTypes);
    const withNewer = (edited: EditedSettings) => ({
      ...edited,
      draftSettings: { ...edited.draftSettings, ...findNewer(lookup, stored, edited) },
    });
    const left = loaded ? undefined : (refusedForms.getState()[form] ?? kept);
    const draftSettings = left ? withEdits(lookup, stored, withNewer(left)) : stored;
    if (!isLate()) {
      ownLookup.current = lookup;
      refusedForms.setState({ [form]: undefined });
      if (settings().seededFor === form) settings().updateSettings(findNewer(lookup, stored, settings()));
      settings().seedSettings(form, lookup, draftSettings);
      setLoaded(answer);
      setStatus('ready');
    }
    return { lookup, draftSettings };
  }
  const reload = () => void beginLoad(form, load);

  // Before the screen is painted, which would otherwise show its former answers for a moment.
  useLayoutEffect(() => {
    if (isFocused && hostSettings.getState().seededFor !== form) setStatus('loading');
  }, [isFocused, form, hostSettings]);

  const begin = useEffectEvent(() => isFocused && reload());
  useEffect(() => {
    if (isAskable) begin();
    return request.drop;
  }, [isAskable, request]);
  useOnReturn(() => isAskable && reload());
  // What arrives once another form lies on top comes too late.
  useEffect(() => (isFocused ? request.drop : undefined), [isFocused, request]);

  const onConnectionBack = useEffectEvent(() => {
    if (isFocused && isAskable) reload();
  });
  useEffect(() => onReconnect(() => onConnectionBack()), []);

  const leave = useEffectEvent(() => {
    const { lookup, draftSettings, savedDrafts } = settings();
    if (lookup !== ownLookup.current) return;
    keep({ lookup, draftSettings, savedDrafts });
    settings().clearSettings();
  });
  // Only now, so that the answers stay in sight while a saved form slides away.
  useEffect(() => () => leave(), []);

  return {
    loaded,
    status: isAskable ? status : 'idle',
    hasAnswer,
    retry: reload,
  } as const;
}
