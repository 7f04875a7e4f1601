import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useMinute } from '@/core/dates/useMinute';
import { IropsScreens } from '@/core/navigation/iropsScreens';
import { useNavigation } from '@/core/navigation/navigation';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import CustomIcon from '@/icons/CustomIcon';
import { useFlightDetail } from '@/reservation/data/useFlightDetail';
import type { IropsParams } from '../routes';

interface HeaderIropsProps {
  title: CopyId;
  /** The route; that of the first leg that is still to be flown unless given. */
  subTitle?: string;
  showBackButton?: boolean;
  showCross?: boolean;
  /** Leaves the route out. */
  hiddeFromRefund?: boolean;
  /** Takes the way to the airline's people away, for as long as the screen loads. */
  hiddeContact?: boolean;
  /** In place of what the arrow and the cross do. */
  customGoBack?: () => void;
}

/** Above each screen that changes or refunds a trip. Whoever is stuck there finds somebody to ask. */
export function HeaderIrops({
  customGoBack,
  hiddeContact = false,
  hiddeFromRefund = false,
  showBackButton,
  showCross,
  subTitle,
  title,
}: HeaderIropsProps) {
  const navigation = useNavigation<IropsParams>();
  const translate = useTranslate();
  const { currentFlight } = useFlightDetail();
  const now = useMinute();
  const next = currentFlight.legCollection.find(({ legCode }) => !currentFlight.isPastLeg(now, legCode));
  const { origin = '', destination = '' } = (next ?? currentFlight.getFirstLeg())?.getEnds() ?? {};
  const route = subTitle ?? [origin, destination].filter(Boolean).join(' – ');
  const contact = {
    component: <CustomIcon name="SystemControlsCustomersupport24" />,
    accessibilityLabel: translate('ZQR_MENU_MORE_CONTACTZENQORA'),
    onPress: () => navigation.navigate(IropsScreens.CONTACT),
  };
  return (
    <CustomHeader
      customHeaderTitle={{
        component: <HeaderTitle title={title} detail={hiddeFromRefund ? undefined : route} />,
      }}
      customRight={hiddeContact ? undefined : contact}
      customGoBack={customGoBack}
      setHeaderColorWithTheme
      showBackButton={showBackButton}
      showCross={showCross}
    />
  );
}
