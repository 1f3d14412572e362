/*
 * Lets the user search the phone's contacts and choose several to invite. The permission comes
 * first: until it is granted, a spinner or an explanation stands in place of the picker. Once
 * granted, `useContactRows` reads the contacts, the search narrows the rows, and presses change a
 * set of chosen values. Submitting goes back to all the rows and picks those whose value is in the
 * set, so a choice outlives any later search.
 */
import AddressBook from '@phosphor-icons/core/assets/duotone/address-book-duotone.svg';
import { colors, evenLines, presets, radius } from 'korvane';
import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  ActivityIndicator,
  AppState,
  Keyboard,
  type NativeEventSubscription,
  StyleSheet,
  View,
} from 'react-native';
import { Button, horizontalSpacing, LoadFailure, Text, TextInput, verticalSpacing } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { useAnnouncement } from '@/components/useAnnouncement';
import { delay } from '@/core/delay';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { showError } from '@/core/toast/showError';
import { contacts } from '@/platform/contacts';
import { device } from '@/platform/device';
import { ContactList } from './ContactList';
import { type ContactRow, contactValue, searchContacts, toContactRows } from './contactRows';
import { useContactsPermissions } from './useContactsPermissions';

type Props = {
  /** Called with every chosen row, also those that a search hides. */
  onSubmit(rows: ContactRow[]): void;
  /** Called each time the permission becomes granted, before the contacts are read. */
  onGranted?(): void;
  /**
   * Called when a refusal follows a state without one. `denied` stays true while a retry runs, so
   * a second refusal directly after the first is not told again.
   */
  onDenied?(): void;
};

/** The phone's contacts, of which several can be chosen. It stands in a sheet of a fixed height. */
export function SelectContacts({ onSubmit, onGranted, onDenied }: Props) {
  const permission = useContactsPermissions();
  const { rows, outcome, read } = useContactRows(permission.granted, onGranted);
  const [search, setSearch] = useState('');
  // Holds values and not rows, so contacts with the same number are one choice. If Mom and Bo
  // share "(310) 555-0142", pressing either marks both and the button counts 1, while `onSubmit`
  // gets two rows.
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set());
  // Typing comes first: the list follows as fast as it can.
  const sought = useDeferredValue(search);
  // Filters by the deferred text, which the list also highlights, so that rows and highlights
  // belong to the same search.
  const found = searchContacts(rows, sought);
  // Judged by all rows and not by the found ones, so a search without results doesn't bring up the
  // picture. A failed first read does.
  const hasNobody = rows.length === 0 && outcome !== 'loading';

  // Calls the `onDenied` of the latest render without making it a dependency; otherwise a parent
  // passing a new function each time would repeat the call.
  const tellDenied = useEffectEvent(() => onDenied?.());
  useEffect(() => {
    if (permission.denied) tellDenied();
  }, [permission.denied]);

  function toggle(value: string) {
    // Copies the set, because React compares by identity and would not draw a set that was changed
    // in place.
    setSelected((before) => {
      const after = new Set(before);
      // `delete` returns true if the value was there, which makes this both the test and the
      // removal.
      if (!after.delete(value)) after.add(value);
      return after;
    });
    Keyboard.dismiss();
  }

  // Stands below all the hooks, which have to run in the same order on every render. A retry sets
  // `loading`, which swaps the explanation for the spinner and thereby unmounts it.
  if (!permission.granted) {
    return permission.loading ? <Spinner /> : <NeedPermissions retry={permission.retry} />;
  }

  return (
    <View style={styles.picker}>
      <TextInput
        isBottomSheet
        icon="SearchLeft"
        accessibilityLabel="Search contacts"
        placeholder="Search contacts"
        autoCorrect={false}
        returnKeyType="search"
        value={search}
        onChangeText={setSearch}
        style={styles.search}
      />
      <View style={[styles.list, hasNobody && styles.withoutContacts]}>
        {hasNobody && <ContactsPicture />}
        {found.length > 0 && (
          <ContactList rows={found} search={sought} selected={selected} onPress={toggle} />
        )}
        {outcome === 'read' && found.length === 0 && (
          <Nobody message={sought ? 'No results' : 'There are no phone numbers in your contacts yet.'} />
        )}
        {outcome === 'failed' && <LoadFailure message="We couldn't read your contacts." onRetry={read} />}
        {outcome === 'loading' && <Spinner />}
      </View>
      <LinedFooter style={styles.footer}>
        <Button
          text={`Invite selected (${selected.size})`}
          disabled={selected.size === 0}
          onPress={() => onSubmit(rows.filter((row) => selected.has(contactValue(row))))}
        />
      </LinedFooter>
    </View>
  );
}

/**
 * The same message is drawn and passed to `useAnnouncement`, so what is seen and what is announced
 * can't drift apart.
 */
function Nobody({ message }: { message: string }) {
  useAnnouncement(message);
  return (
    <Text
      role="status"
      color={colors['text-secondary']}
      textBreakStrategy="balanced"
      style={[styles.nothing, evenLines]}
    >
      {message}
    </Text>
  );
}

/**
 * Fills its parent without taking up room in the layout, so rows from an earlier read would stay
 * where they are beneath it.
 */
const Spinner = () => (
  <View style={styles.spinner}>
    <ActivityIndicator accessibilityLabel="Loading your contacts" size="large" color={colors['accent-500']} />
  </View>
);

/** A spinner that only flashes looks like a fault. */
const SHORTEST_WAIT_MS = 500;

/** The phone's contacts, read each time that they may be. They stay in here: no log and no server learns of them. */
function useContactRows(isAllowed: boolean, onAllowed?: () => void) {
  const [rows, setRows] = useState<ContactRow[]>([]);
  const [outcome, setOutcome] = useState<'loading' | 'read' | 'failed'>('loading');
  const request = useLatestRequest();

  // Serves both the first read and the retry button. It catches its own failures, including one
  // while the rows are made, so callers need not wait for it.
  async function read() {
    const isLate = request.begin();
    setOutcome('loading');
    try {
      // Waits for both: contacts that come after 120 ms are shown at 500, those that take 900 ms
      // at 900. A failure rejects at once, without waiting out the delay.
      const [all] = await Promise.all([contacts.getAll(), delay(SHORTEST_WAIT_MS)]);
      // An answer that has been overtaken may change neither the rows nor the outcome; the same
      // goes for a late failure below.
      if (isLate()) return;
      setRows(toContactRows(all));
      setOutcome('read');
    } catch {
      if (!isLate()) setOutcome('failed');
    }
  }

  // Takes the newest `onAllowed` and `read`, both of which can be new functions on each render, so
  // that the effect depends on the permission alone.
  const start = useEffectEvent(() => {
    onAllowed?.();
    void read();
  });
  useEffect(() => {
    if (isAllowed) start();
  }, [isAllowed]);

  return { rows, outcome, read };
}

/** Shown in place of the contacts while the app has no permission to read them. */
function NeedPermissions({ retry }: { retry(): void }) {
  const comingBack = useRef<NativeEventSubscription>(undefined);
  useEffect(() => () => comingBack.current?.remove(), []);

  async function openSettings() {
    // Keeps to one listener however often the button is pressed before the user comes back.
    comingBack.current?.remove();
    comingBack.current = AppState.addEventListener('change', (state) => {
      // Going to the settings changes the state too, to inactive or background. Those changes are
      // passed over, and the listener waits on.
      if (state !== 'active') return;
      // Removed before `retry`, so later switches between apps don't ask again.
      comingBack.current?.remove();
      retry();
    });
    await device.openAppSettings().catch(() => {
      comingBack.current?.remove();
      showError("We couldn't open your phone's settings.");
    });
  }

  return (
    <View style={styles.explanation}>
      <ScrollBody bounces={false} contentContainerStyle={styles.body}>
        <ContactsPicture />
        <Text preset="h4" style={styles.words}>
          Uh oh,{' '}
          <Text preset="h4" weight="bold" color={colors['accent-500']}>
            we need access to your contact list
          </Text>{' '}
          in order to share invites with your friends!
        </Text>
        <Text color={colors['text-secondary']} style={styles.words}>
          Tap on "Lagunex" in your "Settings" app and enable Contacts, or tap the button below.
        </Text>
      </ScrollBody>
      <Button text="Go to settings" onPress={openSettings} style={styles.settingsButton} />
    </View>
  );
}

/** Where there are no contacts to show. */
const ContactsPicture = () => (
  <View style={styles.picture}>
    <AddressBook width={56} height={56} fill={colors['accent-500']} />
  </View>
);

const styles = StyleSheet.create({
  picker: { flex: 1 },
  search: {
    width: 'auto',
    marginHorizontal: horizontalSpacing.midLarge,
    marginBottom: presets[3],
    backgroundColor: colors['background-tertiary'],
    boxShadow: [],
  },
  list: { flex: 1 },
  withoutContacts: { alignItems: 'center', paddingTop: presets[6], overflow: 'hidden' },
  nothing: { padding: presets[5], textAlign: 'center' },
  // The sheet keeps clear of the navigation bar by itself.
  footer: { paddingBottom: verticalSpacing.medium },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  explanation: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: presets[3] },
  words: { textAlign: 'center' },
  settingsButton: { marginTop: presets[3], marginBottom: verticalSpacing.midLarge },
  picture: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: colors['accent-50'],
  },
});
