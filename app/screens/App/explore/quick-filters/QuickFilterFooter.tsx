/*
 * Draws the Clear button and the button that applies the filters, labelled with the number of
 * listings found. The number comes from the counter machine, and is left out while an edit is
 * pending, a field is being typed in or the count has failed.
 */
import { useSelector } from '@xstate/react';
import { Button, colors, presets, Row, radius } from 'korvane';
import pluralize from 'pluralize';
import { useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import type { ActorRefFrom } from 'xstate';
import type { PendingCalls } from '@/core/debounce';
import { arenaForListingType } from '@/domain/listings/arenaForListingType';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { CountButton } from '@/domain/search/count/CountButton';
import type { filterMachine } from '@/domain/search/count/filterMachine';
import { QuickFilterTestIds } from './QuickFilterTestIds';

type Props = {
  counter: ActorRefFrom<typeof filterMachine>;
  pendingEdits: PendingCalls;
  /** In a field, which reports its number only when it is left. */
  isTyping: boolean;
  onReset(): void;
  onApply(): void;
};

/** Redrawn alone when a count begins or comes in. */
export function QuickFilterFooter({ counter, pendingEdits, isTyping, onReset, onApply }: Props) {
  // True in every state but 'idle'.
  const isCounting = useSelector(counter, (state) => !state.matches('idle'));
  // The hook must stay left of `||`: on the right, it would be skipped while `isTyping` is true
  // and break the order of hooks.
  const isEditing = useSyncExternalStore(pendingEdits.subscribe, pendingEdits.isWaiting) || isTyping;
  // A failed count hides any total still held in the context.
  const counted = useSelector(counter, ({ context }) => (context.hasFailed ? undefined : context.total));
  // The last count says nothing of a change that is still to be reported.
  const total = isEditing ? undefined : counted;
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type);
  // With 'listing', a total of 1 gives "Show 1 listing", 0 gives "Show 0 listings" and undefined
  // gives "Show listings".
  const kind = spaceType ? arenaForListingType(spaceType.listing_type) : 'listing';

  return (
    <Row style={styles.buttons}>
      <Button
        variant="outline"
        typographyProps={{ weight: 'bold' }}
        onPress={onReset}
        testID={QuickFilterTestIds.reset}
        style={styles.button}
      >
        Clear
      </Button>
      <CountButton
        label={`Show ${total === undefined ? pluralize(kind) : pluralize(kind, total, true)}`}
        isCounting={isCounting}
        onPress={onApply}
        testID={QuickFilterTestIds.apply}
        style={[styles.button, styles.apply]}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: presets[2] },
  button: { flex: 1, minWidth: 0, minHeight: 52, paddingHorizontal: presets[2], borderRadius: radius.md },
  apply: { backgroundColor: colors['background-accent'] },
});
