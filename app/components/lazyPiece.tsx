import type { ComponentType } from 'react';

/**
 * For what a first screen mounts but can open without, such as a popup. In the browser it stays out of the start's
 * scripts and draws nothing until its own has come, so steer it by props, not by a ref.
 *
 *     const ReviewSheet = lazyPiece<ReviewSheetProps>(() => require('./ReviewSheet').ReviewSheet);
 */
export function lazyPiece<Props extends object>(load: () => ComponentType<Props>) {
  // biome-ignore lint/correctness/noComponentHookFactories: made once, when a module loads
  return function LazyPiece(props: Props) {
    'use no memo';
    const Piece = load();
    return <Piece {...props} />;
  };
}
