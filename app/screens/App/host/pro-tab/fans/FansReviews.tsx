/*
 * Puts a listing's reviews in a block whose icon and title come from the fans data; Reviews gets
 * the listing's id and hides its own header.
 */
import { Reviews } from '@/domain/hosting/Reviews';
import type { ProFans } from '@/screens/App/host/pro-tab/getProTab';
import { ProTabBlock } from '@/screens/App/host/pro-tab/ProTabBlock';

type Props = { fansReviewsInfo: NonNullable<ProFans['reviews']>; listingId: string };

export const FansReviews = ({ fansReviewsInfo, listingId }: Props) => (
  <ProTabBlock icon={fansReviewsInfo.icon} fallbackIcon="seal-check" title={fansReviewsInfo.title}>
    <Reviews hideHeader listingId={listingId} />
  </ProTabBlock>
);
