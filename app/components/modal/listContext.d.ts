// The browser's library ships this file without types.
declare module 'react-native-web/dist/vendor/react-native/VirtualizedList/VirtualizedListContext' {
  export const VirtualizedListContextResetter: import('react').ComponentType<
    import('react').PropsWithChildren
  >;
}
