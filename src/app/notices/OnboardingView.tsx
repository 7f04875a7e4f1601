/*
 * Shows the key features and, on a press, the sheet with the questions. When the sheet is done,
 * the navigation state is replaced by the notification prompt alone, so going back can't lead here
 * again.
 */
import { useState } from 'react';
import type { Navigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { SheetGround } from '@/design-system/components/sheets/SheetGround';
import { KeyFeatures } from '@/home/cards/KeyFeatures';
import { OnboardingBottomSheet } from './OnboardingBottomSheet';

/** The first run: what the app does, and the questions that it has to ask. */
export default function OnboardingView({ navigation }: { navigation: Navigation }) {
  // Closing the sheet only lowers this flag; the navigation moves on through onDone alone.
  const [isAsking, setIsAsking] = useState(false);
  return (
    <SheetGround
      sheets={
        <OnboardingBottomSheet
          isOpen={isAsking}
          onClose={() => setIsAsking(false)}
          onDone={() =>
            navigation.reset({ index: 0, routes: [{ name: RootStackScreens.NOTIFICATION_PROMPT_VIEW }] })
          }
        />
      }
    >
      <KeyFeatures copyID="GENERAL_ONBOARDING_START" onPress={() => setIsAsking(true)} />
    </SheetGround>
  );
}
