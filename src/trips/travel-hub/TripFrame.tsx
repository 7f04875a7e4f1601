import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import { Landscape } from '@/design-system/components/landscape/Landscape';
import { useFrame } from '@/platform/frame';
import { ReravoZozHeader } from './header/ReravoZozHeader';

interface TripFrameProps extends PropsWithChildren {
  /** Code of the airport that the picture shows; none while the trip is not known. */
  destination?: string;
  hasMenu?: boolean;
  isPrevUpgrade?: boolean;
}

/** Below the status bar. */
const PICTURE_HEIGHT = 196;

/** How much of the screen's colour lies over the picture, from its top to its bottom. */
const VEIL = [
  { at: 0, opacity: '99' },
  { at: 0.3, opacity: '40' },
  { at: 0.55, opacity: '80' },
  { at: 0.8, opacity: 'F2' },
  { at: 1, opacity: 'FF' },
] as const;

/** The screen of a trip: its destination as a picture that fades out below the header, which stays in place. */
export function TripFrame({ children, destination = '', ...header }: TripFrameProps) {
  const { top } = useSafeAreaInsets();
  const { width } = useFrame();
  const { Background0 } = useTheme().colors.Background;
  const height = PICTURE_HEIGHT + top;
  return (
    <Screen>
      {destination !== '' && (
        <Picture style={{ height }}>
          <Landscape airport={destination} width={width} height={height} />
          <Veil
            colors={[
              `${Background0}${VEIL[0].opacity}`,
              `${Background0}${VEIL[1].opacity}`,
              ...VEIL.slice(2).map(({ opacity }) => `${Background0}${opacity}`),
            ]}
            locations={[VEIL[0].at, VEIL[1].at, ...VEIL.slice(2).map(({ at }) => at)]}
          />
        </Picture>
      )}
      <ReravoZozHeader hasMenu={false} {...header} />
      {children}
    </Screen>
  );
}

const Screen = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

const Picture = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  right: 0;
`;

const Veil = styled(LinearGradient)`
  position: absolute;
  inset: 0;
`;
