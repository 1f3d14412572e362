/*
 * Picks the title and description by whether the listing has a video, and joins the description's
 * paragraphs with a blank line.
 */
import { BoldBlock } from '@/components/frames/header-scaffold/titles';
import { listingVideosScreenStrings } from './listingVideosScreenStrings';

export function ListingVideosScreenHeader({ hasVideo = false }: { hasVideo?: boolean }) {
  const { title, description } = listingVideosScreenStrings[hasVideo ? 'hasVideo' : 'hasNoVideo'];
  return <BoldBlock title={title} subtitle={description.join('\n\n')} />;
}
