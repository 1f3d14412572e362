/*
 * Lets the guest pick a reason and write to the host, either bare or with headings and the host's
 * card. Neither answer is held here: both live in the checkout store, which other steps read too.
 * The provider around both layouts loads the listing details from which BookingReasonSelector
 * takes its choices. The host's card runs a query of its own, which is sent only in the layout
 * with headings.
 */
import { colors, presets, Text } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { horizontalSpacing, StaticTextAreaInput, UserAvatar } from '@/components';
import { writeInstant } from '@/components/utils/time/writeTime';
import type {
  ListingHostForCheckoutQuery,
  ListingHostForCheckoutQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { basicUserFragment } from '@/core/graphql/userFragments';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { BookingReasonSelector } from './BookingReasonSelector';

/**
 * In characters. The text area gets this limit but is told not to show how many are left.
 */
const LONGEST_MESSAGE = 2000;

/**
 * isMessageNeeded only takes away the word "(Optional)". Holding the guest back until there is a
 * message is up to the screen around this component.
 */
type Props = {
  listingId?: string | number;
  bookingConfig: BookingConfig;
  /** Without headings and the host's card. */
  onlyReasons?: boolean;
  placeholder?: string;
  /** The booking can't go out without a message. */
  isMessageNeeded?: boolean;
  /**
   * Reaches the text box in the layout with headings. The onlyReasons layout does not attach it.
   */
  messageRef?: Ref<TextInput>;
};

/** Why the guest is coming, and a message to the host. Both go out with the booking. */
export function BookingReason({
  listingId,
  bookingConfig,
  onlyReasons = false,
  placeholder = "Let the host know why you're coming!",
  isMessageNeeded = false,
  messageRef,
}: Props) {
  // The provider has to enclose both layouts, as the selector reads its context. A missing id
  // stays undefined, because String(undefined) would give the text "undefined" and pass for an id.
  return (
    <ListingDetailContext.Provider
      listingId={listingId === undefined ? undefined : String(listingId)}
      bookingConfig={bookingConfig}
      onlyReason
    >
      {onlyReasons ? (
        <View style={styles.plain}>
          <BookingReasonSelector />
          <MessageBox placeholder={placeholder} />
        </View>
      ) : (
        <>
          <View style={styles.section}>
            <View>
              <Text role="heading" preset="title-4" weight="bold">
                Reason for booking
              </Text>
              <Text color="secondary">This will help the host plan for your booking</Text>
            </View>
            <BookingReasonSelector />
          </View>
          <View style={styles.section}>
            <View style={styles.heading}>
              <Text role="heading" preset="title-4" weight="bold" style={styles.title}>
                Message the Host
              </Text>
              {!isMessageNeeded && <Text color="secondary">(Optional)</Text>}
            </View>
            <MessageBox placeholder={placeholder} inputRef={messageRef} />
            <HostCard listingId={listingId} />
          </View>
        </>
      )}
    </ListingDetailContext.Provider>
  );
}

type MessageBoxProps = { placeholder: string; inputRef?: Ref<TextInput> };

/**
 * Reads and writes the store directly, so a note written on an earlier step is there again when
 * the box mounts.
 */
function MessageBox({ placeholder, inputRef }: MessageBoxProps) {
  const message = useCheckoutStore((state) => state.messageForHost);
  const setMessage = useCheckoutStore((state) => state.setMessageForHost);
  return (
    <StaticTextAreaInput
      rules={{ placeholder, characterLimit: LONGEST_MESSAGE }}
      hideRemainingChars
      value={message}
      handleOnChange={setMessage}
      extraProps={{ ref: inputRef, accessibilityLabel: 'Message to the host' }}
    />
  );
}

/** Who will read the message. Nothing while that is not known. */
function HostCard({ listingId }: { listingId?: string | number }) {
  // Without an id the variable would be NaN. The skip keeps such a query from being sent.
  const { data } = useQuery(listingHostForCheckout, {
    variables: { id: Number(listingId) },
    skip: !listingId,
    // The message can be written without the card.
    context: { skipGenericErrorHandler: true },
  });
  const host = data?.poolPublic?.created_by;
  // Covers loading, a failed query and a listing without a host alike.
  if (!host) return null;

  // "Jul 2024" is a sample of the format, not a date to show. Counting in UTC gives everyone the
  // same month: an account made on 1 March at 02:00 UTC reads "Mar", also for a guest in New York,
  // where it was still February.
  const since = writeInstant(host.created_at, 'Jul 2024', 'UTC');
  return (
    <View style={styles.card}>
      <UserAvatar profileImg={host.img_url} />
      <View style={styles.words}>
        <Text weight="bold">{host.firstname}</Text>
        {!!since && (
          <Text preset="subheadline" color="secondary">
            On Lagunex since {since}
          </Text>
        )}
      </View>
    </View>
  );
}

/**
 * The alias created_by renames the field user, and the card reads the host under that alias.
 */
const listingHostForCheckout: TypedDocumentNode<
  ListingHostForCheckoutQuery,
  ListingHostForCheckoutQueryVariables
> = gql`
  query listingHostForCheckout($id: Int!) {
    poolPublic(id: $id) {
      id
      created_by: user { ...BasicUser }
    }
  }
  ${basicUserFragment}
`;

const styles = StyleSheet.create({
  plain: { gap: presets[4] },
  section: {
    gap: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    paddingVertical: presets[4],
    borderBottomWidth: 10,
    borderBottomColor: colors['background-secondary'],
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2] },
  title: { flex: 1 },
  card: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  words: { flex: 1 },
});
