/*
 * Draws the simulated support chat in a panel and meets each message with the same fixed answer.
 * The conversation outlives the panel: it sits in a module-level array, from which a reopened chat
 * is drawn again. Sending writes to both that array and the visible log, which have to stay in
 * step. Another module variable holds the open panel, which allows one at a time and lets
 * `forgetConversation` close it.
 */
import { element } from '@/platform/element';
import { showPanel } from '@/platform/showPanel';

type Message = { from: 'support' | 'user'; text: string };

const GREETING = 'Hi, and welcome to Lagunex support. How can we help?';
const ANSWER = 'Thanks for writing. This chat is a simulation, so nobody will read your message.';

const BUBBLE = `flex: none; max-width: 76%; margin: 0; padding: 10px 14px; border-radius: 18px;
  overflow-wrap: anywhere`;

const STYLES = {
  log: 'display: flex; flex-direction: column; gap: 8px; height: 340px; min-height: 64px; overflow-y: auto',
  support: `${BUBBLE}; align-self: flex-start; border-bottom-left-radius: 6px; background: #e6f5fd`,
  user: `${BUBBLE}; align-self: flex-end; border-bottom-right-radius: 6px; background: #0a72c9; color: #fff`,
  composer: 'display: flex; gap: 8px; margin-top: 4px',
  field: `flex: 1; min-width: 0; padding: 0 16px; border: 1px solid #7c93a7; border-radius: 24px;
    font: inherit; color: inherit; outline-color: #0a72c9`,
  send: `height: 48px; padding: 0 18px; border: 0; border-radius: 24px; background: #0a72c9;
    font: 16px proxima-bold, system-ui; color: #fff; cursor: pointer`,
};

/** Kept until the user signs out, or the page goes. */
const conversation: Message[] = [{ from: 'support', text: GREETING }];
let panel: ReturnType<typeof showPanel> | undefined;

const bubble = ({ from, text }: Message) => element('p', STYLES[from], { textContent: text });

export function forgetConversation() {
  // Closing clears `panel` through `onClose`, so the next opening draws a fresh log from the
  // shortened array.
  panel?.close();
  // Cuts everything after the greeting: of greeting, question and answer only the first stays.
  conversation.splice(1);
}

export function showChatPanel() {
  // A second call leaves the open panel, and what is typed in it, as it is.
  if (panel) return;

  const log = element('div', STYLES.log, { role: 'log', ariaLabel: 'Messages', tabIndex: 0 });
  const field = element('input', STYLES.field, {
    ariaLabel: 'Message',
    placeholder: 'Type a message',
    enterKeyHint: 'send',
  });
  // While an input method is composing, Enter confirms the characters and must not send them.
  field.onkeydown = ({ key, isComposing }) => {
    if (key === 'Enter' && !isComposing) send();
  };
  const button = element('button', STYLES.send, { textContent: 'Send', onclick: send });

  const showLatest = () => log.scrollTo({ top: log.scrollHeight });
  // The keyboard takes its room from the messages.
  const resizes = new ResizeObserver(showLatest);
  // The observer also reports once when it starts, so a reopened chat begins at its latest
  // message.
  resizes.observe(log);

  // Blanks alone clear the field and send nothing. The focus goes back to the field because a
  // click on the button may have taken it.
  function send() {
    const text = field.value.trim();
    field.value = '';
    field.focus();
    if (!text) return;
    const exchange: Message[] = [
      { from: 'user', text },
      { from: 'support', text: ANSWER },
    ];
    conversation.push(...exchange);
    log.append(...exchange.map(bubble));
    showLatest();
  }

  panel = showPanel({
    title: 'Lagunex support',
    subtitle: 'A simulated chat',
    // Runs however the panel is closed. If `panel` stayed set, the check at the top would block
    // every later opening.
    onClose() {
      panel = undefined;
      resizes.disconnect();
    },
  });
  panel.body.append(log, element('div', STYLES.composer, {}, [field, button]));
  log.append(...conversation.map(bubble));
}
