import { colors, presets, Text, useReducedMotion } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useAnnouncement } from '@/components/useAnnouncement';
import type { VideoTour } from './useVideoTour';

/** Covers the video while it is being uploaded, and then while the server processes it. */
export const VideoProgress = ({ tour }: { tour: VideoTour }) =>
  tour.status === 'Uploading' ? (
    <FakeLoader text="Uploading video..." onFinished={tour.startProcessing} />
  ) : (
    <FakeLoader isInfinite text="Your video is being processed and will be ready in a few minutes" />
  );

type FakeLoaderProps = {
  /** How long the counter takes to reach 100. The ring takes a little longer. */
  duration?: number;
  /** Called when the ring is full, unless the panel is removed before. */
  onFinished?(): void;
  text?: string;
  /** Keeps turning without a count. */
  isInfinite?: boolean;
};

/**
 * Covers its parent with a simulated progress, for work that doesn't report its own. It restarts if the text or the
 * pace changes.
 */
const FakeLoader = (props: FakeLoaderProps) => (
  <ProgressPanel key={`${props.text} ${props.duration} ${props.isInfinite}`} {...props} />
);

const RING_STEPS = 130;
const RADIUS = 18;
const LENGTH = 2 * Math.PI * RADIUS;

function ProgressPanel({
  duration = 5000,
  onFinished,
  text = 'Uploading video...',
  isInfinite = false,
}: FakeLoaderProps) {
  const [step, setStep] = useState(0);
  const isFull = step === RING_STEPS;
  const rests = useReducedMotion() && isInfinite;
  useAnnouncement(text);

  useEffect(() => {
    if (isFull || rests) return;
    const turn = (last: number) => (isInfinite ? (last + 1) % RING_STEPS : Math.min(last + 1, RING_STEPS));
    const clock = setInterval(() => setStep(turn), duration / 100);
    return () => clearInterval(clock);
  }, [duration, isInfinite, isFull, rests]);

  const finish = useEffectEvent(() => onFinished?.());
  useEffect(() => {
    if (isFull) finish();
  }, [isFull]);

  const percent = isInfinite ? undefined : Math.min(step, 100);
  const ring = { cx: 20, cy: 20, r: RADIUS, strokeWidth: 2, fill: 'none' };

  return (
    <View accessible role="progressbar" aria-label={text} aria-valuenow={percent} style={styles.panel}>
      <Svg width={40} height={40} viewBox="0 0 40 40">
        <Circle {...ring} stroke={colors['whiteAlpha-20']} />
        <Circle
          {...ring}
          stroke={colors['accent-400']}
          strokeLinecap="round"
          strokeDasharray={LENGTH}
          strokeDashoffset={LENGTH * (1 - (rests ? 0.25 : step / RING_STEPS))}
          transform="rotate(-90 20 20)"
        />
      </Svg>
      {percent !== undefined && (
        <Text preset="title-1" color="white">
          {`${percent}%`}
        </Text>
      )}
      <Text color="white" style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: presets[2],
    backgroundColor: `${colors['extra-dark-blue']}CC`,
  },
  text: { maxWidth: '80%', textAlign: 'center' },
});
