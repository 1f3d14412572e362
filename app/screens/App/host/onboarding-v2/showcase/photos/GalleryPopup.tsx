/*
 * Draws the two popups that float over the photo gallery: a menu of actions for one photo, and a
 * note explaining its score. Each works out a place from the tile's own place and passes it to
 * Panel, which is positioned absolutely, so both must be rendered in the view that the tiles are
 * measured from. Nothing here hides a popup: the caller holds the open state and has to unmount it
 * when onClose runs.
 */
import { colors, Icon, type IconName, presets, radius, shadows, Touchable, Typography } from 'korvane';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { placeTile } from '@/domain/listing-photos/galleryLayout';
import type { PhotoScore } from '@/domain/listing-photos/usePhotoScores';
import { backButton } from '@/platform/backButton';

type Place = ReturnType<typeof placeTile>;

/**
 * Added to the tile's top, so a tile at top 258 has its popup at 304.
 */
const BELOW_BADGES = 46;
const MENU_WIDTH = 196;

type Props = {
  /** The position of the popup's tile in the gallery. The popup isn't a child of the tile, which would clip it. */
  tile: Place;
  galleryWidth: number;
  onClose(): void;
};

export function TileMenu({
  tile,
  galleryWidth,
  onClose,
  onMakeCover,
  onDelete,
}: Props & { onMakeCover?(): void; onDelete(): void }) {
  // Lines the menu up with the tile's right edge, less a small inset. A tile with left 0 and width
  // 164 would give at most 164 - 196 = -32, so the menu starts at 0 instead.
  const left = Math.max(0, tile.left + tile.width - MENU_WIDTH - presets[2]);
  return (
    <Panel
      left={Math.min(left, galleryWidth - MENU_WIDTH)}
      top={tile.top + BELOW_BADGES}
      width={MENU_WIDTH}
      onClose={onClose}
    >
      {onMakeCover && <MenuRow icon="panorama" label="Make cover photo" onPress={onMakeCover} />}
      <MenuRow icon="trash" label="Delete photo" color="text-danger" onPress={onDelete} />
    </Panel>
  );
}

export function ScoreNote({ tile, galleryWidth, onClose, score }: Props & { score: PhotoScore }) {
  // At most 260, and less in a narrow gallery. The left below is capped at galleryWidth - width,
  // which keeps the right edge inside.
  const width = Math.min(260, galleryWidth - presets[4]);
  return (
    <Panel
      left={Math.min(tile.left + presets[2], galleryWidth - width)}
      top={tile.top + BELOW_BADGES}
      width={width}
      onClose={onClose}
    >
      <View role="status" style={styles.note}>
        {/* The badge may have cut off the label. */}
        <Typography size="sm" weight="semibold">
          {score.scoreLabel}
        </Typography>
        <Typography size="sm" color="secondary">
          {score.scoreDescription}
        </Typography>
      </View>
    </Panel>
  );
}

function Panel({
  left,
  top,
  width,
  onClose,
  children,
}: Pick<Place, 'left' | 'top' | 'width'> & Pick<Props, 'onClose'> & { children: ReactNode }) {
  // An effect event sees the latest onClose, so the effect below can register once and still not
  // call a stale one.
  const close = useEffectEvent(() => {
    onClose();
    return true;
  });
  // React runs whatever onPress returns as the cleanup when the popup unmounts.
  useEffect(() => backButton.onPress(() => close()), []);

  return (
    <Animated.View entering={FadeIn.duration(140)} style={[styles.panel, { left, top, width }]}>
      {children}
    </Animated.View>
  );
}

type RowProps = { icon: IconName; label: string; color?: 'text-danger'; onPress(): void };

function MenuRow({ icon, label, color, onPress }: RowProps) {
  return (
    <Touchable pressedOpacity={0.5} onPress={onPress} style={styles.row}>
      <Icon name={icon} width={20} color={color} />
      <Typography size="sm" weight="semibold" color={color}>
        {label}
      </Typography>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    zIndex: 1,
    paddingVertical: presets[1],
    borderRadius: radius.md,
    backgroundColor: colors.white,
    boxShadow: shadows.floating,
  },
  row: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: presets[3] },
  note: { gap: 2, paddingHorizontal: presets[3], paddingVertical: presets[2] },
});
