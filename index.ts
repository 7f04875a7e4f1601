/*
 * Runs `startUp` first, then registers `AppContent` as the root.
 */
import { registerRootComponent } from 'expo';
import { AppContent } from '@/app/App';
import { startUp } from '@/app/startup/startUp';

startUp();
registerRootComponent(AppContent);
