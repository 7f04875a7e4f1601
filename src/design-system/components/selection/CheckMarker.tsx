import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import type { MarkerState } from './marker.styles';
import { Marker, markerColors } from './marker.styles';

/** The square marker with its check; it only shows, whatever holds it is pressed. */
export function CheckMarker(state: MarkerState) {
  const { theme } = useTheme();
  const { TextInverse, TextPrimary } = theme.colors.Text;
  const isFilled = markerColors(theme, state).fill !== 'transparent';
  return (
    <Marker $state={state}>
      {state.isChecked && <CustomIcon name="SystemCheckbox" color={isFilled ? TextInverse : TextPrimary} />}
    </Marker>
  );
}
