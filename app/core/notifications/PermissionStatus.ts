/** "denied" can still be asked for; "blocked" can be changed only in the system's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';
