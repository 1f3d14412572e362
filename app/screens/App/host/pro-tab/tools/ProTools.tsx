/*
 * Lays out the tools of a listing as a row of cards that scrolls sideways. For each card it asks
 * useGetToolAction for what a press does, and draws a button only if there is an answer. The same
 * hook says whether a card is busy opening.
 */
import { HorizontalScroll, Tools } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { horizontalSpacing, mouseDragProps } from '@/components';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabBlock } from '@/screens/App/host/pro-tab/ProTabBlock';
import { ProToolImage } from './ProToolImage';
import { useGetToolAction } from './useGetToolAction';

type Props = {
  toolsInfo: NonNullable<ProFans['tools']>;
  fallbackTitle: string;
  listingId: string;
};

/** What a host can do for more bookings, side by side. */
export function ProTools({ toolsInfo, fallbackTitle, listingId }: Props) {
  // Called once for the row. What it returns are plain functions, which can be used inside the map
  // below.
  const { toolAction, isOpening } = useGetToolAction(listingId);
  // Elevated tools are left out, and a missing list counts as an empty one.
  const cards = toolsInfo.cards?.filter(({ isElevated }) => !isElevated) ?? [];
  // The next one peeks out on a narrow phone, too.
  const width = Math.min(300, useWindowDimensions().width * 0.8);

  return (
    <ProTabBlock icon={toolsInfo.icon} fallbackIcon="seal-check" title={toolsInfo.title ?? fallbackTitle}>
      <HorizontalScroll style={styles.list} contentContainerStyle={styles.cards} {...mouseDragProps}>
        {cards.map((card) => {
          // Undefined for a tool that leads nowhere, which leaves out the whole call to action
          // below.
          const open = toolAction(card);
          return (
            <View key={card.title} style={{ width }}>
              <Tools
                variant="fluid"
                headerImage={<ProToolImage tool={card.target} />}
                title={card.title ?? ''}
                description={card.description ?? ''}
                isNew={!!card.isNew}
                cta={open && { text: card.cta ?? undefined, onCta: open, isBusy: isOpening(card) }}
                unlockText={card.unlockCondition ?? undefined}
              />
            </View>
          );
        })}
      </HorizontalScroll>
    </ProTabBlock>
  );
}

/** For the cards' shadows, which the list would cut off. */
const SHADOW_ROOM = 24;

/**
 * The list's negative margin cancels the padding of its content, so the shadows get 24 of room
 * above and below while the block takes up no more height.
 */
const styles = StyleSheet.create({
  list: { marginVertical: -SHADOW_ROOM },
  cards: { gap: 20, paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: SHADOW_ROOM },
});
