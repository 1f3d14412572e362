import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Button, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { DEFAULT_SPACE_TYPE } from '@/domain/search/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { WaitlistCard } from './WaitlistCard';

export const NOTHING_HERE = 'Nothing in this area';
export const SEARCH_FAILED = "We couldn't load these spaces";

export function ListEmptyComponent({ failed, onRetry }: { failed: boolean; onRetry(): void }) {
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type) ?? DEFAULT_SPACE_TYPE;
  const hasWaitlistedUseCase = useCategoryStore((state) => Boolean(state.waitlistedUseCase));

  return (
    <BottomSheetScrollView contentContainerStyle={styles.content}>
      {failed ? (
        <Notice picture="ErrorNetwork" title={SEARCH_FAILED} advice="Check your connection and try again">
          <Button buttonStyle="capsule" onPress={onRetry} style={styles.button}>
            Try again
          </Button>
        </Notice>
      ) : spaceType.waitlist_listing_type || hasWaitlistedUseCase ? (
        <WaitlistCard key={spaceType.slug} isEmptyList />
      ) : (
        <Notice
          picture="DeflatedBall"
          title={NOTHING_HERE}
          advice="Try a different location or adjusting your filters"
        />
      )}
    </BottomSheetScrollView>
  );
}

type NoticeProps = { picture: IconName; title: string; advice: string; children?: ReactNode };

function Notice({ picture, title, advice, children }: NoticeProps) {
  useAnnouncement(title);
  return (
    <View style={styles.notice}>
      <LagunexSvg icon={picture} width={180} height={150} />
      <View role="alert" style={styles.words}>
        <Text weight="semibold" style={styles.centred}>
          {title}
        </Text>
        <Text preset="subheadline" color="secondary" style={styles.centred}>
          {advice}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: presets[5] },
  notice: { alignItems: 'center', gap: presets[4], paddingHorizontal: presets[5] },
  words: { gap: presets[2] },
  button: { minWidth: 180 },
  centred: { textAlign: 'center' },
});
