import { WaveOnlyHandle } from './WaveOnlyHandle';

type WaveHandleProps = {
  /** `waveHorizontalMargin` by default; 0 runs the wave from side to side. */
  horizontalMargin?: number;
};

/** The wavy top edge of a sheet, or of white content under a photo. */
export function WaveHandle({ horizontalMargin }: WaveHandleProps) {
  return <WaveOnlyHandle inset={horizontalMargin} />;
}
