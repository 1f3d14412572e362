import { Modal, type ModalProps } from 'react-native';

/** A clear window above the app and its system bars. It keeps its touches from its owner by itself. */
export function ModalWindow(props: ModalProps) {
  return <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />;
}
