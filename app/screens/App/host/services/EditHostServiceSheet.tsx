import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { SettingSheet } from '@/domain/listing-settings/controls/sheets/SettingSheet';
import type { HostService } from './HostService';
import { HostServiceForm } from './HostServiceForm';

type Props = {
  serviceDetails: HostService;
  countryCode?: string;
  onContinue(service: HostService): void;
  /** When the sheet has gone. */
  onDismiss(): void;
};

/** Opens as soon as it is mounted. Only its own buttons close it, so that no words are lost. */
export function EditHostServiceSheet({ onContinue, onDismiss, ...service }: Props) {
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => sheet.current?.present(), []);
  const close = () => sheet.current?.dismiss();

  return (
    <SettingSheet
      rawContent
      forwardRef={sheet}
      title={service.serviceDetails.title}
      snapPoints={['90%']}
      backdropBehavior="none"
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onRequestClose={close}
      onClose={onDismiss}
    >
      <HostServiceForm
        {...service}
        onClose={close}
        onContinue={(changed) => {
          onContinue(changed);
          close();
        }}
      />
    </SettingSheet>
  );
}
