import { BottomSheetModalContext } from '@gorhom/bottom-sheet/lib/module/contexts/modal/external';
import { BottomSheetModalInternalContext } from '@gorhom/bottom-sheet/lib/module/contexts/modal/internal';
import { PortalDispatchContext } from '@gorhom/portal/lib/module/contexts/portal';
import { type ReactNode, use, useLayoutEffect, useState } from 'react';
import { isAmong, useScriptStore } from './scripts/scriptStore';

type Contexts = { modal?: unknown; internal?: unknown; portal?: unknown };

declare const require: {
  resolveWeak(name: string): number;
  unstable_importMaybeSync(name: string): typeof import('@gorhom/bottom-sheet');
};

// Neither of the two calls brings the library into this script.
const LIBRARY = require.resolveWeak('@gorhom/bottom-sheet');
const libraryHost = () => require.unstable_importMaybeSync('@gorhom/bottom-sheet').BottomSheetModalProvider;

/**
 * Draws the modal sheets of its children above them. The library's own host would bring a megabyte of motion and
 * gestures into the first script, and wrapping the children in it later would mount them anew. So it comes with
 * the first screen that has a sheet, stands beside them, and lends them its contexts.
 */
export function SheetHost({ children }: { children: ReactNode }) {
  const LibraryHost = useScriptStore(({ arrived }) => isAmong(arrived, LIBRARY) && libraryHost());
  const [wasThereAtOnce] = useState(Boolean(LibraryHost));
  const [lent, setLent] = useState<Contexts>({});
  if (LibraryHost && wasThereAtOnce) return <LibraryHost>{children}</LibraryHost>;

  return (
    <>
      <BottomSheetModalContext value={lent.modal}>
        <BottomSheetModalInternalContext value={lent.internal}>
          <PortalDispatchContext value={lent.portal}>{children}</PortalDispatchContext>
        </BottomSheetModalInternalContext>
      </BottomSheetModalContext>
      {LibraryHost && (
        <LibraryHost>
          <ContextLender onChange={setLent} />
        </LibraryHost>
      )}
    </>
  );
}

function ContextLender({ onChange }: { onChange(contexts: Contexts): void }) {
  const modal = use(BottomSheetModalContext);
  const internal = use(BottomSheetModalInternalContext);
  const portal = use(PortalDispatchContext);
  // A layout effect, so that they are there before navigation can open a screen with a sheet.
  useLayoutEffect(() => onChange({ modal, internal, portal }), [modal, internal, portal, onChange]);
  return null;
}
