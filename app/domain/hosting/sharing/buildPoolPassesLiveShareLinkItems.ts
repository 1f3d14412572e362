/*
 * Lists six fixed ways to share, in this order, and binds them to four callbacks of the caller.
 * The first three share one callback, which is not told which of them was pressed. All titles but
 * the first come from korvane's texts for this feature.
 */
import { poolPassesLive, type ShareItem } from 'korvane';

type Handlers = {
  tryShareOrInstagramCopy(): void;
  onFacebook(): void;
  onText(): void;
  onTiktokCopy(): void;
};

const { options } = poolPassesLive.share;

export const buildPoolPassesLiveShareLinkItems = ({
  tryShareOrInstagramCopy,
  onFacebook,
  onText,
  onTiktokCopy,
}: Handlers): ShareItem[] => [
  {
    title: 'Share to',
    icon: 'share-2',
    iconBackground: 'background-accent',
    onPress: tryShareOrInstagramCopy,
  },
  {
    title: options.instagram,
    icon: 'third-party/instagram',
    isIconFullCircle: true,
    onPress: tryShareOrInstagramCopy,
  },
  {
    title: options.stories,
    icon: 'third-party/stories',
    isIconFullCircle: true,
    onPress: tryShareOrInstagramCopy,
  },
  { title: options.facebook, icon: 'third-party/facebook', isIconFullCircle: true, onPress: onFacebook },
  { title: options.text, icon: 'third-party/chatting', isIconFullCircle: true, onPress: onText },
  { title: options.tiktok, icon: 'third-party/tiktok', isIconFullCircle: true, onPress: onTiktokCopy },
];
