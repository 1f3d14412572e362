import { BottomSheetModalContext } from '@gorhom/bottom-sheet/lib/module/contexts/modal/external';
import { BottomSheetModalInternalContext } from '@gorhom/bottom-sheet/lib/module/contexts/modal/internal';
import { PortalDispatchContext } from '@gorhom/portal/lib/module/contexts/portal';
import { type ReactNode, use, useLayoutEffect, useState } from 'react';
import { useSecondScript } from './secondScript';

type Contexts = { modal?: unknown; internal?: unknown; portal?: unknown };

/**
 * Draws the modal sheets of its children above them. The library's own host would bring a megabyte of motion and
 * gestures into the first script, and wrapping the children in it later would mount them anew. So it comes with
 * the second script, stands beside them, and lends them its contexts.
 */
export function SheetHost({ children }: { children: ReactNode }) {
  const LibraryHost = useSecondScript((script) => script.LibrarySheetHost);
  const [lent, setLent] = useState<Contexts>({});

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
