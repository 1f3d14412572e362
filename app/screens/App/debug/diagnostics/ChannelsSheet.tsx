import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pusher } from '@/core/realtime/pusher';
import { LongPressSheet } from './LongPressSheet';

export function ChannelsSheet({ children }: { children: ReactNode }) {
  return (
    <LongPressSheet label="Pusher" height="35%" content={<ChannelList />}>
      {children}
    </LongPressSheet>
  );
}

const countEvents = (channel: string) => pusher.getListeners().get(channel)?.callbacks.size ?? 0;

function ChannelList() {
  return (
    <View style={styles.body}>
      <Text role="heading" preset="title-3">
        Pusher
      </Text>
      <Text>Status: {pusher.connectionState}</Text>
      <Text>Listening to: </Text>
      <BottomSheetFlatList
        bounces={false}
        overScrollMode="never"
        data={[...pusher.getListeners().keys()]}
        keyExtractor={(name) => name}
        renderItem={({ item }) => <Text color="secondary">{`* ${item} (${countEvents(item)})`}</Text>}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: presets[1], paddingHorizontal: presets[4], paddingTop: presets[4] },
});
