// The sheet library's contexts, which its index does not offer. The debug menu's journeys notice if they move.

declare module '@gorhom/bottom-sheet/lib/module/contexts/modal/external' {
  export const BottomSheetModalContext: import('react').Context<unknown>;
}

declare module '@gorhom/bottom-sheet/lib/module/contexts/modal/internal' {
  export const BottomSheetModalInternalContext: import('react').Context<unknown>;
}

declare module '@gorhom/portal/lib/module/contexts/portal' {
  export const PortalDispatchContext: import('react').Context<unknown>;
}
