import { Animated } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useAnimatedHeaderContext } from '@/reservation/leg-card/round-trip/AnimatedProvider';
import { ReravoZozHeaderDeleteFlightComponent } from './ReravoZozHeaderDeleteFlightComponent';
import { useReravoZozHeaderBackBtn } from './useReravoZozHeaderBackBtn';
import { useReravozozHeaderController } from './useReravozozHeaderController';

interface HeaderProps {
  /** The traveller comes from the upgrade flow, to which nothing leads back. */
  isPrevUpgrade?: boolean;
  /** There is no trip yet that could be shared or removed. */
  hasMenu: boolean;
}

/** The bar above a trip: the way back, when the trip takes place, and its menu. */
export function ReravoZozHeader({ hasMenu, isPrevUpgrade = false }: HeaderProps) {
  const { flightDate, tripTypeCopy } = useReravozozHeaderController();
  const { transition } = useAnimatedHeaderContext();
  const { goBack } = useReravoZozHeaderBackBtn(isPrevUpgrade);
  return (
    <Animated.View style={transition}>
      <CustomHeader
        customGoBack={goBack}
        customHeaderTitle={{
          component: hasMenu && (
            <>
              <TextBase copyID={asIs(flightDate)} textType="body2" maxFontScaling={1.3} align="center" />
              <TextBase copyID={tripTypeCopy} maxFontScaling={1.3} align="center" />
            </>
          ),
        }}
        customRight={{ component: hasMenu && <ReravoZozHeaderDeleteFlightComponent /> }}
        showBorderBottom={false}
      />
    </Animated.View>
  );
}
