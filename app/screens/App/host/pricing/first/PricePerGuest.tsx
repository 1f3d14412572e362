/*
 * Edits the three per-guest terms: an hourly price, a fee per additional guest and the number of
 * guests after which the fee applies. The loaded terms are overlaid with the host's edits, and the
 * result feeds the display, the save and the tracking alike. Pressing a term sets the selector,
 * which opens UpdateValues for it, and saving there changes local state until the form itself is
 * saved. An open selector or an edit is reported through onTouch, so the parent keeps this editor
 * mounted.
 */
import { MIN_TARGET, presets, Text, Touchable } from 'korvane';
import pluralize from 'pluralize';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadFailure } from '@/components/loader/LoadFailure';
import type {
  GetListingDetailsForPricePerGuestScreenQuery,
  GetListingDetailsForPricePerGuestScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useFormQuery } from '@/core/graphql/useFormQuery';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { trackListingPricing } from '@/domain/hosting/tracking/trackListingPricing';
import { PriceLine } from '@/domain/listing-pricing/editors/PriceLine';
import { UpdateValues } from '@/domain/listing-pricing/editors/UpdateValues';
import { getPerGuestTerms } from '@/domain/listing-pricing/getPerGuestTerms';
import { pricedListingFragment, savePerGuestPricing } from '@/domain/listing-pricing/priceDocuments';
import type { PriceEditorProps } from './PriceRoutes';
import { PricesForm } from './PricesForm';
import { usePriceSave } from './usePriceSave';

/**
 * Taken from getPerGuestTerms, so the keys that can be selected and edited follow its result.
 */
type Values = ReturnType<typeof getPerGuestTerms>;

/** An hourly price that includes some guests, and a fee for each additional one. */
export function PricePerGuest({ listingId, enteredFrom, onDone, onTouch }: PriceEditorProps) {
  const id = Number(listingId);
  const { data, loading, reload } = useFormQuery(getListingDetailsForPricePerGuestScreen, {
    variables: { id },
  });
  const listing = data?.myPool;
  // Holds just the fields the host has changed. Keeping them apart from the loaded terms lets a
  // reload refresh the others without overwriting an edit.
  const [edited, setEdited] = useState<Partial<Values>>({});
  // Edits are spread last and therefore win: a loaded hourly_price of 50 with an edit of 60 gives
  // 60, while price_per_guest stays as loaded.
  const values = { ...getPerGuestTerms(listing?.currentPoolPrice, listing?.max_guests), ...edited };
  // The term being edited, which also serves as the key for its new value; undefined keeps
  // UpdateValues closed.
  const [selector, setSelector] = useState<keyof Values>();
  // Opening a term counts before any value changes, because replacing the editor then would close
  // the input under the host's hands.
  const isTouched = !!selector || Object.keys(edited).length > 0;
  // The arrow returns the result of onTouch, which React would take for a cleanup if it were a
  // function, so onTouch has to return nothing.
  useEffect(() => onTouch(isTouched), [onTouch, isTouched]);

  const [savePrices] = useRepeatableMutation(savePerGuestPricing);
  const [save, saving] = usePriceSave({
    listingId,
    onDone,
    scheme: 'PER_GUEST',
    // Sends the full set of terms, so suggested values that the host left alone are saved too.
    send: () => savePrices({ variables: { data: { pool_id: id, ...values } } }),
    track: () =>
      trackListingPricing({
        pricingStructure: 'FlatRate',
        countryCode: listing?.country_code,
        listingType: listing?.listingType?.name,
        enteredFrom,
        listingId,
        hourlyPriceEntered: values.hourly_price,
        perGuestFeeEntered: values.price_per_guest,
      }),
  });

  // A listing that is already loaded stays on screen whatever the query does next. This return has
  // to follow the hooks above, as React needs the same hooks on every render.
  if (!listing && !loading) return <LoadFailure message="We couldn't load your prices." onRetry={reload} />;

  const countryCode = listing?.country_code;
  // Under another scheme the terms are marked as suggestions. The mark goes away price by price
  // once a price has an edit, even one equal to the suggestion.
  const isNewScheme = listing?.currentPoolPrice?.pricing_scheme !== 'PER_GUEST';
  // Includes the number: 1 gives "1 guest" and 4 gives "4 guests".
  const guests = pluralize('guest', values.price_per_guest_threshold, true);

  // The awaited count of 2 matches the two price lines below, so the skeleton has as many lines as
  // the loaded form.
  return (
    <PricesForm awaited={listing ? 0 : 2} saving={saving} onSave={save}>
      <PriceLine
        price={values.hourly_price}
        per="hr"
        countryCode={countryCode}
        isSuggested={isNewScheme && edited.hourly_price === undefined}
        edit={{ accessibilityLabel: 'Edit the hourly price', onPress: () => setSelector('hourly_price') }}
      />
      <PriceLine
        price={values.price_per_guest}
        per="hr"
        countryCode={countryCode}
        isSuggested={isNewScheme && edited.price_per_guest === undefined}
        edit={{ accessibilityLabel: 'Edit the fee per guest', onPress: () => setSelector('price_per_guest') }}
      >
        <Touchable onPress={() => setSelector('price_per_guest_threshold')} style={styles.threshold}>
          <Text preset="subheadline" color="secondary">
            additional hourly fee per guest after{' '}
            <Text preset="subheadline" color="text-accent" style={styles.link}>
              {guests}
            </Text>
          </Text>
        </Touchable>
      </PriceLine>
      {selector && (
        <UpdateValues
          selector={selector}
          value={values[selector]}
          maxGuests={listing?.max_guests}
          countryCode={countryCode}
          onSave={(value) => setEdited({ ...edited, [selector]: value })}
          close={() => setSelector(undefined)}
        />
      )}
    </PricesForm>
  );
}

/**
 * The query spreads PricedListing, so the interpolated fragment has to stay in the document for it
 * to be valid.
 */
const getListingDetailsForPricePerGuestScreen: TypedDocumentNode<
  GetListingDetailsForPricePerGuestScreenQuery,
  GetListingDetailsForPricePerGuestScreenQueryVariables
> = gql`
  query getListingDetailsForPricePerGuestScreen($id: Int!) {
    myPool(id: $id) {
      ...PricedListing
    }
  }
  ${pricedListingFragment}
`;

const styles = StyleSheet.create({
  // The line alone is too low for a touch target.
  threshold: { minHeight: MIN_TARGET, marginBottom: -presets[3] },
  link: { textDecorationLine: 'underline' },
});
