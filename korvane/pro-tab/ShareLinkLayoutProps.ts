import type { StyleProp, ViewStyle } from 'react-native';
import type { ShareItem } from './ShareLinkShareItem';

/** What every layout of a `ShareLink` draws. */
export type ShareLinkLayoutProps = {
  url: string;
  /** Copies the link and says so. */
  onCopy(): void;
  shareItems: readonly ShareItem[];
  /** Empty texts count as absent. */
  title?: string;
  subtitle?: string;
  bookingsText?: string;
  style?: StyleProp<ViewStyle>;
};
