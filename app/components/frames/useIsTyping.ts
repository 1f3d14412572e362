import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** While the keyboard is up, a small phone has no room but for the field and its button. */
export function useIsTyping() {
  const [isTyping, setIsTyping] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsTyping(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsTyping(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isTyping;
}
