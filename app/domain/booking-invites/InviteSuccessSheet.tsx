/*
 * Shows a picture and fixed words in a sheet, and holds no state. Its owner presents it through
 * `forwardRef` and gets `closeBottomSheet` called both by the cross and once the sheet is
 * dismissed.
 */
import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type SheetHandle, Text } from '@/components';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import InviteSent from './invite-sent.svg';

/**
 * `closeBottomSheet` can run twice for one closing: at the press on the cross, then from
 * `onDismiss`. It has to bear a call when the sheet has already gone.
 */
type Props = { forwardRef: Ref<SheetHandle>; closeBottomSheet(): void };

/**
 * Both the heading and the sheet's accessibility label, so the two can't drift apart.
 */
const TITLE = 'The more the merrier!';

/** Follows an invitation to a booking. The phone doesn't tell whether it was sent, so the words are true either way. */
export const InviteSuccessSheet = ({ forwardRef, closeBottomSheet }: Props) => (
  <BottomSheet
    isModal
    fixFontScaling
    forwardRef={forwardRef}
    snapPoints={['70%']}
    backdropBehavior="close"
    accessibilityLabel={TITLE}
    onDismiss={closeBottomSheet}
  >
    <SheetCross onPress={closeBottomSheet} style={styles.close} />
    <View style={styles.body}>
      <InviteSent aria-hidden width={280} height={210} />
      <View style={styles.words}>
        <Text role="heading" preset="h3" weight="bold" text={TITLE} />
        <Text preset="h5" style={styles.centred}>
          Friends who get your message can join your reservation
        </Text>
      </View>
    </View>
  </BottomSheet>
);

const styles = StyleSheet.create({
  close: { margin: presets[3] },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[4],
    paddingHorizontal: presets[3],
  },
  words: { alignItems: 'center', gap: presets[2] },
  centred: { maxWidth: 300, textAlign: 'center' },
});
