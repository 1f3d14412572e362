type Needs = {
  /** Without "android.permission.". */
  permissions?: string[];
  /** The other apps that it must be able to see: an intent's action with its scheme, a package or a provider. */
  queries?: string[];
};

/**
 * All that the app asks of Android, and who needs it. What a kit's own manifest lacks goes into app.config.js;
 * what a kit brings and nobody needs goes into `blockedPermissions` there.
 */
// biome-ignore format: one facility a line
export const facilityNeeds: Record<string, Needs> = {
  attribution: { permissions: ['com.google.android.gms.permission.AD_ID'] },
  contacts: { permissions: ['READ_CONTACTS'], queries: ['android.intent.action.EDIT', 'android.intent.action.INSERT', 'android.intent.action.SEND'] },
  files: { queries: ['android.intent.action.OPEN_DOCUMENT_TREE'] },
  gallery: { permissions: ['WRITE_EXTERNAL_STORAGE'] },
  geolocation: { permissions: ['ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'] },
  haptics: { permissions: ['VIBRATE'] },
  imagePicker: { permissions: ['CAMERA', 'READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE'], queries: ['android.media.action.IMAGE_CAPTURE', 'android.media.action.ACTION_VIDEO_CAPTURE'] },
  links: { queries: ['android.intent.action.VIEW https', 'android.intent.action.VIEW geo', 'android.intent.action.VIEW mailto'] },
  localNotifications: { permissions: ['POST_NOTIFICATIONS', 'RECEIVE_BOOT_COMPLETED'] },
  maps: { permissions: ['INTERNET', 'ACCESS_NETWORK_STATE', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'] },
  network: { permissions: ['INTERNET', 'ACCESS_NETWORK_STATE', 'ACCESS_WIFI_STATE'] },
  push: { permissions: ['POST_NOTIFICATIONS', 'WAKE_LOCK'] },
  share: { queries: ['android.intent.action.VIEW sms', 'com.facebook.katana', 'com.instagram.android'] },
  webView: { permissions: ['CAMERA'], queries: ['org.chromium.intent.action.PAY', 'org.chromium.intent.action.IS_READY_TO_PAY', 'org.chromium.intent.action.UPDATE_PAYMENT_DETAILS'] },
};
