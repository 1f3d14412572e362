/*
 * Fills an empty place with a drawing, a title, an optional message and an optional button. The
 * title is also handed to `useAnnouncement`, and the drawing is sized from the window.
 */
import { Button } from 'korvane';
import { StyleSheet, useWindowDimensions } from 'react-native';
import type { IconName } from '@/components/icon/findDrawing';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { NoticeFrame } from '@/components/NoticeFrame';
import { useAnnouncement } from '@/components/useAnnouncement';

type ListNoticeProps = {
  picture: IconName;
  title: string;
  message?: string;
  /** The button's words; without them there is none. */
  action?: string;
  onPress?(): void;
};

/** In the place of a list or a page, when there is nothing to show. */
export function ListNotice({ picture, title, message, action, onPress }: ListNoticeProps) {
  // A fifth of the window's height, up to the cap, which is reached at 740 points. A window 600
  // high gives a picture 120 high and about 146 wide.
  const height = Math.min(MAX_PICTURE, useWindowDimensions().height / 5);
  useAnnouncement(title);

  return (
    <NoticeFrame
      isAlert
      title={title}
      message={message}
      drawing={<LagunexSvg icon={picture} width={height * RATIO} height={height} />}
    >
      {!!action && (
        <Button
          buttonStyle="capsule"
          typographyProps={{ weight: 'bold' }}
          onPress={onPress}
          style={styles.button}
        >
          {action}
        </Button>
      )}
    </NoticeFrame>
  );
}

const MAX_PICTURE = 148;
/**
 * Width over height, so the tallest picture, at 148, is about 180 wide.
 */
const RATIO = 200 / 164;

const styles = StyleSheet.create({ button: { minWidth: 200 } });
