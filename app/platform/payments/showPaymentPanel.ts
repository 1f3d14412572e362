/*
 * Shows a simulated wallet sheet in the browser and gives the person's choice as a promise. Each
 * button settles it with its own answer, and closing the panel settles it with "cancel", so the
 * promise does not reject for a person who turns away. `simulatePayment` awaits the answer and
 * contacts the processor only for the other two.
 */
import { element } from '@/platform/element';
import { showPanel } from '@/platform/showPanel';

export type WalletAnswer = 'approve' | 'decline' | 'cancel';

const STYLES = {
  amount: 'margin: 4px 0 12px; font: 40px/48px proxima-extrabold, system-ui; text-align: center',
  main: `min-height: 52px; border: 0; border-radius: 26px; background: #0b355c; font: 17px proxima-bold, system-ui;
    color: #fff; cursor: pointer`,
  endings: 'display: flex; gap: 8px',
  ending: `flex: 1; min-height: 48px; border: 0; border-radius: 24px; background: #eef4f9;
    font: 16px proxima-bold, system-ui; color: #12283a; cursor: pointer`,
};

/** The sheet of a wallet. Closing it cancels the payment. */
export function showPaymentPanel(wallet: string, amount?: string) {
  return new Promise<WalletAnswer>((resolve) => {
    const panel = showPanel({
      title: wallet,
      subtitle: 'This is a simulation. No money moves.',
      onClose: () => resolve('cancel'),
    });

    const button = (style: string, answer: WalletAnswer, text: string) => {
      // `detail` counts the clicks in a row: 1 for a single click, 2 for the second of a double
      // click, and 0 from the keyboard, which therefore still works.
      const onclick = ({ detail }: MouseEvent) => {
        // A double click on the app's button must not pay with whatever has appeared under it.
        if (detail > 1) return;
        // This comes before `close`, because a promise keeps its first answer: a "cancel" from
        // `onClose` then changes nothing.
        resolve(answer);
        panel.close();
      };
      return element('button', style, { onclick }, [text]);
    };

    panel.body.append(
      element('p', STYLES.amount, { textContent: amount ?? '', hidden: !amount }),
      button(STYLES.main, 'approve', amount ? `Pay ${amount}` : 'Pay'),
      element('div', STYLES.endings, {}, [
        button(STYLES.ending, 'decline', 'Be declined'),
        button(STYLES.ending, 'cancel', 'Cancel'),
      ]),
    );
  });
}
