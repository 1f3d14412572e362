/*
 * Frames the chat list and picks its heading from two flags. Outside the host view a large title
 * stands in the content: "Chat" with the pro tab, else "Messages". In the host view, the layout's
 * own title says "Messages", or a title row with the host's actions says "Chat" when the pro tab
 * is there.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LargeTabTitle, ScreenLayout } from '@/components';
import { useAppStore, useProTab } from '@/core/stores/appStore';
import { HostTitleRow } from '@/domain/hosting/header/HostTitleRow';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { ChatView } from './ChatView';

/** The tab of messages, for guests and hosts alike. */
export function ChatScreen() {
  const hasProTab = useProTab();
  const isHostView = useAppStore(({ appView }) => appView === 'host');
  const { headerRight, hostingGuideSheet } = useHostHeaderActions();

  return (
    <ScreenLayout
      headerPreset="largeBold"
      leftType="none"
      title={isHostView && !hasProTab ? 'Messages' : undefined}
      safeAreaProps={EDGES}
      preset="fixed"
      addHorizontalSpacing
    >
      {!isHostView && (
        <View style={styles.title}>
          <LargeTabTitle>{hasProTab ? 'Chat' : 'Messages'}</LargeTabTitle>
        </View>
      )}
      {isHostView && hasProTab && <HostTitleRow title="Chat" actions={headerRight} />}
      <ChatView enteredFrom="TabNavigator" />
      {hostingGuideSheet}
    </ScreenLayout>
  );
}

/**
 * Declared outside the component, so each render hands the layout the same object.
 */
const EDGES = { edges: ['top'] } as const;

const styles = StyleSheet.create({ title: { paddingTop: presets[2], paddingBottom: presets[3] } });
