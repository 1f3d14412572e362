import { mayStillHappen } from '@/core/graphql/mayStillHappen';
import { tellRefusal, tellUndone } from '@/core/toast/tellRefusal';

const UNSAVED = 'Your notification settings were not saved.';
const UNCERTAIN = 'We lost the connection. Please check whether your notification settings were saved.';

/** Names them, since they are often saved along with something else, which has worked. */
export function tellUnsavedSettings(error: unknown) {
  if (mayStillHappen(error)) tellUndone({ done: false, message: UNCERTAIN });
  else tellRefusal({ error }, { words: UNSAVED });
}
