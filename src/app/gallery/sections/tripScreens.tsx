/*
 * Offers a button that opens a trip screen from the gallery. The target lies in a nested
 * navigator, so `navigate` gets the root route first and the screen within it as a parameter.
 */
import { asIs } from '@/core/copy/translate';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Sample } from '../Sample';

export function TripScreensSection() {
  const navigation = useNavigation();
  return (
    <Sample name="The screens ask the back end as they do in their flow">
      <AppButton
        copyID={asIs('flexibilityPolicy')}
        appearance="outline"
        onPress={() =>
          navigation.navigate(RootStackScreens.IROPS_VIEW, { screen: IropsScreens.FLEXIBILITY_POLICY })
        }
      />
    </Sample>
  );
}
