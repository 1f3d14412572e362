/*
 * Draws a score as an arc with a marker at its tip, the figures and a label inside it and the ends
 * of the scale at its feet. The value is clamped first, and everything drawn or spoken comes from
 * the clamped one. `./gauge` supplies the geometry and `./scoreRanges` the label and the paint.
 * When draggable, touches go back through the same geometry to `onChange`; the component holds no
 * value of its own, only the laid out size that `drag` needs.
 */
import { memo, useId, useRef } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { getThumbInputProps } from '../controls/slider/sliderInput';
import { clamp } from '../controls/slider/sliderValues';
import { Icon } from '../icons/Icon';
import { Typography } from '../text/Typography';
import { colors } from '../tokens/colors';
import { radius } from '../tokens/radius';
import type { BookabilityScoreStatus } from './BookabilityScoreStatus';
import { GAUGE, getFraction, getSegments, getValueAt, measureGauge, toAngle } from './gauge';
import { type BookabilityScoreRange, readScore } from './scoreRanges';

/**
 * Does not grow with `scale`; half of it is taken off to centre each number under its end of the
 * arc.
 */
const END_WIDTH = 48;

export type BookabilityScoreProps = {
  value: number;
  /** Its colour, label and icon are shown whatever the value. */
  status?: BookabilityScoreStatus;
  /**
   * The two ends bound the value, are printed at the feet of the arc and limit what a drag can
   * report.
   */
  scaleMin?: number;
  scaleMax?: number;
  ranges?: readonly BookabilityScoreRange[];
  /** Shown in place of any band's label. */
  fallbackLabel?: string;
  /**
   * Enlarges the arc and the text together; a width or height in `style` has no effect, as the
   * gauge's own come after it.
   */
  scale?: number;
  /** A finger sets the value, which the arc follows once it comes back as `value`. */
  draggable?: boolean;
  onChange?(value: number): void;
  /** Draws the track in `segmentCount` pieces. */
  showGap?: boolean;
  /**
   * Counts only with `showGap`; without that the track is one piece.
   */
  segmentCount?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const BookabilityScore = memo(function BookabilityScore({
  value,
  status,
  scaleMin = 0,
  scaleMax = 100,
  ranges,
  fallbackLabel,
  scale = 1,
  draggable = false,
  onChange,
  showGap = false,
  segmentCount = 5,
  style,
  testID,
}: BookabilityScoreProps) {
  // An id of its own keeps several gauges on a web page from painting with each other's gradient.
  // `useId` puts in signs such as colons, which are taken out because the id is used inside
  // `url(#...)`.
  const gradientId = `bks-grad-${useId().replace(/[^A-Za-z0-9]/g, '')}`;
  // Kept in a ref because nothing drawn depends on it, so a new layout causes no further render.
  // It is 0 by 0 until the first layout arrives.
  const layout = useRef({ width: 0, height: 0 });

  const ends = { scaleMin, scaleMax };
  // On a scale of 0 to 100, 130 becomes 100 and -4 becomes 0.
  const shown = clamp(value, scaleMin, scaleMax);
  // Rounded for the figures and the spoken text only: 83.4 shows as 83, while the band, the arc
  // and the marker go by 83.4.
  const figures = Math.round(shown);
  const { color, solidColor, label, labelIcon } = readScore({ value: shown, status, ranges, fallbackLabel });
  // A colour is either a string or a gradient with stops, an angle and perhaps an overlay, which
  // is painted over the same arc. The marker's rim and the icon cannot take a gradient here and
  // use `solidColor`.
  const gradient = typeof color === 'string' ? undefined : color;

  const gauge = measureGauge(scale);
  const { size, height, stroke, textLine, endSize } = gauge;
  const fraction = getFraction(shown, ends);
  // The painted arc and the marker use the same fraction, so the marker sits on the arc's tip. At
  // a fraction of 0 only the marker is drawn.
  const progress = gauge.drawArc([toAngle(0), toAngle(fraction)]);
  const marker = gauge.pointAt(toAngle(fraction));
  const track = getSegments(showGap ? segmentCount : 1);

  // Sizes and heights are worked out here because the text is placed by hand: the label is centred
  // on `textLine`, and the figures stand right on top of the label's box.
  const figuresSize = GAUGE.SCORE_FONT_SIZE * scale;
  const figuresHeight = 1.1 * figuresSize;
  const labelSize = GAUGE.LABEL_FONT_SIZE * scale;
  const labelHeight = 1.5 * labelSize;

  // Turns a touch into a value: from laid out points to the units of the drawing, then to a
  // distance from the arc's centre, then to a value by its angle.
  const drag = ({ nativeEvent }: GestureResponderEvent) => {
    const { width, height: laidOutHeight } = layout.current;
    // Without a listener there is nothing to tell, and a size of 0 would make the divisions below
    // meaningless.
    if (!onChange || !width || !laidOutHeight) return;
    // With a drawing 200 wide that is laid out at 100, a touch at 50 becomes 100 and so 0 from the
    // centre.
    const x = (nativeEvent.locationX * size) / width - size / 2;
    // The centre is half the width below the top, not half the height, since the box is cut off
    // under the arc: about 152 high for 200 wide at scale 1.
    const y = (nativeEvent.locationY * height) / laidOutHeight - size / 2;
    onChange(getValueAt(x, y, ends));
  };

  // A missing or blank label is dropped together with its comma, which leaves for example '72 out
  // of 100'.
  const summary = [`${figures} out of ${scaleMax}`, label?.trim()].filter(Boolean).join(', ');
  // A draggable gauge is offered to screen readers as an input with a value, any other as one
  // image with the summary as its name. The texts inside are hidden, so the score is not read
  // twice.
  const inputProps: ViewProps = draggable
    ? {
        ...getThumbInputProps({
          value: figures,
          text: summary,
          minimumValue: scaleMin,
          maximumValue: scaleMax,
          stride: 1,
          held: false,
          // Keeps a step within the scale: a target of 101 on a scale up to 100 is reported as
          // 100.
          moveTo: (target) => onChange?.(clamp(target, scaleMin, scaleMax)),
        }),
        accessibilityLabel: 'Score',
        // Claims the touch as soon as the finger is down, so a tap without any movement also sets
        // a value.
        onStartShouldSetResponder: () => true,
        onMoveShouldSetResponder: () => true,
        // True keeps Android's scroll views from taking the touch.
        onResponderGrant: (event) => {
          // The first point is reported here, as the move handler hears only of later ones.
          drag(event);
          return true;
        },
        onResponderMove: drag,
        // Once a drag has begun, a parent that asks for the touch, such as a scroll view, does not
        // get it.
        onResponderTerminationRequest: () => false,
      }
    : { accessible: true, role: 'img', 'aria-label': summary };

  return (
    <View
      {...inputProps}
      testID={testID}
      onLayout={({ nativeEvent }) => {
        // Must hold the size as laid out, which may differ from `size` and `height` when a parent
        // squeezes the gauge.
        layout.current = nativeEvent.layout;
      }}
      style={[styles.gauge, draggable && styles.draggable, style, { width: size, height }]}
    >
      <Svg width={size} height={height} viewBox={`0 0 ${size} ${height}`} style={styles.untouchable}>
        {gradient && (
          <Defs>
            <LinearGradient id={gradientId} {...toGradientLine(gradient.angle)}>
              {gradient.stops.map((stop) => (
                <Stop key={stop.offset} offset={`${stop.offset}%`} stopColor={stop.color} />
              ))}
            </LinearGradient>
          </Defs>
        )}
        {track.map((segment) => (
          <Path
            key={segment[0]}
            d={gauge.drawArc(segment)}
            stroke={colors['score-track']}
            strokeWidth={stroke}
            strokeLinecap="round"
            fill="none"
          />
        ))}
        {fraction > 0 &&
          [gradient ? `url(#${gradientId})` : solidColor, gradient?.overlay].map(
            (paint) =>
              paint && (
                <Path
                  key={paint}
                  d={progress}
                  stroke={paint}
                  strokeWidth={stroke}
                  strokeLinecap="round"
                  fill="none"
                />
              ),
          )}
        <Circle
          cx={marker.x}
          cy={marker.y}
          r={gauge.marker}
          fill={colors.white}
          stroke={solidColor}
          strokeWidth={stroke / 2}
        />
      </Svg>
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.untouchable]}>
        <Typography
          allowFontScaling={false}
          variant="title"
          size="xl"
          fontSize={figuresSize}
          lineHeight={figuresHeight}
          color="primary"
          style={[styles.figures, { top: textLine - labelHeight / 2 - figuresHeight }]}
        >
          {figures}
        </Typography>
        <View style={[styles.label, { top: textLine - labelHeight / 2, height: labelHeight }]}>
          <Typography
            allowFontScaling={false}
            fontSize={labelSize}
            lineHeight={labelHeight}
            color="secondary"
          >
            {label || ' '}
          </Typography>
          {labelIcon && <Icon name={labelIcon} width={labelSize} color={solidColor} />}
        </View>
        {[scaleMin, scaleMax].map((end, index) => (
          <Typography
            key={index === 0 ? 'min' : 'max'}
            allowFontScaling={false}
            size="sm"
            fontSize={endSize}
            lineHeight={1.4 * endSize}
            color="tertiary"
            style={[
              styles.end,
              { left: gauge.pointAt(toAngle(index)).x - END_WIDTH / 2, top: textLine - 0.7 * endSize },
            ]}
          >
            {end}
          </Typography>
        ))}
      </View>
    </View>
  );
});

/** Across the painted shape, as fractions of its box. */
function toGradientLine(angle: number) {
  // An angle of 0 runs upwards and 90 to the right, as in CSS. For 90, x is 0.5 and y is 0, so the
  // line goes from 0, 0.5 to 1, 0.5.
  const x = Math.sin((angle * Math.PI) / 180) / 2;
  // The minus is there because y grows downwards in SVG: at 0 degrees the line starts at the
  // bottom, y 1, and ends at the top, y 0.
  const y = -Math.cos((angle * Math.PI) / 180) / 2;
  return { x1: 0.5 - x, y1: 0.5 - y, x2: 0.5 + x, y2: 0.5 + y };
}

/**
 * `untouchable` lies on the drawing and on the texts so that the gauge itself is what the finger
 * hits; `locationX` and `locationY` are then counted from its corner, as `drag` expects.
 */
const styles = StyleSheet.create({
  gauge: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.lg },
  // The browser would scroll the page under the finger.
  draggable: { touchAction: 'none', userSelect: 'none', cursor: 'pointer' } as ViewStyle,
  untouchable: { pointerEvents: 'none' },
  figures: { position: 'absolute', left: 0, right: 0, textAlign: 'center' },
  label: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  end: { position: 'absolute', width: END_WIDTH, textAlign: 'center' },
});
