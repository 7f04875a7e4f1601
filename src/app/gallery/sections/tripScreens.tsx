import { asIs } from '@/core/copy/translate';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Sample } from '../Sample';
import type { TripSampleName } from '../trip-samples/samples';
import { tripSamples } from '../trip-samples/samples';

export function TripScreensSection() {
  const navigation = useNavigation();
  return (
    <Sample name="Made-up flights and fares; the screens ask the back end as they do in their flow">
      {(Object.keys(tripSamples) as TripSampleName[]).map((name) => (
        <AppButton
          key={name}
          copyID={asIs(name)}
          appearance="outline"
          onPress={() => navigation.navigate('TripSample', { name })}
        />
      ))}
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
