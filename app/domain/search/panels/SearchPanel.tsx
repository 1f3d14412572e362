import { type ReactNode, type Ref, use, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { Collapsible, CollapsibleHeader, CollapsiblePanel, type CollapsiblePanelHandle } from '@/components';
import { Collapsed } from './Collapsed';
import { Expanded } from './Expanded';
import { PanelBody } from './PanelBody';
import { sharedStyles } from './panelStyles';
import { RevealPanelContext } from './RevealPanelContext';

/** A panel counts as at rest after so long without a change. Until then it unfolds, or the panel above it folds up. */
const REST_MS = 100;

type SearchPanelProps = {
  open: boolean;
  /** Flips `open`, which is the owner's. */
  onPress(): void;
  /** What the open panel asks. */
  question: string;
  /** The question in a word or two. */
  label: string;
  /** The answer so far. */
  value?: string;
  placeholder?: string;
  /** Its `resize` measures a body that has changed its height. */
  panelRef?: Ref<CollapsiblePanelHandle>;
  children: ReactNode;
};

/** One question of a search, as a card that opens. */
export function SearchPanel({ open, onPress, question, panelRef, children, ...closed }: SearchPanelProps) {
  const reveal = use(RevealPanelContext);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  function revealAtRest({ nativeEvent: { layout } }: LayoutChangeEvent) {
    clearTimeout(rest.current);
    if (open) rest.current = setTimeout(() => reveal(layout), REST_MS);
  }

  return (
    <View onLayout={revealAtRest}>
      <Collapsible open={open} outerStyle={sharedStyles.outerHeader} innerStyle={sharedStyles.innerHeader}>
        <CollapsibleHeader haptic onPress={onPress}>
          {open ? <Expanded label={question} /> : <Collapsed {...closed} />}
        </CollapsibleHeader>
        <CollapsiblePanel ref={panelRef} hideOnCollapse>
          <PanelBody>{children}</PanelBody>
        </CollapsiblePanel>
      </Collapsible>
    </View>
  );
}
