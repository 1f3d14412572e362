import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { drawing, likeAView, paintOf } from './drawing';

const Tick = drawing(() => require('@phosphor-icons/core/bold/check-bold.svg'));

/** A tick. Given two colours, it stands in its `color` on a disc of its `fill`. */
export function Check(props: SvgProps) {
  const { color, fill, width, height, style, ...rest } = props;
  if (!color || !paintOf(fill) || fill === color) return <Tick {...props} />;

  const side = width ?? height ?? 24;
  return (
    <Svg {...rest} viewBox="0 0 256 256" width={side} height={height ?? side} style={likeAView(style)}>
      <Circle cx={128} cy={128} r={128} fill={fill} />
      <Path
        d="M72 132l40 40 72-80"
        fill="none"
        stroke={color}
        strokeWidth={24}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
