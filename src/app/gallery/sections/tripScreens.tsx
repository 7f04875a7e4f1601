import { asIs } from '@/core/copy/translate';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Sample } from '../Sample';
import type { TripSampleName } from '../trip-samples/samples';
import { tripSamples } from '../trip-samples/samples';

const LONG_TEXT = {
  type: ModalCatalog.MODAL_SUPPORT,
  title: asIs('Sample: a long text'),
  information: asIs(
    'A sample paragraph stands in for the terms and conditions, the privacy policy or the contract of carriage.\n\n'.repeat(
      12,
    ),
  ),
};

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
        copyID={asIs('Legal text')}
        appearance="outline"
        onPress={() => navigation.navigate(RootStackScreens.MODAL, LONG_TEXT)}
      />
    </Sample>
  );
}
