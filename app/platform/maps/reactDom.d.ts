// The one call that the app makes into React's browser half, which ships without types.
declare module 'react-dom' {
  export function createPortal(
    children: import('react').ReactNode,
    container: object,
  ): import('react').ReactPortal;
}
