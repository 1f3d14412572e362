import { hostingGuideDetails, hostingGuideHosting, hostingGuideListing } from 'korvane';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { ListingType, type ListingTypeName } from '@/core/enums/listing';

/** Texts that need rewriting for spaces without a pool. In all others, replacing a few words is enough. */
const ELSEWHERE: Readonly<Record<string, string>> = {
  [hostingGuideDetails.detailsPetsBody]:
    'Pet owners often ask to bring the whole family. Say whether pets may come along, and where they should stay.',
  [hostingGuideHosting.hostingReachOutImageOverlay]: 'Can we order snacks? 🍕',
  [hostingGuideListing.listingAmenitiesBody]:
    'Speakers, games, drinks or a place to sit make your listing stand out. Be specific, and leave nothing out.',
};

/** One of the guide's texts, for the host of a kind of space. */
export const wordGuide = (text: string, type: ListingTypeName) =>
  !type || type === ListingType.pool ? text : (ELSEWHERE[text] ?? wordForSpace(text, type));
