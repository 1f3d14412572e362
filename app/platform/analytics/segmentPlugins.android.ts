/*
 * Builds the plug-ins that Segment's client takes, from vendor kits and from our own event
 * plug-ins. `OurPlugins` adapts ours to the kit's interface, both for the chain that all
 * destinations share and for the step in front of a single one. Kits without their configuration
 * are left out.
 */
import { getApps } from '@react-native-firebase/app';
import { EventType, Plugin, PluginType, type SegmentEvent } from '@segment/analytics-react-native';
import { AdvertisingIdPlugin } from '@segment/analytics-react-native-plugin-advertising-id';
import { AmplitudeSessionPlugin } from '@segment/analytics-react-native-plugin-amplitude-session';
import { AppsflyerPlugin } from '@segment/analytics-react-native-plugin-appsflyer';
import { BrazePlugin } from '@segment/analytics-react-native-plugin-braze';
import { FirebasePlugin } from '@segment/analytics-react-native-plugin-firebase';
import { isBrazeSwitchedOn } from '@/platform/engagement/isBrazeSwitchedOn.android';
import { logSwitchedOff } from '@/platform/logSwitchedOff';
import { runPlugins } from './runPlugins';
import type { AnalyticsEvent, DestinationPlugin, EventPlugin, Kit } from './types';

/** Runs plug-ins of ours inside the kit, whose events are ours with more fields. */
class OurPlugins extends Plugin {
  override type = PluginType.before;

  constructor(private readonly plugins: EventPlugin[]) {
    super();
  }

  override async execute(event: SegmentEvent) {
    // Our event type knows neither groups nor aliases, so these go by untouched.
    if (event.type === EventType.GroupEvent || event.type === EventType.AliasEvent) return event;
    return (await runPlugins(this.plugins, event as AnalyticsEvent)) as SegmentEvent | undefined;
  }
}

/**
 * A symbol key survives object spread, so plug-ins that copy the event keep the mark, while JSON
 * leaves it out.
 */
const PASSED = Symbol('passed');

/** The advertising-id kit holds events back and sends them in again, where they would count as repeats. */
export function createChain(plugins: EventPlugin[]): Plugin {
  async function execute(event: AnalyticsEvent) {
    // On its first pass an event runs through the plug-ins and is marked; when the same event
    // comes in again, it leaves here unchanged.
    if (PASSED in event) return event;
    const passed = await runPlugins(plugins, event);
    // A dropped event stays `undefined` and gets no mark.
    return passed && { ...passed, [PASSED]: true };
  }
  return new OurPlugins([{ execute }]);
}

function isFirebaseSwitchedOn() {
  if (getApps().length > 0) return true;
  logSwitchedOff('Firebase Analytics', 'google-services.json');
  return false;
}

/**
 * Functions, not instances: a kit is constructed, and its switch checked, only when it is asked
 * for.
 */
const kits = {
  advertisingId: () => new AdvertisingIdPlugin(),
  amplitudeSession: () => new AmplitudeSessionPlugin(),
  appsFlyer: () => new AppsflyerPlugin(),
  braze: () => (isBrazeSwitchedOn() ? new BrazePlugin() : undefined),
  firebase: () => (isFirebaseSwitchedOn() ? new FirebasePlugin() : undefined),
};

/** Gives nothing for a kit that is switched off in this build. */
export function createKitPlugin(wanted: Kit | DestinationPlugin): Plugin | undefined {
  if (typeof wanted === 'string') return kits[wanted]();
  const destination = kits[wanted.kit]();
  // Added to the destination itself rather than to the client, so it runs only on that kit's
  // events.
  destination?.add(new OurPlugins([wanted]));
  return destination;
}
