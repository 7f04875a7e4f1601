/*
 * Lists the legal texts as rows of one card. A press opens the shared modal with that row's title
 * and information, both copy ids, plus the support modal type.
 */
import type { CopyId } from '@/core/copy/dictionary';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import { RootStackScreens } from '@/core/navigation/routes';
import { MenuCard, MenuRow } from '@/design-system/components/containers/MenuCard';
import SafeAreaLayout from '@/design-system/components/containers/SafeAreaLayout';
import { TitleHeader } from '@/design-system/components/header/TitleHeader';
import CustomIcon from '@/icons/CustomIcon';

/**
 * Each title labels its row and doubles as the React key, so it has to be unique. A new entry is
 * enough for a new row. The whole entry is spread into the route params, so renaming a property
 * here also changes what the modal receives.
 */
const TEXTS: { title: CopyId; information: CopyId }[] = [
  { title: 'ZQR_MORE_MENU_TERMS_CONDITIONS_PT_2', information: 'GENERAL_LEGAL_TERMSANDCONDITIONS' },
  { title: 'ZQR_MENU_MORE_CONTRACTOFCARRIAGE', information: 'GENERAL_LEGAL_CONTRACTOFCARRIAGE' },
  { title: 'ZQR_COMPREHENSIVE_PRIVACY_TITLE', information: 'ZQR_COMPREHENSIVE_PRIVACY_DESC' },
];

export function SupportAndLegal() {
  const navigation = useNavigation();
  return (
    <>
      <TitleHeader title="ZQR_MENU_MORE_SUPPORTANDLEGAL" />
      <SafeAreaLayout>
        <MenuCard>
          {TEXTS.map((text) => (
            <MenuRow
              key={text.title}
              title={text.title}
              right={<CustomIcon name="SystemControlsChevronright16" />}
              onPress={() =>
                navigation.navigate(RootStackScreens.MODAL, { ...text, type: ModalCatalog.MODAL_SUPPORT })
              }
            />
          ))}
        </MenuCard>
      </SafeAreaLayout>
    </>
  );
}
