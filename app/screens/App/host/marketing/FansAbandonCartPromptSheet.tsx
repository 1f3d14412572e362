/*
 * Suggests abandon cart discounts to a host in a sheet that opens without a tap. A flag in the
 * sheets store asks for it, the listing's settings decide whether it is due, and an effect
 * presents it once it is also in front. Both buttons clear the flag, which makes the sheet not due
 * and readies it for the next request. The button for setting up also selects the listing and goes
 * on to the intro.
 */
import { presets, Text } from 'korvane';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  CustomSheet,
  horizontalSpacing,
  LagunexSvg,
  moderateScale,
  type SheetHandle,
  useSnapPoints,
} from '@/components';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { HostPressedAddAbandonCartDiscountEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useSheetsStore } from '@/core/stores/sheetsStore';
import { applyHostSelectedListingToStores } from '@/domain/hosting/selected-listing/hostSelectedListing';
import { useAbandonCartSettings } from '@/domain/hosting/useAbandonCartSettings';

type Props = { listingId: string | undefined };

/**
 * Comes by itself after a message to the fans, unless the listing has such an offer. Closed without an answer, it comes
 * again another time.
 */
export function FansAbandonCartPromptSheet({ listingId }: Props) {
  const client = useApolloClient();
  const { navigate } = useAppNavigation();
  const sheet = useRef<SheetHandle>(null);
  const isAskedFor = useSheetsStore((state) => state.showAbandonCartPrompt);
  // The settings are not asked for until the prompt is, so a normal visit costs no extra query
  // from here.
  const { currentSettings } = useAbandonCartSettings({ listingId, skip: !isAskedFor });
  // Unknown settings hold the sheet back, so that it does not rise for a host who turns out to
  // have an offer. Null settings or isActive false make it due; isActive true does not.
  const isDue = isAskedFor && currentSettings !== undefined && !currentSettings?.isActive;
  const isInFront = useIsInFront();
  // Remembers that the sheet was presented for the current request. It is a ref because nothing
  // drawn depends on it.
  const hasRisen = useRef(false);

  useEffect(() => {
    if (isDue && isInFront && !hasRisen.current) sheet.current?.present();
    // Stays true while the prompt is due, even if the sheet loses its place in front, so regaining
    // that place does not present it twice. Once isDue turns false it resets, and a later request
    // can present the sheet again on the same mounted page.
    hasRisen.current = isDue && (hasRisen.current || isInFront);
  }, [isDue, isInFront]);

  function close() {
    // Clearing the flag is what counts as an answer. Dismissing alone would leave the prompt due.
    useSheetsStore.getState().setShowAbandonCartPrompt(false);
    sheet.current?.dismiss();
  }

  // The sheet is closed before the navigation, so it does not stay open over the next screen.
  // AbandonCartIntro gets no listing as a parameter, which is why the listing is put into the
  // stores first.
  function setUp() {
    close();
    SegmentService.client?.hostPressedAddAbandonCartDiscount({ enteredFrom: EnteredFrom.Fans });
    if (listingId) applyHostSelectedListingToStores(client, listingId);
    navigate('AbandonCartIntro');
  }

  return (
    <CustomSheet
      isModal
      wavySheet
      customContent
      sheetRef={sheet}
      snapPoints={useSnapPoints(55, CONTENT_HEIGHT)}
      enablePanDownToClose={false}
      accessibilityLabel={TITLE}
    >
      <View style={styles.words}>
        <LagunexSvg icon="AbandonCartCta" width={moderateScale(52)} height={moderateScale(60)} />
        <Text role="heading" preset="title-3" allowFontScaling={false} style={styles.centred}>
          {TITLE}
        </Text>
        <Text color="secondary" allowFontScaling={false} style={styles.centred}>
          Send an automated message with a discount when a potential guest doesn't convert at checkout
        </Text>
      </View>
      <View style={styles.buttons}>
        <Button preset="fullWidthPrimary" text="Set up abandon cart promos" onPress={setUp} />
        <Button preset="fullWidthGhost" text="I'm okay for now" onPress={close} />
      </View>
    </CustomSheet>
  );
}

/**
 * Both the visible heading and the accessibility label of the sheet.
 */
const TITLE = 'Did you know you can automate abandon cart messages?';
const CONTENT_HEIGHT = 450;

const styles = StyleSheet.create({
  words: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { textAlign: 'center' },
  buttons: { gap: presets[1], paddingHorizontal: horizontalSpacing.midLarge },
});
