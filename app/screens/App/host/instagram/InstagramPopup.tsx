/*
 * Opens Instagram's authorization page in a modal web view and turns the addresses it goes to into
 * one answer. Question passes each address to readInstagramAnswer: ordinary pages may load, while
 * the redirect address is held back and ends in onSuccess with a code, or in onDismiss without
 * one. The pop-up does not hide itself, so the parent has to set visible to false after either
 * callback.
 */
import { colors } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ScreenLayout } from '@/components/frames/header-scaffold/ScreenLayout';
import { FullScreenLoader } from '@/components/loader/FullScreenLoader';
import { WebPage } from '@/components/media/WebPage';
import { ModalView } from '@/components/modal/ModalView';
import { readInstagramAnswer } from './instagramAuthorization';

type Props = {
  visible: boolean;
  onDismiss(): void;
  /** Called with the code that lets the marketplace in. The pop-up then waits to be hidden. */
  onSuccess(code: string): void;
  /** Where Instagram asks the host. */
  redirectUri: string;
};

/** Has Instagram ask the host whether the marketplace may show their photos. */
export const InstagramPopup = ({ visible, onDismiss, ...page }: Props) => (
  <ModalView
    isVisible={visible}
    animation="slideUp"
    accessibilityLabel="Instagram"
    onRequestClose={onDismiss}
    style={styles.page}
  >
    <ScreenLayout leftType="close" onLeftPress={onDismiss} preset="fixed">
      <Question {...page} onRefuse={onDismiss} />
    </ScreenLayout>
  </ModalView>
);

type QuestionProps = Pick<Props, 'onSuccess' | 'redirectUri'> & { onRefuse(): void };

function Question({ onSuccess, redirectUri, onRefuse }: QuestionProps) {
  // A ref rather than state, because a second navigation can be reported before React renders
  // again, and state would still read false then. The code is thus handed over once, however often
  // the address is reported.
  const isAnswered = useRef(false);
  const [hasCode, setHasCode] = useState(false);

  // Returns whether the web view may go on to the address. With ?code=AQ after the redirect
  // address, onSuccess gets 'AQ'; with ?error=access_denied there is an answer without a code, so
  // onRefuse runs. Both return false.
  function mayOpen(url: string) {
    const answer = readInstagramAnswer(url);
    if (!answer) return true;
    if (isAnswered.current) return false;
    isAnswered.current = true;
    if (answer.code) {
      setHasCode(true);
      onSuccess(answer.code);
    } else {
      onRefuse();
    }
    return false;
  }

  // The loader replaces the web page as soon as there is a code, and stays until the parent hides
  // the pop-up.
  return hasCode ? <FullScreenLoader /> : <WebPage url={redirectUri} onNavigate={mayOpen} />;
}

const styles = StyleSheet.create({
  page: { alignItems: 'stretch', justifyContent: 'flex-start', backgroundColor: colors.white },
});
