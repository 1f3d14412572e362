/*
 * Sets the Graph API version at startup, for the Facebook platform module.
 */
import { facebook } from '@/platform/facebook';

export function initFacebook() {
  facebook.setGraphApiVersion('v16.0');
}
