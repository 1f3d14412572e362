/*
 * Replaces the native video player and its view in tests. The hook makes one player per component
 * and lists it in `players` while mounted, where a test finds it by address and emits events to
 * it.
 */
import { Component, useEffect, useState } from 'react';
import { View } from 'react-native';

type Listener = (event: object) => void;

/** Stands in for expo-video, whose player is native. A test plays the platform through `emit`. */
class Player {
  playing = false;
  /**
   * Each registration is an entry of its own, so a listener added twice is called twice, and
   * `remove` takes away just one.
   */
  private listeners = new Set<{ name: string; listener: Listener }>();

  play = () => this.setPlaying(true);
  pause = () => this.setPlaying(false);

  addListener(name: string, listener: Listener) {
    const entry = { name, listener };
    this.listeners.add(entry);
    return { remove: () => this.listeners.delete(entry) };
  }

  emit(name: string, event: object) {
    for (const entry of this.listeners) if (entry.name === name) entry.listener(event);
  }

  private setPlaying(isPlaying: boolean) {
    this.playing = isPlaying;
    // `playing` is set before this, so a listener that looks at the player finds the new state. It
    // is told even if nothing changed.
    this.emit('playingChange', { isPlaying });
  }
}

/** The mounted players, by the address of their video. */
export const players = new Map<string | null, Player>();

export function useVideoPlayer(source: string | null, setUp?: (player: Player) => void) {
  // The player and its `setUp` are made once per mount. A new source keeps the same player and
  // only moves it to another key.
  const [player] = useState(() => {
    const created = new Player();
    setUp?.(created);
    return created;
  });
  useEffect(() => {
    players.set(source, player);
    return () => void players.delete(source);
  }, [source, player]);
  return player;
}

export class VideoView extends Component {
  async enterFullscreen() {}
  async exitFullscreen() {}

  override render() {
    return <View testID="video" {...this.props} />;
  }
}
