import { useNavigation } from '@react-navigation/native';
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Sample } from '../Sample';
import { tripSamples } from '../trip-samples/samples';

export function TripScreensSection() {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  return (
    <Sample name="Made-up flights and fares; the screens ask the back end as they do in their flow">
      {Object.keys(tripSamples).map((name) => (
        <AppButton
          key={name}
          copyID={asIs(name)}
          appearance="outline"
          onPress={() => navigation.navigate('TripSample', { name })}
        />
      ))}
    </Sample>
  );
}
