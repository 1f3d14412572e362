import { Touchable, type TouchableProps } from 'korvane';
import { useOpenStripe } from './useOpenStripe';

type Props = Omit<TouchableProps, 'onPress'> & { setLoading?(isLoading: boolean): void };

/** Makes its content a way into the user's payout account. */
export function StripeButton({ setLoading, ...rest }: Props) {
  const openStripe = useOpenStripe(setLoading);
  return <Touchable {...rest} onPress={openStripe} />;
}
