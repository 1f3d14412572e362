/*
 * Shows a listing's services as cards that can be switched, edited or added to, and saves them
 * together as one list. The host's changes are kept as edits apart from the server's answer, and
 * withEdits lays them over it both for the cards and for sending. Switches and the sheet feed
 * those edits through put; the frame's save button runs save. After a success, save also brings
 * the draft of the settings form up to date if that form has opened the screen.
 */
import { Button, hostServices as copy, presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenScrollHandle } from '@/components/frames/ScrollBody';
import { Screen } from '@/core/enums/manage';
import { askServer } from '@/core/graphql/askServer';
import { useApolloClient, useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import type { RootRoutes, ScreenProps } from '@/core/navigation/routes';
import { useOwnHostSettings } from '@/core/onboarding/hostSettingsStore';
import { tellRefusal, tellUndone, UNCERTAIN } from '@/core/toast/tellRefusal';
import { AutomationCard } from '@/domain/listing-editors/AutomationCard';
import { EditorFrame } from '@/domain/listing-editors/EditorFrame';
import { findExtraChanges } from '@/domain/listing-editors/findExtraChanges';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { CardsSkeleton } from '@/domain/listing-onboarding/frame/CardsSkeleton';
import { usePostOnboardingReadProperties } from '@/domain/listing-onboarding/usePostOnboardingReadProperties';
import { readList } from '@/domain/listing-settings/controls/readList';
import { isTagOf } from '@/domain/listing-settings/controls/tags/tagTexts';
import { readListingType } from '@/domain/listings/type-names/readListingType';
import { EditHostServiceSheet } from './EditHostServiceSheet';
import {
  getDefaultHostService,
  getServiceIcon,
  type HostService,
  type LostSave,
  putEdit,
  recogniseSaved,
  type ServiceEdit,
  toInput,
  withEdits,
  writePrice,
} from './HostService';
import { getHostServices, saveHostServices } from './hostServiceDocuments';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ManageHostServices: {
      listingId: string | number;
      listingType?: string;
      /**
       * For the settings form that has opened this screen: the key of its tags in the draft store, and which of those
       * tags are services.
       */
      tagStoreKey?: string;
      /**
       * If absent or empty, the form's tags are left as they are.
       */
      hostServiceOptionValues?: string[];
    };
  }
}

type Params = RootRoutes['ManageHostServices'];

const UNSAVED = 'There was an issue saving Host Services';

/**
 * The key gives each listing its own state, so edits made for one can never be laid over another.
 */
export const ManageHostServices = ({ route: { params } }: ScreenProps<'ManageHostServices'>) => (
  <HostServices key={params.listingId} {...params} />
);

/** The services that a host offers their guests, free or for a price. */
function HostServices({ listingId, tagStoreKey, hostServiceOptionValues = [] }: Params) {
  const id = Number(listingId);
  const hostSettings = useOwnHostSettings();
  const { buttonLabel } = usePostOnboardingReadProperties({ screen: Screen.HostServices });
  const { data, loading, reload } = useFormQuery(getHostServices, { variables: { id }, skip: !listingId });
  const listing = data?.poolPublic;
  // Switching a stored service adds only its id and the new switch value, so its other fields keep
  // following the server's answer. A new service is held here whole.
  const [edits, setEdits] = useState<readonly ServiceEdit[]>([]);
  /** A save that got no answer may have succeeded. Before the next one, we ask the server what it has. */
  const [lost, setLost] = useState<LostSave>();
  // Until then, new ones could be there twice.
  const shown = lost && edits.some(({ isNew }) => isNew) ? lost.stored : listing?.enabled_host_services;
  // Stays undefined until there is a list, which makes the frame show its failure. An empty list
  // counts as loaded.
  const services = shown && withEdits(shown, edits);
  const client = useApolloClient();
  const [send] = useMutation(saveHostServices, ownErrors);
  // The service as it was when the sheet opened. Setting it mounts the sheet, and finishEdit
  // compares the result with it.
  const [edited, setEdited] = useState<HostService>();

  const scroll = useRef<ScreenScrollHandle>(null);
  // Carries one fact from finishEdit to endEdit, which runs later, when the sheet has closed.
  // Nothing on screen depends on it, so a ref is enough.
  const hasAdded = useRef(false);

  const put = (edit: ServiceEdit) => setEdits((all) => putEdit(all, edit));

  function finishEdit(service: HostService) {
    const { id: serviceId, isNew } = service;
    // A new service is kept whole, as the server has nothing to lay it over. For a stored one only
    // the differences are kept, with the id put back because putEdit matches by it.
    if (edited) put(isNew ? service : { ...findExtraChanges(edited, service), id: serviceId });
    hasAdded.current = !!isNew;
  }

  // Runs after every closing, also when the host has left the sheet without pressing its button;
  // then nothing was added and the list does not scroll.
  function endEdit() {
    setEdited(undefined);
    // A new service is added at the end, which may be out of sight.
    if (hasAdded.current) scroll.current?.scrollToEnd();
    hasAdded.current = false;
  }

  // Resolves to whether the services were saved. The defaults come from the current render, but
  // the second attempt must pass its values itself: state set during a running call is not visible
  // to it.
  async function save(changes = edits, former = lost, isSecondTry = false): Promise<boolean> {
    const now = former ? (await askServer(client, getHostServices, { id }))?.poolPublic : listing;
    // Without a listing to build on, nothing is sent. The edits and the lost save are both kept
    // for the next press.
    if (!now) return !tellUndone({ done: false, message: UNCERTAIN });
    const stored = now.enabled_host_services;
    // If a new service with the made-up id 1 turns out to be stored under 9, its edit now carries
    // 9 and is no longer new, so it goes out as an update.
    const known = former ? recogniseSaved(changes, former, stored) : changes;
    setEdits(known);
    setLost(undefined);
    // The complete list is sent, so it has to be built on the freshest known state. With stale
    // data, services that were not touched would be written back to old values.
    const sent = withEdits(stored, known);
    const answer = await send({ variables: { poolId: id, data: sent.map((each) => toInput(id, each)) } });
    // An error that is not a refusal leaves open whether the list was stored. What was sent and
    // what stood before are recorded, so that the next attempt can compare them with the server's
    // list.
    if (answer.error && !isServerRefusal(answer.error)) {
      const unsure = { sent, stored };
      setLost(unsure);
      // Tries once more by itself, so one press sends the list at most twice.
      if (!isSecondTry) return save(known, unsure, true);
    }
    // Reached by refusals and by a second attempt without an answer. The edits stay in state, so
    // the host can press again.
    if (tellRefusal(answer, { words: UNSAVED, doneStatuses: ['success'] })) {
      Logger.ddReport({
        name: 'Host Services',
        message: UNSAVED,
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    if (tagStoreKey && hostServiceOptionValues.length > 0) {
      // Read from the store now and not while rendering, so tags that changed during the save are
      // not overwritten.
      const { draftSettings, updateSettings } = hostSettings.getState();
      const tags = readList(draftSettings[tagStoreKey]);
      updateSettings({ [tagStoreKey]: dropFormerServices(tags, hostServiceOptionValues, sent) });
    }
    return true;
  }

  // Wrapped so that save gets no arguments and falls back on the current edits and lost save.
  const [submit, saving] = useEditorSave({ listingId, save: () => save() });

  return (
    <EditorFrame
      screen={Screen.HostServices}
      title={copy.title}
      subtitle="Select as many amenities as you have. You may charge for some later"
      loading={loading}
      skeleton={<CardsSkeleton count={4} height={88} />}
      failure={services ? undefined : { message: "We couldn't load your services.", onRetry: reload }}
      saving={saving}
      onSave={submit}
      scrollViewRef={scroll}
    >
      <View style={styles.body}>
        <Button
          variant="secondary"
          buttonStyle="capsule"
          size="lg"
          leftIcon="plus"
          onPress={() => setEdited(getDefaultHostService())}
        >
          {buttonLabel ?? copy.cta}
        </Button>
        <View>
          {services?.map((service) => (
            <AutomationCard
              key={`${service.isNew ? 'new' : 'saved'}-${service.id}`}
              isConfigured
              showIndicator
              title={service.title}
              eventDescription={`${service.is_service_enabled ? 'Active' : 'Inactive'} | ${writePrice(service, listing?.country_code)}`}
              icon={getServiceIcon(service)}
              isEnabled={service.is_service_enabled}
              onToggle={(is_service_enabled) =>
                put({ id: service.id, isNew: service.isNew, is_service_enabled })
              }
              onEdit={() => setEdited(service)}
            />
          ))}
        </View>
      </View>
      {edited && (
        <EditHostServiceSheet
          serviceDetails={edited}
          countryCode={listing?.country_code}
          listingType={readListingType(listing)}
          onContinue={finishEdit}
          onDismiss={endEdit}
        />
      )}
    </EditorFrame>
  );
}

/**
 * Drops the tags that stand for a service which is no longer offered. What is offered anew comes with the form's next
 * answer, which knows how many there are.
 */
function dropFormerServices(
  tags: readonly string[],
  serviceTags: readonly string[],
  services: readonly Pick<HostService, 'amenity' | 'is_service_enabled'>[],
) {
  // Services that are switched off are left out, as are those without an amenity, which have no
  // name to match a tag with.
  const offered = services.flatMap(({ amenity, is_service_enabled }) =>
    is_service_enabled && amenity ? amenity.name : [],
  );
  // With the service tags Towels and Paddles and only the paddles on offer, this leaves Towels. Of
  // the tags Towels, Paddles and Wi-Fi, the last step then removes Towels alone; Wi-Fi is not
  // among the service tags and so stays.
  const former = serviceTags.filter((value) => !offered.some(isTagOf(value)));
  return tags.filter((tag) => !former.some((value) => isTagOf(value)(tag)));
}

const styles = StyleSheet.create({ body: { gap: presets[3] } });
