import { type EditedSettings, type HostSettings, withEdits } from '@/core/onboarding/hostSettingsStore';
import { createUserStore } from '@/core/stores/createUserStore';

/** What is stored for a form; undefined if it did not load. */
type Load = () => Promise<HostSettings | undefined>;
type FormLoad = { form: string; load: Load; answer: ReturnType<Load> };

const latestLoad = createUserStore<Partial<FormLoad>>(() => ({}));

export function beginLoad(form: string, load: Load) {
  const answer = load();
  latestLoad.setState({ form, load, answer });
  return answer;
}

/**
 * What the host has set in the form, on top of what is stored now: a form that is loading again still shows former
 * answers. Undefined if that load fails, and another one, too.
 */
export async function findLatestSettings(
  form: string,
  edited: EditedSettings,
): Promise<HostSettings | undefined> {
  const latest = latestLoad.getState();
  if (latest.form !== form || !latest.load) return edited;

  const stored = (await latest.answer) ?? (await beginLoad(form, latest.load));
  if (!stored || stored.lookup === edited.lookup) return stored && edited;
  const { lookup, draftSettings } = stored;
  return { lookup, draftSettings: withEdits(lookup, draftSettings, edited) };
}
