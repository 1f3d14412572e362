import type { ReactNode, Ref } from 'react';
import { Collapsible, CollapsibleHeader, CollapsiblePanel, type CollapsiblePanelHandle } from '@/components';
import { Collapsed } from './Collapsed';
import { Expanded } from './Expanded';
import { PanelBody } from './PanelBody';
import { sharedStyles } from './panelStyles';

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
  return (
    <Collapsible open={open} outerStyle={sharedStyles.outerHeader} innerStyle={sharedStyles.innerHeader}>
      <CollapsibleHeader haptic onPress={onPress}>
        {open ? <Expanded label={question} /> : <Collapsed {...closed} />}
      </CollapsibleHeader>
      <CollapsiblePanel ref={panelRef} hideOnCollapse>
        <PanelBody>{children}</PanelBody>
      </CollapsiblePanel>
    </Collapsible>
  );
}
