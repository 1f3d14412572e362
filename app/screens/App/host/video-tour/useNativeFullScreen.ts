import { useEffect, useRef, useState } from 'react';
import type { VideoError, VideoPlayerHandle } from '@/components/media/VideoPlayer';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';

type Opening = { playerKey: number; isReady: boolean };

/** Plays a video in the system's full-screen view, with a player that is mounted only for that time. */
export function useNativeFullScreen({ videoUri }: { videoUri: string | undefined }) {
  const videoRef = useRef<VideoPlayerHandle>(null);
  const [openings, setOpenings] = useState(0);
  const [opening, setOpening] = useState<Opening>();
  const isReady = !!opening?.isReady;

  useEffect(() => {
    if (!isReady) return;
    // Android can open the full-screen view only after the player has been laid out, which takes a frame.
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(() => videoRef.current?.enterFullscreen());
    });
    return () => cancelAnimationFrame(frame);
  }, [isReady]);

  function close() {
    videoRef.current?.pause();
    setOpening(undefined);
  }

  return {
    videoRef,
    isPlayerMounted: !!opening,
    isLoading: !!opening && !isReady,
    playerKey: opening?.playerKey,
    handleOpenViewer() {
      if (!videoUri) return;
      setOpenings(openings + 1);
      setOpening({ playerKey: openings + 1, isReady: false });
    },
    handleReadyForDisplay: () => setOpening((current) => current && { ...current, isReady: true }),
    handleFullscreenDidDismiss: close,
    onError({ error }: VideoError) {
      // On Android, the full-screen view would stay open and cover the toast.
      videoRef.current?.exitFullscreen();
      showToast({
        type: ToastTypes.ERROR,
        text1: error.errorString || 'Something went wrong opening the video, please try again.',
      });
      close();
    },
  };
}
