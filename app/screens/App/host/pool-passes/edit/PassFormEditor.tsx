import { ProjectedRevenue, presets } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ScreenLayout, type SheetHandle } from '@/components';
import { PassState } from '@/core/enums/passes';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';
import { toPassSelectionCardType } from '@/domain/passes/passKindRules';
import { formatPrice } from '@/screens/App/host/pool-passes/formatPrice';
import type { PassForm } from '@/screens/App/host/pool-passes/passFormDocuments';
import { guestOptions } from './guestOptions';
import { normalizeFormFromPass } from './normalizeFormFromPass';
import { PassEditFooter } from './PassEditFooter';
import { PassholdersSection } from './PassholdersSection';
import { PassPricingSection } from './PassPricingSection';
import { PassRulesSection } from './PassRulesSection';
import { PassStateTag } from './PassStateTag';
import { PausePoolPassBottomSheet } from './PausePoolPassBottomSheet';
import { passPrice } from './passPrice';
import type { PassListing } from './usePassForm';
import { useSavePassForm } from './useSavePassForm';

const PROJECTED_HOLDERS = [1, 5, 10];

type Props = {
  pass: PassForm;
  listing: PassListing;
  onLaunched(): void;
  onClose(): void;
};

/** Nothing holds before it is saved, and a pause saves none of the changes. */
export function PassFormEditor({ pass, listing, onLaunched, onClose }: Props) {
  const { hourlyPrice, name, passHolderCount, state, type } = pass;
  const [stored] = useState(() => ({
    ...normalizeFormFromPass(pass),
    maxGuests: Math.min(pass.maxGuests, listing.maxGuests),
  }));
  const [form, setForm] = useState(stored);
  const pauseSheet = useRef<SheetHandle>(null);
  const savePassForm = useSavePassForm();

  const change = (changes: Partial<typeof form>) => setForm((current) => ({ ...current, ...changes }));
  const identity = { listingId: listing.id, type };

  function close(text1: string) {
    onClose();
    showToast({ type: ToastTypes.SUCCESS, text1 });
  }

  const [save, isSaving] = useEditorSave({
    listingId: listing.id,
    save: () => savePassForm({ ...identity, ...form, state }, 'Your pass was not saved.'),
    leave: () => close('Pass saved'),
  });
  const [launch, isLaunching] = useEditorSave({
    listingId: listing.id,
    save: () =>
      savePassForm({ ...identity, ...form, state: PassState.ACTIVE }, 'Your pass is not on sale yet.'),
    leave: onLaunched,
  });
  const [pause, isPausing] = useEditorSave({
    listingId: listing.id,
    save: () =>
      savePassForm({ ...identity, ...stored, state: PassState.INACTIVE }, 'Your pass was not paused.'),
    leave: () => close('Pass paused'),
  });
  const isBusy = isSaving || isLaunching || isPausing;

  const price = passPrice({ ...form, hourlyPrice });
  const projections = PROJECTED_HOLDERS.map((passholders) => ({
    passholders,
    revenue: formatPrice(passholders * price),
  }));

  return (
    <ScreenLayout
      title={name}
      titleWeightOverride="bold"
      right={<PassStateTag state={state} />}
      backgroundColor="background-secondary"
      footer={
        <PassEditFooter
          state={state}
          saving={isBusy}
          onSave={save}
          onLaunch={launch}
          onPause={() => pauseSheet.current?.present()}
        />
      }
    >
      {/* What is changed while the rest is being saved would be lost. */}
      <View style={[styles.sections, isBusy && styles.held]}>
        {passHolderCount > 0 && <PassholdersSection count={passHolderCount} listingId={listing.id} />}
        <PassPricingSection
          form={form}
          price={price}
          listingType={listing.type}
          seasonEnd={pass.defaultPassExpiration}
          onChange={change}
        />
        <PassRulesSection
          type={type}
          form={form}
          parties={guestOptions(listing.maxGuests, pass.maxGuests)}
          onChange={change}
        />
        <ProjectedRevenue variant="mobile" monthlyPrice={formatPrice(price)} projections={projections} />
      </View>
      <PausePoolPassBottomSheet
        ref={pauseSheet}
        passName={name}
        cardType={toPassSelectionCardType(type)}
        onPause={pause}
        onNevermind={() => {}}
      />
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  sections: {
    gap: presets[3],
    paddingTop: presets[2],
    paddingBottom: presets[4],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  held: { pointerEvents: 'none' },
});
