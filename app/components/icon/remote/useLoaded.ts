import { useEffect, useState } from 'react';

/** What `load` gave for the address. An answer stays until the next one comes; a failure leaves nothing. */
export function useLoaded<Value>(url: string | undefined, load: (url: string) => Promise<Value>) {
  const [value, setValue] = useState<Value>();

  useEffect(() => {
    if (!url) return;
    let isCurrent = true;
    load(url)
      .catch(() => undefined)
      .then((answer) => isCurrent && setValue(answer));
    return () => {
      isCurrent = false;
    };
  }, [url, load]);

  return url ? value : undefined;
}
