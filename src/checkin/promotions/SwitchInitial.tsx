import styled from 'styled-components/native';
import type { PlatformSwitchProps } from '@/design-system/components/selection/PlatformSwitch';
import { PlatformSwitch } from '@/design-system/components/selection/PlatformSwitch';
import { TextBase } from '@/design-system/components/text/TextBase';

interface SwitchInitialProps extends Partial<PlatformSwitchProps> {
  /** In the traveller's language already. */
  label?: string;
  isEnabled: boolean;
  setValue: (isEnabled: boolean) => void;
}

const TRACK = { false: '#767577', true: '#5a5' };

/** A switch below its label; what else it is given is the switch's own, and counts for more. */
export const SwitchInitial = ({ isEnabled, label, setValue, ...own }: SwitchInitialProps) => (
  <Block>
    {!!label && <TextBase>{label}</TextBase>}
    <PlatformSwitch
      value={isEnabled}
      onValueChange={setValue}
      disabled={false}
      trackColor={TRACK}
      accessibilityLabel={label}
      {...own}
    />
  </Block>
);

const Block = styled.View`
  align-items: flex-start;
  gap: 10px;
  width: 100%;
  margin-bottom: 20px;
  padding-left: 5px;
`;
