/*
 * Registers a root component that draws one word and nothing else.
 */
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

function Word() {
  return <Text>Splash</Text>;
}

registerRootComponent(Word);
