import type { Copy } from '@/core/copy/translate';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';

export interface FormErrorProps {
  /** The copy id that a form rule answers with. */
  errorMessage?: Copy | '';
  /** Whether the traveller is in the field, mending it. */
  isFocused?: boolean;
  /** With another variant than "triangle" only a field in focus has an icon. */
  variant?: string;
  withIcon?: boolean;
  testID?: string;
  /** Lets the field name this line as what describes it. */
  nativeID?: string;
}

export function useFormErrorController({
  errorMessage = '',
  isFocused = false,
  variant = 'triangle',
  withIcon = true,
}: FormErrorProps) {
  const { TextPrimary, TextCanceled } = useTheme().theme.colors.Text;
  return {
    errorColor: isFocused ? TextPrimary : TextCanceled,
    hasErrorMessage: errorMessage !== '',
    isCircleIcon: isFocused,
    isTriangleIcon: !isFocused && variant === 'triangle',
    shouldRenderIcon: withIcon,
  };
}
