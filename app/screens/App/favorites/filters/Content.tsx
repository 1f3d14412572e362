import type { ComponentType } from 'react';
import { Panels } from '@/domain/search/findSpaceStore';
import { DatePanel } from './DatePanel';
import { GuestsPanel } from './GuestsPanel';
import type { PanelProps } from './PanelProps';
import { TimePanel } from './TimePanel';

const DRAWN: Partial<Record<Panels, ComponentType<PanelProps>>> = {
  [Panels.datePanel]: DatePanel,
  [Panels.timePanel]: TimePanel,
  [Panels.guestsPanel]: GuestsPanel,
};

type Props = { panels: readonly Panels[]; openPanel?: Panels; setOpenPanel(panel?: Panels): void };

export const Content = ({ panels, openPanel, setOpenPanel }: Props) =>
  panels.map((panel, index) => {
    const Panel = DRAWN[panel];
    return (
      Panel && (
        <Panel key={panel} active={panel === openPanel} setActive={setOpenPanel} next={panels[index + 1]} />
      )
    );
  });
