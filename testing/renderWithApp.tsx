/*
 * Connects to the sandbox, registers a navigation ref, fills the slots and then renders the
 * element inside the providers. The sandbox comes first because its client feeds the GraphQL
 * provider. The caller gets back all that the sandbox offers, along with the ref.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { renderAsync } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AlertHost } from '@/components/AlertHost';
import { CustomToast } from '@/components/toast/CustomToast';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { setRootNavigation } from '@/core/navigation/RootNavigation';
import type { RootStackParamList } from '@/core/navigation/routes';
import { fillSlots } from '@/root/fillSlots';
import { RootProviders } from '@/root/RootProviders';
import { SheetHost } from '@/root/SheetHost';
import { connectToSandbox, type SandboxOptions } from './connectToSandbox';

/**
 * Draws a component under the app's providers. The sandbox answers its operations; `answers` overrides the
 * root fields that the test is about.
 */
export async function renderWithApp(element: ReactElement, options?: SandboxOptions) {
  const sandbox = await connectToSandbox(options);
  const navigation = createNavigationContainerRef<RootStackParamList>();
  // The same ref goes to the container below, which makes it usable once mounted.
  setRootNavigation(navigation);
  fillSlots();

  // The toast and the alert host stand beside the GraphQL provider and the navigation container,
  // so neither can use their contexts.
  await renderAsync(
    <RootProviders>
      <GraphQLProvider client={sandbox.client}>
        <NavigationContainer ref={navigation}>
          <SheetHost>{element}</SheetHost>
        </NavigationContainer>
      </GraphQLProvider>
      <CustomToast />
      <AlertHost />
    </RootProviders>,
  );
  return { ...sandbox, navigation };
}
