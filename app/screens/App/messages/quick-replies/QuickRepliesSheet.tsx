/*
 * Draws a modal sheet with a host's quick replies, each as a pressable card, and a button that
 * leads to where they are managed. The outer component holds the frame: height, header and
 * closing; `Content` picks one of four views in a fixed order: loading, failed, empty, list.
 * Nothing is fetched or filled in here: `useQuickReplies` makes the whole set of props, and
 * presses go back to it. The cross and the sheet's own closing both end in `onClose`.
 */
import { Button, colors, presets, Touchable, Typography } from 'korvane';
import type { Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BottomSheet, horizontalSpacing, LoadFailure, type SheetHandle } from '@/components';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import type { ListingMessageTemplate } from '@/domain/message-templates/messageTemplateDocuments';
import { QuickReplyCard } from './QuickReplyCard';

export type QuickRepliesSheetProps = {
  forwardRef: Ref<SheetHandle>;
  /** Also called when the sheet has gone by itself. */
  onClose(): void;
  /**
   * In the texts that `useQuickReplies` passes, the variables are already filled, so a card shows
   * what a press puts into the composer.
   */
  templates: readonly ListingMessageTemplate[];
  loading?: boolean;
  onPressTemplate(template: ListingMessageTemplate): void;
  /**
   * Called from the empty view and from the footer, without the press event.
   */
  onPressManage(): void;
  /** Draws a failed load in place of the templates. */
  onRetry?(): void;
};

/** What a host answers with again and again, to choose from. */
export function QuickRepliesSheet({ forwardRef, onClose, templates, ...content }: QuickRepliesSheetProps) {
  // The count of templates sets the height: 93% from one upwards, 40% for none, which also covers
  // the spinner and the failure while nothing has loaded.
  return (
    <BottomSheet
      forwardRef={forwardRef}
      isModal
      snapPoints={[templates.length > 0 ? '93%' : '40%']}
      accessibilityLabel="Quick replies"
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      backdropBehavior="close"
      onClose={onClose}
      style={styles.sheet}
    >
      <View style={styles.header}>
        <Typography role="heading" variant="title" size="sm" weight="bold">
          Quick replies
        </Typography>
        <SheetCross onPress={onClose} />
      </View>
      <Content templates={templates} {...content} />
    </BottomSheet>
  );
}

function Content({
  templates,
  loading = false,
  onPressTemplate,
  onPressManage,
  onRetry,
}: Omit<QuickRepliesSheetProps, 'forwardRef' | 'onClose'>) {
  // Comes first, so that a retry shows the spinner even while `onRetry` is still passed.
  if (loading) {
    return (
      <View style={styles.centre}>
        <ActivityIndicator size="large" color={colors['accent-500']} accessibilityLabel="Loading" />
      </View>
    );
  }

  // Has to come before the empty view: a failed load also brings no templates, and the host would
  // read that they have none.
  if (onRetry) {
    return (
      <View style={styles.centre}>
        <LoadFailure message="We couldn't load your quick replies." onRetry={onRetry} />
      </View>
    );
  }

  if (templates.length === 0) {
    return (
      <View style={styles.centre}>
        <Typography weight="bold" color="text-primary" style={styles.empty}>
          You don’t have any quick replies yet
        </Typography>
        <Button variant="primary" buttonStyle="capsule" size="md" fullWidth onPress={() => onPressManage()}>
          Create a template
        </Button>
      </View>
    );
  }

  // The list takes the height that is left (`flex: 1`), so the button below stays in view however
  // many cards scroll.
  return (
    <>
      <ScrollBody
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.cards}
      >
        {templates.map((template) => (
          <Touchable key={template.id} pressedOpacity={0.8} onPress={() => onPressTemplate(template)}>
            <QuickReplyCard
              title={template.title}
              description={template.messageContent}
              icon={template.icon}
            />
          </Touchable>
        ))}
      </ScrollBody>
      <View style={styles.footer}>
        <Button variant="primary" buttonStyle="capsule" size="md" fullWidth onPress={() => onPressManage()}>
          Create a new template
        </Button>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 20, borderTopRightRadius: 20, overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[3],
    borderBottomWidth: 1,
    borderBottomColor: colors['border-primary'],
  },
  centre: {
    flex: 1,
    justifyContent: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  empty: { textAlign: 'center' },
  list: { flex: 1 },
  cards: { paddingTop: presets[3], paddingHorizontal: horizontalSpacing.midLarge },
  footer: { paddingHorizontal: horizontalSpacing.midLarge, paddingVertical: presets[3] },
});
