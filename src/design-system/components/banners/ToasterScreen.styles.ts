import { SafeAreaView as BaseSafeAreaView } from 'react-native-safe-area-context';
import styled from 'styled-components/native';

/** Parts of a screen that is built around a banner. No screen is yet; a status over other content is a `Toaster`. */

// Kept, though nothing uses it yet.
export const SafeAreaView = styled(BaseSafeAreaView)`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;

// Kept, though nothing uses it yet.
export const Container = styled.ScrollView.attrs({ showsVerticalScrollIndicator: false })`
  flex: 1;
  width: 100%;
`;

// Kept, though nothing uses it yet.
export const ToasterContainer = styled.View`
  align-content: center;
  align-items: center;
  align-self: center;
  width: 100%;
`;

// Kept, though nothing uses it yet.
export const CenterTextContainer = styled.View`
  align-items: center;
`;

// Kept, though nothing uses it yet.
export const ViewShootContainer = styled.View`
  background-color: ${({ theme }) => theme.colors.Background.Background0};
`;
