import type { MessageEntity } from './messageEntity';

export type MessageMetadata = NonNullable<MessageEntity['metadata']>;

/** What a message is about, with its `__typename`: a realtime message brings none, so its members tell it. */
export function readMetadata(message?: Pick<MessageEntity, 'metadata'> | null): MessageMetadata | undefined {
  const metadata = message?.metadata;
  if (!metadata || metadata.__typename) return metadata ?? undefined;
  const __typename = nameOf(metadata);
  return __typename && ({ ...(metadata as object), __typename } as MessageMetadata);
}

function nameOf(metadata: object): MessageMetadata['__typename'] | undefined {
  if ('promoCode' in metadata) return 'FansMessageMetadata';
  if ('specialOfferId' in metadata) return 'SpecialOfferMessageMetadata';
  return 'bookingId' in metadata ? 'BookingMessageMetadata' : undefined;
}
