/*
 * Lets a host edit one amenity in a bottom sheet: its details, whether it costs extra, and the
 * name if it is a custom one. The sheet owns the choice between free and premium, because its
 * height depends on it, while the form keeps all other edits. Saving and deleting both hand a
 * finished amenity to the sheet, which passes it to the editor once and then closes. Closing the
 * sheet any other way reports no change.
 */
import { presets, Text } from 'korvane';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BottomSheet,
  Button,
  Divider,
  horizontalSpacing,
  type ScreenScrollHandle,
  type SheetHandle,
  useSnapPoints,
} from '@/components';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { FieldError } from '@/components/form/parts/FieldError';
import { StaticNumericInput } from '@/components/form/text/StaticNumericInput';
import { StaticTextAreaInput } from '@/components/form/text/StaticTextAreaInput';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { ScrollBody } from '@/components/frames/ScrollBody';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { parseAmount } from '@/domain/listing-pricing/parseAmount';
import { StaticMultiToggle } from '@/domain/listing-settings/controls/choices/StaticMultiToggle';
import { AmenityIconDisc } from './AmenityIconDisc';
import {
  type AmenityItem,
  CUSTOM_AMENITY_TITLE_MAX_LENGTH,
  isCustomAmenity,
  isOfListing,
  PriceTypes,
} from './AmenityItem';
import { PRICE_UNITS } from './formatAmenityPrice';

/** In points: everything from the question down to the buttons stays visible on a short phone. */
const LEAST_HEIGHT = 480;

type Props = {
  amenity: AmenityItem;
  /** Called with the amenity as the host saved it, or with `enable: false` if they deleted it. */
  onUpdate(amenity: AmenityItem): void;
  /** Called once the sheet has closed. */
  onDismiss(): void;
};

/** Opens as soon as it is mounted. Nothing reaches the server from here: the editor saves all at once. */
export function AmenityBottomSheet({ amenity, onUpdate, onDismiss }: Props) {
  const sheet = useRef<SheetHandle>(null);
  // The handle exists only after mounting, hence the effect. The empty list keeps later renders
  // from presenting the sheet again.
  useEffect(() => sheet.current?.present(), []);

  // An amenity that already has a price opens as premium.
  const [isPremium, setIsPremium] = useState(amenity.price_amount > 0);
  // Premium adds a price type and a price, which need more room. A custom amenity has a name field
  // as well and gets 95 either way.
  const share = isPremium ? 90 : 70;
  const snapPoints = useSnapPoints(isCustomAmenity(amenity) ? 95 : share, LEAST_HEIGHT);

  /** The buttons can still be pressed while the sheet slides out. */
  const isLeaving = useRef(false);
  // The first call wins, so a second press cannot report the amenity twice or follow a save with a
  // deletion. A ref takes effect at once, where state would wait for the next render. It is not
  // reset: another edit needs a newly mounted sheet.
  function finish(changed: AmenityItem) {
    if (isLeaving.current) return;
    isLeaving.current = true;
    onUpdate(changed);
    sheet.current?.dismiss();
  }

  return (
    <BottomSheet
      isModal
      forwardRef={sheet}
      accessibilityLabel={amenity.title || 'Add your own amenity'}
      snapPoints={snapPoints}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      onClose={onDismiss}
    >
      <AmenityForm amenity={amenity} isPremium={isPremium} onPremiumChange={setIsPremium} onFinish={finish} />
    </BottomSheet>
  );
}

const DETAILS_MAX_LENGTH = 300;
/**
 * The lowest price of a premium amenity: 1 is accepted, 0.99 is not.
 */
const LEAST_PRICE = 1;
/**
 * Space that is kept free under the focused field. With the button below, the field then stands 250 points above the
 * keyboard.
 */
const FIELD_CLEARANCE = 165;

/**
 * These strings are both the labels and the values that the toggle reports, so choose and the
 * toggle's current value have to use the same spelling.
 */
const CHARGES = [{ value: 'Free' }, { value: 'Premium' }];
/**
 * The toggle deals in the labels, the amenity in the types. The form translates in both directions
 * through this list.
 */
const PRICE_KINDS = [
  { value: 'Flat fee', type: PriceTypes.Flat },
  { value: 'Hourly', type: PriceTypes.PerHour },
];

type AmenityFormProps = {
  amenity: AmenityItem;
  isPremium: boolean;
  onPremiumChange(isPremium: boolean): void;
  onFinish(amenity: AmenityItem): void;
};

/** Keeps the host's changes to itself until they save or delete the amenity. */
function AmenityForm({ amenity, isPremium, onPremiumChange, onFinish }: AmenityFormProps) {
  // Lets revealPrice scroll the form from code.
  const scroll = useRef<ScreenScrollHandle>(null);
  /** True from the choice of "Premium" until the price field has appeared, which is then scrolled into view. */
  const isGrowing = useRef(false);

  // This and the states below take their first value from the amenity and do not follow later
  // changes to it.
  const [name, setName] = useState(amenity.title);
  const [details, setDetails] = useState(amenity.description ?? '');
  const [priceType, setPriceType] = useState(amenity.price_type ?? PriceTypes.PerHour);
  // Kept as text, so that an unfinished entry such as "12." is not rewritten during typing. A
  // price of 0 starts as an empty field.
  const [priceText, setPriceText] = useState(amenity.price_amount ? `${amenity.price_amount}` : '');

  const isCustom = isCustomAmenity(amenity);
  // Text that yields no amount counts as 0 and so falls short of the lowest price.
  const price = parseAmount(priceText) ?? 0;
  // A free amenity passes whatever the price text says. That text is kept when the host switches
  // to free, and is there again on switching back.
  const isPriced = !isPremium || price >= LEAST_PRICE;
  const isNamed = name.trim() !== '';

  // Only the step from free to premium adds fields, so pressing "Premium" again must not cause a
  // scroll. The flag is set before the parent is told, since the render that follows is what makes
  // the content grow.
  function choose(charge: string) {
    isGrowing.current = charge === 'Premium' && !isPremium;
    onPremiumChange(charge === 'Premium');
  }

  // The content also changes size for other reasons, for instance as the details grow by a line.
  // Without the flag each of those would pull the form to its end.
  function revealPrice() {
    if (isGrowing.current) scroll.current?.scrollToEnd();
    isGrowing.current = false;
  }

  // The limit applies to the trimmed name, and only to custom amenities, as the others offer no
  // field for it. Returning early leaves the sheet open with the edits in it.
  function save() {
    if (isCustom && name.trim().length > CUSTOM_AMENITY_TITLE_MAX_LENGTH) {
      const text1 = `Title cannot have more than ${CUSTOM_AMENITY_TITLE_MAX_LENGTH} characters`;
      showToast({ type: ToastTypes.API_ERROR, text1 });
      return;
    }
    // The spread comes first, so that fields not edited here are carried over and the edited ones
    // replace the old. A free amenity loses its price type and gets 0, even if a price was typed
    // before. Saving also enables an amenity that was off.
    onFinish({
      ...amenity,
      title: name.trim(),
      description: details,
      price_type: isPremium ? priceType : undefined,
      price_amount: isPremium ? price : 0,
      enable: true,
    });
  }

  // The heading shows the amenity as it was opened, not the name being typed. An empty price only
  // disables the save button; the error appears once something too low or unreadable has been
  // entered. Deleting starts from the original amenity, so edits are dropped, and clears its price
  // and description. The footer lies outside the scrolling part and stays in view.
  return (
    <>
      <ScrollBody
        handleRef={scroll}
        extraHeight={FIELD_CLEARANCE}
        onContentSizeChange={revealPrice}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.heading}>
          <AmenityIconDisc iconName={amenity.iconName} size={80} />
          {!!amenity.title && (
            <Text role="heading" preset="headline" weight="bold" style={styles.centred}>
              {amenity.title}
            </Text>
          )}
          {!!amenity.description && (
            <Text preset="subheadline" color="secondary" style={styles.centred}>
              {amenity.description}
            </Text>
          )}
        </View>
        <Divider />
        {isCustom && (
          <StaticTextAreaInput
            isBottomSheet
            multiline={false}
            hideRemainingChars
            control={{ label: 'Amenity name' }}
            rules={{ characterLimit: CUSTOM_AMENITY_TITLE_MAX_LENGTH }}
            defaultValue={amenity.title}
            handleOnChange={setName}
          />
        )}
        <StaticTextAreaInput
          isBottomSheet
          control={{ label: 'Add amenity details (optional)' }}
          rules={{
            placeholder: 'Add context like variations or restrictions.',
            characterLimit: DETAILS_MAX_LENGTH,
          }}
          defaultValue={details}
          handleOnChange={setDetails}
        />
        <StaticMultiToggle
          control={{ label: 'Is this amenity free or premium?' }}
          options={CHARGES}
          value={isPremium ? 'Premium' : 'Free'}
          handleOnChange={choose}
        />
        {isPremium && (
          <>
            <StaticMultiToggle
              control={{ label: 'Select a price type' }}
              options={PRICE_KINDS}
              value={PRICE_KINDS.find(({ type }) => type === priceType)?.value}
              handleOnChange={(kind) =>
                setPriceType(PRICE_KINDS.find(({ value }) => value === kind)?.type ?? priceType)
              }
            />
            <View>
              <ControlHeading control={{ label: 'Add Price' }} />
              <StaticNumericInput
                isControlled
                hasDecimals
                accessibilityLabel={`Price, ${PRICE_UNITS[priceType]}`}
                prefix="$"
                suffix={PRICE_UNITS[priceType]}
                value={priceText}
                handleOnChange={setPriceText}
                overrideStyle={styles.price}
              />
              <FieldError
                message={priceText && !isPriced ? 'Enter $1 or more, like 12.50.' : undefined}
                style={styles.error}
              />
            </View>
          </>
        )}
        {isOfListing(amenity) && (
          <Button
            preset="fullWidthGhost"
            text="Delete amenity"
            onPress={() => onFinish({ ...amenity, enable: false, price_amount: 0, description: null })}
          />
        )}
      </ScrollBody>
      <LinedFooter style={styles.footer}>
        <Button text="Save amenity" disabled={!isPriced || !isNamed} onPress={save} />
      </LinedFooter>
    </>
  );
}

/**
 * The side padding belongs to the scrolled content and not to the scroll view, so scrolling works
 * across the full width of the sheet.
 */
const styles = StyleSheet.create({
  content: { gap: presets[4], paddingBottom: presets[5], paddingHorizontal: horizontalSpacing.midLarge },
  heading: { alignItems: 'center', gap: presets[2] },
  centred: { textAlign: 'center' },
  error: { marginTop: presets[1] },
  price: { width: 120, paddingHorizontal: presets[3] },
  footer: { paddingBottom: presets[3] },
});
