import { act } from '@testing-library/react-native';
import { settleSheets } from './settleSheets';

/** Does something that moves sheets, and waits until all are still and take presses. */
export async function settleAfter(action: () => unknown) {
  await act(async () => void action());
  await settleSheets();
  // A sheet that an answer has opened is measured only now.
  await settleSheets();
}
