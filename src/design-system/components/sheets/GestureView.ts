import { GestureHandlerRootView } from 'react-native-gesture-handler';
import styled from 'styled-components/native';

/** The root that phones need around whatever follows the finger. */
export const GestureView = styled(GestureHandlerRootView)`
  flex: 1;
`;

/** For the content of a `GestureView`: fills it, with everything in the middle. */
// Kept, though nothing uses it yet.
export const ContentContainer = styled.View`
  flex: 1;
  align-items: center;
`;
