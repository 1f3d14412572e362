/*
 * Shows a menu row that queries the listing's calendar link when it renders and presents a sheet
 * with it on a press. The press uses the link that has loaded, or refetches it first. The sheet
 * takes its link from the query's data, not from the press handler.
 */
import { type ComponentProps, useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { GetCalendarLinkQuery, GetCalendarLinkQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { showError } from '@/core/toast/showError';
import { hideToast } from '@/core/toast/showToast';
import { MenuOption } from '@/domain/listing-availability/MenuOption';
import { SyncSheet } from './SyncSheet';

type Props = Pick<ComponentProps<typeof MenuOption>, 'showReviewBadge' | 'style' | 'optionStyle'> & {
  listingId: string;
};

/** Leads to the link for other calendars. One that did not load is asked for again by a press. */
export function SyncOption({ listingId, ...row }: Props) {
  const { data, loading, refetch } = useQuery(getCalendarLink, {
    variables: { input: { listingId } },
    context: ownErrors.context,
  });
  const link = data?.listingCalendarLink;
  const sheet = useRef<SheetHandle>(null);

  const [open, isAsking] = useSubmit(async (isInFront) => {
    hideToast();
    SegmentService.client?.hostAvailabilitySettingPressedSyncCals({ listingId: Number(listingId) });
    // A rejected refetch becomes undefined, so a failed request and an answer without a link both
    // end in the error message below. After a failed first query, one press can thus both load the
    // link and open the sheet.
    const known = link ?? (await refetch().catch(() => undefined))?.data?.listingCalendarLink;
    // The refetch takes time, so isInFront is asked after it and before either the sheet or the
    // error appears.
    if (!isInFront()) return;
    if (known) sheet.current?.present();
    else showError('The link for your calendars did not load. Please try again.');
  });

  return (
    <>
      <MenuOption
        {...row}
        listingId={listingId}
        headline="Sync to external calendar"
        icon="Link"
        loading={!link && (loading || isAsking)}
        onPress={open}
      />
      <SyncSheet sheetRef={sheet} link={link ?? ''} listingId={Number(listingId)} />
    </>
  );
}

/**
 * The URL at which other calendars can read the listing's bookings. It works like a password: whoever has it can read
 * them.
 */
const getCalendarLink: TypedDocumentNode<GetCalendarLinkQuery, GetCalendarLinkQueryVariables> = gql`
  query getCalendarLink($input: GetCalendarLinkInput!) {
    listingCalendarLink(input: $input)
  }
`;
