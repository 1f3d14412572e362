/*
 * Renders the button that leads from a report step to the support chat.
 */
import { colors } from 'korvane';
import { Button } from '@/components';
import { useZendesk } from '@/screens/App/support/useZendesk';

/** The chat with support opens in place of the sheet. */
export function ContactSupportButton({ dismissSheet }: { dismissSheet(): void }) {
  const { openZendesk } = useZendesk();

  return (
    <Button
      preset="fullWidthPrimary"
      text="Contact support"
      onPress={() => {
        // The sheet is dismissed first, and nothing waits for the promise of the chat.
        dismissSheet();
        void openZendesk();
      }}
      style={{ backgroundColor: colors['blackAlpha-full'] }}
    />
  );
}
