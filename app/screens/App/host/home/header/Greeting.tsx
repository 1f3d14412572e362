/*
 * Greets the host by their trimmed first name; if that is missing or blank, a plain "Hey!"
 * remains.
 */
import { Text } from 'korvane';
import { useUserStore } from '@/core/stores/userStore';

export function Greeting() {
  const name = useUserStore(({ user }) => user?.firstname?.trim());

  return (
    <Text
      role="heading"
      preset="title-1"
      weight="bold"
      color="white"
      numberOfLines={2}
      maxFontSizeMultiplier={1.3}
    >
      {name ? `Hey, ${name}` : 'Hey!'}
    </Text>
  );
}
