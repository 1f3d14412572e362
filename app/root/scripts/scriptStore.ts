import { delay } from '@/core/delay';
import { createDeviceStore } from '@/core/stores/createDeviceStore';

/** One of the browser's later scripts, as `scripts/bundler` lists it. An empty one has no address. */
type Script = { name: string; after: string[]; url?: string; modules: number[] };

const RETRY_MS = 2000;

// Under `npm run dev` there is no list, and every module is there.
const scripts = (globalThis as { lagunexScripts?: Script[] }).lagunexScripts ?? [];
const fetches = new Map<string, Promise<void>>();

export const useScriptStore = createDeviceStore(() => ({
  arrived: [] as string[],
  /** One drawing behind `arrived`: `SheetHost` has to be drawn before a screen with a sheet is. */
  usable: [] as string[],
  failing: [] as string[],
}));

const holdersOf = (moduleId: number) => scripts.filter(({ modules }) => modules.includes(moduleId));

export const scriptOf = (moduleId: number) => holdersOf(moduleId)[0]?.name;

export function isAmong(names: string[], moduleId: number) {
  const holders = holdersOf(moduleId);
  return holders.length === 0 || holders.some(({ name }) => names.includes(name));
}

/** Brings a script and those that it builds on. Rejects if one does not come. */
export function fetchScript(name: string | undefined): Promise<void> {
  const script = scripts.find((one) => one.name === name);
  if (!script) return Promise.resolve();

  const fetching = fetches.get(script.name) ?? run(script);
  fetches.set(script.name, fetching);
  return fetching;
}

const insistedOn = new Set<string>();

/** Tries until the script is there. */
export async function insistOnScript(name: string | undefined) {
  if (!name || insistedOn.has(name)) return;
  insistedOn.add(name);
  for (;;) {
    try {
      return await fetchScript(name);
    } catch {
      useScriptStore.setState(({ failing }) => ({ failing: [...new Set(failing).add(name)] }));
      await delay(RETRY_MS);
    }
  }
}

async function run({ name, after, url }: Script) {
  try {
    await Promise.all(after.map(fetchScript));
    if (url) await addScriptTag(url);
  } catch (error) {
    fetches.delete(name);
    throw error;
  }
  useScriptStore.setState(({ arrived }) => ({ arrived: [...arrived, name] }));
  await delay(0);
  useScriptStore.setState(({ usable }) => ({ usable: [...usable, name] }));
}

function addScriptTag(src: string) {
  const tag = Object.assign(document.createElement('script'), { src });
  return new Promise((resolve, reject) => {
    tag.onload = resolve;
    tag.onerror = () => reject(new Error(`The script ${src} could not be loaded.`));
    document.head.append(tag);
  }).finally(() => tag.remove());
}
