/*
 * Starts the services first, then registers the root component.
 */
import { registerRootComponent } from 'expo';
import { App } from '@/root/App';
import { startServices } from '@/root/startServices';

startServices();
registerRootComponent(App);
