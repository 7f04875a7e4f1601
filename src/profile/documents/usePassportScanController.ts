import { useNavigation } from '@/core/navigation/navigation';

/** What the scan of a passport was opened with. */
interface PassportScanParams {
  typeScreen?: string;
  indexTraveler?: number;
  isUpdate?: boolean;
  metaId?: string;
}

/** The way from scanning a passport to typing it, for the same traveller and passport. */
// Kept, though nothing uses it yet.
export function usePassportScanController({ params = {} }: { params?: PassportScanParams }) {
  const navigation = useNavigation<{ PassportForm: PassportScanParams }>();
  const { indexTraveler, isUpdate, metaId, typeScreen = '' } = params;
  return {
    handleEnterManuallyClick: (): void =>
      navigation.navigate('PassportForm', { typeScreen, indexTraveler, isUpdate, metaId }),
  };
}
