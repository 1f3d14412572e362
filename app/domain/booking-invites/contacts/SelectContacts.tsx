import { colors, evenLines, presets } from 'korvane';
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { Button, horizontalSpacing, LoadFailure, Text, TextInput, verticalSpacing } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { useAnnouncement } from '@/components/useAnnouncement';
import { ContactList } from './ContactList';
import { ContactsPicture } from './ContactsPicture';
import { type ContactRow, contactValue, searchContacts } from './contactRows';
import { NeedPermissions } from './NeedPermissions';
import { useContactRows } from './useContactRows';
import { useContactsPermissions } from './useContactsPermissions';

type Props = {
  /** Called with every chosen row, also those that a search hides. */
  onSubmit(rows: ContactRow[]): void;
  /** Called each time the permission becomes granted, before the contacts are read. */
  onGranted?(): void;
  onDenied?(): void;
};

/** The phone's contacts, of which several can be chosen. It stands in a sheet of a fixed height. */
export function SelectContacts({ onSubmit, onGranted, onDenied }: Props) {
  const permission = useContactsPermissions();
  const { rows, outcome, read } = useContactRows(permission.granted, onGranted);
  const [search, setSearch] = useState('');
  const [selected, setSelected] = useState<ReadonlySet<string>>(new Set());
  // Typing comes first: the list follows as fast as it can.
  const sought = useDeferredValue(search);
  const found = searchContacts(rows, sought);
  const hasNobody = rows.length === 0 && outcome !== 'loading';

  const tellDenied = useEffectEvent(() => onDenied?.());
  useEffect(() => {
    if (permission.denied) tellDenied();
  }, [permission.denied]);

  function toggle(value: string) {
    setSelected((before) => {
      const after = new Set(before);
      if (!after.delete(value)) after.add(value);
      return after;
    });
    Keyboard.dismiss();
  }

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
      <View style={[styles.list, hasNobody && styles.bare]}>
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

const Spinner = () => (
  <View style={styles.spinner}>
    <ActivityIndicator accessibilityLabel="Loading your contacts" size="large" color={colors['accent-500']} />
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
  bare: { alignItems: 'center', paddingTop: presets[6], overflow: 'hidden' },
  nothing: { padding: presets[5], textAlign: 'center' },
  // The sheet keeps clear of the navigation bar by itself.
  footer: { paddingBottom: verticalSpacing.medium },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
