/*
 * Shows one pass holder to the host: who they are, their booking figures, the rules, price and
 * note of their pass, and buttons to message them or end the pass. The holder arrives in the route
 * and is swapped for the current one, from which everything below is drawn. Two sheets, for the
 * cancelation and the included amenities, sit in the tree and are opened through refs. Presses on
 * the footer buttons are logged before they act.
 */
import { colors, presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Divider, ScreenLayout, type SheetHandle } from '@/components';
import { MessageCard } from '@/components/banners/MessageCard';
import { WaveFooter } from '@/components/frames/WaveFooter';
import { NoticeText } from '@/components/text/StepNotice';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ScreenProps } from '@/core/navigation/routes';
import { IncludedAmenitiesSheet } from '@/domain/passes/amenities/IncludedAmenitiesSheet';
import { GetHelp } from '@/domain/passes/GetHelp';
import { explainNoCancellation, getCancellationTerms } from '@/domain/passes/holders/getCancellationTerms';
import { useCurrentHolder } from '@/domain/passes/holders/useCurrentHolder';
import { useWriteToHolder } from '@/domain/passes/holders/useWriteToHolder';
import type { PassHolder } from '@/domain/passes/hostPassDocuments';
import { passTypeConfig } from '@/domain/passes/kinds/passTypeConfig';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { TextWithButton } from '@/screens/App/host/passes/TextWithButton';
import { describePassRules } from './describePassRules';
import { getHolderAttributes } from './getHolderAttributes';
import { PassCancelationSheet } from './PassCancelationSheet';
import { PassHolderRow } from './PassHolderRow';
import { TextRow } from './TextRow';

/**
 * Merges this route into the app's shared list of routes, so that navigating here is type-checked.
 * The declaration has to keep the interface's exact name and module path, or it would no longer
 * join the others.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassHolderSummary: PassSetupParams & { passHolder: PassHolder; totalPassHolderCount?: number };
  }
}

/** Somebody who holds a pass, and what its host can do for them. */
export function PassHolderSummaryScreen({ route }: ScreenProps<'PassHolderSummary'>) {
  // The holder in the route is as the list had it at the press. The remaining parameters say which
  // listing and pass type this is, and go on to the row and the rule lines.
  const { passHolder: listed, ...params } = route.params;
  const passHolder = useCurrentHolder(listed);
  const { guestPass } = passHolder;
  // The pass this guest holds, taken from their own guest pass. For a legacy holder its rules may
  // differ from what the listing sells now, so it must not be swapped for the listing's current
  // pass.
  const { pass } = guestPass;
  const { completedBookings, completedHours, upcomingBookings, hostCanCancel } = guestPass.bookingStats;
  // The first five are drawn as a list that skips empty ones; hours, for one, is undefined when
  // the pass has no time limits. Each text is also its row's key, so two rules must not read the
  // same. Amenities stand apart because that row can open a sheet, which it offers only when the
  // pass includes some.
  const { bookings, days, visit, hours, guests, amenities, price, note } = describePassRules(pass);
  // Drawn under the buttons whenever there is a text. It does not depend on the cancel button,
  // which follows the host's right to cancel in the booking stats.
  const noCancellation = explainNoCancellation(guestPass);
  const writeToHolder = useWriteToHolder();
  const cancelationSheet = useRef<SheetHandle>(null);
  const amenitiesSheet = useRef<SheetHandle>(null);

  // Reports the press and then hands the current holder, not the one from the route, to the
  // conversation.
  function openConversation() {
    SegmentService.client?.hostPressedMessagePassholder(getHolderAttributes(guestPass));
    writeToHolder(passHolder);
  }

  // Only opens the sheet. The pass ends in there, after a reason and a note, so this press can
  // still be taken back.
  function openCancelation() {
    SegmentService.client?.hostPressedRefundPassholder(getHolderAttributes(guestPass));
    cancelationSheet.current?.present();
  }

  return (
    <ScreenLayout
      headerPreset="largeBold"
      title="Guest details"
      right={<GetHelp isHost />}
      addHorizontalSpacing
      footer={
        <WaveFooter>
          <Button preset="fullWidthPrimary" text="Message Passholder" onPress={openConversation} />
          {hostCanCancel && (
            <Button
              preset="fullWidthGhost"
              text={getCancellationTerms(guestPass).isRefund ? 'Cancel and refund' : 'Cancel Pass'}
              textStyle={styles.grave}
              onPress={openCancelation}
            />
          )}
          {noCancellation && <NoticeText>{noCancellation}</NoticeText>}
        </WaveFooter>
      }
    >
      <PassHolderRow {...params} passHolder={passHolder} viewOnly />
      <View style={styles.figures}>
        <TextRow label="Pass type" value={passTypeConfig[params.passType]?.name} />
        <TextRow label="Completed bookings" value={String(completedBookings)} />
        <TextRow label="Hours booked" value={pluralize('hour', completedHours, true)} />
        <TextRow label="Upcoming bookings" value={String(upcomingBookings)} addSpacer={false} />
      </View>

      <Divider style={styles.divider} />
      <View style={styles.section}>
        <Heading>Pass rules</Heading>
        {guestPass.isLegacy && (
          <MessageCard
            icon="AlertOutlined"
            message="This is a legacy pass guest with pass rules that might be different than your active pass"
          />
        )}
        <View>
          {[bookings, days, visit, hours, guests].map(
            (rule) => !!rule && <TextWithButton key={rule} {...params} text={rule} />,
          )}
          <TextWithButton
            {...params}
            text={amenities}
            isViewable={!!pass.passAmenities?.length}
            incomingOnView={() => amenitiesSheet.current?.present()}
          />
        </View>
      </View>

      <Divider style={styles.divider} />
      <View style={styles.section}>
        <Heading>Price</Heading>
        <Text>{price}</Text>
      </View>

      <Divider style={styles.divider} />
      <View style={styles.section}>
        <Heading>Notes</Heading>
        <Text>{note}</Text>
      </View>

      <PassCancelationSheet sheetRef={cancelationSheet} passHolder={passHolder} />
      <IncludedAmenitiesSheet sheetRef={amenitiesSheet} pass={pass} includeFree={false} hidePrice={false} />
    </ScreenLayout>
  );
}

/**
 * Takes a plain string, and its heading role lets screen readers jump between the sections of the
 * page.
 */
const Heading = ({ children }: { children: string }) => (
  <Text role="heading" preset="headline">
    {children}
  </Text>
);

const styles = StyleSheet.create({
  figures: { marginTop: presets[4] },
  section: { gap: presets[3] },
  divider: { marginVertical: presets[4] },
  grave: { color: colors['text-danger'] },
});
