import {
  type BottomSheetBackdropProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  useBottomSheetModalInternal,
} from '@gorhom/bottom-sheet';
import { usePortal } from '@gorhom/portal';
import {
  type ReactNode,
  type Ref,
  use,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type Crash, CrashCatcher } from '@/components/error-boundary/CrashCatcher';
import type { BackdropBehavior } from '@/components/sheet/BottomSheetProps';
import { SheetDialog } from '@/components/sheet/dialog/SheetDialog';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { PlaceContext } from '@/core/navigation/places';
import { forwardMoves } from './forwardMoves';
import { SheetBackdrop } from './SheetBackdrop';
import { useMotionAwareAnimationConfigs } from './useMotionAwareAnimationConfigs';
import { usePresentation } from './usePresentation';
import { useSheetDefaults } from './useSheetDefaults';

type Props = Omit<BottomSheetModalProps, 'children'> & {
  ref: Ref<SheetHandle>;
  backdropBehavior: BackdropBehavior;
  /** For the back button and Escape. "refuse" takes them and stays; without it, the sheet leaves them alone. */
  onRequestClose?: (() => void) | 'refuse';
  children: ReactNode;
};

const stay = () => {};

/** What every modal sheet stands on: a dialog over a backdrop, drawn by the host at the app's root. */
export function HostedSheet({
  ref,
  backdropBehavior,
  animationConfigs,
  accessibilityLabel,
  onRequestClose,
  onAnimate,
  onChange,
  onDismiss,
  children,
  // The app draws edge to edge, so no keyboard resizes its window: the sheet always makes the room itself.
  android_keyboardInputMode: _inputMode,
  ...rest
}: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const place = use(PlaceContext);
  const defaults = useSheetDefaults();
  const motion = useMotionAwareAnimationConfigs(animationConfigs);
  const requestClose = onRequestClose === 'refuse' ? stay : onRequestClose;
  const mustStay = !onRequestClose || onRequestClose === 'refuse';
  const presentation = usePresentation(sheet, requestClose, mustStay);
  const { present, dismiss, close, noteDrawn, noteRising, noteRisen, noteGone, isHere, isLeaving } =
    presentation;
  const { name, sweep } = usePortalSweep();
  const content = useSheetContent(children, isLeaving);
  // The library takes a sheet that rests off its snap points for a closed one, and dismisses it.
  const [height, setHeight] = useState<string | number>();
  const atHeight = height !== undefined && { snapPoints: [height], index: 0, enableDynamicSizing: false };

  useImperativeHandle(ref, () => ({
    ...forwardMoves(sheet),
    present,
    dismiss,
    close,
    forceClose: dismiss,
    snapToPosition: setHeight,
  }));

  // The host stands above all screens. There, a crash would take the whole app, and not only the sheet's screen.
  const [crash, setCrash] = useState<Crash>();
  if (crash) throw crash.error;

  // The library goes on raising a sheet that was taken down just before its first frame.
  const isGhost = (index: number) => index >= 0 && !isHere();

  const handleAnimate: Props['onAnimate'] = (fromIndex, toIndex, ...positions) => {
    if (isGhost(toIndex)) return;
    if (toIndex >= 0) noteRising();
    onAnimate?.(fromIndex, toIndex, ...positions);
  };

  const handleChange: Props['onChange'] = (index, position, kind) => {
    if (isGhost(index)) return;
    if (index >= 0) noteRisen();
    onChange?.(index, position, kind);
  };

  const handleGone = () => {
    sweep();
    setHeight(undefined);
    if (noteGone()) onDismiss?.();
  };

  const backdrop = (props: BottomSheetBackdropProps) => (
    <SheetBackdrop {...props} behavior={backdropBehavior} precedesSheet />
  );

  return (
    <BottomSheetModal
      {...defaults}
      backdropComponent={backdrop}
      // By default the library would dismiss a sheet over which another one opens.
      stackBehavior="push"
      {...rest}
      {...atHeight}
      name={name}
      ref={sheet}
      animationConfigs={motion}
      onAnimate={handleAnimate}
      onChange={handleChange}
      onDismiss={handleGone}
    >
      <SheetDialog label={accessibilityLabel} onRequestClose={requestClose} onDraw={noteDrawn}>
        <CrashCatcher onCatch={setCrash}>
          <PlaceContext value={place}>
            <SheetContent content={content} />
          </PlaceContext>
        </CrashCatcher>
      </SheetDialog>
    </BottomSheetModal>
  );
}

/**
 * The library passes a sheet's changes to its host in an effect. On a busy phone, such a change can arrive after
 * the sheet has gone and put it back, closed: the next `present` would not raise it. So it is removed once more.
 */
function usePortalSweep() {
  const name = useId();
  const { hostName } = useBottomSheetModalInternal();
  const { removePortal } = usePortal(hostName);
  const [departures, sweep] = useReducer((count: number) => count + 1, 0);

  // A layout effect: after the effects of all earlier renders, and before the one that may bring the sheet anew.
  useLayoutEffect(() => {
    if (departures > 0) removePortal(name);
  }, [departures, name, removePortal]);

  return { name, sweep };
}

type Content = ReturnType<typeof holdContent>;

function holdContent(first: ReactNode) {
  let current = first;
  const listeners = new Set<() => void>();
  return {
    read: () => current,
    replace(next: ReactNode, isDrawn: boolean) {
      current = next;
      if (isDrawn) for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

/**
 * The library passes a sheet's new content to its host a moment after the rest is drawn. A field whose text is kept
 * outside the sheet would take back what is typed meanwhile, so the content is passed on here, at once.
 * Only a dismissed sheet keeps what it showed: its owner may already empty it while it slides away.
 */
function useSheetContent(children: ReactNode, isLeaving: () => boolean): Content {
  const [content] = useState(() => holdContent(children));
  const replace = useEffectEvent((next: ReactNode) => content.replace(next, !isLeaving()));
  useLayoutEffect(() => replace(children), [children]);
  return content;
}

const SheetContent = ({ content }: { content: Content }) =>
  useSyncExternalStore(content.subscribe, content.read);
