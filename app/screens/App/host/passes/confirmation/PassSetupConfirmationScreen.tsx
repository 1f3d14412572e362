/*
 * Shows a host one pass with its terms and offers what its state allows: activation while it is
 * off sale, and saving changes or deactivation while it is on sale. `forPass` supplies the pass
 * with staged changes applied; `PassReview` compares it with the stored one, and the difference
 * decides which rows are marked, whether a save is offered and what `usePassSale` sends.
 * Questions, problems and deactivation each have a bottom sheet that stays mounted and is opened
 * through a ref. Staged changes live in the passes store and end with this screen.
 */
import { useNavigation } from '@react-navigation/native';
import { colors, presets, Text } from 'korvane';
import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, CustomSheet, ScreenLayout, type SheetHandle } from '@/components';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { outOfReach } from '@/components/frames/outOfReach';
import { PassState } from '@/core/enums/passes';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { hostPassName } from '@/domain/passes/host/hostPassName';
import { ProgressCover } from '@/domain/passes/host/ProgressCover';
import type { HostPassV2 } from '@/domain/passes/passFragments';
import { forPass, type PassStepProps } from '@/screens/App/host/passes/forPass';
import { PassNotFound } from '@/screens/App/host/passes/PassNotFound';
import { PassSetupFooterButton } from '@/screens/App/host/passes/PassSetupFooterButton';
import type { PassSetupParams } from '@/screens/App/host/passes/PassSetupStepParams';
import { sheetSettings } from '@/screens/App/host/passes/sheetSettings';
import { getPassChanges, hasNewTerms } from '@/screens/App/host/passes/store/getPassChanges';
import { usePassesStore } from '@/screens/App/host/passes/store/passesStore';
import { UpdatePassSheet } from '@/screens/App/host/passes/UpdatePassSheet';
import { ActivationErrorModalContent } from './ActivationErrorModalContent';
import { DeactivationStep, PassDeactivationSheet } from './PassDeactivationSheet';
import { PassTermRows } from './PassTermRows';
import { PassTicket } from './PassTicket';
import { type SaleProblems, usePassSale } from './usePassSale';

/**
 * `totalPassHolderCount` may be missing, which is not the same as 0: the deactivation sheet then
 * speaks of passholders without a number.
 */
type Params = PassSetupParams & { isSummary?: boolean; totalPassHolderCount?: number };

/**
 * Declaration merging adds this route to the shared interface, so its params are typed next to the
 * screen that reads them.
 */
declare module '@/core/navigation/routes' {
  interface RootRoutes {
    PassSetupConfirmation: Params;
  }
}

/** Where a host looks at all of a pass, and puts it on sale, changes it or takes it off sale. */
export const PassSetupConfirmationScreen = forPass<Params>(({ params, pass }) =>
  pass ? <PassReview params={params} pass={pass} /> : <PassNotFound {...params} />,
);

/**
 * `Record` over `PassState` makes the compiler ask for words here as soon as a state is added.
 */
const WORDS: Record<PassState, { title: string; subtitle: string }> = {
  DRAFT: {
    title: 'Ready to go on sale?',
    subtitle: 'Check what guests will get. You can change all of it later.',
  },
  INACTIVE: {
    title: 'Sell this pass again?',
    subtitle: 'Nobody can buy it for now. Activate it to put it back on sale.',
  },
  ACTIVE: {
    title: 'Change your pass',
    subtitle:
      'What you change is for new purchases. Your passholders keep what they bought until their month ends.',
  },
};

/**
 * Needs a pass that exists; the caller shows `PassNotFound` otherwise. `pass` already contains
 * what is staged, so the ticket and the rows show the terms as they would be after a save.
 */
function PassReview({ params, pass }: PassStepProps<Params> & { pass: HostPassV2 }) {
  const navigation = useNavigation();
  const { listingID, passType, config, totalPassHolderCount } = params;
  const { id, state } = pass;
  // Decides between the two footers. A pass off sale gets only activation here, because its
  // changes are saved from within the steps and not collected on this screen.
  const isOnSale = state === PassState.ACTIVE;
  useStagingEnd(id);

  const stored = usePassesStore((store) => store.getStoredPass(listingID, passType));
  // With 5 guests stored and 6 staged, `changes` has the single key `maxGuests`. If the store has
  // no such pass, `pass` is compared with itself, so there is nothing to save.
  const changes = getPassChanges(stored ?? pass, pass);
  const hasChanges = Object.keys(changes).length > 0;

  const updateSheet = useRef<SheetHandle>(null);
  const problemSheet = useRef<SheetHandle>(null);
  const deactivationSheet = useRef<SheetHandle>(null);
  const [problems, setProblems] = useState<SaleProblems>({ messages: [], didBecomeDeactivated: false });
  // Kept here and not inside the sheet, since the back button and the sheet's dismissal, both
  // handled below, depend on the step.
  const [deactivationStep, setDeactivationStep] = useState(DeactivationStep.Confirmation);
  // True while the deactivation runs; until it ends, the sheet can be closed neither by a swipe,
  // nor by its backdrop, nor by going back.
  const [isDeactivating, setIsDeactivating] = useState(false);

  const sale = usePassSale({
    listingID,
    passType,
    config,
    pass,
    changes,
    // The problems are set before the sheet is presented, so it opens with the reasons in it and
    // not with the empty list from the start.
    onProblems(found) {
      setProblems(found);
      problemSheet.current?.present();
    },
  });

  // Goes from the reasons to the first question, and closes the sheet from any other step. While
  // the deactivation runs it does nothing, so the host stays to see how it ends.
  function goBackInDeactivation() {
    if (isDeactivating) return;
    if (deactivationStep === DeactivationStep.Reason) setDeactivationStep(DeactivationStep.Confirmation);
    else deactivationSheet.current?.dismiss();
  }

  // Runs after every dismissal, whichever way the sheet was closed, so the next opening starts at
  // the first question. Setting the step does not alter `deactivationStep` within this call: the
  // check below still sees the step at which the sheet was closed, and leaves the screen only
  // after a success.
  function endDeactivation() {
    setDeactivationStep(DeactivationStep.Confirmation);
    if (deactivationStep === DeactivationStep.Success) navigation.goBack();
  }

  const activateButton = (
    <PassSetupFooterButton
      text="Activate Pass"
      onPress={sale.activate}
      loading={sale.isSaving}
      disabled={sale.isActivating}
    />
  );
  // Is `false` without changes, which leaves the footer empty. The button only opens the question;
  // `sale.save` runs once the host has confirmed there.
  const saveButton = hasChanges && (
    <LinedFooter>
      <Text preset="caption" color="secondary" style={styles.notice}>
        Guests don’t see your changes until you save.
      </Text>
      <Button
        preset="fullWidthPrimary"
        text="Save changes"
        loading={sale.isSaving}
        onPress={() => updateSheet.current?.present()}
      />
    </LinedFooter>
  );

  return (
    <View style={styles.screen}>
      <View {...outOfReach(sale.isActivating)} style={styles.screen}>
        <ScreenLayout
          headerPreset="largeBold"
          {...WORDS[state]}
          addHorizontalSpacing
          footer={isOnSale ? saveButton : activateButton}
        >
          <View style={[styles.body, sale.isSaving && styles.held]}>
            <PassTicket passType={passType} pass={pass} />
            <View>
              <PassTermRows params={params} pass={pass} changes={changes} />
            </View>
            {isOnSale && (
              <Button
                preset="fullWidthGhost"
                text="Deactivate Pass"
                textStyle={styles.warning}
                disabled={sale.isSaving}
                onPress={() => deactivationSheet.current?.present()}
              />
            )}
          </View>
        </ScreenLayout>
      </View>
      {sale.isActivating && <ActivatingPassOverlay />}

      <UpdatePassSheet sheetRef={updateSheet} hasNewTerms={hasNewTerms(changes)} onConfirm={sale.save} />
      <CustomSheet {...sheetSettings} sheetRef={problemSheet} accessibilityLabel="Your pass is not on sale">
        <ActivationErrorModalContent
          passName={hostPassName(passType, pass)}
          errors={problems.messages}
          didBecomeDeactivated={problems.didBecomeDeactivated}
          onManageListing={() => {
            // Closed before navigating, so that the sheet does not stay open over the availability
            // settings.
            problemSheet.current?.dismiss();
            RootNavigation.navigate('AvailabilitySettings', { isEditing: true, listingId: listingID });
          }}
        />
      </CustomSheet>
      <CustomSheet
        {...sheetSettings}
        sheetRef={deactivationSheet}
        accessibilityLabel="Deactivate Pass"
        // Whoever left while this runs could save a change, which would put the pass back on sale.
        enablePanDownToClose={!isDeactivating}
        backdropBehavior={isDeactivating ? 'none' : 'close'}
        onRequestClose={goBackInDeactivation}
        onDismiss={endDeactivation}
      >
        <PassDeactivationSheet
          passType={passType}
          listingID={listingID}
          numberOfPurchasers={totalPassHolderCount}
          deactivationStep={deactivationStep}
          setDeactivationStep={setDeactivationStep}
          isDeactivating={isDeactivating}
          setIsDeactivating={setIsDeactivating}
          onDismiss={() => deactivationSheet.current?.dismiss()}
          onCompleted={() => deactivationSheet.current?.dismiss()}
        />
      </CustomSheet>
    </View>
  );
}

const ActivatingPassOverlay = () => <ProgressCover text="Activating your pass" />;

/** Drops what the host has changed and not saved, once they leave. A step that is opened above drops nothing. */
function useStagingEnd(passId: string) {
  // In a layout effect, or the screen beneath would show the changes for a moment.
  useLayoutEffect(() => () => usePassesStore.getState().resetPendingPassChanges(passId), [passId]);
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { gap: presets[4], paddingTop: presets[2] },
  // What is changed during a save would be lost.
  held: { pointerEvents: 'none' },
  notice: { textAlign: 'center' },
  warning: { color: colors['text-danger'] },
});
