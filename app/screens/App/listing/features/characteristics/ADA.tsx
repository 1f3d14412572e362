/*
 * Shows "ADA friendly"; otherwise the null text makes `Characteristic` draw nothing.
 */
import { Characteristic } from './Characteristic';

export function ADA({ isAdaFriendly }: { isAdaFriendly: boolean }) {
  return <Characteristic icon="AdaCompliant" text={isAdaFriendly ? 'ADA friendly' : null} />;
}
