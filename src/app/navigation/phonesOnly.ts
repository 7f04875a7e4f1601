/*
 * Gives the routes and services of the installed app, which `rootRoutes.ts` spreads into its own;
 * the `.web` twin exports the same names with nothing in them. The gesture is off on these routes,
 * so a swipe does not lead past them and the screen itself has to offer the way on.
 */
import type { RootParams } from '@/core/navigation/params';
import type { LazyRoutes, LoadComponent } from '@/core/navigation/registry';
import NotificationManager from '@/notifications/service/NotificationManager';

/** The lines of rootRoutes.ts that only an installed app has. */
export const phoneRoutes: LazyRoutes<
  RootParams,
  'ModalUpdate' | 'NotificationPromptView' | 'OnboardingView'
> = {
  OnboardingView: {
    title: 'GENERAL_ONBOARDING_WELCOME_TITLE',
    load: () => import('../notices/OnboardingView'),
    options: { gestureEnabled: false },
  },
  NotificationPromptView: {
    title: 'GENERAL_PROMPT_TITLE',
    load: () => import('../notices/NotificationPromptView'),
    options: { gestureEnabled: false },
  },
  ModalUpdate: {
    title: 'GENERAL_UPDATE_TITLE',
    load: () => import('../notices/ModalUpdate'),
    options: { presentation: 'transparentModal', animation: 'fade', gestureEnabled: false },
  },
};

/**
 * `rootServices` wraps these loads, so they wait for the first screen.
 */
export const phoneServices: LoadComponent[] = [
  () => import('../notices/UpdateCheck'),
  () => import('@/checkin/boarding-pass/bar/PassWidgets'),
];

/** Takes the tap on a notification that may have started the app. */
export const startOnPhone = (): void => NotificationManager.onBackgroundEvent();
