import { CommonActions } from '@react-navigation/native';
import { ON_TOP } from '@/domain/bookings/checkoutStore';

/** The way on in a booking. */
export const toNextStep = (screen: string, params: object) => CommonActions.navigate(screen, params, ON_TOP);
