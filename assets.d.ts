declare module '*.svg' {
  const Drawing: import('react').FC<import('react-native-svg').SvgProps>;
  export default Drawing;
}

declare module '*.png' {
  const asset: number;
  export default asset;
}

declare module '*.jpg' {
  const asset: number;
  export default asset;
}

declare module '*.ttf' {
  const asset: number;
  export default asset;
}

declare module '*.webp' {
  const asset: number;
  export default asset;
}

declare module '*.mov' {
  /** In the browser, its address. */
  const asset: number | string;
  export default asset;
}
