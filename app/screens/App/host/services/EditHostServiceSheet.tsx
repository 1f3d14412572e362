/*
 * Lets a host edit one service in a sheet that works on a private copy of it. The outer component
 * owns opening and closing, while the form inside holds the values and merges each change into its
 * copy. Nothing reaches the caller until the form's button is pressed and the price check has
 * passed; then onContinue gets the whole service and the sheet starts to close. onDismiss comes
 * last, so a caller that unmounts the sheet should wait for it.
 */
import { colors, Dropdown, hostServices, presets } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { SheetTextBox } from '@/components/form/text/SheetTextBox';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { useIsTyping } from '@/components/frames/useIsTyping';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { ListingType, PriceTypeEnum } from '@/core/enums/listing';
import { EditorSheetHeader } from '@/domain/listing-editors/EditorSheetHeader';
import { NumberInputModal } from '@/domain/listing-editors/NumberInputModal';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { StaticMultiToggle } from '@/domain/listing-settings/controls/choices/StaticMultiToggle';
import { SettingSheet } from '@/domain/listing-settings/controls/sheets/SettingSheet';
import { SettingSheetButton } from '@/domain/listing-settings/controls/sheets/SettingSheetButton';
import { systemAlert } from '@/platform/systemAlert';
import { AdvanceNotice } from './AdvanceNotice';
import { getPriceUnit, getServiceIcon, type HostService, writePrice } from './HostService';

type Props = {
  serviceDetails: HostService;
  countryCode?: string;
  listingType?: ListingType;
  /**
   * Gets the whole service and not only the changes; ManageHostServices works out the difference
   * itself.
   */
  onContinue(service: HostService): void;
  /** Called once the sheet has closed. */
  onDismiss(): void;
};

/** Opens as soon as it is mounted. Only its own buttons close it, so that no typed text is lost. */
export function EditHostServiceSheet({ onContinue, onDismiss, ...service }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The empty dependency list makes this run once after mounting, when the ref has been filled. To
  // open the sheet again, the caller has to mount it anew.
  useEffect(() => sheet.current?.present(), []);
  // This only starts the closing. The end is reported through onDismiss, until which the component
  // must stay mounted.
  const close = () => sheet.current?.dismiss();

  return (
    <SettingSheet
      rawContent
      forwardRef={sheet}
      title={service.serviceDetails.title}
      snapPoints={['90%']}
      backdropBehavior="none"
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onRequestClose={close}
      onClose={onDismiss}
    >
      <HostServiceForm
        {...service}
        onClose={close}
        onContinue={(changed) => {
          // The service is handed over before closing starts, so the caller already has it when
          // onDismiss arrives. ManageHostServices relies on this order to scroll to a service that
          // was just added.
          onContinue(changed);
          close();
        }}
      />
    </SettingSheet>
  );
}

type HostServiceFormProps = {
  serviceDetails: HostService;
  countryCode?: string;
  listingType?: ListingType;
  onContinue(service: HostService): void;
  /** Closes the sheet without saving. */
  onClose(): void;
};

/**
 * The visible texts also serve as the values of the toggles, so chooseCharge and the price type
 * lookup compare texts. Two options of one toggle must therefore never share the same wording.
 */
const { modal: copy } = hostServices;
const { complimentary, paid } = copy.isFree.options;
const { flatRate, hourlyRate } = copy.pricing.options;

const CHARGES = [{ value: complimentary }, { value: paid }];
/**
 * Read in both directions: from the stored type to the selected text, and from the chosen text
 * back to the type. PerGuest has no option here, so a service stored with it shows neither as
 * selected and keeps its type unless the host picks one of the two.
 */
const PRICE_TYPES: { value: string; type: PriceTypeEnum }[] = [
  { value: flatRate, type: 'Flat' },
  { value: hourlyRate, type: 'PerHour' },
];
const MAX_PRICE = 999;
const MAX_TITLE_LENGTH = 50;
const MAX_DESCRIPTION_LENGTH = 300;

/** Keeps the host's changes to itself until they press the button. */
function HostServiceForm({
  serviceDetails,
  countryCode,
  listingType,
  onContinue,
  onClose,
}: HostServiceFormProps) {
  const { bottom } = useSafeAreaInsets();
  const isTyping = useIsTyping();
  // The prop is read only on mounting. A different service passed to a form that is already open
  // would not show up in it.
  const [service, setService] = useState(serviceDetails);
  // Merges into the latest state rather than the rendered one, so two changes made before the next
  // render both survive.
  const change = (changes: Partial<HostService>) => setService((all) => ({ ...all, ...changes }));
  // Kept apart from the amount, because "paid, but no price yet" is a state the form has to show:
  // choosing Paid on a free service reveals the price fields while price_amount is still 0.
  const [isPaid, setIsPaid] = useState(serviceDetails.price_amount > 0);
  const [isPricing, setIsPricing] = useState(false);
  const { title, description, price_amount, price_type } = service;
  const example = isPool(listingType) ? 'placeholder' : 'placeholderElsewhere';
  // Serves both as the text of the price field while there is no amount and as the title of the
  // number input.
  const pricePrompt = price_type === 'PerHour' ? 'Set your hourly rate' : 'Set your rate';

  function chooseCharge(charge: string) {
    setIsPaid(charge === paid);
    // Clears the amount at once, so going from Paid at 25 to Complimentary and back asks for a
    // price again. The price type stays in the copy, and finish drops it if the service is still
    // free by then.
    if (charge === complimentary) change({ price_amount: 0 });
  }

  // Turns the copy into what is handed on. A title of two spaces trims to nothing and falls back
  // to the one the sheet was opened with. A paid service without a price type becomes Flat, which
  // is what the toggle has been showing, and a free one loses its type.
  function finish() {
    // Without this check, a service marked as paid could be handed on with an amount of 0, which
    // writePrice shows as Free. Returning early leaves the sheet open with all that was typed.
    if (isPaid && price_amount <= 0) {
      systemAlert.show('Invalid price', 'Please enter a price greater than $0');
      return;
    }
    // The spread has to come first, as the title and price type below replace the raw values of
    // the copy.
    onContinue({
      ...service,
      // The server ignores an empty title and keeps the former one, so we do the same.
      title: title.trim() || serviceDetails.title,
      price_type: isPaid ? (price_type ?? 'Flat') : undefined,
    });
  }

  return (
    <>
      <EditorSheetHeader title={title} icon={getServiceIcon(service)} onClose={onClose} />
      <SheetScroll contentContainerStyle={styles.fields}>
        <View>
          <ControlHeading control={copy.title} />
          <SheetTextBox
            label={copy.title.label}
            placeholder={copy.title[example]}
            maxLength={MAX_TITLE_LENGTH}
            value={title}
            onChangeText={(text) => change({ title: text.replaceAll('\n', ' ') })}
            style={styles.line}
          />
        </View>
        <View>
          <ControlHeading control={copy.description} />
          <SheetTextBox
            label={copy.description.label}
            placeholder={copy.description[example]}
            maxLength={MAX_DESCRIPTION_LENGTH}
            value={description ?? ''}
            onChangeText={(text) => change({ description: text })}
            style={styles.lines}
          />
        </View>
        <StaticMultiToggle
          control={copy.isFree}
          options={CHARGES}
          value={isPaid ? paid : complimentary}
          handleOnChange={chooseCharge}
        />
        {isPaid && (
          <View style={styles.pricing}>
            <StaticMultiToggle
              control={copy.pricing}
              options={PRICE_TYPES}
              value={PRICE_TYPES.find(({ type }) => type === (price_type ?? 'Flat'))?.value}
              handleOnChange={(kind) =>
                change({ price_type: PRICE_TYPES.find(({ value }) => value === kind)?.type })
              }
            />
            <Dropdown
              label="Price"
              iconName="pencil"
              value={price_amount > 0 ? writePrice(service, countryCode) : pricePrompt}
              onPress={() => setIsPricing(true)}
            />
          </View>
        )}
        <AdvanceNotice
          hours={service.advance_notice}
          onChange={(advance_notice) => change({ advance_notice })}
        />
      </SheetScroll>
      <LinedFooter style={{ paddingBottom: presets[3] + (isTyping ? 0 : bottom) }}>
        <SettingSheetButton onPress={finish}>{copy.cta}</SettingSheetButton>
      </LinedFooter>
      <NumberInputModal
        visible={isPricing}
        title={pricePrompt}
        defaultVal={price_amount || undefined}
        suffix={getPriceUnit(price_type)}
        countryCode={countryCode}
        max={MAX_PRICE}
        onSave={(amount) => change({ price_amount: amount })}
        onClose={() => setIsPricing(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: presets[4], paddingBottom: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  // On grey, a text field looks disabled.
  line: { minHeight: 56, backgroundColor: colors.white },
  lines: { minHeight: 130, backgroundColor: colors.white },
  pricing: { gap: presets[3] },
});
