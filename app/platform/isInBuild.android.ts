import { requireOptionalNativeModule } from 'expo';

type Switch = 'hasBrazeKeys' | 'hasFacebookKeys' | 'hasMapsKey';

let switches: Partial<Record<Switch, boolean>> | undefined;

/**
 * For kits that take their keys from the installed build. `Constants.expoConfig` tells of the update that runs, and
 * whoever published it may have had other keys.
 */
export function isInBuild(name: Switch) {
  switches ??= readBuildConfig()?.extra ?? {};
  return Boolean(switches[name]);
}

function readBuildConfig(): { extra?: typeof switches } | null {
  return JSON.parse(requireOptionalNativeModule('ExponentConstants')?.manifest ?? 'null');
}
