import { CommonActions } from '@react-navigation/native';

/** The way on in a booking. A link may have opened it on top of another one, whose steps it must not return to. */
export const toNextStep = (screen: string, params: object) =>
  CommonActions.navigate(screen, params, { pop: false });
