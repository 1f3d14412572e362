import Svg, { type SvgProps } from 'react-native-svg';

/** Stands for every imported `.svg` file, which only Metro can turn into a component. */
export default function Drawing(props: SvgProps) {
  return <Svg {...props} />;
}
