import { Text } from 'korvane';
import { View } from 'react-native';
import { ScreenLayout } from '@/components';
import { useProTab } from '@/core/stores/appStore';
import { hostTitleRowStyles } from '@/domain/hosting/header/hostTitleRowStyles';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { ChatView } from './ChatView';

/** The tab of messages, for guests and hosts alike. */
export function ChatScreen() {
  const hasProTab = useProTab();
  const { headerRight, hostingGuideSheet } = useHostHeaderActions();

  return (
    <ScreenLayout
      headerPreset="largeBold"
      leftType="none"
      title={hasProTab ? undefined : 'Messages'}
      safeAreaProps={EDGES}
      preset="fixed"
      addHorizontalSpacing
    >
      {hasProTab && (
        <View style={hostTitleRowStyles.titleRow}>
          <Text role="heading" preset="title-3" weight="bold">
            Chat
          </Text>
          <View style={hostTitleRowStyles.actions}>{headerRight}</View>
        </View>
      )}
      <ChatView enteredFrom="TabNavigator" />
      {hostingGuideSheet}
    </ScreenLayout>
  );
}

const EDGES = { edges: ['top'] } as const;
